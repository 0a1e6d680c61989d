import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';

/** An icon to tap, such as for a call, beside a name and its value. */
@Component({
  tag: 'tw-call-card',
  styleUrls: ['../../core/row.css', 'tw-call-card.css'],
  shadow: true,
})
export class TwCallCard {
  @Prop() icon: string;
  @Prop() label: string;
  /** The value. */
  @Prop() input: string;
  /** The texts stand on a coloured ground of the page's. */
  @Prop() backgroundstart: boolean;
  @Prop() padding: boolean;

  /** A tap on the icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <Row
        alignTop
        class={{ shape: this.padding, 'shape-nopadding': !this.padding, light: this.backgroundstart }}
      >
        <IconButton
          class="touch-target"
          label={firstGiven(this.label, this.input)}
          name={this.icon}
          size="3.6rem"
          onClick={(event) => this.checkEvent.emit(event)}
        />
        <div class="texts">
          <div class="label">{this.label}</div>
          <div class="input">{this.input}</div>
        </div>
      </Row>
    );
  }
}
