import { Component, h, Prop, State } from '@stencil/core';
import { onSize } from '../../core/size';
import { Ring } from '../ring';
import type { LegendItem } from '../tw-legend/tw-legend';

/** Parts of a whole on half a ring as wide as its place, with two texts in its hollow and a legend beside it. */
@Component({
  tag: 'tw-semicircle-chart',
  styleUrls: ['../../core/measured.css', '../ring.css', 'tw-semicircle-chart.css'],
  shadow: true,
})
export class TwSemicircleChart {
  /** From the left end to the right one. */
  @Prop() dataToSet: LegendItem[] = [];
  @Prop() textTitle = '';
  @Prop() textSubtitle = '';
  @Prop() showLegend: boolean;
  @Prop() showCentralText: boolean;
  @Prop() padding: boolean;

  /** In pixels. */
  @State() width = 0;

  private readonly measure = onSize((width) => (this.width = width));

  render() {
    const items = this.dataToSet ?? [];
    return (
      <div class={{ graph: true, padding: this.padding }}>
        <div class="chart" ref={this.measure}>
          <Ring
            slices={items.map(({ value, color }) => ({ size: Number(value), color }))}
            width={this.width}
            thickness={Math.min(8, this.width / 2)}
            half
            shown={items.map(({ textTitle, value }) => [textTitle, value])}
          />
          {this.showCentralText && (
            <div class="central">
              <div class="title">{this.textTitle}</div>
              <div class="subtitle">{this.textSubtitle}</div>
            </div>
          )}
        </div>
        {this.showLegend && (
          <tw-legend
            legendItems={items.map(({ color, value, textTitle }) => ({ color, value, textTitle }))}
          />
        )}
      </div>
    );
  }
}
