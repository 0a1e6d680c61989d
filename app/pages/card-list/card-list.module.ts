import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { handedOver } from '../../guards/handed-over.guard';
import { CARD_LIST } from '../../services/clients/card-list';
import { CardListPage } from './card-list.page';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: CardListPage, canActivate: [handedOver(CARD_LIST)] }]),
  ],
})
export class CardListPageModule {}
