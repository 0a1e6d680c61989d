import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { handedOver } from '../../guards/handed-over.guard';
import { NEW_DOCUMENT } from '../../services/clients/client-hand-overs';
import { AddDocumentationPage } from './add-documentation.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: AddDocumentationPage, canActivate: [handedOver(NEW_DOCUMENT)] },
    ]),
  ],
})
export class AddDocumentationPageModule {}
