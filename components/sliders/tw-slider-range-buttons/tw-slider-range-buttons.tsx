import { Component, h, Mixin, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Ends, stepLabels } from '../slider';
import { valueSlider, wholeNumber } from '../value';

/** A number with its unit, chosen on a line between two limits or by the buttons at its ends. */
@Component({
  tag: 'tw-slider-range-buttons',
  styleUrls: ['../slider.css', 'tw-slider-range-buttons.css'],
  shadow: true,
})
export class TwSliderRangeButtons extends Mixin(valueSlider) {
  @Prop() componentText = '';

  /** The number that so many steps lead to, unless a limit is in the way. */
  private valueAfter(steps: number): number | undefined {
    const value = this.currentValue() + steps * this.step;
    return this.within(value) === value ? value : undefined;
  }

  private take(steps: number): void {
    const value = this.valueAfter(steps);
    if (value === undefined) return;
    this.choose(value);
    this.slideChange.emit(value);
  }

  private renderButton(icon: string, label: string, steps: number) {
    const isUsable = this.valueAfter(steps) !== undefined;
    return (
      <IconButton
        class="touch-target"
        name={isUsable ? `${icon}-outline-red` : `${icon}-outline`}
        size="2.4rem"
        label={label}
        disabled={!isUsable}
        onClick={() => this.take(steps)}
      />
    );
  }

  /** The number stands in the middle of its room, whatever stands beside it. */
  private renderFloatingValue() {
    const unit = this.unit ?? '';
    const isUnitFirst = this.unitPosition === 'left';
    return (
      <div class="value floating" style={{ '--place': String(this.valuePlace() || 0) }}>
        <span>{isUnitFirst && `${unit}\u00a0`}</span>
        <span>{wholeNumber(this.currentValue())}</span>
        <span>{!isUnitFirst && `\u00a0${unit}`}</span>
      </div>
    );
  }

  render() {
    const { min, max } = this.limits();
    const value = this.currentValue();
    const text = this.withUnit(value);
    const [less, more] = stepLabels();
    return (
      <div class={{ slider: true, padding: this.padding }}>
        {given(this.componentText) && <div class="title">{this.componentText}</div>}
        {this.textCenter ? <div class="value centered">{text}</div> : this.renderFloatingValue()}
        <div class="controls">
          {this.renderButton('minus', less, -1)}
          {this.renderSlider(text, 'pointer-range')}
          {this.renderButton('plus', more, 1)}
        </div>
        <Ends left={this.withUnit(min)} right={this.withUnit(max)} />
      </div>
    );
  }
}
