import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { FailureReactions } from '../../http/failure-reactions';
import { AuthService } from '../session/auth.service';
import { DialogService } from './dialog.service';
import { LoadingService } from './loading.service';

/** Answers a failed call with the app's dialogs, loader and navigation. */
@Injectable()
export class FailureReactionsService extends FailureReactions {
  private readonly dialogService = inject(DialogService);
  private readonly loadingService = inject(LoadingService);
  private readonly navigation = inject(NavController);

  /** Until when the user read what: calls that fail together say the same thing once. */
  private readonly told = new Map<string, number>();

  constructor() {
    super();
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.told.clear());
  }

  override hideLoader(): void {
    this.loadingService.hide();
  }

  override showOffline(sentAt: number): void {
    void this.tell('offline', () => this.dialogService.offlineError(), sentAt);
  }

  override showError(code: string, sentAt?: number): void {
    void this.tell(code, () => this.dialogService.genericError(code), sentAt);
  }

  override returnToSignIn(): void {
    // Who made the call may now lead elsewhere: this has the last word.
    setTimeout(() => void this.navigation.navigateRoot('login', { animated: false, replaceUrl: true }));
  }

  private async tell(what: string, show: () => Promise<unknown>, sentAt = performance.now()): Promise<void> {
    if ((this.told.get(what) ?? 0) > sentAt) return;
    this.told.set(what, Infinity);
    try {
      await show();
    } finally {
      this.told.set(what, performance.now());
    }
  }
}
