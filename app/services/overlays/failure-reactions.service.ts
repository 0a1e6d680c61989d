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

  /** What the user is reading just now: calls that fail together say the same thing once. */
  private readonly told = new Set<string>();

  constructor() {
    super();
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.told.clear());
  }

  override hideLoader(): void {
    this.loadingService.hide();
  }

  override showOffline(): void {
    void this.tell('offline', () => this.dialogService.offlineError());
  }

  override showError(code: string): void {
    void this.tell(code, () => this.dialogService.genericError(code));
  }

  override returnToSignIn(): void {
    // Who made the call may now lead elsewhere: this has the last word.
    setTimeout(() => void this.navigation.navigateRoot('login', { animated: false, replaceUrl: true }));
  }

  private async tell(what: string, show: () => Promise<unknown>): Promise<void> {
    if (this.told.has(what)) return;
    this.told.add(what);
    try {
      await show();
    } finally {
      this.told.delete(what);
    }
  }
}
