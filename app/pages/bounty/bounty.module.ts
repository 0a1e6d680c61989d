import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { BountyPage } from './bounty.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: BountyPage }])] })
export class BountyPageModule {}
