import { Component, h, Prop } from '@stencil/core';
import { ActivationStatus } from '../../core/enumerations';
import { firstGiven, noHoverText } from '../../core/given';
import { Stop } from '../rail';

export interface ActivationPoint {
  /** An `ActivationStatus`. */
  status: number;
  label: string;
  date: string;
}

/** The stages of something that becomes active bit by bit, one below the other on a line. */
@Component({
  tag: 'tw-progressive-activation',
  styleUrls: ['../rail.css', 'tw-progressive-activation.css'],
  shadow: true,
})
export class TwProgressiveActivation {
  @Prop() progressiveActivation: ActivationPoint[] = [];
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() padding = false;

  render() {
    return (
      <div class={{ padding: this.padding }} title={noHoverText}>
        <div class="title">{firstGiven(this.componentText, this.componentTitle)}</div>
        <ol>
          {this.progressiveActivation?.map(({ status, label, date }) => (
            <Stop class={status === ActivationStatus.Active ? 'active' : ''}>
              <div class="label">{label}</div>
              <div class="date">{date}</div>
            </Stop>
          ))}
        </ol>
      </div>
    );
  }
}
