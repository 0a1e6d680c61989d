import { filter, fromEvent, map, type Observable, ReplaySubject, skipUntil, takeUntil } from 'rxjs';
import { DeviceError } from '../device-error';
import { type BrowserLoad, type BrowserWindow, InAppBrowser } from '../in-app-browser';

/** What the plugin gives for an opened page. */
interface PluginWindow {
  addEventListener(event: string, listener: (event: BrowserLoad) => void): void;
  removeEventListener(event: string, listener: (event: BrowserLoad) => void): void;
  executeScript(script: { code: string }, done?: () => void): void;
  close(): void;
}

declare const cordova: {
  InAppBrowser: { open(url: string, target: '_blank', options: string): PluginWindow };
};

const emptyPage = 'about:blank';

export class NativeInAppBrowser extends InAppBrowser {
  open(url: string): BrowserWindow {
    const page = cordova.InAppBrowser.open(url, '_blank', 'hidden=yes,location=no');
    const closed = new ReplaySubject<void>(1);
    const loads = (event: string): Observable<BrowserLoad> =>
      fromEvent(page, event).pipe(
        map(({ url, message }) => ({ url, message })),
        takeUntil(closed),
      );
    // The phone may still be emptying the page before, and tells this one of it.
    const isOwn = loads('loadstart').pipe(filter(({ url }) => url !== emptyPage));
    return {
      loadStart: loads('loadstart'),
      loadStop: loads('loadstop').pipe(skipUntil(isOwn)),
      loadError: loads('loaderror'),
      executeScript: (code) =>
        new Promise((resolve, reject) => {
          // The plugin never answers for a page that was closed meanwhile.
          closed.subscribe(() => reject(new DeviceError('CANCELLED', 'The page was closed first')));
          page.executeScript({ code }, resolve);
        }),
      close: () => {
        closed.next();
        // iPhones only close a page that was shown: a hidden one would run on.
        page.executeScript({ code: `location.replace('${emptyPage}')` });
        page.close();
      },
    };
  }
}
