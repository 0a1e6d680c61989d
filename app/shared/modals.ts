import { Injectable } from '@angular/core';
import type { ModalOptions } from '@ionic/angular/common';
import { ModalController } from '@ionic/angular/modal-controller';

/** Opens and closes modals, either of them once no dialog is open; comes with the first screen that needs it. */
@Injectable({ providedIn: 'root' })
export class Modals extends ModalController {
  /** The modal would cover what the user has not read yet. */
  override async create(options: ModalOptions): Promise<HTMLIonModalElement> {
    await dialogsClosed();
    return super.create(options);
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
