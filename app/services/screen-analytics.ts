import { inject } from '@angular/core';
import { AuthService } from './auth.service';
import { GoogleAnalyticsService } from './google-analytics.service';

/** What a screen reports of its use, under its name. Screens and services create it as a field. */
export class ScreenAnalytics {
  private readonly authService = inject(AuthService);
  private readonly googleAnalyticsService = inject(GoogleAnalyticsService);
  private readonly screen: string;

  constructor(screen: string) {
    this.screen = screen;
  }

  view(): void {
    this.googleAnalyticsService.trackPagesHandler(this.screen);
  }

  /** The page view, and the event that names the user. */
  enter(): void {
    this.view();
    this.event('Entrar');
  }

  /** The user's code follows the details. */
  event(action: string, details = ''): void {
    const { userLabel } = this.authService;
    this.plainEvent(action, details ? `${details} ${userLabel}` : userLabel);
  }

  plainEvent(action: string, label = ''): void {
    this.googleAnalyticsService.trackEventHandler(action, label, this.screen);
  }
}
