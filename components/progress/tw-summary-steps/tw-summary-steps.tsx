import { Component, h, Prop } from '@stencil/core';
import { readMoment, writeMoment } from '../../core/dates';
import { Stop } from '../rail';

export interface TripSummaryStep {
  /** The picture's own address. */
  icon: string;
  text: string;
  hour: Date | number | string;
}

/** Where a trip led, one place below the other on a line, with the hours. */
@Component({ tag: 'tw-summary-steps', styleUrls: ['../rail.css', 'tw-summary-steps.css'], shadow: true })
export class TwSummarySteps {
  @Prop() arrayOfSteps: TripSummaryStep[] = [];
  @Prop() padding: boolean;

  render() {
    return (
      <ol class={{ padding: this.padding }}>
        {this.arrayOfSteps?.map(({ icon, text, hour }) => {
          const moment = readMoment(hour instanceof Date ? hour.getTime() : hour);
          return (
            <Stop picture={icon}>
              <div class="title">{text}</div>
              <div class="hour">{moment && writeMoment(moment, 'HH:mm')}</div>
            </Stop>
          );
        })}
      </ol>
    );
  }
}
