import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/addresses';
import { given } from '../../core/given';

/** One action below a policy. */
@Component({ tag: 'tw-contract-actions-2', styleUrl: 'tw-contract-actions-2.css', shadow: true })
export class TwContractActions2 {
  /** An icon's file with its extension. */
  @Prop() icon = '';
  @Prop() text = '';

  @Event() eventIconText: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class="place">
        <button type="button" onClick={(event) => this.eventIconText.emit(event)}>
          {given(this.icon) && <img src={iconPath(this.icon)} alt="" />}
          <span class="text">{this.text}</span>
        </button>
      </div>
    );
  }
}
