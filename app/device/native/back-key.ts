import { BackKey } from '../back-key';
import { calling } from './plugin';

export class NativeBackKey extends BackKey {
  protected readonly plugin = () => import('@capacitor/app');

  constructor() {
    super();
    // The phone raises the event only while the plugin has a listener; else it goes back in the browser's history.
    void this.plugin().then(({ App }) => App.addListener('backButton', () => undefined));
  }

  async leaveApp(): Promise<void> {
    const { App } = await this.plugin();
    await calling(App.minimizeApp());
  }
}
