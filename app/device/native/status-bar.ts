import { StatusBar } from '../status-bar';
import { calling } from './plugin';

export class NativeStatusBar extends StatusBar {
  protected readonly core = () => import('@capacitor/core');
  protected readonly plugin = () => import('@capacitor/status-bar');

  async setColor(color: string): Promise<void> {
    const [{ SystemBars, SystemBarsStyle, SystemBarType }, { StatusBar, Style }] = await Promise.all([
      this.core(),
      this.plugin(),
    ]);
    // Each restores its own style when an Android phone is turned.
    await calling(SystemBars.setStyle({ style: SystemBarsStyle.Dark, bar: SystemBarType.StatusBar }));
    await calling(StatusBar.setStyle({ style: Style.Dark }));
    // From Android 15 on the bar is transparent and shows the screen's own toolbar instead.
    await calling(StatusBar.setBackgroundColor({ color }));
  }
}
