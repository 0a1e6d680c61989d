import { Injectable } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';

/** Opens and closes modals; comes with the first screen that needs it. */
@Injectable({ providedIn: 'root' })
export class Modals extends ModalController {
  /** Ionic keeps the screen below hidden from screen readers when a modal closes together with the dialog over it. */
  override async dismiss(data?: unknown, role?: string): Promise<boolean> {
    await document.querySelector('ion-alert')?.onDidDismiss();
    return super.dismiss(data, role);
  }
}
