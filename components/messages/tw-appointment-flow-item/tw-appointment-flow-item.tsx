import { Component, h, Prop } from '@stencil/core';
import { given } from '../../core/given';

export interface AppointmentItem {
  redLabel: string;
  blackLabel: string;
  greyLabel: string;
  /** How long nothing follows; without it the next appointment does. */
  freeHours?: string;
}

/** An appointment on a day's line, and the free time after it. */
@Component({ tag: 'tw-appointment-flow-item', styleUrl: 'tw-appointment-flow-item.css', shadow: true })
export class TwAppointmentFlowItem {
  @Prop() appointment: AppointmentItem;

  render() {
    if (!this.appointment) return null;
    const { redLabel, blackLabel, greyLabel, freeHours } = this.appointment;
    return [
      <div class="appointment">
        <button type="button">
          <span class="red">{redLabel}</span>
          <span class="black">{blackLabel}</span>
          <span class="grey">{greyLabel}</span>
        </button>
      </div>,
      given(freeHours) && <div class="gap">{freeHours}</div>,
    ];
  }
}
