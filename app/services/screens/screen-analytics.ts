import { inject, Injector } from '@angular/core';
import { AuthService } from '../session/auth.service';
import { GoogleAnalyticsService } from './google-analytics.service';

/** What a screen reports of its use, under its name. Screens and services create it as a field. */
export class ScreenAnalytics {
  /** The first screen is drawn sooner when what only reports it is made later. */
  private readonly injector = inject(Injector);
  private readonly screen: string;

  constructor(screen: string) {
    this.screen = screen;
  }

  view(): void {
    this.injector.get(GoogleAnalyticsService).trackPagesHandler(this.screen);
  }

  /** The page view, and the event that names the user. */
  enter(): void {
    this.view();
    this.event('Entrar');
  }

  /** The user's code follows the details. */
  event(action: string, details = ''): void {
    const { userLabel } = this.injector.get(AuthService);
    this.plainEvent(action, details ? `${details} ${userLabel}` : userLabel);
  }

  plainEvent(action: string, label = ''): void {
    this.injector.get(GoogleAnalyticsService).trackEventHandler(action, label, this.screen);
  }
}
