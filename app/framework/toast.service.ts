import { inject, Injectable, Injector } from '@angular/core';
import { escapeMarkup } from './escape-markup';
import { SERVICE_CONFIG } from './service-config';

/** Short messages over the screen. */
@Injectable({ providedIn: 'root' })
export class ToastService {
  private readonly injector = inject(Injector);
  private readonly config = inject(SERVICE_CONFIG, { optional: true });

  error(message: string): Promise<void> {
    return this.show(message);
  }

  info(message: string): Promise<void> {
    return this.show(message);
  }

  warning(message: string): Promise<void> {
    return this.show(message);
  }

  success(message: string): Promise<void> {
    return this.show(message);
  }

  private async show(message: string): Promise<void> {
    const { toastShowTime, toastPosition, toastCloseText, showToastCloseButton } = this.config ?? {
      toastShowTime: 5000,
    };
    const { ToastController } = await import('@ionic/angular/toast-controller');
    const toast = await this.injector.get(ToastController).create({
      message: escapeMarkup(message),
      duration: toastShowTime || 500,
      position: toastPosition || 'bottom',
      buttons: showToastCloseButton === false ? [] : [{ side: 'end', text: toastCloseText || 'Close' }],
    });
    await toast.present();
  }
}
