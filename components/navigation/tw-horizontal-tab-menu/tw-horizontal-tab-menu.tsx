import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import type Swiper from 'swiper';
import { onSize, sized } from '../../core/size';
import { running } from '../../core/slides';
import { startOfTabs } from './cut-tab';

/** One tab; the page gets it back whole, with whatever else it holds. */
export interface TabMenuItem {
  /** No other tab has it. */
  id: number;
  label: string;
  /** A picture's own address. */
  icon?: string;
  active: boolean;
  /** A dot stands before the label. */
  notification?: boolean;
}

/** In pixels: up to here a column of a large window has its tabs one below the other. */
const NARROW_COLUMN = 386;
const NARROW_TAB = 120;

/** Tabs side by side, to swipe through from four on; in a narrow column of a large window they make a list. */
@Component({
  tag: 'tw-horizontal-tab-menu',
  styleUrls: ['../../core/measured.css', 'tw-horizontal-tab-menu.css'],
  shadow: true,
})
export class TwHorizontalTabMenu extends Mixin(sized) {
  /** The tag marks the chosen one in a new list. */
  @Prop({ mutable: true }) tabs: TabMenuItem[];
  @Prop() isleftIconPresent = false;
  /** The tabs have no ground of their own, unless they are swiped through. */
  @Prop() transparentBg = false;

  @State() containerSize?: number;
  @State() swiperOffsetBefore = 0;
  @State() showInnerShade = true;
  @State() isSliderAtTheEnd = false;

  @Event() onClick: EventEmitter<TabMenuItem>;

  private container: HTMLElement | undefined;
  private carousel?: Swiper;
  private readonly sizeOfContainer = onSize((width) => (this.containerSize = Math.floor(width)));
  private readonly follow = running((carousel) => {
    this.carousel = carousel;
    this.isSliderAtTheEnd = carousel.isEnd;
    carousel.on('reachEnd', () => (this.isSliderAtTheEnd = true));
    carousel.on('fromEdge', () => (this.isSliderAtTheEnd = false));
  });

  componentDidRender(): void {
    const tabs = this.container?.querySelectorAll<HTMLElement>('[slot]') ?? [];
    if (tabs.length === 0 || !this.containerSize) return;
    const widths = Array.from(tabs, (tab) => tab.offsetWidth);
    const { offset, hasMore } = startOfTabs(widths, this.containerSize);
    this.swiperOffsetBefore = offset;
    this.showInnerShade = hasMore;
  }

  private choose(chosen: TabMenuItem, index: number): void {
    if (this.tabs.length > 3) this.carousel?.slideTo(index);
    this.tabs = this.tabs.map((tab) => ({ ...tab, active: tab.id === chosen.id }));
    this.onClick.emit(chosen);
  }

  private renderTab(tab: TabMenuItem, index: number, slot?: string) {
    const isNarrow = slot && this.containerSize && this.containerSize / 1.5 < NARROW_TAB;
    return (
      <button
        slot={slot}
        type="button"
        class={{ tab: true, selected: tab.active, 'tab-background-color': !slot && this.transparentBg }}
        style={isNarrow ? { width: `${this.containerSize! / 1.5}px` } : {}}
        aria-current={tab.active ? 'true' : undefined}
        onClick={() => this.choose(tab, index)}
      >
        {this.isleftIconPresent && <img src={tab.icon} alt="" />}
        {tab.notification && <span class="dot" />}
        <span class="label">{tab.label}</span>
      </button>
    );
  }

  private renderCarousel(tabs: TabMenuItem[]) {
    return (
      <tw-swiper
        class={{ 'with-inner-shade': this.showInnerShade && !this.isSliderAtTheEnd }}
        slidesNumber={tabs.length}
        slidesPerView="auto"
        resistanceRatio={0.5}
        slideAdditionalStyle="flexible"
        slidesOffsetBefore={this.swiperOffsetBefore}
        ref={this.follow}
      >
        {tabs.map((tab, index) => this.renderTab(tab, index, `slides-${index}`))}
      </tw-swiper>
    );
  }

  render() {
    const tabs = this.tabs ?? [];
    const isVertical = this.isLarge() && (this.containerSize ?? Infinity) <= NARROW_COLUMN;
    return [
      tabs.length > 1 && (
        <div
          class={{ tabs: true, vertical: isVertical }}
          ref={(container) => {
            this.container = container;
            this.sizeOfContainer(container);
          }}
        >
          {tabs.length > 3 && !isVertical
            ? this.renderCarousel(tabs)
            : tabs.map((tab, index) => this.renderTab(tab, index))}
        </div>
      ),
      !isVertical && <tw-divider hrShow fullWidth background={false} />,
    ];
  }
}
