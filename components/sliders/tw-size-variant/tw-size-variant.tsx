import { Component, Event, h, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { IconButton } from '../../core/icon';
import { stepLabels } from '../slider';

/** A small whole number, such as a quantity, that two buttons step up and down. */
@Component({ tag: 'tw-size-variant', styleUrl: 'tw-size-variant.css', shadow: true })
export class TwSizeVariant {
  @Prop() descriptionText: string;
  @Prop() startValue = 1;
  @Prop() minValue = 1;
  @Prop() maxValue = 999;
  /** Numbers below ten stand without a leading zero. */
  @Prop() isZeroNotPresent: boolean;
  @Prop() padding: boolean;

  @State() currentValue: number;

  @Event() valueChanged: EventEmitter<number>;

  private isStarting = true;

  /** A page that changes several of them at once gets one answer. */
  @Watch('startValue')
  @Watch('minValue')
  @Watch('maxValue')
  startAgain(): void {
    this.isStarting = true;
  }

  componentWillRender(): void {
    this.start();
  }

  private start(): void {
    if (!this.isStarting) return;
    this.isStarting = false;
    const start = this.startValue ?? 1;
    const { min, max } = this.limits();
    this.currentValue = Math.max(min, Math.min(max, start));
    if (this.currentValue !== start) this.valueChanged.emit(this.currentValue);
  }

  private limits(): { min: number; max: number } {
    return { min: this.minValue ?? 1, max: this.maxValue ?? 999 };
  }

  private text(): string {
    const digits = String(Math.abs(this.currentValue));
    return `${this.currentValue < 0 ? '-' : ''}${this.isZeroNotPresent ? digits : digits.padStart(2, '0')}`;
  }

  private canStep(by: number): boolean {
    const { min, max } = this.limits();
    return by < 0 ? this.currentValue > min : this.currentValue < max;
  }

  private step(by: number): void {
    this.start();
    if (!this.canStep(by)) return;
    this.currentValue += by;
    this.valueChanged.emit(this.currentValue);
  }

  private renderButton(icon: string, label: string, step: number) {
    return (
      <IconButton
        class="touch-target"
        name={icon}
        glyph
        size="2.9rem"
        color="var(--tw-size-variant-value-icon-enabled-color)"
        label={label}
        disabled={!this.canStep(step)}
        onClick={() => this.step(step)}
      />
    );
  }

  render() {
    const [less, more] = stepLabels();
    return (
      <div class={{ size: true, padding: this.padding }}>
        <span class="description">{this.descriptionText}</span>
        <div class="steps">
          {this.renderButton('ios-remove-circle-outline', less, -1)}
          <span class="value" aria-live="polite">
            {this.text()}
          </span>
          {this.renderButton('ios-add-circle-outline', more, 1)}
        </div>
      </div>
    );
  }
}
