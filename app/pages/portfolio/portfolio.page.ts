import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';

/** Announces the recommended plans, which are still being built. */
@Component({
  selector: 'app-portfolio',
  imports: [IonContent, TranslatePipe],
  template: `
    <ion-content>
      <div class="column">
        <div class="notice">
          <img src="assets/img/g65-chatbox.png" alt="" />
          <h2>{{ 'PORTFOLIO.BUILDING' | translate }}</h2>
        </div>
        <p>{{ 'PORTFOLIO.RESUME' | translate }}</p>
      </div>
      <img class="preview" src="assets/img/portfolioDisable.png" alt="" />
    </ion-content>
  `,
  styleUrl: './portfolio.page.css',
})
export class PortfolioPage {
  constructor() {
    new ScreenAnalytics('Mis planes').enter();
  }
}
