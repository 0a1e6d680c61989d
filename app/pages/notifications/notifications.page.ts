import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** Keeps the place of the notifications, which are to come. */
@Component({
  selector: 'app-notifications',
  imports: [IonContent, IonMenuButton, ScreenHeaderComponent],
  template: `
    <app-screen-header title="notificaciones" [showBack]="false">
      <ion-menu-button id="burger_menu" menu="main" aria-label="Menú" />
    </app-screen-header>
    <ion-content />
  `,
})
export class NotificationsPage {}
