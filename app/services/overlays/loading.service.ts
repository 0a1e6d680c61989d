import { Injectable } from '@angular/core';

/** The `tw-loader` tag, as far as it is used here. */
export interface Loader extends HTMLElement {
  text?: string;
  create(): Promise<void>;
  dismiss(): Promise<void>;
}

/** The loader over the whole screen, shown while anybody who asked for it still works. */
@Injectable({ providedIn: 'root' })
export class LoadingService {
  private loader?: Loader;
  private requestCount = 0;

  registerGlobalLoader(loader: Loader): void {
    this.loader = loader;
  }

  get isShown(): boolean {
    return this.requestCount > 0;
  }

  show(): void {
    const loader = this.registered('show');
    this.requestCount++;
    void this.draw(loader);
  }

  hide(): void {
    const loader = this.registered('hide');
    if (this.requestCount > 0) this.requestCount--;
    if (!this.isShown) void this.draw(loader);
  }

  /** Nobody is waited for any more. */
  reset(): void {
    this.requestCount = 0;
    if (this.loader) void this.draw(this.loader);
  }

  setText(text: string): void {
    this.registered('setText').text = text;
  }

  showSpecificLoader(loader: Loader): void {
    void loader.create();
  }

  hideSpecificLoader(loader: Loader): void {
    void loader.dismiss();
  }

  /** The library may arrive after the first screen: what counts is how many still work once the tag is defined. */
  private async draw(loader: Loader): Promise<void> {
    await customElements.whenDefined(loader.localName);
    await (this.isShown ? loader.create() : loader.dismiss());
  }

  private registered(caller: 'show' | 'hide' | 'setText'): Loader {
    if (this.loader) return this.loader;
    throw new Error(
      'There is not a main loader component registered. The registerGlobalLoader() function from Loading Service ' +
        `needs to be called first in order to use the ${caller}() function.`,
    );
  }
}
