import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SeeAllPage } from './see-all.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SeeAllPage }])] })
export class SeeAllPageModule {}
