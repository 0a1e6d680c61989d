import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Icon } from '../../core/icon';

/** An icon in a circle with a short caption below. */
@Component({ tag: 'tw-icon-text-2', styleUrl: 'tw-icon-text-2.css', shadow: true })
export class TwIconText2 {
  @Prop() icon: string;
  @Prop() text: string;
  /** Gives it the size of a tile. */
  @Prop() padding: boolean;

  @Event() event: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class={{ 'shape-padding': this.padding }}>
        <button type="button" onClick={(event) => this.event.emit(event)}>
          <span class="circle">
            <Icon name={this.icon} size="3.2rem" />
          </span>
          <span class="label">{this.text}</span>
        </button>
      </div>
    );
  }
}
