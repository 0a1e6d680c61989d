import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { IconButton } from '../../core/icon';

/** A notice about one claim: what it concerns, what is wrong and what is settled. The icon and the arrow lead on. */
@Component({
  tag: 'tw-contextual-notification',
  styleUrls: ['../../core/measured.css', 'tw-contextual-notification.css'],
  shadow: true,
})
export class TwContextualNotification {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() claimId: string;
  /** What the claim is about, such as a car. */
  @Prop() asset: string;
  @Prop() description: string;
  /** Stands on the colour of errors. */
  @Prop() textNegative: string;
  /** Stands on the colour of success. */
  @Prop() textPositive: string;
  @Prop() icon: string;
  @Prop() padding: boolean;

  /** A tap on the icon or on the arrow. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly check = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const label = firstGiven(title, this.claimId);
    return (
      <div class="room">
        <div class={{ notice: true, 'shape-padding': this.padding }} title={noHoverText}>
          <IconButton
            class="touch-target"
            name={this.icon}
            size="3.2rem"
            label={label}
            onClick={this.check}
          />
          <div class="texts">
            <div class="title">{title}</div>
            <div class="claim">{this.claimId}</div>
          </div>
          <IconButton
            class="arrow touch-target"
            name="ios-arrow-forward"
            glyph
            size="2.2rem"
            color="var(--tw-contextual-notification-icon-right-color)"
            label={label}
            onClick={this.check}
          />
          <div class="details">
            <div class="asset">{this.asset}</div>
            <div class="description">{this.description}</div>
            {given(this.textNegative) && (
              <div class="band negative">
                <div class="error-text">{this.textNegative}</div>
              </div>
            )}
            {given(this.textPositive) && (
              <div class="band positive">
                <div class="success-text">{this.textPositive}</div>
              </div>
            )}
          </div>
        </div>
      </div>
    );
  }
}
