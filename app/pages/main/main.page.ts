import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';

/** The frame of every screen that is reached once an agent code is chosen. */
@Component({
  selector: 'app-main',
  imports: [IonRouterOutlet],
  template: '<ion-router-outlet id="main-container" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MainPage {}
