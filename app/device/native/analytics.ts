import { Analytics } from '../analytics';
import { calling } from './plugin';

export class NativeAnalytics extends Analytics {
  protected readonly plugin = () => import('./firebase');

  /** Native apps carry the tracker in the Firebase file of their project. */
  async start(): Promise<void> {
    const { FirebaseAnalytics } = await this.plugin();
    await calling(FirebaseAnalytics.setEnabled({ enabled: true }));
  }

  async trackView(name: string): Promise<void> {
    const { FirebaseAnalytics } = await this.plugin();
    await calling(FirebaseAnalytics.setCurrentScreen({ screenName: name }));
  }

  async trackEvent(category: string, action: string, label: string): Promise<void> {
    const { FirebaseAnalytics } = await this.plugin();
    await calling(FirebaseAnalytics.logEvent({ name: 'app_event', params: { category, action, label } }));
  }
}
