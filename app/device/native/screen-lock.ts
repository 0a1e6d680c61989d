import { ScreenLock } from '../screen-lock';
import { calling } from './plugin';

export class NativeScreenLock extends ScreenLock {
  protected readonly plugin = () => import('@capgo/capacitor-native-biometric');

  async isSet(): Promise<boolean> {
    const { NativeBiometric } = await this.plugin();
    return (await calling(NativeBiometric.isAvailable())).deviceIsSecure;
  }
}
