import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { ErrorHandler } from '@angular/core';
import { ToastService } from './toast.service';

const SHOWN = [400, 401, 403, 404, 500];

/** Shows failed calls as toasts. */
@Injectable({ providedIn: 'root' })
export class ToastErrorHandler implements ErrorHandler {
  private readonly toast = inject(ToastService);

  handleError(error: unknown): void {
    if (!(error instanceof HttpErrorResponse) || !SHOWN.includes(error.status)) return;
    const parts = [error.status, error.error?.message];
    void this.toast.error(parts.filter(Boolean).join(' - '));
  }
}
