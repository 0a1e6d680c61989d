import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import type { ScriptableContext } from 'chart.js';
import { testPlatform } from '../../core/platform';
import { tickLabel, withUnit } from '../amounts';
import { charted, type Drawing } from '../chart';
import { pointLabels, writeAt } from '../texts';

export interface PointChoice {
  value: number;
  index: number;
}

/** A line whose colour tells how high it is. A tap reports the nearest value and, with a mouse, pins it. */
@Component({ tag: 'tw-linear-graph', styleUrls: ['../chart.css', 'tw-linear-graph.css'], shadow: true })
export class TwLinearGraph extends Mixin(charted) {
  @Prop() padding: boolean;
  @Prop() chartData: number[];
  @Prop() labelsX: string[] = [];
  /** The line's at 0. */
  @Prop() startLineGradientColor = '#72CDB9';
  /** The line's at the top of the axis. */
  @Prop() endLineGradientColor = '#7B98B1';
  @Prop() unit = '';
  /** "left", or else after the value. */
  @Prop() unitPosition: string;
  /** The axis tells thousands. */
  @Prop() showCompactNumber: boolean;

  @Event() dataClick: EventEmitter<PointChoice>;

  /** The value that stays shown. */
  private pinned?: number;

  componentWillRender(): void {
    this.pinned = undefined;
  }

  private readonly tap = (event: MouseEvent): void => {
    const point = this.hit(event, 'index');
    if (!point) return;
    if (!testPlatform('mobile')) this.pinned = point.index;
    this.chart?.render();
    this.dataClick.emit({ value: point.value, index: point.index });
  };

  override drawing(): Drawing {
    const [low, high] = [this.startLineGradientColor, this.endLineGradientColor];
    const [start, end] = [this.colour(low), this.colour(high)];
    const font = this.font('medium', 13);
    const values = this.chartData ?? [];
    const axisText = this.axisText();
    return {
      type: 'line',
      data: {
        labels: this.labelsX,
        datasets: [
          {
            data: values,
            borderWidth: 5,
            tension: 0.4,
            pointRadius: 0,
            pointHoverRadius: 0,
            borderColor: ({ chart }: ScriptableContext<'line'>) => {
              // Asked for the first time before the axes have their place.
              const [zero, top] = chart.chartArea
                ? [chart.scales['y'].getPixelForValue(0), chart.chartArea.top]
                : [0, 0];
              const gradient = chart.ctx.createLinearGradient(0, zero, 0, top);
              gradient.addColorStop(0, start);
              gradient.addColorStop(1, end);
              return gradient;
            },
          },
        ],
      },
      options: {
        events: ['mousemove', 'mouseout'],
        hover: { mode: 'index', intersect: false },
        layout: { padding: { top: 25 } },
        scales: {
          x: { ...pointLabels(axisText), border: { display: false } },
          y: {
            beginAtZero: true,
            border: { display: false },
            ticks: {
              ...axisText,
              padding: 10,
              maxTicksLimit: 6,
              callback: (value) => tickLabel(value, this.showCompactNumber),
            },
          },
        },
      },
      above: (chart, context) => {
        const shown = new Set([...chart.getActiveElements().map(({ index }) => index), this.pinned ?? -1]);
        for (const index of shown) {
          const point = chart.getDatasetMeta(0).data[index];
          if (!point) continue;
          const share = Math.max(0, (100 * values[index]) / chart.scales['y'].max);
          const colour = this.colour(`color-mix(in srgb, ${high} ${share}%, ${low})`);
          writeAt(
            context,
            withUnit(values[index], this.unit, this.unitPosition),
            point,
            font,
            '#fff',
            colour,
          );
        }
      },
    };
  }

  render() {
    const shown = (this.chartData ?? []).map((value, index) => [
      this.labelsX?.[index],
      withUnit(value, this.unit, this.unitPosition),
    ]);
    return <div class={{ padding: this.padding }}>{this.renderChart(shown, { onClick: this.tap })}</div>;
  }
}
