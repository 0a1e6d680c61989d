import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { Platform } from '@ionic/angular/platform';
import type { BackButtonEventDetail } from '@ionic/core';
import { BackKey } from '../../device';
import { AuthService } from '../session/auth.service';
import { LoadingService } from './loading.service';
import { dropStrayTaps } from './stray-taps';

/**
 * Who takes the phone's back key, the highest first. Ionic itself closes an action sheet (100) and a side menu (99), the
 * latter once it is fully open.
 */
export const BackKeyPriority = {
  DIALOG: 101,
  MOVING_MENU: 98,
  POP_UP: 50,
  SCREEN: 10,
  STEP_BACK: 1,
} as const;

/** Looks after what lies over the screens: the back key acts on it first, and nothing of it outlives the session. */
@Injectable({ providedIn: 'root' })
export class OverlaysService {
  private readonly backKey = inject(BackKey);
  private readonly loadingService = inject(LoadingService);
  private readonly navigation = inject(NavController);

  constructor() {
    dropStrayTaps();
    inject(Platform).backButton.subscribe((press) => this.offer(press));
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.clear());
  }

  /** Whatever screen opens next would lie under it. */
  async closeMenu(): Promise<void> {
    const menu = document.querySelector<HTMLIonMenuElement>('ion-menu.show-menu');
    if (!menu) return;
    // One that is still opening can't be closed yet.
    if (!(await menu.isOpen()))
      await new Promise((opened) => menu.addEventListener('ionDidOpen', opened, { once: true }));
    await menu.close();
  }

  private offer({ register }: BackButtonEventDetail): void {
    const { DIALOG, MOVING_MENU, POP_UP, STEP_BACK } = BackKeyPriority;
    const ignore = () => undefined;
    if (this.loadingService.isShown || document.querySelector('ion-alert')) register(DIALOG, ignore);
    if (document.querySelector('ion-menu.show-menu')) register(MOVING_MENU, ignore);
    register(POP_UP, (next) => {
      if (!this.closePopUp()) next();
    });
    register(STEP_BACK, () => this.stepBack());
  }

  /** An open smart menu, list or calendar closes at Escape, and then keeps that key for itself. */
  private closePopUp(): boolean {
    let focused = document.activeElement ?? document.body;
    while (focused.shadowRoot?.activeElement) focused = focused.shadowRoot.activeElement;
    const escape = { key: 'Escape', bubbles: true, cancelable: true, composed: true };
    return !focused.dispatchEvent(new KeyboardEvent('keydown', escape));
  }

  private async stepBack(): Promise<void> {
    if (document.querySelector('ion-modal')) return;
    if (!(await this.navigation.pop())) await this.backKey.leaveApp();
  }

  /** Whoever waits for the answer of a dialog gets none: it belonged to a screen that has gone. */
  private clear(): void {
    this.loadingService.reset();
    document.querySelectorAll('ion-alert, ion-action-sheet').forEach((dialog) => dialog.remove());
    for (const modal of document.querySelectorAll('ion-modal')) {
      modal.animated = false;
      void modal.dismiss();
    }
  }
}
