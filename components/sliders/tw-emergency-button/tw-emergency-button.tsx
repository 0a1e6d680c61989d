import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Icon } from '../../core/icon';
import { realRem } from '../../core/lengths';

/** A button for emergencies that floats at the edge of the page. */
@Component({ tag: 'tw-emergency-button', styleUrl: 'tw-emergency-button.css', shadow: true })
export class TwEmergencyButton {
  /** "left", with the icon, or "right", with the text. */
  @Prop() buttonPosition = 'left';
  @Prop() icon: string;
  @Prop() text: string;
  /** How far it stands above the bottom: any CSS length. */
  @Prop() bottomPage: string;

  @Event() checkEvent: EventEmitter<MouseEvent>;

  render() {
    const side = this.buttonPosition;
    return (
      <button
        type="button"
        class={{
          'emergency-text': true,
          'emergency-text-button-left': side === 'left',
          'emergency-text-button-right': side === 'right',
        }}
        style={{ bottom: this.bottomPage && realRem(this.bottomPage) }}
        aria-label={this.text}
        onClick={(event) => this.checkEvent.emit(event)}
      >
        {side === 'right' ? <p>{this.text}</p> : <Icon name={this.icon} size="3rem" />}
      </button>
    );
  }
}
