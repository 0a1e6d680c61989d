import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { FailureReactions } from '../http/failure-reactions';
import { DialogService } from './dialog.service';
import { LoadingService } from './loading.service';

/** Answers a failed call with the app's dialogs, loader and navigation. */
@Injectable()
export class FailureReactionsService extends FailureReactions {
  private readonly dialogService = inject(DialogService);
  private readonly loadingService = inject(LoadingService);
  private readonly navigation = inject(NavController);

  private offline?: Promise<unknown>;

  override hideLoader(): void {
    this.loadingService.hide();
  }

  /** Calls that fail together say so once. */
  override showOffline(): void {
    this.offline ??= this.dialogService.offlineError().finally(() => (this.offline = undefined));
  }

  override showError(code: string): void {
    void this.dialogService.genericError(code);
  }

  override async returnToSignIn(): Promise<void> {
    // An open form would cover the sign-in screen.
    await Promise.all([...document.querySelectorAll('ion-modal')].map((modal) => modal.dismiss()));
    // Who opened the form or made the call may now lead elsewhere: this has the last word.
    setTimeout(() => void this.navigation.navigateRoot('login', { animated: false, replaceUrl: true }));
  }
}
