import { Component, h, Prop } from '@stencil/core';
import { readMoment, writeMoment } from '../../core/dates';
import { given } from '../../core/given';
import { realRem } from '../../core/lengths';
import { pageLanguage } from '../../core/platform';
import { sum } from '../../core/sums';
import { Bar, shares } from '../bar';

/** Milestones are of one kind: all have a value, or all a date. */
export interface MilestoneItem {
  label: string;
  value?: number;
  /** Standard, also with "/" between its numbers. */
  date?: string;
  /** Stands in place of the value or the date. */
  info?: string;
}

export interface ValueProgressItem {
  label: string;
  value: number;
  color: string;
}

export interface MilestoneGroup {
  milestone: MilestoneItem[];
  /** The parts of the bar. */
  valueProgress: ValueProgressItem[];
}

const momentOf = ({ date }: MilestoneItem): Date | undefined => readMoment(date?.replaceAll('/', '-'));

/** Where the milestones lie, in percent: by the time from the first to the last, or by the sum of the values so far. */
function places(milestones: MilestoneItem[]): number[] {
  const steps = milestones.map((milestone, index) => {
    const before = momentOf(milestones[index - 1] ?? milestone);
    return given(milestone.value) ? milestone.value : Number(momentOf(milestone)) - Number(before) || 0;
  });
  const widths = shares(steps);
  return widths.map((_, index) => (index === 0 ? 0 : sum(widths.slice(0, index + 1))));
}

/** A point stands at its place, or beside the one before or after it where they would lie on each other. */
function pointLeft(points: number[], index: number): string {
  const wanted = points.slice(0, index + 1).map((place, other) => `${place}% + ${1.5 * (index - other)}rem`);
  const room = 1.5 * (points.length - 1 - index) + 1.4;
  return realRem(`min(max(2px, ${wanted.join()}), 100% - 3px - ${room}rem)`);
}

/** A plan: its milestones, where they lie on a bar of coloured parts, and what these stand for. */
@Component({ tag: 'tw-progress-bar-2', styleUrls: ['../bar.css', 'tw-progress-bar-2.css'], shadow: true })
export class TwProgressBar2 {
  /** Only the first one is shown. */
  @Prop() milestoneObject: MilestoneGroup[] = [];
  /** How dates are written. */
  @Prop() formatDate = 'MM/YYYY';
  @Prop() padding = false;

  private readonly renderMilestone = (milestone: MilestoneItem, index: number) => {
    const date = momentOf(milestone);
    const text = given(milestone.value)
      ? milestone.value
      : date && writeMoment(date, this.formatDate, pageLanguage());
    return (
      <li class="milestone">
        <span class="name">
          {index + 1}. {milestone.label}
        </span>{' '}
        <span class="when">{given(milestone.info) ? milestone.info : text}</span>
      </li>
    );
  };

  render() {
    const { milestone, valueProgress } = this.milestoneObject?.[0] ?? {};
    const milestones = milestone ?? [];
    const parts = valueProgress ?? [];
    const widths = shares(parts.map(({ value }) => value));
    const points = places(milestones);
    return (
      <div class={{ padding: this.padding }}>
        <ol>{milestones.map(this.renderMilestone)}</ol>
        <div class="plan" aria-hidden="true">
          <Bar parts={parts.map(({ color }, index) => ({ color, value: widths[index] }))} />
          {points.map((_, index) => (
            <span class="point" style={{ left: pointLeft(points, index) }}>
              {index + 1}
            </span>
          ))}
        </div>
        <ul class="legend">
          {parts.map(({ label, color }, index) => (
            <li class="entry">
              <span class="dot" style={{ backgroundColor: color }} />
              <span class="label">{label}</span>
              <span class="share">{Math.round(widths[index])}</span>
            </li>
          ))}
        </ul>
      </div>
    );
  }
}
