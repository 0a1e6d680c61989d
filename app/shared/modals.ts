import { inject, Injectable, type Type } from '@angular/core';
import type { ModalOptions } from '@ionic/angular/common';
import { ModalController } from '@ionic/angular/modal-controller';
import type { OverlayEventDetail } from '@ionic/core';
import { SessionToken } from '../http/session-token';

/** Opens and closes modals, either of them once no dialog is open; comes with the first screen that needs it. */
@Injectable({ providedIn: 'root' })
export class Modals extends ModalController {
  private readonly session = inject(SessionToken);

  /** The modal would cover what the user has not read yet. */
  override async create(options: ModalOptions): Promise<HTMLIonModalElement> {
    await dialogsClosed();
    return super.create(options);
  }

  /**
   * Shows a screen that closes through its own buttons only: a tap beside it would lose what was filled in. Screen readers
   * say its name.
   */
  async open<Answer>(
    name: string,
    component: Type<unknown>,
    props: object,
  ): Promise<OverlayEventDetail<Answer>> {
    const { value: token } = this.session;
    const modal = await this.create({
      component,
      componentProps: { ...props },
      backdropDismiss: false,
      htmlAttributes: { 'aria-label': name },
    });
    if (token !== this.session.value) {
      // The session has ended meanwhile: nothing may cover the sign-in screen.
      modal.remove();
      return {};
    }
    await modal.present();
    return modal.onDidDismiss<Answer>();
  }

  /** Ionic keeps the screen below hidden from screen readers when a modal closes together with the dialog over it. */
  override async dismiss(data?: unknown, role?: string): Promise<boolean> {
    await dialogsClosed();
    return super.dismiss(data, role);
  }
}

async function dialogsClosed(): Promise<void> {
  let dialog;
  while ((dialog = document.querySelector('ion-alert'))) await dialog.onDidDismiss();
}
