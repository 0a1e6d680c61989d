import type { Observable } from 'rxjs';

/** A page opened over the app. Its streams never fail and end when it is closed. */
export interface BrowserWindow {
  readonly loadStart: Observable<BrowserLoad>;
  readonly loadStop: Observable<BrowserLoad>;
  readonly loadError: Observable<BrowserLoad>;
  executeScript(code: string): Promise<void>;
  insertCss(code: string): Promise<void>;
  close(): void;
}

export interface BrowserLoad {
  url: string;
  /** Only of a load that failed. */
  message?: string;
}

export abstract class InAppBrowser {
  /**
   * Opens a page over the app ("_blank") or in the system browser ("_system"), which reports no loads.
   * `options` is a list such as "hidden=yes,location=no".
   */
  abstract open(url: string, target: '_blank' | '_system', options?: string): BrowserWindow;
}
