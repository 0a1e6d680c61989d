import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';

/** The frame of the agent's daily tabs. */
@Component({
  selector: 'app-home',
  imports: [IonRouterOutlet],
  template: '<ion-router-outlet id="home-container" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HomePage {}
