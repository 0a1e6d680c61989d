import { h, type FunctionalComponent } from '@stencil/core';
import { sum } from '../core/sums';

export interface BarPart {
  color: string;
  /** Its length: a number in percent of the bar, or a text with any CSS width. */
  value: number | string;
}

export interface PercentageSegment extends BarPart {
  value: number;
}

/** A bar that is coloured from its start on, part by part. What doesn't fit is cut off. */
export const Bar: FunctionalComponent<{
  parts: BarPart[] | null | undefined;
  /** What those hear who don't see the bar; without it, texts beside the bar tell the same. */
  label?: string;
  class?: string;
}> = ({ parts, label, class: classes }) => (
  <div class={`bar ${classes ?? ''}`} role={label ? 'img' : undefined} aria-label={label}>
    {parts?.map(({ color, value }, index) => {
      const percent = Number(value || 0);
      const width = isNaN(percent) ? String(value) : `${Math.max(0, percent)}%`;
      // Where a tag lets them overlap, each lies on the next one.
      return <span class="part" style={{ width, backgroundColor: color, zIndex: `${-index}` }} />;
    })}
  </div>
);

/** The shares in the whole, in percent; nothing has one while there is no whole. */
export function shares(values: number[]): number[] {
  const whole = sum(values);
  return values.map((value) => (whole > 0 ? (100 * (value || 0)) / whole : 0));
}
