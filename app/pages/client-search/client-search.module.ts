import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ClientSearchPage } from './client-search.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ClientSearchPage }])] })
export class ClientSearchPageModule {}
