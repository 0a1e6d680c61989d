import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { noHoverText } from '../../core/given';
import { sharedProperties } from '../../core/shared-properties';
import { rowFor } from '../../core/swipe-button';
import { SwipeOptions, type SwipeOption, type TappedOption } from '../swipe-options';
import { taskMessage } from '../task-message';

/** A tw-task-message that a finger draws off its buttons. */
@Component({
  tag: 'tw-task-message-swipe',
  styleUrls: ['../../core/swipe-button.css', 'tw-task-message-swipe.css'],
  shadow: true,
})
export class TwTaskMessageSwipe extends Mixin(taskMessage) {
  @Prop() taskOptions: SwipeOption[] = [];

  /** A tap anywhere on the message. */
  @Event({ composed: false }) cardEvent: EventEmitter<MouseEvent>;
  /** A tap on one of the buttons. */
  @Event() onClickSwipe: EventEmitter<TappedOption>;

  render() {
    return (
      <tw-sliding title={noHoverText} ref={rowFor([this.text, this.subtext, this.dateLabel])}>
        <tw-task-message
          slot="slider"
          {...sharedProperties(this, 'tw-task-message')}
          onCardClick={({ detail }) => this.cardEvent.emit(detail)}
        />
        <SwipeOptions options={this.taskOptions} tapped={this.onClickSwipe} />
      </tw-sliding>
    );
  }
}
