import { Component, Event, h, Method, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { formControl, textControl } from '../../core/form-control';
import { given } from '../../core/given';
import { testPlatform } from '../../core/platform';

export interface OneTimeCode {
  /** Whether each box has its digit. */
  error: 'Valid' | 'Error';
  value: string;
  minLength: number;
}

const digitsOf = (text: string | null | undefined): string => (text ?? '').replace(/\D/g, '');

const arrows: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** A code that is typed digit by digit, each in its own box, or pasted as a whole. */
@Component({
  tag: 'tw-otp-input',
  styleUrls: ['../../core/form-control.css', 'tw-otp-input.css'],
  shadow: true,
})
export class TwOtpInput extends Mixin(textControl, formControl) {
  /** How many digits the code has. */
  @Prop() numbers: number;
  /** A digit for each box, from the first; anything else leaves its box empty. */
  @Prop() prefilledValues: string;
  @Prop() isMasked: boolean;
  @Prop() isBackground: boolean;
  @Prop() clearBackground: boolean;
  /** "left", "center" or "right". */
  @Prop() positioning = 'center';
  @Prop() showError: boolean;
  @Prop() typeError: string;
  @Prop() padding: boolean;
  /** The code as it was last reported. */
  @Prop({ mutable: true }) ngModelVar = '';

  /** The digit in each box. */
  @State() inputArray: string[] = [];

  @Event() checkEvent: EventEmitter<OneTimeCode>;
  @Event() checkerror: EventEmitter<FocusEvent>;
  @Event({ eventName: 'twChange' }) change: EventEmitter<OneTimeCode | string>;
  @Event({ eventName: 'twFocus' }) focus: EventEmitter<string>;

  private readonly isOnDesktop = testPlatform('browser') && !testPlatform('ios') && !testPlatform('android');
  private row: HTMLElement;

  componentWillLoad(): void {
    this.prefill();
  }

  componentDidRender(): void {
    this.show();
  }

  @Watch('prefilledValues')
  prefill(): void {
    this.inputArray = this.emptyBoxes().map((_, index) => digitsOf(this.prefilledValues?.[index]));
  }

  @Watch('numbers')
  drawAnew(_: number, before?: number): void {
    if (given(before)) this.empty();
    else this.prefill();
  }

  /** Empties all boxes and reports it. Who is typing goes on in the first. */
  @Method()
  async clearOtp(): Promise<void> {
    this.empty();
    this.show();
    if (this.row.querySelector(':focus')) this.boxes()[0]?.focus();
    this.reportCode();
  }

  private empty(): void {
    this.inputArray = this.emptyBoxes();
  }

  private emptyBoxes(): string[] {
    return Array.from({ length: this.numbers }, () => '');
  }

  private boxes(): HTMLInputElement[] {
    return [...this.row.children] as HTMLInputElement[];
  }

  private show(): void {
    this.boxes().forEach((box, index) => {
      const digit = this.inputArray[index] ?? '';
      if (box.value !== digit) box.value = digit;
    });
  }

  private reportCode(): void {
    const value = this.inputArray.join('');
    const code: OneTimeCode = {
      error: value.length === this.numbers ? 'Valid' : 'Error',
      value,
      minLength: this.numbers,
    };
    this.ngModelVar = value;
    this.checkEvent.emit(code);
    this.onEvent(ControlEventKind.CHANGE, code);
  }

  /** Puts digits into the boxes from `first` on, as far as there are boxes; none empties the first. */
  private fill(first: number, digits: string): void {
    const before = this.inputArray;
    this.inputArray = before.map((digit, index) => digits[index - first] ?? (index === first ? '' : digit));
    // At once: the next key comes before the next draw.
    this.show();
    const last = first + Math.max(digits.length, 1) - 1;
    this.boxes()
      .at(Math.min(last, before.length - 1))
      ?.focus();
    if (this.inputArray.some((digit, index) => digit !== before[index])) this.reportCode();
  }

  private report(kind: ControlEventKind, { target }: Pick<FocusEvent, 'target'>): void {
    this.onEvent(kind, (target as HTMLInputElement).value);
  }

  private typed(index: number, event: InputEvent): void {
    this.report(ControlEventKind.INPUT, event);
    const { value } = event.target as HTMLInputElement;
    const digits = digitsOf(value);
    const added = digitsOf(event.data ?? value);
    // Several are pasted, or offered by the keyboard. One takes the place of the old digit, if that can't move on.
    const isReplacing = added.length > 1 || (digits.length > 1 && this.inputArray[index + 1] !== '');
    this.fill(index, isReplacing ? added : digits);
  }

  /** Not by the key, which has no name on many phones. */
  private deleting(index: number, event: InputEvent): void {
    const [, direction] = /^delete.*(Backward|Forward)$/.exec(event.inputType) ?? [];
    if (!direction || this.inputArray.length < 2) return;
    event.preventDefault();
    const next = index + (direction === 'Backward' ? -1 : 1);
    const emptied = given(this.inputArray[index]) || !(next in this.inputArray) ? index : next;
    if (given(this.inputArray[emptied])) this.onEvent(ControlEventKind.INPUT, '');
    this.fill(emptied, '');
  }

  private keyPressed(index: number, event: KeyboardEvent): void {
    this.report(ControlEventKind.KEY_DOWN, event);
    const step = arrows[event.key];
    if (step) this.boxes()[index + step]?.focus();
    this.tellDeletion(event);
  }

  private readonly boxEntered = (event: FocusEvent): void => {
    this.entered();
    this.report(ControlEventKind.FOCUS, event);
  };

  private readonly boxLeft = (event: FocusEvent): void => {
    this.left((event.target as HTMLInputElement).value);
    this.checkerror.emit(event);
  };

  private renderBox(index: number) {
    return (
      <input
        id={`digit-${index}`}
        name={`digit-${index}`}
        class={{ digit: true, masked: this.isMasked }}
        type={this.isMasked && this.isOnDesktop ? 'password' : 'text'}
        inputMode="numeric"
        autocomplete="one-time-code"
        aria-label={`${index + 1}/${this.numbers}`}
        aria-invalid={String(!!this.showError)}
        onBeforeInput={(event) => this.deleting(index, event as InputEvent)}
        onInput={(event) => this.typed(index, event)}
        onChange={(event) => this.report(ControlEventKind.CHANGE, event)}
        onFocus={this.boxEntered}
        onBlur={this.boxLeft}
        onKeyDown={(event) => this.keyPressed(index, event)}
        onKeyUp={(event) => this.report(ControlEventKind.KEY_UP, event)}
        onKeyPress={(event) => this.report(ControlEventKind.KEY_PRESS, event)}
      />
    );
  }

  render() {
    return (
      <div
        class={{
          control: true,
          padding: this.padding,
          background: this.isBackground,
          'clear-background': this.clearBackground,
          [this.positioning]: true,
        }}
      >
        <div class="digits" ref={(row) => (this.row = row as HTMLElement)}>
          {this.inputArray.map((_, index) => this.renderBox(index))}
        </div>
        {this.showError && (
          <p class="error-block" role="alert">
            {this.typeError}
          </p>
        )}
      </div>
    );
  }
}
