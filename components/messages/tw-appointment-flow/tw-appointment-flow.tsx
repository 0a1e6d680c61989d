import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import type { AppointmentItem } from '../tw-appointment-flow-item/tw-appointment-flow-item';

/** A day's appointments, one below the other on a line; a tap reports one. */
@Component({ tag: 'tw-appointment-flow', styleUrl: 'tw-appointment-flow.css', shadow: true })
export class TwAppointmentFlow {
  @Prop() appointments: AppointmentItem[];
  @Prop() padding: boolean;

  @Event() appointmentSelected: EventEmitter<AppointmentItem>;

  render() {
    return (
      <div class={{ padding: this.padding }}>
        {this.appointments?.map((appointment) => (
          <tw-appointment-flow-item
            appointment={appointment}
            onClick={() => this.appointmentSelected.emit(appointment)}
          />
        ))}
      </div>
    );
  }
}
