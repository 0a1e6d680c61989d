import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { handedOver } from '../../guards/handed-over.guard';
import { CLIENT_DATA } from '../../services/clients/client-hand-overs';
import { ClientDataPage } from './client-data.page';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: ClientDataPage, canActivate: [handedOver(CLIENT_DATA)] }]),
  ],
})
export class ClientDataPageModule {}
