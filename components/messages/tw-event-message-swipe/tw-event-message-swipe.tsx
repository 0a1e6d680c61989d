import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, noHoverText } from '../../core/given';
import { sharedProperties } from '../../core/shared-properties';
import { rowFor } from '../../core/swipe-button';
import { eventMessage } from '../event-message';
import { SwipeOptions, type SwipeOption, type TappedOption } from '../swipe-options';

/** A tw-event-message that a finger draws off its buttons. */
@Component({
  tag: 'tw-event-message-swipe',
  styleUrls: ['../../core/swipe-button.css', 'tw-event-message-swipe.css'],
  shadow: true,
})
export class TwEventMessageSwipe extends Mixin(eventMessage) {
  @Prop() itemOptions: SwipeOption[] = [];

  @Event() elementClickEvent: EventEmitter<MouseEvent>;
  /** A tap on the icon at the message's end. */
  @Event() onClick: EventEmitter<MouseEvent>;
  /** A tap on one of the buttons. */
  @Event() onClickSwipe: EventEmitter<TappedOption>;

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <tw-sliding
        title={noHoverText}
        ref={rowFor([title, this.primaryTitle, this.user, this.date, this.body])}
      >
        <tw-event-message
          slot="slider"
          {...sharedProperties(this, 'tw-event-message')}
          componentText={title}
          onElementClickEvent={({ detail }) => this.elementClickEvent.emit(detail)}
          onOnClick={({ detail }) => this.onClick.emit(detail)}
        />
        <SwipeOptions options={this.itemOptions} tapped={this.onClickSwipe} />
      </tw-sliding>
    );
  }
}
