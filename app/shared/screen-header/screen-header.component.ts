import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { chevronBack } from 'ionicons/icons';
import { Subject, throttleTime } from 'rxjs';

/**
 * The red bar of a screen: a way back, the title, and at its end what the screen places inside the tag.
 * An `ion-buttons` placed there chooses its own slot.
 */
@Component({
  selector: 'app-screen-header',
  imports: [IonButton, IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar color="primary">
        @if (showBack()) {
          <ion-buttons slot="start">
            <ion-button [id]="backId()" aria-label="Volver" (click)="backTaps.next()">
              <ion-icon slot="icon-only" aria-hidden="true" [icon]="backIcon" />
            </ion-button>
          </ion-buttons>
        }
        <ng-content select="ion-buttons" />
        <ion-title>{{ title() }}</ion-title>
        <ion-buttons slot="end"><ng-content /></ion-buttons>
      </ion-toolbar>
    </ion-header>
  `,
  styles: `
    /* The page lays its header out as a child of its own. */
    :host {
      display: contents;
    }

    /* As much of a long title as the buttons leave. */
    ion-title {
      padding-inline: 60px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ScreenHeaderComponent {
  readonly title = input.required<string>();
  readonly showBack = input(true);
  readonly backId = input('return');

  protected readonly backTaps = new Subject<void>();
  /** An impatient second tap must not leave the screen behind this one too. */
  readonly back = outputFromObservable(this.backTaps.pipe(throttleTime(500)));

  protected readonly backIcon = chevronBack;
}
