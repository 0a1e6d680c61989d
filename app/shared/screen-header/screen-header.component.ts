import { Component, inject, input } from '@angular/core';
import { outputFromObservable, takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '@ionic/angular/nav-controller';
import { chevronBack } from 'ionicons/icons';
import { Subject, throttleTime } from 'rxjs';
import { BackKeyDirective } from '../back-key.directive';

/**
 * The red bar of a screen: the way back, the title, and at its end what the screen places inside the tag; what carries
 * the attribute `atStart` comes in place of the arrow. The arrow leads to the screen below, as the phone's back key and a
 * swipe do. A form, or a screen with another way back, binds `(back)`, which then serves the arrow and the key.
 */
@Component({
  selector: 'app-screen-header',
  imports: [BackKeyDirective, IonButton, IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar color="primary">
        <ion-buttons slot="start">
          @if (showBack()) {
            <ion-button
              [id]="backId()"
              aria-label="Volver"
              (click)="backTaps.next()"
              (backKey)="backTaps.next()"
            >
              <ion-icon slot="icon-only" aria-hidden="true" [icon]="backIcon" />
            </ion-button>
          }
          <ng-content select="[atStart]" />
        </ion-buttons>
        <ion-title
          ><span class="title">{{ title() }}</span></ion-title
        >
        <ion-buttons slot="end"><ng-content /></ion-buttons>
      </ion-toolbar>
    </ion-header>
  `,
  styleUrl: './screen-header.component.css',
})
export class ScreenHeaderComponent {
  private readonly navigation = inject(NavController);

  readonly title = input.required<string>();
  readonly showBack = input(true);
  readonly backId = input('return');

  /** Taps on the arrow; a screen adds those on its own button that leads back. */
  readonly backTaps = new Subject<void>();
  private readonly otherWay = new Subject<void>();
  readonly back = outputFromObservable(this.otherWay);

  protected readonly backIcon = chevronBack;

  constructor() {
    // An impatient second tap must not leave the screen behind this one too.
    this.backTaps.pipe(throttleTime(500), takeUntilDestroyed()).subscribe(() => void this.goBack());
  }

  private async goBack(): Promise<void> {
    if (this.otherWay.observed) this.otherWay.next();
    // After a reload of the page no screen lies below.
    else if (!(await this.navigation.pop())) await this.navigation.navigateBack('/main');
  }
}
