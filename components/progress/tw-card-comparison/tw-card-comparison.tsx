import { Component, h, Prop } from '@stencil/core';
import { sum } from '../../core/sums';
import { Bar, type PercentageSegment } from '../bar';

/** Two percentages side by side: bars that grow from the middle outwards, each with its total at its outer end. */
@Component({ tag: 'tw-card-comparison', styleUrls: ['../bar.css', 'tw-card-comparison.css'], shadow: true })
export class TwCardComparison {
  @Prop() topText: string;
  @Prop() leftDataSet: PercentageSegment[] = [];
  @Prop() rightDataSet: PercentageSegment[] = [];
  /** Shows the half's bar and total, otherwise the text that stands for them. */
  @Prop() isLeftLabelPresent = false;
  @Prop() isRightLabelPresent = false;
  @Prop() defaultTextNoBar: string;
  @Prop() padding = false;

  private renderHalf(isPresent: boolean, parts: PercentageSegment[] | null, side: string) {
    if (!isPresent) return <div class="no-bar">{this.defaultTextNoBar}</div>;
    const total = sum((parts ?? []).map(({ value }) => value));
    return (
      <div class={`half ${side}`}>
        {!!parts?.length && (
          <div class="totals">
            {parts.map(({ color }) => (
              <span style={{ color }}>{total}%</span>
            ))}
          </div>
        )}
        <Bar parts={parts} />
      </div>
    );
  }

  render() {
    return (
      <div class={{ padding: this.padding }}>
        <div class="top">{this.topText}</div>
        <div class="halves">
          {this.renderHalf(this.isLeftLabelPresent, this.leftDataSet, 'left')}
          {this.renderHalf(this.isRightLabelPresent, this.rightDataSet, 'right')}
        </div>
      </div>
    );
  }
}
