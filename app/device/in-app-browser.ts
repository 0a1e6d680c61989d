import type { Observable } from 'rxjs';

/** A page that the user never sees. Its streams never fail and end when it is closed. */
export interface BrowserWindow {
  readonly loadStart: Observable<BrowserLoad>;
  readonly loadStop: Observable<BrowserLoad>;
  readonly loadError: Observable<BrowserLoad>;
  executeScript(code: string): Promise<void>;
  close(): void;
}

export interface BrowserLoad {
  url: string;
  /** Only of a load that failed. */
  message?: string;
}

/** Opens pages of the web behind the app, one at a time. */
export abstract class InAppBrowser {
  abstract open(url: string): BrowserWindow;
}
