import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { StatusColor } from '../../core/enumerations';
import { given } from '../../core/given';
import { charted, type Drawing } from '../chart';
import { pointLabels } from '../texts';

/** A line, and its box in the legend. */
export interface LineSeries {
  chartData: number[];
  lineColor: string;
  text1: string;
  /** A percentage, after the first text. */
  text2: string;
  /** Under the first text. */
  text3: string;
  /** A `StatusColor`. */
  percentageColor: string;
}

const percentageColours: Record<string, string | undefined> = {
  [StatusColor.RED]: 'var(--red-11)',
  [StatusColor.ORANGE]: 'var(--orange-1)',
  [StatusColor.GREEN]: 'var(--green-10)',
  [StatusColor.GREY]: 'var(--grey-10)',
};

/** Several lines over the same labels. A tap on a line's box in the legend fades the others, and reports it. */
@Component({
  tag: 'tw-multi-linear-graph',
  styleUrls: ['../chart.css', 'tw-multi-linear-graph.css'],
  shadow: true,
})
export class TwMultiLinearGraph extends Mixin(charted) {
  @Prop() chartData: LineSeries[];
  @Prop() xAxisData: string[] = [];
  /** The labels of the value axis, the highest first. */
  @Prop() yAxisData: string[] = [];
  @Prop() xAxisText: string;
  @Prop() yAxisText: string;
  @Prop() showLegend: boolean;
  /** The top of the value axis; 0 leaves some room above the highest value. */
  @Prop() yMaxValue = 0;

  @State() lastLineClickedIndex = -1;

  @Event() legendClick: EventEmitter<number>;

  private choose(index: number): void {
    this.lastLineClickedIndex = index === this.lastLineClickedIndex ? -1 : index;
    this.legendClick.emit(index);
  }

  override drawing(): Drawing {
    const series = this.chartData ?? [];
    const chosen = series[this.lastLineClickedIndex];
    const values = series.flatMap(({ chartData }) => chartData ?? []);
    const highest = Math.max(0, ...values.map((value) => Number(value) || 0));
    const max = this.yMaxValue || 1.2 * highest || 1;
    const valueLabels = this.yAxisData ?? ['100 %', '80 %', '60 %', '40 %', '20 %'];
    const axisText = this.axisText();
    return {
      type: 'line',
      data: {
        labels: this.xAxisData ?? ['5k €', '10k €', '15k €', '20k €', '25k €', '30k €'],
        datasets: series.map((line) => ({
          data: line.chartData ?? [],
          borderColor: this.colour(line.lineColor, chosen && line !== chosen ? 0.3 : 1),
          borderWidth: 2,
          pointRadius: 0,
        })),
      },
      options: {
        layout: { padding: { top: 35 } },
        scales: {
          x: pointLabels(axisText),
          y: {
            min: 0,
            max,
            border: { display: false },
            ticks: {
              ...axisText,
              padding: 10,
              stepSize: max / 5,
              callback: (value, index, { length }) => (value === 0 ? '0' : valueLabels[length - 1 - index]),
            },
          },
        },
      },
    };
  }

  private readonly renderBox = (line: LineSeries, index: number) => {
    const isChosen = index === this.lastLineClickedIndex;
    return (
      <button
        type="button"
        class={{ box: true, clicked: isChosen }}
        aria-pressed={String(isChosen)}
        onClick={() => this.choose(index)}
      >
        <span class="dot" style={{ backgroundColor: line.lineColor }} />
        <span class="text-1">{line.text1}</span>
        <span class="text-2" style={{ color: percentageColours[line.percentageColor] }}>
          {line.text2}
        </span>
        <span class="text-3">{line.text3}</span>
      </button>
    );
  };

  render() {
    const series = this.chartData ?? [];
    return [
      <div class="plot">
        {given(this.yAxisText) && <div class="y-title">{this.yAxisText}</div>}
        {this.renderChart(series.map(({ text1, chartData }) => [text1, chartData?.join(', ')]))}
      </div>,
      given(this.xAxisText) && <div class="x-title">{this.xAxisText}</div>,
      this.showLegend && <div class="boxes">{series.map(this.renderBox)}</div>,
    ];
  }
}
