import { Component, model } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronDownCircle, chevronForwardCircle } from 'ionicons/icons';

/**
 * Opens and closes what is placed inside the tag, at a tap on the part of it that has the attribute `panelHeading`.
 * Whether it is open is for the screen to keep.
 */
@Component({
  selector: 'app-panel',
  imports: [IonIcon],
  template: `
    <details #details [open]="open()" (toggle)="open.set(details.open)">
      <summary>
        <ion-icon aria-hidden="true" [icon]="open() ? openIcon : closedIcon" />
        <ng-content select="[panelHeading]" />
      </summary>
      <div class="body"><ng-content /></div>
    </details>
  `,
  styleUrl: './panel.component.css',
})
export class PanelComponent {
  readonly open = model(false);

  protected readonly closedIcon = chevronForwardCircle;
  protected readonly openIcon = chevronDownCircle;
}
