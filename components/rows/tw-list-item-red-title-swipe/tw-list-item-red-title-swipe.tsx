import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, noHoverText } from '../../core/given';
import { Icon } from '../../core/icon';
import { sharedProperties } from '../../core/shared-properties';
import { rowFor, SwipeButton } from '../../core/swipe-button';
import { redTitle } from '../red-title';

/** A tw-list-item-red-title that a finger draws off its button. */
@Component({
  tag: 'tw-list-item-red-title-swipe',
  styleUrls: ['../../core/swipe-button.css', 'tw-list-item-red-title-swipe.css'],
  shadow: true,
})
export class TwListItemRedTitleSwipe extends Mixin(redTitle) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** The button's text; the page gets it back as the action. */
  @Prop() swipeButton: string;
  /** An icon's file. */
  @Prop() swipeIcon: string;
  /** Any CSS colour; the brand's unless given. */
  @Prop() buttonColor: string;

  @Event() itemClick: EventEmitter<MouseEvent>;
  /** Follows each `itemClick`. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  /** A tap on the button. */
  @Event() buttonEvent: EventEmitter<{ event: MouseEvent; action: string }>;

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <tw-sliding title={noHoverText} ref={rowFor([title, this.category, this.thirdText, this.fourthText])}>
        <tw-list-item-red-title
          slot="slider"
          {...sharedProperties(this, 'tw-list-item-red-title')}
          componentText={title}
          onItemClick={({ detail }) => this.itemClick.emit(detail)}
          onCheckEvent={({ detail }) => this.checkEvent.emit(detail)}
        />
        <SwipeButton
          color={firstGiven(this.buttonColor, 'var(--corvanta)')}
          text={this.swipeButton}
          onClick={(event) => this.buttonEvent.emit({ event, action: this.swipeButton })}
        >
          <Icon name={this.swipeIcon} size="3.2rem" />
        </SwipeButton>
      </tw-sliding>
    );
  }
}
