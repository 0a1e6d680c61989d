import { inject, Injectable } from '@angular/core';
import { Analytics } from '../../device';
import { environment } from '../../framework/environment';

/** Reports what is used. A failure is written to the console and never reaches a screen. */
@Injectable({ providedIn: 'root' })
export class GoogleAnalyticsService {
  private readonly analytics = inject(Analytics);

  initializeGATracking(): void {
    this.analytics.start(environment.googleAnalytics.trackingId).then(
      () => console.log('Google analytics is ready now'),
      (error) => console.error('Error starting GoogleAnalytics', error),
    );
  }

  trackPagesHandler(name: string): void {
    this.analytics.trackView(name).catch((error) => console.error('Error traking Page:', error));
  }

  /** `label` usually ends with the `userLabel` of `AuthService`. */
  trackEventHandler(action: string, label: string, category: string): void {
    this.analytics
      .trackEvent(category, action, label)
      .catch((error) => console.error('Error traking Event:', error));
  }
}
