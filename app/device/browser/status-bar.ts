import { StatusBar } from '../status-bar';

/** Phones' browsers colour their own bar by this. */
export class BrowserStatusBar extends StatusBar {
  async setColor(color: string): Promise<void> {
    const meta =
      document.querySelector<HTMLMetaElement>('meta[name="theme-color"]') ??
      document.head.appendChild(Object.assign(document.createElement('meta'), { name: 'theme-color' }));
    meta.content = color;
  }
}
