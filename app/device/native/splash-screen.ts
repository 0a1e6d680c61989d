import { SplashScreen } from '../splash-screen';
import { calling } from './plugin';

export class NativeSplashScreen extends SplashScreen {
  protected readonly plugin = () => import('@capacitor/splash-screen');

  async hide(): Promise<void> {
    const { SplashScreen } = await this.plugin();
    await calling(SplashScreen.hide());
  }
}
