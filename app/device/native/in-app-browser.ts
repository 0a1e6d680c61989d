import { fromEvent, map, type Observable, take, takeUntil } from 'rxjs';
import { DeviceError } from '../device-error';
import { type BrowserLoad, type BrowserWindow, InAppBrowser } from '../in-app-browser';

/** What the plugin gives for an opened page. */
interface PluginWindow {
  addEventListener(event: string, listener: (event: BrowserLoad) => void): void;
  removeEventListener(event: string, listener: (event: BrowserLoad) => void): void;
  executeScript(script: { code: string }, done: () => void): void;
  insertCSS(style: { code: string }, done: () => void): void;
  close(): void;
}

declare const cordova: {
  InAppBrowser: { open(url: string, target: string, options: string): PluginWindow };
};

export class NativeInAppBrowser extends InAppBrowser {
  open(url: string, target: '_blank' | '_system', options = ''): BrowserWindow {
    const page = cordova.InAppBrowser.open(url, target, options);
    const closed = fromEvent(page, 'exit').pipe(take(1));
    const loads = (event: string): Observable<BrowserLoad> =>
      fromEvent(page, event).pipe(
        map(({ url, message }) => ({ url, message })),
        takeUntil(closed),
      );
    /** The plugin never answers for a page that was closed meanwhile. */
    const untilClosed = (inject: (done: () => void) => void): Promise<void> =>
      new Promise((resolve, reject) => {
        const closing = closed.subscribe(() =>
          reject(new DeviceError('CANCELLED', 'The page was closed first')),
        );
        inject(() => {
          closing.unsubscribe();
          resolve();
        });
      });
    return {
      loadStart: loads('loadstart'),
      loadStop: loads('loadstop'),
      loadError: loads('loaderror'),
      executeScript: (code) => untilClosed((done) => page.executeScript({ code }, done)),
      insertCss: (code) => untilClosed((done) => page.insertCSS({ code }, done)),
      close: () => page.close(),
    };
  }
}
