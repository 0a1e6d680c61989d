import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CommercialSupportsPage } from './commercial-supports.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CommercialSupportsPage }])] })
export class CommercialSupportsPageModule {}
