import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { textScale } from '../../core/lengths';
import { tickLabel } from '../amounts';
import { charted, type DrawnChart, type Drawing } from '../chart';
import { barLabels, fit, writeAbove } from '../texts';

/** One bar. */
export interface MultipleBarEntry {
  label?: string;
  /** The lowest part first. */
  data: number[];
  barTopLabel?: string;
}

/** The bar that is highlighted, or "" and -1 when none is. */
export interface BarChoice {
  value: MultipleBarEntry | '';
  index: number;
}

/** Bars of one or more parts. A tap highlights a bar and reports it, a second one ends that. */
@Component({
  tag: 'tw-multiple-bar-graph',
  styleUrls: ['../chart.css', 'tw-multiple-bar-graph.css'],
  shadow: true,
})
export class TwMultipleBarGraph extends Mixin(charted) {
  @Prop() padding: boolean;
  @Prop() dataSet: MultipleBarEntry[] = [];
  /** Those of the parts, from the lowest up, the same in every bar. */
  @Prop() colors: string[] = [];
  /** The canvas's id. */
  @Prop() chartId = '';
  @Prop() pointerColor = '#F0F0F0';
  /** A pointer under the highlighted bar leads to what the page shows below. */
  @Prop() enablePointers: boolean;
  @Prop() enableClick: boolean;
  /** The top of the axis; without it the bars decide. */
  @Prop() maxValue: number;
  /** The axis tells thousands. */
  @Prop() showCompactNumber: boolean;
  @Prop() showHorizontalGrid = true;
  @Prop() showVerticalGrid = true;
  @Prop() showYAxesBorder = false;
  @Prop() showXAxesBorder = true;
  @Prop() showYLabels = true;
  @Prop() isGraphLocked: boolean;
  /** Highlighted at first and whenever the data change; -1 for none. */
  @Prop() preselectedBar = -1;

  @State() chartClickedIndex = -1;

  @Event() dataClick: EventEmitter<BarChoice>;

  private isNew = true;

  @Watch('dataSet')
  @Watch('preselectedBar')
  renew(): void {
    this.isNew = true;
  }

  componentWillRender(): void {
    if (!this.isNew) return;
    this.isNew = false;
    this.chartClickedIndex = Math.max(-1, this.preselectedBar ?? -1);
    if (this.chartClickedIndex < 0) this.report();
  }

  private report(): void {
    const index = this.chartClickedIndex;
    this.dataClick.emit({ value: this.dataSet?.[index] ?? '', index });
  }

  private readonly tap = (event: MouseEvent): void => {
    if (!this.enableClick || this.isGraphLocked || !this.dataSet?.length) return;
    const index = this.barAt(event);
    this.chartClickedIndex = index === this.chartClickedIndex ? -1 : index;
    this.report();
  };

  /** A low or narrow bar can be hit as far around it as a fingertip reaches. */
  private barAt(event: MouseEvent): number {
    const point = this.hit(event, 'index');
    if (!this.chart || !point) return -1;
    const fingertip = 44;
    const { x, width, base } = point.element.getProps(['x', 'width', 'base'], true);
    const column = this.chart.scales['x'].width / this.dataSet.length;
    const reach = Math.max(width, Math.min(column, fingertip)) / 2;
    const top = Math.min(topOf(this.chart, point.index), base - fingertip);
    const isHit = Math.abs(event.offsetX - x) <= reach && event.offsetY >= top && event.offsetY <= base;
    return isHit ? point.index : -1;
  }

  override drawing(): Drawing {
    const bars = this.dataSet ?? [];
    const levels = Math.max(0, ...bars.map(({ data }) => data?.length ?? 0));
    const labels = bars.map(({ label }) => label);
    const topLabels = bars.map(({ barTopLabel }) => barTopLabel?.trim() ?? '');
    const font = this.font('roman', 12);
    const [topColour, pointerColour] = ['var(--black-1, #090e15)', this.pointerColor].map((css) =>
      this.colour(css),
    );
    const hasPointer = this.enableClick && this.enablePointers;
    const pointerHeight = hasPointer ? (window.innerWidth > 992 ? 35 : 20) * textScale() : 0;
    const axisText = this.axisText();
    return {
      type: 'bar',
      data: {
        labels,
        datasets: Array.from({ length: levels }, (_, level) => {
          const [whole, faded] = [1, 0.5].map((share) => this.colour(this.colors?.[level], share));
          const isFaded = (index: number) => ![-1, index].includes(this.chartClickedIndex);
          return {
            data: bars.map(({ data }) => data?.[level] || 0),
            backgroundColor: bars.map((_, index) => (isFaded(index) ? faded : whole)),
            borderRadius: 10,
          };
        }),
      },
      options: {
        // The last grid line stands at the right edge.
        layout: { padding: { top: 2 * font.size, right: 1, bottom: pointerHeight } },
        scales: {
          x: {
            stacked: true,
            border: { display: this.showXAxesBorder, dash: [8, 4] },
            grid: { display: this.showVerticalGrid, tickLength: 28, tickBorderDash: [8, 4] },
            ...barLabels(labels, axisText, -14),
            afterFit: (scale) => void (scale.height += 16),
          },
          y: {
            stacked: true,
            max: this.maxValue || undefined,
            border: { display: this.showYAxesBorder },
            grid: { display: this.showHorizontalGrid },
            ticks: {
              ...axisText,
              maxTicksLimit: 6,
              stepSize: this.maxValue ? this.maxValue / 5 : undefined,
              callback: (value) => {
                const label = tickLabel(value, this.showCompactNumber);
                return label && !this.showYLabels ? '' : label;
              },
            },
          },
        },
      },
      above: (chart, context) => {
        const { x } = chart.scales;
        const column = x.width / bars.length;
        context.fillStyle = topColour;
        context.textAlign = 'center';
        fit(context, topLabels, column - 4, font).forEach((label, index) => {
          writeAbove(context, label, x.getPixelForValue(index), topOf(chart, index) - 10);
        });
        if (!pointerHeight || !bars[this.chartClickedIndex]) return;
        const middle = x.getPixelForValue(this.chartClickedIndex);
        const half = column * (window.innerWidth > 575.5 ? 0.1 : 0.15);
        context.fillStyle = pointerColour;
        context.beginPath();
        context.moveTo(middle, chart.height - 0.85 * pointerHeight);
        context.lineTo(middle + half, chart.height);
        context.lineTo(middle - half, chart.height);
        context.fill();
      },
    };
  }

  render() {
    const shown = (this.dataSet ?? []).map(({ label, data, barTopLabel }) => [
      label,
      barTopLabel || data?.join(' + '),
    ]);
    return (
      <div class={{ bars: true, padding: this.padding, tappable: this.enableClick && !this.isGraphLocked }}>
        {this.renderChart(shown, { id: this.chartId, onClick: this.tap })}
      </div>
    );
  }
}

/** How high the bar reaches, with all its parts. */
function topOf(chart: DrawnChart, index: number): number {
  const tops = chart.data.datasets.map((_, level) => chart.getDatasetMeta(level).data[index].y);
  return Math.min(chart.scales['y'].getPixelForValue(0), ...tops);
}
