import { Component, Event, forceUpdate, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { given } from '../../core/given';
import { outside } from '../../core/outside';
import { popUp, type Place } from '../../core/pop-up';
import { onSize, sized } from '../../core/size';

/** One chip; the page gets it back whole, with whatever else it holds. */
export interface FilterChip {
  text: string;
  /** Written by the tag, in the page's own record. */
  active: boolean;
}

export interface FilterChipSelection {
  event: MouseEvent;
  /** As it was before the tap. */
  filter: FilterChip;
}

export interface FilterMoreToggle {
  event: MouseEvent;
  action: 'open' | 'close';
}

const MOST_CHIPS = 6;

/** Filters to switch on and off. Those that a large window has no room for stand in a list behind "More". */
@Component({ tag: 'tw-filter', styleUrls: ['../../core/pop-up.css', 'tw-filter.css'], shadow: true })
export class TwFilter extends Mixin(outside, sized) {
  @Prop() text: string;
  /** Six at most are shown. */
  @Prop() filters: FilterChip[];
  @Prop() moreText = 'More';
  /** The chips wrap, instead of standing in one line that scrolls in small windows. */
  @Prop() multipleLineAsset = false;

  /** How many chips have room beside "More". */
  @State() fitting = MOST_CHIPS;
  @State() isMoreOpened = false;
  @State() morePlace?: Place;

  @Event() selectedFilter: EventEmitter<FilterChipSelection>;
  @Event() selectedMore: EventEmitter<FilterMoreToggle>;

  private line: HTMLElement;
  private more: HTMLElement | undefined;
  private readonly sizeOfLine = onSize(() => this.measure());
  private readonly holdMore = popUp({
    close: () => (this.isMoreOpened = false),
    placed: (place) => (this.morePlace = place),
  });

  componentDidRender(): void {
    this.measure();
  }

  override inside(): EventTarget | undefined {
    return this.more;
  }

  override tappedOutside(): void {
    this.isMoreOpened = false;
  }

  /** All chips are laid out, also those out of sight, so that their widths are known. */
  private measure(): void {
    if (!this.more) return;
    const widths = Array.from(this.line.children, (cell) => cell.getBoundingClientRect().width);
    const widthOfMore = widths.pop() ?? 0;
    const room = this.line.clientWidth;
    const fitsIn = (width: number): number => {
      let taken = 0;
      return widths.filter((cell) => (taken += cell) <= width + 1).length;
    };
    this.fitting = fitsIn(room) === widths.length ? MOST_CHIPS : fitsIn(room - widthOfMore);
  }

  private choose(event: MouseEvent, filter: FilterChip): void {
    const active = !filter.active;
    this.selectedFilter.emit({ event, filter });
    // The page may have switched it already.
    filter.active = active;
    forceUpdate(this);
  }

  private readonly toggleMore = (event: MouseEvent): void => {
    this.isMoreOpened = !this.isMoreOpened;
    this.selectedMore.emit({ event, action: this.isMoreOpened ? 'open' : 'close' });
  };

  private renderChip(chip: FilterChip) {
    const now = current(() => this.filters, 'text');
    return (
      <button
        type="button"
        class={{ 'filter-item': true, 'filter-item-active': chip.active }}
        aria-pressed={String(!!chip.active)}
        onClick={(event) => this.choose(event, now(chip))}
      >
        {chip.text}
      </button>
    );
  }

  private renderMore(chips: FilterChip[]) {
    const list = (
      <div
        class={{ 'pop-up more-list': true, above: this.morePlace === 'above', hidden: !this.morePlace }}
        ref={this.holdMore}
      >
        {chips.map((chip) => this.renderChip(chip))}
      </div>
    );
    return (
      <div class={{ cell: true, unseen: chips.length === 0 }} ref={(more) => (this.more = more)}>
        <button
          type="button"
          class="filter-item more"
          aria-expanded={String(this.isMoreOpened)}
          onClick={this.toggleMore}
        >
          {this.moreText}
          <tw-ionicon
            name={this.isMoreOpened ? 'ios-arrow-up' : 'ios-arrow-down'}
            color="var(--grey-10)"
            size="24px"
          />
        </button>
        {this.isMoreOpened && chips.length > 0 && list}
      </div>
    );
  }

  render() {
    const chips = (this.filters ?? []).slice(0, MOST_CHIPS);
    const isInOneLine = this.isLarge() && !this.multipleLineAsset;
    const shown = isInOneLine ? this.fitting : MOST_CHIPS;
    return (
      <div class="chips">
        {given(this.text) && <div class="text">{this.text}</div>}
        <div
          class={{
            line: true,
            wrapping: this.multipleLineAsset,
            scrolling: !isInOneLine && !this.multipleLineAsset,
          }}
          ref={(line) => {
            this.line = line as HTMLElement;
            this.sizeOfLine(line);
          }}
        >
          {chips.map((chip, index) => (
            <div class={{ cell: true, unseen: index >= shown }}>{this.renderChip(chip)}</div>
          ))}
          {isInOneLine && this.renderMore(chips.slice(shown))}
        </div>
      </div>
    );
  }
}
