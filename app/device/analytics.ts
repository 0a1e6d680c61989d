/** Reports what is used. Callers log a failure and go on. */
export abstract class Analytics {
  abstract start(trackingId: string): Promise<void>;
  abstract trackView(name: string): Promise<void>;
  abstract trackEvent(category: string, action: string, label: string): Promise<void>;
}
