import { Component, forceUpdate, h } from '@stencil/core';
import { LibraryConfig } from '../../core/config';
import { currentLocation } from './page-location';

const prefix = LibraryConfig.basePathWeb;

/** The tag of the page at each path, and at whatever is below it. */
const pages = Object.entries({
  'test-page': 'test-page',
  'ui-showcase/orlinda': 'orlinda-page',
  'ui-showcase/bottom-bars': 'bottom-bars-page',
  'ui-showcase/buttons': 'buttons-page',
  'ui-showcase/cards': 'cards-page',
  'ui-showcase/cards-2': 'cards-2-page',
  'ui-showcase/chat-components': 'chat-components-page',
  'ui-showcase/checkboxes': 'checkbox-page',
  'ui-showcase/dividers': 'dividers-page',
  'ui-showcase/forms': 'form-page',
  'ui-showcase/graphs': 'graphs-page',
  'ui-showcase/headers': 'headers-page',
  'ui-showcase/inputs': 'inputs-page',
  'ui-showcase/list-items': 'list-items-page',
  'ui-showcase/list-items-2': 'list-items-2-page',
  'ui-showcase/loaders': 'loaders-page',
  'ui-showcase/messages': 'messages-page',
  'ui-showcase/maps': 'map-page',
  'ui-showcase/notifications': 'notification-page',
  'ui-showcase/notifications-extra': 'notification-ext-page',
  'ui-showcase/pickers': 'picker-page',
  'ui-showcase/search-filtering': 'search-filtering-page',
  'ui-showcase/steps': 'steps-page',
  'ui-showcase/toolbar': 'toolbar-page',
  'ui-showcase/vehicle-damage': 'vehicle-damage-page',
  'ui-showcase/profile-components': 'profile-components-page',
  'ui-showcase/skeleton-loader': 'skeleton-loader-page',
}).map(([path, tag]) => ({ path: `${prefix}/${path}`, tag }));

/** What the compiler doesn't know of browsers yet. */
interface NavigateEvent extends Event {
  canIntercept: boolean;
  hashChange: boolean;
  destination: { url: string; sameDocument: boolean };
  intercept(options: { handler(): Promise<void> }): void;
}
const { navigation } = window as { navigation?: EventTarget };

/** Shows the page of the library's own showcase that the address names, such as /library/test-page. */
@Component({ tag: 'tw-app', styleUrl: 'tw-app.css' })
export class TwApp {
  connectedCallback(): void {
    navigation?.addEventListener('navigate', this.follow);
  }

  disconnectedCallback(): void {
    navigation?.removeEventListener('navigate', this.follow);
  }

  /** From page to page only what is drawn changes, and the browser scrolls as it does between documents. */
  private readonly follow = (event: Event): void => {
    const { canIntercept, hashChange, destination } = event as NavigateEvent;
    const isOwn = destination.sameDocument || new URL(destination.url).pathname.startsWith(`${prefix}/`);
    if (!isOwn || !canIntercept || hashChange) return;
    (event as NavigateEvent).intercept({ handler: async () => forceUpdate(this) });
  };

  render() {
    const current = currentLocation();
    const page = pages.find(({ path }) => `${current.pathname}/`.startsWith(`${path}/`));
    if (!page) return null;
    const match = { path: page.path, url: page.path, isExact: current.pathname === page.path };
    return h(page.tag, { history: { location: current }, match });
  }
}
