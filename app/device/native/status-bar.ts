import { StatusBar } from '../status-bar';
import { calling } from './plugin';

export class NativeStatusBar extends StatusBar {
  protected readonly plugin = () => import('@capacitor/status-bar');

  async setColor(color: string): Promise<void> {
    const { StatusBar, Style } = await this.plugin();
    await calling(StatusBar.setStyle({ style: Style.Dark }));
    // From Android 15 on the bar is transparent and shows the screen's own toolbar instead.
    await calling(StatusBar.setBackgroundColor({ color }));
  }
}
