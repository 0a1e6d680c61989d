import { Component, Element, Event, h, Host, Method, Prop, State, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';
import { realRem } from '../../core/lengths';
import { leftOf } from '../../core/slides';

/** One tab. */
export interface ProductTabItem {
  /** A picture's file with its extension. */
  iconName: string;
  /** The tag cuts it to ten letters, in the page's own record. */
  labelName?: string;
  /** A line stands behind the tab. */
  divider?: boolean;
  notificationCounter: { on: boolean; counter: number | string };
  /** The icon is a picture's own address. */
  notificationIcon: { on: boolean; icon: string };
}

const LONGEST_LABEL = 10;
/** In the library's rem. */
const TAB_WIDTH = 9.3;

/** Products to choose from. The row stays in sight while the page scrolls, with the chosen one in its middle. */
@Component({
  tag: 'tw-horizontal-product-tabs',
  styleUrls: ['../../core/count.css', 'tw-horizontal-product-tabs.css'],
  shadow: true,
})
export class TwHorizontalProductTabs {
  @Prop() iconsTab: ProductTabItem[];

  @State() indexSwipe = 0;
  /** The tab that the keyboard is at, which comes into sight. */
  @State() reached?: number;
  /** The row is held at the top, over the page. */
  @State() animationActive = false;

  /** Tells the place of the chosen tab. */
  @Event() indexIconActive: EventEmitter<number>;

  @Element() private readonly host: HTMLTwHorizontalProductTabsElement;

  /** The host is held one pixel above the edge, so that it is cut as soon as it is held. */
  private readonly held = new IntersectionObserver(
    ([entry]) => {
      if (entry) this.animationActive = entry.intersectionRect.top > entry.boundingClientRect.top;
    },
    { threshold: [0.9, 1] },
  );

  connectedCallback(): void {
    this.held.observe(this.host);
  }

  disconnectedCallback(): void {
    this.held.disconnect();
  }

  componentWillRender(): void {
    for (const tab of this.iconsTab ?? []) {
      const labelName = tab.labelName ?? '';
      if (labelName.length > LONGEST_LABEL) tab.labelName = `${labelName.slice(0, LONGEST_LABEL - 1)}...`;
    }
  }

  /** Chooses a tab without an event. */
  @Method()
  async swipeSlider(index: number): Promise<void> {
    this.indexSwipe = index;
  }

  private choose(tab: ProductTabItem): void {
    const index = this.iconsTab.indexOf(tab);
    // The page has taken it out of the list since it was drawn.
    if (index < 0) return;
    this.indexSwipe = index;
    this.indexIconActive.emit(index);
  }

  private renderTab(tab: ProductTabItem, index: number, isChosen: boolean) {
    const { iconName, labelName, divider, notificationCounter, notificationIcon } = tab;
    // By the icon: the label of a copy may not be cut yet.
    const now = current(() => this.iconsTab, 'iconName');
    return (
      <button
        type="button"
        class={{ tab: true, divider: !!divider }}
        aria-label={given(labelName) ? undefined : String(index + 1)}
        aria-pressed={String(isChosen)}
        onClick={() => this.choose(now(tab))}
        onFocus={({ target }) => (target as Element).matches(':focus-visible') && (this.reached = index)}
        onBlur={() => (this.reached = undefined)}
      >
        {notificationCounter?.on && <span class="notification count">{notificationCounter.counter}</span>}
        {notificationIcon?.on && <img class="notification" src={notificationIcon.icon} alt="" />}
        <Icon name={iconName} size="3.2rem" />
        {given(labelName) && <span class="label">{labelName}</span>}
      </button>
    );
  }

  render() {
    const tabs = this.iconsTab ?? [];
    const hasLabels = tabs.some(({ labelName }) => given(labelName));
    const chosen = leftOf(tabs, this.indexSwipe) ?? 0;
    const shift = realRem(`${-TAB_WIDTH * (leftOf(tabs, this.reached) ?? chosen)}rem`);
    return (
      <Host class={{ 'animation-effect': this.animationActive }}>
        <div class={{ bar: true, 'with-labels': hasLabels }}>
          <div class="tabs" style={{ transform: `translateX(${shift})` }}>
            {tabs.map((tab, index) => this.renderTab(tab, index, index === chosen))}
          </div>
        </div>
      </Host>
    );
  }
}
