import type { Scale } from 'chart.js';
import { given, words } from '../core/given';
import { ownLabel } from '../core/icon';

export interface Font {
  family: string;
  weight: number;
  /** In pixels. */
  size: number;
}

/** A text that is ready to be drawn. */
export interface Lines {
  lines: string[];
  font: Font;
  lineHeight: number;
}

/** One thing that a chart shows, such as a label with its value; the page may have left out either. */
export type Shown = (string | number | null | undefined)[];

/** What a chart is called for those who don't see it: it tells what is shown. */
export const chartName = (shown: Shown[]): string =>
  `${ownLabel('Gráfico', 'Chart')}: ${shown
    .map((one) => words(...one))
    .filter(given)
    .join(', ')}`;

/**
 * Breaks texts between their words, so that they fit the room. Where a number is too long for it, all get smaller; a word
 * makes them a little smaller and is then broken too.
 */
export function fit(context: CanvasRenderingContext2D, texts: string[], room: number, font: Font): Lines[] {
  const measure = (part: string): number => context.measureText(part).width;
  const share = (word: string): number => Math.max(/\d/.test(word) ? 0 : 0.75, room / measure(word));
  context.font = css(font);
  const size = font.size * Math.min(1, ...texts.flatMap((text) => text.split(' ')).map(share));
  const fitting = { ...font, size };
  context.font = css(fitting);

  const broken = (word: string): string[] => {
    if (word.length < 2 || /\d/.test(word) || measure(word) <= room) return [word];
    const middle = Math.ceil(word.length / 2);
    return [word.slice(0, middle), word.slice(middle)].flatMap(broken);
  };
  return texts.map((text) => {
    const lines: string[] = [];
    for (const word of text.split(' ')) {
      const line = `${lines.at(-1)} ${word}`;
      if (lines.length && measure(line) <= room) lines[lines.length - 1] = line;
      else lines.push(...broken(word));
    }
    return { lines, font: fitting, lineHeight: size * 1.2 };
  });
}

/** Draws the lines so that the last one stands on the given height. */
export function writeAbove(
  context: CanvasRenderingContext2D,
  { lines, font, lineHeight }: Lines,
  x: number,
  y: number,
): void {
  context.font = css(font);
  lines.forEach((line, index) => context.fillText(line, x, y - (lines.length - 1 - index) * lineHeight));
}

const css = ({ family, weight, size }: Font): string => `${weight} ${size}px ${family}`;

/** Writes a value over its point, as far as it stays in the picture. */
export function writeAt(
  context: CanvasRenderingContext2D,
  text: string,
  { x, y }: { x: number; y: number },
  font: Font,
  colour: string,
  background = 'transparent',
): void {
  context.font = css(font);
  const [width, height] = [context.measureText(text).width + font.size, font.size * 1.8];
  const within = (middle: number, size: number, end: number) =>
    Math.min(Math.max(middle, size / 2), end - size / 2);
  const [middle, centre] = [
    within(x, width, context.canvas.clientWidth),
    within(y, height, context.canvas.clientHeight),
  ];
  context.fillStyle = background;
  context.beginPath();
  context.roundRect(middle - width / 2, centre - height / 2, width, height, 6);
  context.fill();
  context.fillStyle = colour;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText(text, middle, centre);
}

/** Moves texts apart that stand above the wanted heights, the lowest first, as far as each needs room. */
export function spread(wanted: number[], rooms: number[]): number[] {
  const heights = [...wanted];
  for (let i = 1; i < heights.length; i++) heights[i] = Math.min(heights[i], heights[i - 1] - rooms[i - 1]);
  for (let i = heights.length - 1; i >= 0; i--) {
    heights[i] = Math.max(heights[i], (heights[i + 1] ?? 0) + rooms[i]);
  }
  return heights;
}

type AxisText = { font: Font; color: string };

/** How far the first and the last point of a line keep away from the edges, so that their texts have room. */
export const pointEdge = 32;

/** The axis under lines: labels that would touch others are left out. */
export const pointLabels = (text: AxisText) => ({
  type: 'points' as 'category',
  grid: { display: false },
  ticks: { ...text, autoSkip: false, maxRotation: 0 },
  afterTickToLabelConversion: (axis: Scale): void => {
    axis.ctx.font = css(text.font);
    const widest = Math.max(0, ...axis.ticks.map(({ label }) => axis.ctx.measureText(String(label)).width));
    const room = (axis.width - 2 * pointEdge) / Math.max(1, axis.ticks.length - 1);
    const step = Math.ceil((widest + 8) / Math.max(1, room));
    axis.ticks = axis.ticks.filter((_, index) => index % step === 0);
  },
});

/** The axis under bars: each has its label, in lines as narrow as its column. */
export function barLabels(labels: (string | undefined)[], text: AxisText, padding?: number) {
  let fitted: Lines[] = [];
  return {
    beforeTickToLabelConversion: ({ ctx, width }: Scale): void => {
      const texts = labels.map((label) => label ?? '');
      fitted = fit(ctx, texts, width / labels.length - 4, text.font);
    },
    ticks: {
      autoSkip: false,
      maxRotation: 0,
      padding,
      color: text.color,
      font: () => fitted[0]?.font,
      callback: (_: unknown, index: number) => fitted[index].lines,
    },
  };
}
