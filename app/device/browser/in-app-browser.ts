import { inject } from '@angular/core';
import { Subject } from 'rxjs';
import { DeviceError } from '../device-error';
import { type BrowserLoad, type BrowserWindow, InAppBrowser } from '../in-app-browser';
import { SteerableDevice } from './steerable-device';

/** A page that never loads by itself: a test raises its events, such as `loadStop.next({ url })`. */
export class PlayedWindow implements BrowserWindow {
  readonly url: string;
  readonly loadStart = new Subject<BrowserLoad>();
  readonly loadStop = new Subject<BrowserLoad>();
  readonly loadError = new Subject<BrowserLoad>();
  readonly scripts: string[] = [];
  /** A test sets this to false to make the scripts fail. */
  runsScripts = true;
  isOpen = true;

  constructor(url: string) {
    this.url = url;
  }

  async executeScript(code: string): Promise<void> {
    if (!this.isOpen || !this.runsScripts) throw new DeviceError('FAILED', 'The script could not run');
    this.scripts.push(code);
  }

  close(): void {
    this.isOpen = false;
    for (const loads of [this.loadStart, this.loadStop, this.loadError]) loads.complete();
  }
}

export class BrowserInAppBrowser extends InAppBrowser {
  private readonly device = inject(SteerableDevice);

  open(url: string): BrowserWindow {
    const page = new PlayedWindow(url);
    this.device.windows.push(page);
    // It is hidden, which a tab would not be.
    this.device.opened.push({ with: 'in-app browser', what: url });
    return page;
  }
}
