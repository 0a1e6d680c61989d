import { Component, h, Prop } from '@stencil/core';
import { sum } from '../../core/sums';
import { percentage, Ring } from '../ring';

export interface DoughnutSlice {
  data: number;
  color: string;
}

/** Shares of a whole in a small ring, with one text in its hole: the largest share, unless the page gives another. */
@Component({ tag: 'tw-doughnut-graph', styleUrls: ['../ring.css', 'tw-doughnut-graph.css'], shadow: true })
export class TwDoughnutGraph {
  @Prop() dataToSet: DoughnutSlice[];
  /** In pixels, like the width. */
  @Prop() heightCanvas = 72;
  @Prop() widthCanvas = 137;
  /** Each of the three makes the tag as wide as its drawing. */
  @Prop() small: boolean;
  @Prop() medium: boolean;
  @Prop() large: boolean;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- pages rely on an attribute for it
  @Prop() initialCentralValue: any;

  render() {
    const slices = this.dataToSet ?? [];
    const values = slices.map(({ data }) => data ?? 0);
    const [height, width] = [this.heightCanvas ?? 72, this.widthCanvas ?? 137];
    const largest = slices.length > 0 ? String(percentage(Math.max(...values), sum(values))) : '';
    // 0 counts as none.
    const content = String(this.initialCentralValue || largest);
    const diameter = Math.min(height, width);
    return (
      <div
        class={{ place: true, close: this.small || this.medium || this.large }}
        style={{ width: `${width}px`, aspectRatio: `${width} / ${height}` }}
      >
        <Ring
          slices={slices.map(({ data, color }) => ({ size: data, color }))}
          width={diameter}
          thickness={diameter * 0.2}
          shown={[[content]]}
          text={{ content, share: 0.5 }}
        />
      </div>
    );
  }
}
