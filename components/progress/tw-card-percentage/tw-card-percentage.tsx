import { Component, h, Prop } from '@stencil/core';
import { sum } from '../../core/sums';
import { Bar, type PercentageSegment } from '../bar';

/** A bar of coloured percentages, with a text above it and their total below. */
@Component({ tag: 'tw-card-percentage', styleUrls: ['../bar.css', 'tw-card-percentage.css'], shadow: true })
export class TwCardPercentage {
  @Prop() topText: string;
  @Prop() topTextActive = false;
  @Prop() dataToSet: PercentageSegment[] = [];
  /** Shows the total. */
  @Prop() bottomTextActive = false;
  @Prop() padding = false;

  render() {
    const total = `${sum((this.dataToSet ?? []).map(({ value }) => value))}%`;
    return (
      <div class={{ padding: this.padding }}>
        {this.topTextActive && <div class="top">{this.topText}</div>}
        <Bar parts={this.dataToSet} label={total} />
        {this.bottomTextActive && <div class="bottom">{total}</div>}
      </div>
    );
  }
}
