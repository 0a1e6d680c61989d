import { NgModule } from '@angular/core';
import { mapToCanActivate, RouterModule } from '@angular/router';
import { LandingGuard } from '../../guards/landing.guard';
import { LandingPage } from './landing.page';

const screen = { path: '', component: LandingPage, canActivate: mapToCanActivate([LandingGuard]) };

@NgModule({ imports: [RouterModule.forChild([screen])] })
export class LandingPageModule {}
