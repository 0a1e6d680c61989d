import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { handedOver } from '../../guards/handed-over.guard';
import { CLIENT_DOCUMENT } from '../../services/clients/client-hand-overs';
import { DetailDocumentationPage } from './detail-documentation.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: DetailDocumentationPage, canActivate: [handedOver(CLIENT_DOCUMENT)] },
    ]),
  ],
})
export class DetailDocumentationPageModule {}
