import { Component, Event, h, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { Ends, Slider } from '../slider';
import { withinLine } from '../track';

/** One of a few named steps on a line. The thumb follows the finger, and settles on a step when it is let go. */
@Component({ tag: 'tw-stepped-slider', styleUrls: ['../slider.css', 'tw-stepped-slider.css'], shadow: true })
export class TwSteppedSlider {
  /** Their names; at least two. */
  @Prop() steps: string[] = [];
  /** For a scale with a neutral middle: it starts there, and the line is coloured from there on. */
  @Prop() isStartFromCenter: boolean;
  @Prop() initialIndex: number;
  @Prop() leftLabel: string;
  @Prop() rightLabel: string;

  /** What the user has chosen; before that, the step follows from the properties. */
  @State() chosenIndex?: number;
  /** Where the finger holds the thumb, in percent. */
  @State() fingerPlace?: number;

  @Event() update: EventEmitter<number>;
  @Event({ eventName: 'twSlideChange' }) slideChange: EventEmitter<number>;

  @Watch('isStartFromCenter')
  startAgain(): void {
    this.chosenIndex = this.fingerPlace = undefined;
  }

  private last(): number {
    return Math.max(0, (this.steps ?? []).length - 1);
  }

  private currentIndex(): number {
    const last = this.last();
    // 0 counts as no start value.
    const isGiven = this.initialIndex > 0 && this.initialIndex <= last;
    const start = isGiven ? this.initialIndex : this.isStartFromCenter ? Math.floor(last / 2) : 0;
    return Math.min(this.chosenIndex ?? start, last);
  }

  /** The thumb's, in percent. */
  private currentPercentage(): number {
    if (this.fingerPlace !== undefined) return this.fingerPlace;
    const index = this.currentIndex();
    // A thumb that was let go settles a hair further right with each step.
    const shift = this.chosenIndex === undefined ? 0 : 0.2 * (index - 1);
    return withinLine((100 * index) / this.last() + shift);
  }

  private readonly choose = (index: number): void => {
    this.chosenIndex = index;
    this.update.emit(index);
    this.slideChange.emit(index);
  };

  /** A step is chosen when the thumb reaches it on its way from the start of the colour. */
  private readonly drag = (place: number): void => {
    const last = this.last();
    if (last === 0) return;
    this.fingerPlace = place;
    const steps = (place * last) / 100;
    const isLeftOfCenter = this.isStartFromCenter && place < 50;
    const index = isLeftOfCenter ? Math.min(Math.ceil(steps), Math.floor(last / 2)) : Math.floor(steps);
    if (index !== this.currentIndex()) this.choose(index);
  };

  private readonly settle = (place: number): void => {
    this.fingerPlace = undefined;
    const steps = (place * this.last()) / 100;
    if (steps !== this.currentIndex()) this.choose(Math.round(steps));
  };

  render() {
    const last = this.last();
    const index = this.currentIndex();
    const place = this.currentPercentage();
    const origin = this.isStartFromCenter ? 50 : 0;
    const colour = { '--from': `${Math.min(origin, place)}%`, '--to': `${Math.max(origin, place)}%` };
    const steps = this.steps ?? [];
    return (
      <div class="slider" style={colour}>
        <div class="labels" aria-hidden="true">
          {steps.map((step, position) => (
            <div class="step">
              <span class={{ label: true, active: position === index }}>{step}</span>
            </div>
          ))}
        </div>
        <div class="control">
          {steps.slice(1, -1).map((_, position) => {
            const point = (100 * (position + 1)) / last;
            const isActive = place < origin ? point > place : point < place;
            return <span class={{ point: true, active: isActive }} style={{ '--place': String(point) }} />;
          })}
          <Slider
            class={this.fingerPlace === undefined ? '' : 'held'}
            icon="pointer-range"
            place={place}
            min={0}
            max={last}
            value={index}
            label={[steps[0], steps[last]].join(' - ')}
            text={steps[index]}
            onPress={this.settle}
            onDrag={this.drag}
            onRelease={this.settle}
            onPick={this.choose}
          />
        </div>
        <Ends left={this.leftLabel} right={this.rightLabel} />
      </div>
    );
  }
}
