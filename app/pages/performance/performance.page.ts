import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { environment } from '../../framework/environment';
import { SsoService } from '../../services/links/sso.service';

/** An empty tab: the agent's objectives open outside the app. */
@Component({
  selector: 'app-performance',
  imports: [IonContent],
  template: '<ion-content />',
})
export class PerformancePage {
  constructor() {
    inject(SsoService).openWithToken(environment.urlPowerBi);
  }
}
