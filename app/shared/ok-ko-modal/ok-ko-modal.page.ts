import { Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { BackKeyDirective } from '../back-key.directive';
import { Modals } from '../modals';
import { PrimaryButtonComponent } from '../primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../screen-header/screen-header.component';

/** What the opener passes as the modal's properties: finished texts. */
export interface OkKoModalOptions {
  title?: string;
  /** "ok" shows a success, anything else a failure. */
  type?: string;
  header?: string;
  message?: string;
  primaryButtonText?: string;
  /** Without it there is one button. */
  secondaryButtonText?: string;
}

export type OkKoModalResult = 'primary' | 'secondary';

/** Tells how a task's report or creation ended. The modal closes with the button that was tapped. */
@Component({
  selector: 'app-ok-ko-modal',
  imports: [
    BackKeyDirective,
    IonContent,
    IonFooter,
    IonToolbar,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
  ],
  templateUrl: './ok-ko-modal.page.html',
  styleUrls: ['../full-modal.css', './ok-ko-modal.page.css'],
})
export class OkKoModalPage {
  private readonly modals = inject(Modals);

  readonly title = input('');
  readonly type = input('ok');
  readonly header = input('');
  readonly message = input('');
  readonly primaryButtonText = input('');
  readonly secondaryButtonText = input('');

  protected readonly src = computed(() => `assets/img/${this.type() === 'ok' ? 'ok' : 'ko'}.png`);

  protected dismiss(result: OkKoModalResult): void {
    void this.modals.dismiss(result, result);
  }
}
