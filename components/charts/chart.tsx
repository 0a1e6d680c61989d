import { getElement, h, type MixedInCtor } from '@stencil/core';
import {
  BarController,
  BarElement,
  CategoryScale,
  Chart,
  Filler,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  type ChartConfiguration,
  type Element,
} from 'chart.js';
import { given } from '../core/given';
import { textScale } from '../core/lengths';
import { onSize } from '../core/size';
import { chartName, pointEdge, type Font, type Shown } from './texts';

/** The labels of lines. */
class PointScale extends CategoryScale {
  static override id = 'points';

  override getPixelForDecimal(decimal: number): number {
    const edge = pointEdge / this.width;
    return super.getPixelForDecimal(edge + decimal * (1 - 2 * edge));
  }
}

Chart.register(
  BarController,
  BarElement,
  CategoryScale,
  Filler,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  PointScale,
);
// Known only after the first drawing: the second would move everything by a pixel.
Chart.defaults.layout.autoPadding = false;

export type DrawnChart = Chart<'bar' | 'line'>;

export type Drawing = Pick<ChartConfiguration<'bar' | 'line'>, 'type' | 'data' | 'options'> & {
  /** Draws what the chart has besides. It may only use what belongs to the same data. */
  above?(chart: DrawnChart, context: CanvasRenderingContext2D): void;
};

export interface HitPoint {
  element: Element;
  value: number;
  datasetIndex: number;
  index: number;
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** One chart a frame: on a slow phone each takes long, and taps are answered in between. */
const turn = (): Promise<unknown> =>
  (lastTurn = lastTurn.then(() => new Promise((begin) => requestAnimationFrame(begin))));

/**
 * For tags that draw bars or lines: place `renderChart()`, and override `drawing`. The chart is made when it comes into
 * sight, follows the properties and the size of its box, and ends when the tag is removed.
 */
export const charted = <Base extends MixedInCtor>(base: Base) => {
  class Charted extends base {
    canvas?: HTMLCanvasElement;
    chart?: DrawnChart;
    above: Drawing['above'];

    /** The chart, derived from the properties at every render. */
    drawing(): Drawing {
      throw new Error('A chart tells what it draws.');
    }

    readonly sight = new IntersectionObserver(async (entries) => {
      if (!entries.at(-1)?.isIntersecting) return;
      this.sight.disconnect();
      await turn();
      if (!this.chart) this.make();
    });

    /** Paper also shows what never came into sight. */
    readonly print = (): void => this.make(true);

    make(isStill?: boolean): void {
      const { canvas } = this;
      if (!canvas || !getElement(this).isConnected) return;
      this.chart?.destroy();
      [canvas.width, canvas.height] = [canvas.clientWidth, canvas.clientHeight];
      const afterDatasetsDraw = (chart: DrawnChart): void => {
        chart.ctx.save();
        this.above?.(chart, chart.ctx);
        chart.ctx.restore();
      };
      this.chart = new Chart(canvas, {
        ...this.wholeDrawing(isStill),
        plugins: [{ id: 'above', afterDatasetsDraw }],
      });
      // Labels stand below the area: who points at one means the value above it.
      this.chart.isPointInArea = () => true;
      // A canvas keeps the font that it had, and the chart the widths that it measured in it.
      if (document.fonts.status !== 'loaded') void document.fonts.ready.then(() => this.make(true));
    }

    connectedCallback(): void {
      window.addEventListener('beforeprint', this.print);
      if (this.canvas) this.sight.observe(this.canvas);
    }

    componentDidLoad(): void {
      this.connectedCallback();
    }

    componentDidRender(): void {
      this.redraw();
    }

    disconnectedCallback(): void {
      window.removeEventListener('beforeprint', this.print);
      this.sight.disconnect();
      this.chart?.destroy();
      this.chart = undefined;
    }

    redraw(mode?: 'resize' | 'none'): void {
      if (!this.chart) return;
      const { data, options = {} } = this.wholeDrawing();
      const { datasets } = this.chart.data;
      // Bars and lines of the same dataset move on from where they are.
      this.chart.data = {
        ...data,
        datasets: data.datasets.map((dataset, index) => Object.assign(datasets[index] ?? {}, dataset)),
      };
      this.chart.options = options;
      this.chart.update(mode);
    }

    wholeDrawing(isStill = matchMedia('(prefers-reduced-motion: reduce)').matches): Drawing {
      const { type, data, options, above } = this.drawing();
      this.above = above;
      const points = Math.max(
        data.labels?.length ?? 0,
        ...data.datasets.map((dataset) => dataset.data.length),
      );
      return {
        type,
        // A point without a label would not be drawn.
        data: { ...data, labels: Array.from({ length: points }, (_, index) => data.labels?.[index] ?? '') },
        options: {
          responsive: false,
          maintainAspectRatio: false,
          events: [],
          transitions: { active: { animation: { duration: 0 } } },
          ...options,
          ...(isStill && { animation: false }),
        },
      };
    }

    readonly box = onSize((width, height) => {
      this.chart?.resize(width, height);
      this.redraw('resize');
    });

    /** The chart in its box, with what it shows for those who don't see it. */
    renderChart(shown: Shown[], canvas: { id?: string; onClick?: (event: MouseEvent) => void } = {}) {
      return (
        <div class="chart" ref={this.box}>
          <canvas
            role="img"
            aria-label={chartName(shown)}
            ref={(element) => (this.canvas = element)}
            {...canvas}
          />
        </div>
      );
    }

    /** What is nearest to a tap: by "index" along the labels, or the "nearest" of all. */
    hit(event: MouseEvent, mode: 'index' | 'nearest'): HitPoint | undefined {
      const options = { intersect: false, includeInvisible: true };
      const [point] = this.chart?.getElementsAtEventForMode(event, mode, options, true) ?? [];
      const value = point && (this.chart?.data.datasets[point.datasetIndex].data[point.index] as number);
      return point && given(value) ? { ...point, value } : undefined;
    }

    /** A font of the look, as much larger as the user wants texts. */
    font(cut: 'roman' | 'medium' | 'bold', size: number): Font {
      const family = this.look().getPropertyValue(`--font-family-${cut}`);
      return { family, weight: { roman: 400, medium: 500, bold: 700 }[cut], size: size * textScale() };
    }

    /** The font and the colour of the texts at the axes. */
    axisText(): { font: Font; color: string } {
      const { fontFamily, fontSize, color } = this.look();
      return { font: { family: fontFamily, weight: 400, size: parseFloat(fontSize) }, color };
    }

    /** Any CSS colour, whole or faded to a share, in a form that the canvas can draw and the chart can animate. */
    colour(css: string | undefined, share = 1): string {
      const { style } = this.canvas as HTMLCanvasElement;
      style.outlineColor = '';
      style.outlineColor =
        share < 1 ? `color-mix(in oklch, ${css} ${share * 100}%, transparent)` : (css ?? '');
      return this.look().outlineColor;
    }

    look(): CSSStyleDeclaration {
      return getComputedStyle(this.canvas as HTMLCanvasElement);
    }
  }
  return Charted;
};
