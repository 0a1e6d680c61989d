import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ManageNotificationsPagePage } from './manage-notifications.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ManageNotificationsPagePage }])] })
export class ManageNotificationsPagePageModule {}
