import { Component, h, Mixin, Prop } from '@stencil/core';
import { given, words } from '../../core/given';
import { textScale } from '../../core/lengths';
import { tickLabel, total, withUnit, writeAmount } from '../amounts';
import { charted, type DrawnChart, type Drawing } from '../chart';
import { barLabels, fit, spread, writeAbove, type Font } from '../texts';

/** A part of the bar. */
export interface GraphBarSegment {
  /** Counts as 0 when it is missing, and has no amount then. */
  value?: number;
  backgroundColor: string;
  label?: string;
}

/** An amount to compare the bar with. */
export interface GraphBarBenchmark {
  value: number;
  backgroundColor: string;
  label: string;
}

interface Part {
  value: number;
  text: string;
  colour: string;
}

/** The total of an amount as one bar of its parts, each with its own amount beside it. */
@Component({ tag: 'tw-graph-bar', styleUrls: ['../chart.css', 'tw-graph-bar.css'], shadow: true })
export class TwGraphBar extends Mixin(charted) {
  @Prop() padding: boolean;
  /** The lowest first. */
  @Prop() graphBarData: GraphBarSegment[];
  @Prop() currencySymbol: string;
  /** "left", or else after the amount. */
  @Prop() currencyPosition = 'left';
  @Prop() benchmark: GraphBarBenchmark;
  /** The axis tells plain values instead of thousands. */
  @Prop() showCompactNumber: boolean;
  /** The axis has no values. */
  @Prop() lateralNumberNotPresent: boolean;

  private drawnData?: GraphBarSegment[];

  /** Only new data move the bar. */
  override componentDidRender(): void {
    this.redraw(this.graphBarData === this.drawnData ? 'none' : undefined);
    this.drawnData = this.graphBarData;
  }

  private amount(value: number | undefined, { short = false } = {}): string {
    return withUnit(writeAmount(value, { short }), this.currencySymbol, this.currencyPosition);
  }

  private total(): string {
    return this.amount(total((this.graphBarData ?? []).map(({ value }) => value ?? 0)));
  }

  private text({ label, value }: GraphBarSegment): string {
    return words(label, this.amount(value, { short: true }));
  }

  private readonly part = (segment: GraphBarSegment): Part => ({
    value: segment.value ?? 0,
    text: this.text(segment),
    colour: this.colour(segment.backgroundColor ?? 'var(--grey-16, #aeb0b1)'),
  });

  override drawing(): Drawing {
    const parts = (this.graphBarData ?? []).map(this.part).filter(({ text }) => text);
    const benchmark = given(this.benchmark?.value) ? this.part(this.benchmark) : undefined;
    const height = total(parts.map(({ value }) => value));
    // Room above a benchmark that is higher than the bar.
    const top = height + 1.25 * Math.max(0, (benchmark?.value ?? 0) - height);
    const font = this.font('bold', 12);
    // On a phone the bar leaves the middle, unless a benchmark needs the room before it.
    const isNarrow = !benchmark && (this.canvas?.clientWidth ?? 0) < 400 * textScale();
    const labels = isNarrow ? [this.total(), ''] : [this.total()];
    return {
      type: 'bar',
      data: {
        labels,
        datasets: parts.map(({ value, colour }) => ({
          data: [value],
          backgroundColor: colour,
          barPercentage: 0.3 * labels.length,
          borderRadius: 10,
        })),
      },
      options: {
        layout: { padding: { top: 3 * font.size } },
        scales: {
          x: {
            stacked: true,
            grid: { display: false },
            ...barLabels(labels, {
              font: this.font('bold', 22),
              color: this.colour('var(--viruveri-check-4, rgba(9, 14, 21, 0.9))'),
            }),
          },
          y: {
            stacked: true,
            suggestedMax: top,
            border: { display: false },
            ticks: {
              ...this.axisText(),
              padding: 10,
              maxTicksLimit: 5,
              callback: (value) =>
                (top > 0 && !this.lateralNumberNotPresent && tickLabel(value, !this.showCompactNumber)) || '',
            },
          },
        },
      },
      above: (chart, context) => drawTexts(chart, context, font, parts, benchmark),
    };
  }

  render() {
    const texts = [...(this.graphBarData ?? []), this.benchmark].filter(given).map((part) => this.text(part));
    return (
      <div class={{ padding: this.padding }}>
        {this.renderChart([[this.total()], ...texts.map((text) => [text])])}
      </div>
    );
  }
}

/** A dashed line leads from each part to its text at the right edge, and from the benchmark's text to the bar. */
function drawTexts(
  chart: DrawnChart,
  context: CanvasRenderingContext2D,
  font: Font,
  parts: Part[],
  benchmark?: Part,
): void {
  const { width, scales } = chart;
  const [middle, half] = [scales['x'].getPixelForValue(0), 0.12 * scales['x'].width];
  const [left, right] = [middle - half, middle + half];
  const air = 4;
  const line = (colour: string, ...points: [x: number, y: number][]): void => {
    context.fillStyle = context.strokeStyle = colour;
    context.beginPath();
    for (const point of points) context.lineTo(...point);
    context.stroke();
  };
  context.setLineDash([4, 5]);

  if (benchmark) {
    const [start, height] = [scales['x'].left + 10, scales['y'].getPixelForValue(benchmark.value)];
    line(benchmark.colour, [start, height], [right, height]);
    writeAbove(context, fit(context, [benchmark.text], left - start, font)[0], start, height - air);
  }

  const bends = right + 12;
  const texts = parts.map(({ text }) => text);
  const fitted = fit(context, texts, width - bends - air, font);
  const middles = parts.map((_, index) => {
    const { y, base } = chart.getDatasetMeta(index).data[0].getProps(['y', 'base']);
    return (y + base) / 2;
  });
  const rooms = fitted.map(({ lines, lineHeight }) => lines.length * lineHeight + air);
  const heights = spread(middles, rooms);
  context.textAlign = 'right';
  parts.forEach(({ colour }, index) => {
    line(colour, [right, middles[index]], [bends, heights[index]], [width, heights[index]]);
    writeAbove(context, fitted[index], width, heights[index] - air);
  });
}
