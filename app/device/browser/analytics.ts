import { inject } from '@angular/core';
import { Analytics } from '../analytics';
import { SteerableDevice } from './steerable-device';

export class BrowserAnalytics extends Analytics {
  private readonly device = inject(SteerableDevice);

  async start(): Promise<void> {}

  async trackView(name: string): Promise<void> {
    this.device.tracked.push([name]);
  }

  async trackEvent(category: string, action: string, label: string): Promise<void> {
    this.device.tracked.push([category, action, label]);
  }
}
