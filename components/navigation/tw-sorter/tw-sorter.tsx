import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';

/** A caption, and what a list is sorted by: a tap turns the order and tells whether it goes up. */
@Component({ tag: 'tw-sorter', styleUrl: 'tw-sorter.css', shadow: true })
export class TwSorter {
  @Prop() padding = false;
  @Prop() text = '';
  @Prop() text1 = '';
  @Prop() iconArrowDown = '';
  @Prop() iconArrowUp = '';
  @Prop() backgroundColor: string;

  @State() isUp = false;

  @Event() eventIconArrow: EventEmitter<boolean>;

  private readonly turn = (): void => {
    this.isUp = !this.isUp;
    this.eventIconArrow.emit(this.isUp);
  };

  render() {
    const icon = this.isUp ? this.iconArrowUp : this.iconArrowDown;
    return (
      <div
        class={{ bar: true, padding: this.padding }}
        style={{ backgroundColor: given(this.backgroundColor) ? this.backgroundColor : '#ffffff' }}
      >
        <span class="text">{this.text}</span>
        <button type="button" class="touch-target" aria-pressed={String(this.isUp)} onClick={this.turn}>
          <span class="text right">{this.text1}</span>
          {given(icon) && <Icon name={icon} glyph />}
        </button>
      </div>
    );
  }
}
