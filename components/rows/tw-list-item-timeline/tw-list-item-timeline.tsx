import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { current, takeOut } from '../../core/current';
import { firstGiven, given } from '../../core/given';
import { Icon, IconButton } from '../../core/icon';
import { rowFor, SwipeButton } from '../../core/swipe-button';

/** One entry; its icons are names of icon files. */
export interface TimelineItem {
  text: string;
  text1: string;
  icon?: string;
  isIconVisible?: boolean;
  icon1?: string;
  isIcon1Visible?: boolean;
  /** The picture in the lower part. */
  icon2?: string;
  isIcon2Visible?: boolean;
  roundIcon?: boolean;
  text2?: string;
  isText2Visible?: boolean;
  text3?: string;
  isText3Visible?: boolean;
  /** The delete button's icon and text. */
  icon3?: string;
  text4?: string;
}

/** Cards along a line, each of which a finger draws off the button that deletes it. */
@Component({
  tag: 'tw-list-item-timeline',
  styleUrls: ['../../core/swipe-button.css', 'tw-list-item-timeline.css'],
  shadow: true,
})
export class TwListItemTimeline {
  /** Loses the entries that the user deletes, also in the page's own list. */
  @Prop({ mutable: true }) timelineItems: TimelineItem[];
  @Prop() padding: boolean;
  /** Accepted and not used: each entry has its own. */
  @Prop() roundIcon: boolean;

  /** Each tells the entry's place in the list. */
  @Event() elementClicked: EventEmitter<number>;
  @Event() iconClicked: EventEmitter<number>;
  @Event() icon1Clicked: EventEmitter<number>;
  @Event() icon2Clicked: EventEmitter<number>;
  /** Comes while the list still holds the entry. */
  @Event() delete: EventEmitter<{ event: MouseEvent; item: TimelineItem; elementId: number }>;

  /** Where a drawn entry stands by now; -1 when the page has taken it out of the list since. */
  private placeOf(item: TimelineItem): number {
    return this.timelineItems?.indexOf(item) ?? -1;
  }

  private report(tapped: EventEmitter<number>, item: TimelineItem): void {
    const place = this.placeOf(item);
    if (place >= 0) tapped.emit(place);
  }

  private deleteItem(event: MouseEvent, item: TimelineItem): void {
    const elementId = this.placeOf(item);
    if (elementId < 0) return;
    const row = (event.currentTarget as Element).parentElement as HTMLTwSlidingElement;
    const items = (): TimelineItem[] => this.timelineItems ?? [];
    takeOut(items, elementId, () => this.delete.emit({ event, item, elementId }));
    void row.closeSlider(true);
    this.timelineItems = [...items()];

    // The row stays for the entry that moves up, unless it was the last. Another press on the key must not delete that one.
    const next = row.nextElementSibling ? row : row.previousElementSibling;
    next?.querySelector('button')?.focus();
  }

  private renderItem(item: TimelineItem) {
    const now = current(() => this.timelineItems, 'text');
    const hasLowerPart = !!(item.isIcon2Visible || item.isText2Visible || item.isText3Visible);
    const icon = (name: string | undefined, tapped: EventEmitter<number>, look = 'icon touch-target') => (
      <IconButton
        class={look}
        label={firstGiven(item.text, item.text1)}
        name={name}
        onClick={(event) => {
          event.stopPropagation();
          this.report(tapped, now(item));
        }}
      />
    );
    return (
      <tw-sliding ref={rowFor(item)}>
        <div
          slot="slider"
          class={{ entry: true, 'with-lower-part': hasLowerPart }}
          onClick={() => this.report(this.elementClicked, now(item))}
        >
          <div class="line" />
          <div class="box">
            <div class="upper">
              <button type="button" class="texts">
                <span class="text">{item.text}</span>
                <span class="text-1">{item.text1}</span>
              </button>
              {item.isIconVisible && icon(item.icon, this.iconClicked)}
              {item.isIcon1Visible && icon(item.icon1, this.icon1Clicked)}
            </div>
            {hasLowerPart && (
              <div class="lower">
                {item.isIcon2Visible &&
                  icon(item.icon2, this.icon2Clicked, item.roundIcon ? 'picture round' : 'picture')}
                <div class="texts">
                  {item.isText2Visible && <div class="text-2">{item.text2}</div>}
                  {item.isText3Visible && <div class="text-3">{item.text3}</div>}
                </div>
              </div>
            )}
          </div>
        </div>
        <SwipeButton text={item.text4} onClick={(event) => this.deleteItem(event, now(item))}>
          {given(item.icon3) && <Icon name={item.icon3} size="3.2rem" />}
        </SwipeButton>
      </tw-sliding>
    );
  }

  render() {
    return (
      <div class={{ list: true, padding: this.padding }}>
        {this.timelineItems?.map((item) => this.renderItem(item))}
      </div>
    );
  }
}
