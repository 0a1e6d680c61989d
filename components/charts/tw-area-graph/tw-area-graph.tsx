import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { tickLabel, withUnit } from '../amounts';
import { charted, type Drawing } from '../chart';
import { pointLabels, writeAt } from '../texts';

export interface AreaSeries {
  items: number[];
  textLegend: string;
}

/** The point nearest to a tap, with the legend of its area. */
export interface AreaChoice {
  value: number;
  dataset: string;
  index: number;
}

const palettes = {
  grey: ['#7E8C9A', '#9AA5B0', '#A3ADB7', '#AFB8C1', '#C1C8CF', '#DBDFE3'],
  greyShort: ['#AFB8C1', '#C1C8CF', '#DBDFE3'],
  red: ['#E9573D', '#EC6A52', '#EE7E68', '#F1917D', '#F3A593', '#F6B8A8'],
  redShort: ['#E9573D', '#EE7E68', '#F3A593'],
};
const edge = 'rgba(32, 37, 43, 0.9)';

/** Areas one behind the other, the smallest in front: up to six, or the three baskets of an investment. */
@Component({ tag: 'tw-area-graph', styleUrls: ['../chart.css', 'tw-area-graph.css'], shadow: true })
export class TwAreaGraph extends Mixin(charted) {
  @Prop() padding: boolean;
  @Prop() fixedRent: number[] = [];
  @Prop() balancedBasket: number[] = [];
  @Prop() aggressiveBasket: number[] = [];
  @Prop() textLegend1: string;
  @Prop() textLegend2: string;
  @Prop() textLegend3: string;
  /** Replaces the baskets, the smallest area first. */
  @Prop() dataArray: AreaSeries[] = [];
  @Prop() labelsX: string[] = [];
  /** "red", or else grey. */
  @Prop() selectedPalette: string;
  @Prop() unit: string;
  /** "left", or else after the value. */
  @Prop() unitPosition: string;
  /** The axis tells thousands. */
  @Prop() showCompactNumber: boolean;

  @Event() dataClick: EventEmitter<AreaChoice>;

  private series(): (AreaSeries & { colour: string })[] {
    const isFree = !!this.dataArray?.length;
    const baskets = [
      { items: this.fixedRent, textLegend: this.textLegend1 },
      { items: this.balancedBasket, textLegend: this.textLegend2 },
      { items: this.aggressiveBasket, textLegend: this.textLegend3 },
    ].filter(({ items }) => items);
    const palette = palettes[`${this.selectedPalette === 'red' ? 'red' : 'grey'}${isFree ? '' : 'Short'}`];
    const drawn = isFree ? this.dataArray.slice(0, palette.length) : baskets;
    return drawn.map((one, index) => ({ ...one, colour: palette[index] }));
  }

  private readonly tap = (event: MouseEvent): void => {
    const point = this.hit(event, 'nearest');
    if (!point) return;
    const { value, index, datasetIndex } = point;
    this.dataClick.emit({ value, dataset: this.series()[datasetIndex]?.textLegend, index });
  };

  override drawing(): Drawing {
    const series = this.series();
    const axisText = this.axisText();
    const font = this.font('bold', 12);
    const colour = this.colour('var(--black-10, #20252b)');
    return {
      type: 'line',
      data: {
        labels: this.labelsX,
        datasets: series.map(({ items, colour }, index) => ({
          data: items ?? [],
          fill: true,
          tension: 0.1,
          backgroundColor: colour,
          borderColor: index === series.length - 1 ? edge : colour,
          borderWidth: 1,
          pointRadius: 0,
          pointHoverRadius: 7,
          pointHoverBackgroundColor: '#fff',
          pointHoverBorderColor: edge,
          pointHoverBorderWidth: 1,
        })),
      },
      options: {
        animation: { easing: 'linear' },
        events: ['mousemove', 'mouseout'],
        hover: { mode: 'nearest', intersect: false },
        layout: { padding: { top: 35 } },
        scales: {
          x: { ...pointLabels(axisText), border: { display: false } },
          y: {
            beginAtZero: true,
            border: { display: false },
            grid: { drawTicks: false },
            // Only the top has a line and, above it, its value.
            ticks: {
              ...axisText,
              mirror: true,
              labelOffset: -7 - axisText.font.size / 2,
              callback: (value, index, { length }) =>
                index === length - 1 ? tickLabel(value, this.showCompactNumber) : undefined,
            },
          },
        },
      },
      above: (chart, context) => {
        const [point] = chart.getActiveElements();
        if (!point) return;
        const text = withUnit(series[point.datasetIndex].items[point.index], this.unit, this.unitPosition);
        const { x, y } = point.element;
        writeAt(context, text, { x, y: y - 10 - font.size }, font, colour);
      },
    };
  }

  render() {
    const series = this.series();
    const count = this.dataArray?.length ?? 0;
    return (
      <div class={{ padding: this.padding }}>
        {this.renderChart(
          series.map(({ textLegend, items }) => [textLegend, items?.join(', ')]),
          { onClick: this.tap },
        )}
        <div class={{ legend: true, four: count === 4, many: count > 4 }}>
          {series.toReversed().map(({ textLegend, colour }) => (
            <div class="entry">
              <span class="square" style={{ backgroundColor: colour }} />
              {textLegend}
            </div>
          ))}
        </div>
      </div>
    );
  }
}
