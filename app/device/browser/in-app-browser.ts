import { inject } from '@angular/core';
import { Subject } from 'rxjs';
import { DeviceError } from '../device-error';
import { type BrowserLoad, type BrowserWindow, InAppBrowser } from '../in-app-browser';
import { openTab, SteerableDevice } from './steerable-device';

/** A page that never loads by itself: a test raises its events, such as `loadStop.next({ url })`. */
export class PlayedWindow implements BrowserWindow {
  readonly url: string;
  readonly options: string;
  readonly loadStart = new Subject<BrowserLoad>();
  readonly loadStop = new Subject<BrowserLoad>();
  readonly loadError = new Subject<BrowserLoad>();
  readonly scripts: string[] = [];
  readonly styles: string[] = [];
  /** A test sets this to false to make the scripts fail. */
  runsScripts = true;
  isOpen = true;

  constructor(url: string, options: string) {
    this.url = url;
    this.options = options;
  }

  async executeScript(code: string): Promise<void> {
    if (!this.isOpen || !this.runsScripts) throw new DeviceError('FAILED', 'The script could not run');
    this.scripts.push(code);
  }

  async insertCss(code: string): Promise<void> {
    this.styles.push(code);
  }

  close(): void {
    this.isOpen = false;
    for (const loads of [this.loadStart, this.loadStop, this.loadError]) loads.complete();
  }
}

export class BrowserInAppBrowser extends InAppBrowser {
  private readonly device = inject(SteerableDevice);

  open(url: string, target: '_blank' | '_system', options = ''): BrowserWindow {
    const page = new PlayedWindow(url, options);
    if (target === '_blank') this.device.windows.push(page);
    this.device.open(target === '_blank' ? 'in-app browser' : 'system browser', url, () => openTab(url));
    return page;
  }
}
