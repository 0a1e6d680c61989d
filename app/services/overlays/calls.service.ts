import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom, from, type ObservableInput } from 'rxjs';
import { FailureReactions } from '../../http/failure-reactions';
import { LoadingService } from './loading.service';

/** Awaits the calls by which a user gets on, and sees to it that none fails without a word. */
@Injectable({ providedIn: 'root' })
export class CallsService {
  private readonly failureReactions = inject(FailureReactions);
  private readonly loadingService = inject(LoadingService);

  /** The loader covers the screen meanwhile, unless told otherwise. Undefined when the call failed: the user knows. */
  async waitFor<Answer>(call: ObservableInput<Answer>, showLoader = true): Promise<Answer | undefined> {
    try {
      return await this.load(call, showLoader);
    } catch (failure) {
      this.tell(failure);
      return undefined;
    }
  }

  /** Tells of a failure that nobody has told yet: of a 401, or an answer that can't be read. */
  tell(failure: unknown): void {
    if (!(failure instanceof HttpErrorResponse) || failure.status === 401)
      this.failureReactions.showError('');
  }

  /** Fails with the call, for those who then tell of it in their own way. */
  async load<Answer>(call: ObservableInput<Answer>, showLoader = true): Promise<Answer> {
    if (showLoader) this.loadingService.show();
    try {
      const answer = await firstValueFrom(from(call));
      if (showLoader) this.loadingService.hide();
      return answer;
    } catch (failure) {
      // A failed call has released the loader; one with an answer that can't be read has not.
      if (showLoader && !(failure instanceof HttpErrorResponse)) this.loadingService.hide();
      throw failure;
    }
  }
}
