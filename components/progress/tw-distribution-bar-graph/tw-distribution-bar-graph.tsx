import { Component, h, Prop } from '@stencil/core';
import { given, words } from '../../core/given';
import { Bar, shares } from '../bar';

export interface DistributionItem {
  color: string;
  /** In any unit. */
  value: number;
  textTitle: string;
  textSubtitle?: string;
}

/** How a whole divides into parts: a bar of their colours, with texts below it and a legend where they are wanted. */
@Component({
  tag: 'tw-distribution-bar-graph',
  styleUrls: ['../bar.css', 'tw-distribution-bar-graph.css'],
  shadow: true,
})
export class TwDistributionBarGraph {
  @Prop() dataToSet: DistributionItem[];
  @Prop() leftText = '';
  @Prop() rightText = '';
  @Prop() showLegend = false;
  /** Shows both texts. */
  @Prop() showCentralText = false;

  render() {
    const items = this.dataToSet ?? [];
    const values = shares(items.map(({ value }) => value));
    return (
      <div class="graph">
        <Bar
          parts={items.map(({ color }, index) => ({ color, value: values[index] }))}
          label={items.map(({ textTitle, value }) => words(textTitle, value)).join(', ')}
        />
        {this.showCentralText && (
          <div class="texts">
            <span class="left">{this.leftText}</span>
            <span class="right">{this.rightText}</span>
          </div>
        )}
        {this.showLegend && (
          <tw-legend
            legendItems={items.map(({ color, value, textTitle, textSubtitle }) => ({
              color,
              value,
              textTitle,
              textSubtitle: given(textTitle) ? textSubtitle : undefined,
            }))}
            columnNumber={2}
          />
        )}
      </div>
    );
  }
}
