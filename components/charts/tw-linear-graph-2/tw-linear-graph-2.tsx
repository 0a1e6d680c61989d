import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { readMoment, writeMoment } from '../../core/dates';
import { given } from '../../core/given';
import { pageLanguage } from '../../core/platform';
import { charted, type Drawing } from '../chart';
import type { PointChoice } from '../tw-linear-graph/tw-linear-graph';

/** Only standard dates count as such, also "2021/03" and "2021/03/15": "Abril 2021" would be one in January. */
function shownLabel(label: string, dateFormat: string): string {
  const text = String(label)
    .replaceAll('/', '-')
    .replace(/^\d{4}-\d\d$/, '$&-01');
  const date = /^\d{4}-\d\d-\d\d/.test(text) && readMoment(text);
  return date ? writeMoment(date, dateFormat, pageLanguage()) : label;
}

/** A thin line through its values, one of which is marked. A tap marks the nearest one and reports it. */
@Component({ tag: 'tw-linear-graph-2', styleUrls: ['../chart.css', 'tw-linear-graph-2.css'], shadow: true })
export class TwLinearGraph2 extends Mixin(charted) {
  @Prop() padding: boolean;
  @Prop() chartData: number[] = [123, 143, 156, 122];
  @Prop() labelsX: string[] = [];
  /** The mark's. */
  @Prop() activeColor = '#72cdB9';
  /** Shows the marked value and its label. */
  @Prop() showSelectedInfo: boolean;
  /** The value that is marked until the user taps, and again after each change. */
  @Prop() selectedData = 0;
  @Prop() dateFormat = 'MM/YYYY';
  @Prop() unit: string;
  /** Accepted and not used. */
  @Prop() showCompactNumber: boolean;

  @State() currentIndex = 0;

  @Event() dataClick: EventEmitter<PointChoice>;

  componentWillLoad(): void {
    this.select();
  }

  @Watch('chartData')
  @Watch('labelsX')
  @Watch('activeColor')
  @Watch('showSelectedInfo')
  @Watch('selectedData')
  @Watch('dateFormat')
  select(): void {
    this.currentIndex = this.selectedData in (this.chartData ?? []) ? this.selectedData : 0;
  }

  private readonly tap = (event: MouseEvent): void => {
    const point = this.hit(event, 'index');
    if (!point) return;
    this.currentIndex = point.index;
    this.dataClick.emit({ value: point.value, index: point.index });
  };

  override drawing(): Drawing {
    const colour = this.colour(this.activeColor);
    const grid = { color: '#eaeaea', drawTicks: false };
    return {
      type: 'line',
      data: {
        labels: this.labelsX,
        datasets: [
          {
            data: this.chartData ?? [],
            borderColor: '#6c6c6c',
            borderWidth: 1,
            pointRadius: 4,
            pointBackgroundColor: '#cbcbcb',
            pointBorderColor: 'transparent',
          },
        ],
      },
      options: {
        layout: { padding: 10 },
        scales: {
          x: { border: { display: false, dash: [8, 4] }, grid, ticks: { display: false } },
          // Without a text or a line, but at 0.
          y: {
            border: { display: false },
            grid,
            ticks: { padding: 0, maxTicksLimit: 6, callback: (value) => (value === 0 ? '' : undefined) },
          },
        },
      },
      above: (chart, context) => {
        const marked = chart.getDatasetMeta(0).data[this.currentIndex];
        if (!marked) return;
        const { top, bottom } = chart.chartArea;
        context.fillStyle = colour;
        context.fillRect(marked.x - 1.5, top, 3, bottom - top);
        context.beginPath();
        context.arc(marked.x, marked.y, 8, 0, 2 * Math.PI);
        context.fill();
      },
    };
  }

  render() {
    const labels = (this.labelsX ?? []).map((label) => shownLabel(label, this.dateFormat));
    const values = (this.chartData ?? []).map((value) => (given(value) ? `${value}${this.unit ?? ''}` : ''));
    return (
      <div class={{ padding: this.padding }}>
        {this.renderChart(
          values.map((value, index) => [labels[index], value]),
          { onClick: this.tap },
        )}
        <div class="ends">
          <span>{labels[0]}</span>
          <span>{labels.at(-1)}</span>
        </div>
        {this.showSelectedInfo && [
          <div class="value">{values[this.currentIndex]}</div>,
          <div class="label">{labels[this.currentIndex]}</div>,
        ]}
      </div>
    );
  }
}
