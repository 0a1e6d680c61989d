import { SplashScreen } from '../splash-screen';

/** A browser shows none. */
export class BrowserSplashScreen extends SplashScreen {
  async hide(): Promise<void> {}
}
