import { Event, h, Method, Prop, State, Watch, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { given } from '../core/given';
import { Slider } from './slider';

const format = new Intl.NumberFormat('en', { maximumFractionDigits: 0, signDisplay: 'negative' });
export const wholeNumber = (value: number): string => format.format(value);

/** A slider for a number between two limits. The thumb follows the finger freely, and the number in steps. */
export const valueSlider = <Base extends MixedInCtor>(base: Base) => {
  class ValueSlider extends base {
    @Prop() leftLabel = 0;
    @Prop() rightLabel = 1;
    /** On the line, the number is a multiple of it. */
    @Prop() step: number;
    @Prop() unit: string;
    /** "left": the unit stands before the number. */
    @Prop() unitPosition: string;
    @Prop() textCenter: boolean;
    @Prop() initialValue: number;
    @Prop() padding: boolean;

    /** What was set last; before that, the number follows from the properties. */
    @State() chosenValue?: number;
    /** Where the finger left the thumb, in percent. */
    @State() fingerPlace?: number;

    @Event() update: EventEmitter<number>;
    @Event({ eventName: 'twSlideChange' }) slideChange: EventEmitter<number>;

    /** A page may hand back the number under a finger that moves on: only another one moves the thumb. */
    @Watch('initialValue')
    startAgain(): void {
      if (this.initialValue !== this.chosenValue) this.fingerPlace = undefined;
      this.chosenValue = undefined;
    }

    /** Sets the number as the page does, without an event. A text that is no number stands for the lower limit. */
    @Method()
    async updateListByValue(value: number | string): Promise<void> {
      const isText = typeof value === 'string' && !Number.isNaN(Number(value));
      const number = isText ? parseInt(value, 10) : value;
      this.choose(Number.isFinite(number) ? (number as number) : this.limits().min);
    }

    limits(): { min: number; max: number } {
      return { min: this.leftLabel ?? 0, max: this.rightLabel ?? 1 };
    }

    currentValue(): number {
      // 0 counts as no start value.
      return this.within(this.chosenValue ?? (this.initialValue || this.limits().min));
    }

    choose(value: number, place?: number): void {
      this.chosenValue = value;
      this.fingerPlace = place;
    }

    within(value: number): number {
      const { min, max } = this.limits();
      return Math.max(min, Math.min(max, value));
    }

    valueAt(place: number): number {
      const { min, max } = this.limits();
      const value = min + (place * (max - min)) / 100;
      return this.within(value - (value % this.step));
    }

    /** Where the number stands on the line, in percent. */
    valuePlace(): number {
      const { min, max } = this.limits();
      return (100 * (this.currentValue() - min)) / (max - min);
    }

    /** Where the thumb stands: under the finger's last place, as long as the number is the one chosen there. */
    thumbPlace(): number {
      const place = this.fingerPlace;
      const isOfFinger = place !== undefined && this.valueAt(place) === this.currentValue();
      return isOfFinger ? place : this.valuePlace();
    }

    readonly drag = (place: number): void => {
      const { min, max } = this.limits();
      // Without steps or room for them it stays where it is.
      if (!(this.step > 0 && max > min)) return;
      const value = this.valueAt(place);
      const isNew = value !== this.currentValue();
      this.choose(value, place);
      if (isNew) this.report(value);
    };

    readonly press = (place: number): void => {
      this.slideChange.emit(this.currentValue());
      this.drag(place);
    };

    readonly pick = (value: number): void => {
      this.choose(value);
      this.report(value);
    };

    report(value: number): void {
      this.update.emit(value);
      this.slideChange.emit(value);
    }

    withUnit(value: number, unit = this.unit): string {
      const parts = [wholeNumber(value), unit].filter(given);
      return (this.unitPosition === 'left' ? parts.reverse() : parts).join('\u00a0');
    }

    renderSlider(text: string, icon?: string) {
      const { min, max } = this.limits();
      return (
        <Slider
          place={this.thumbPlace()}
          min={min}
          max={max}
          step={this.step}
          value={this.currentValue()}
          label={`${this.withUnit(min)} - ${this.withUnit(max)}`}
          text={text}
          icon={icon}
          onPress={this.press}
          onDrag={this.drag}
          onPick={this.pick}
        />
      );
    }
  }
  return ValueSlider;
};
