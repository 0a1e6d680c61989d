import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ClientProfilePage } from './client-profile.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ClientProfilePage }])] })
export class ClientProfilePageModule {}
