import { Component, h, Mixin, Prop } from '@stencil/core';
import { Ends } from '../slider';
import { valueSlider } from '../value';

/** A number with its unit, chosen on a line between two limits. */
@Component({ tag: 'tw-slider-range', styleUrls: ['../slider.css', 'tw-slider-range.css'], shadow: true })
export class TwSliderRange extends Mixin(valueSlider) {
  /** `unit` is for one, and `secondUnit` for more. */
  @Prop() isDoubleUnit: boolean;
  @Prop() secondUnit = '';

  render() {
    const { min, max } = this.limits();
    const value = this.currentValue();
    const plural = this.isDoubleUnit ? this.secondUnit : this.unit;
    const text = this.withUnit(value, value > 1 ? plural : this.unit);
    return (
      <div class={{ slider: true, padding: this.padding }}>
        <div class={{ value: true, centered: this.textCenter }}>{text}</div>
        {this.renderSlider(text)}
        <Ends left={this.withUnit(min)} right={this.withUnit(max, plural)} />
      </div>
    );
  }
}
