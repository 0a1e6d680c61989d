import {
  Component,
  Event,
  getElement,
  h,
  Method,
  Mixin,
  Prop,
  State,
  Watch,
  type EventEmitter,
} from '@stencil/core';
import type { MaskInput, MaskInputOptions } from 'maska';
import { ControlEventKind } from '../../core/control-events';
import { monthNames, writeDay, type Day } from '../../core/dates';
import { formControl, labelTooltip, messages, textControl } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { outside } from '../../core/outside';
import { pageLanguage } from '../../core/platform';
import { popUp } from '../../core/pop-up';
import { matching, suggestions, type SuggestionCategory } from '../../core/suggestions';
import type { HourSelection } from '../tw-calendar-type-hour/tw-calendar-type-hour';

let inputs = 0;

/**
 * A text field of one line with its label, icons, suggestions, messages and help text. It can open a calendar of days or
 * of half hours. It judges nothing: the page passes in what is wrong with the value.
 */
@Component({
  tag: 'tw-input',
  styleUrls: [
    '../../core/form-control.css',
    '../../core/pop-up.css',
    '../../core/suggestions.css',
    'tw-input.css',
  ],
  scoped: true,
})
export class TwInput extends Mixin(textControl, formControl, messages, labelTooltip, suggestions, outside) {
  @Prop() autocomplete = 'off';
  /** A pattern, or the mask library's whole record of options. */
  @Prop() mask = '';
  @Prop() maskActive: boolean;
  @Prop() rightIconIonic = false;
  @Prop() inputMode: string;
  @Prop() hourDisabled: string[];
  @Prop() dateDisable: string[];
  @Prop() calendarActive = false;
  @Prop() calendarHourActive = false;
  @Prop() label = '';
  @Prop() disabled = false;
  @Prop() placeholder = '';
  @Prop() type = 'text';
  @Prop() ionIcon = false;
  @Prop() padding = false;
  /** The field stands on a coloured background. */
  @Prop() isBackground = false;
  @Prop() rightIcon = '';
  @Prop() leftIcon = '';
  @Prop() errorIcon = '';
  @Prop() validateIcon = '';
  /** The day that the calendar of half hours shows. */
  @Prop() setHour = '';
  /** The value. */
  @Prop() ngModelVar = '';
  @Prop() sugestions: string[] = [];
  @Prop() sugestionsCatergories: SuggestionCategory[] = [];
  @Prop() areResultscategorized = false;
  @Prop() maxDate = '';
  @Prop() minDate = '';
  @Prop() minHour = '';
  @Prop() maxHour = '';
  /** Suggestions longer than this are never offered, and none without it. */
  @Prop() maxlength: number;
  @Prop() monthNames: string[] = monthNames(pageLanguage());
  @Prop() isMondayFirst: boolean;
  @Prop() daysNames: string[];
  @Prop() rightText: string;
  @Prop() leftText: string;
  @Prop({ mutable: true }) error = false;
  @Prop() formHasError = false;
  /** Accepted and not used. */
  @Prop() validationErrorMessage = '';
  @Prop() forceHideMessageError = false;
  @Prop() isDateHidden: boolean;
  /** Accepted and not used. */
  @Prop() leftDotColor: string;

  /** Promised by the registry and not used. */
  @State() modelNgsubtr = '';
  @State() calendar = false;
  @State() openTopCalendar = false;
  @State() openHiddenCalendar = true;
  @State() maskIstance?: MaskInput;
  /** Promised by the registry and not used. */
  @State() isTooltipOpen = false;

  @Event() update: EventEmitter<string>;
  @Event({ eventName: 'twChange' }) change: EventEmitter<string>;
  @Event() focusMe: EventEmitter<void>;
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() emitDate: EventEmitter<string>;
  @Event() emitHour: EventEmitter<HourSelection>;
  @Event() selectedDisabledDate: EventEmitter<string>;

  private readonly fieldId = `tw-input-${++inputs}`;

  private readonly holdCalendar = popUp({
    close: () => (this.calendar = false),
    placed: (place) => {
      this.openHiddenCalendar = !place;
      this.openTopCalendar = place === 'above';
    },
  });

  componentWillLoad(): void {
    if (!given(this.ngModelVar)) return;
    this.areSuggestionsShown = true;
    this.onEvent(ControlEventKind.INPUT, this.ngModelVar);
  }

  componentDidLoad(): void {
    void this.applyMask();
  }

  /** Moves the focus into the field. */
  @Method()
  async focusInput(): Promise<void> {
    this.field.focus();
  }

  @Watch('mask')
  @Watch('maskActive')
  async applyMask(): Promise<void> {
    this.maskIstance?.destroy();
    this.maskIstance = undefined;
    const { mask } = this;
    if (!this.maskActive || !given(mask)) return;
    const { MaskInput } = await import('maska');
    if (!this.maskActive || this.mask !== mask || this.maskIstance) return;
    this.maskIstance = new MaskInput(
      this.field,
      typeof mask === 'string' ? { mask } : (mask as MaskInputOptions),
    );
  }

  @Watch('maxlength')
  cutValue(maxlength: number | undefined): void {
    const value = this.ngModelVar ?? '';
    if (typeof maxlength !== 'number' || value.length <= maxlength) return;
    this.ngModelVar = value.slice(0, maxlength);
    this.update.emit(this.ngModelVar);
  }

  /** An empty field would be offered everything. */
  @Watch('ngModelVar')
  emptied(value: string | undefined): void {
    if (!given(value)) this.areSuggestionsShown = false;
  }

  private readonly typed = (): void => {
    const { value } = this.field;
    // The browser ignores the maximum length of numbers.
    if (this.type === 'number' && value.length > this.maxlength) {
      this.field.value = value.slice(0, this.maxlength);
      return;
    }
    // A mask raises a second event for the same key.
    if (value === (this.ngModelVar ?? '')) return;
    this.ngModelVar = value;
    this.onEvent(ControlEventKind.UPDATE, value);
    this.areSuggestionsShown = given(value);
    this.onEvent(ControlEventKind.INPUT, value);
  };

  /** Keeps the mask from rewriting the field under a word that the keyboard is still composing. */
  private readonly typedBeforeMask = (event: InputEvent): void => {
    if (!event.isComposing || !this.maskIstance) return;
    event.stopImmediatePropagation();
    this.typed();
  };

  private readonly composed = (): void => this.maskIstance?.updateValue(this.field);

  private readonly focused = (): void => {
    this.focusMe.emit();
    this.entered();
  };

  private report(kind: ControlEventKind): void {
    this.onEvent(kind, this.field.value);
  }

  private readonly iconTapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
    this.hideSuggestions();
  };

  override suggestionPicked(suggestion: string): void {
    this.ngModelVar = suggestion;
  }

  /** Never closes the calendar: `tappedOutside` has done that before the tap arrives here. */
  private readonly calendarButtonTapped = (event: MouseEvent): void => {
    if (given(this.ngModelVar)) this.emitDate.emit(this.ngModelVar);
    this.calendar = true;
    this.iconTapped(event);
  };

  override inside(): Element | undefined {
    return getElement(this).querySelector('.calendars-container') ?? undefined;
  }

  override tappedOutside(): void {
    this.calendar = false;
  }

  private take(picked: string): void {
    this.ngModelVar = picked;
    this.calendar = false;
  }

  private readonly dayPicked = ({ detail }: CustomEvent<string>): void => {
    if (!this.calendar) return;
    this.take(detail);
    if (detail.length === 10) this.emitDate.emit(detail);
  };

  private readonly hourPicked = ({ detail }: CustomEvent<HourSelection>): void => {
    if (!this.calendar) return;
    this.take(detail.hour);
    this.setHour = writeDay(detail.date[0]);
    this.emitHour.emit(detail);
  };

  private readonly hourDayChanged = ({ detail }: CustomEvent<Day>): void => {
    if (this.calendar) this.setHour = writeDay(detail);
  };

  private readonly disabledDayTapped = (event: CustomEvent<string>): void => {
    event.stopPropagation();
    this.selectedDisabledDate.emit(event.detail);
  };

  private offered(): SuggestionCategory[] {
    const categories = this.areResultscategorized
      ? (this.sugestionsCatergories ?? [])
      : [{ categoryName: '', results: this.sugestions }];
    return matching(categories, this.ngModelVar ?? '', (text) => text.length <= this.maxlength);
  }

  /** One icon at most: the error's, the page's own, or else the one that approves a value. */
  private renderRightIcon(label: string) {
    const shared = { label, onClick: this.iconTapped };
    if (this.formHasError) {
      return given(this.errorIcon) && <IconButton class="right-icon" name={this.errorIcon} {...shared} />;
    }
    if (given(this.rightIcon)) {
      return (
        <IconButton
          class="right-icon"
          name={this.rightIcon}
          glyph={this.rightIconIonic}
          size="28px"
          {...shared}
        />
      );
    }
    const isApproved = given(this.validateIcon) && given(this.ngModelVar);
    return isApproved && <IconButton class="right-icon circular" name={this.validateIcon} {...shared} />;
  }

  private renderRightArea() {
    const hasCalendar = this.calendarActive || this.calendarHourActive;
    const label = firstGiven(this.label, this.placeholder);
    return (
      <div class="right-container">
        {this.renderTooltip(hasCalendar ? 'right-icon with-margin' : 'right-icon')}
        {hasCalendar && (
          <IconButton
            class="right-icon calendar-button"
            name={this.rightIcon}
            label={label}
            expanded={this.calendar}
            onClick={this.calendarButtonTapped}
          />
        )}
        {!hasCalendar && !this.isTooltipPresent && this.renderRightIcon(label)}
      </div>
    );
  }

  private renderCalendar() {
    const isForDays = this.calendarActive;
    return (
      <div
        class={{
          'pop-up calendar calendars-container': true,
          hidden: this.openHiddenCalendar,
          above: this.openTopCalendar,
        }}
        ref={this.holdCalendar}
      >
        {isForDays && (
          <tw-calendar-type
            class="calendar-style"
            dateDisable={this.dateDisable}
            setDateSelected={this.ngModelVar}
            minDate={this.minDate}
            maxDate={this.maxDate}
            monthNames={this.monthNames}
            daysNames={this.daysNames}
            isMondayFirst={this.isMondayFirst}
            onDateOutPut={this.dayPicked}
            onSelectedDisabledDate={this.disabledDayTapped}
          />
        )}
        {this.calendarHourActive && (
          <tw-calendar-type-hour
            class="calendar-style"
            hourDisabled={this.hourDisabled}
            isDateHidden={this.isDateHidden}
            setTimeSelected={this.ngModelVar}
            setDateSelected={this.setHour}
            minHour={this.minHour}
            maxHour={this.maxHour}
            monthNames={this.monthNames}
            onHourOutPut={this.hourPicked}
            onDateOutPut={this.hourDayChanged}
          />
        )}
      </div>
    );
  }

  private renderField() {
    const hasError = !!this.formHasError;
    return (
      <div
        class={{
          'main-row': true,
          'has-error-red': hasError && this.isBackground,
          'has-error-white': hasError && !this.isBackground,
          'no-error': !hasError,
          'grey-styles': !hasError && !this.isBackground,
          'no-error-messages-with-error': hasError && this.forceHideMessageError,
        }}
      >
        {given(this.leftIcon) && (
          <IconButton
            class="left-icon-container"
            name={this.leftIcon}
            glyph={this.ionIcon}
            size="28px"
            label={firstGiven(this.label, this.placeholder)}
            onClick={this.iconTapped}
          />
        )}
        {given(this.leftText) && !given(this.leftIcon) && (
          <span class="left-text-element">{this.leftText}</span>
        )}
        <input
          id={this.fieldId}
          class={{ 'input-element': true, 'white-text': this.isBackground }}
          ref={(field) => (this.field = field as HTMLInputElement)}
          type={this.type}
          autocomplete={this.autocomplete}
          inputMode={this.inputMode}
          placeholder={this.placeholder}
          aria-label={given(this.label) ? undefined : this.placeholder}
          aria-invalid={String(hasError)}
          disabled={this.disabled}
          maxLength={this.maxlength}
          value={this.ngModelVar ?? ''}
          onInputCapture={this.typedBeforeMask}
          onInput={this.typed}
          onCompositionend={this.composed}
          onFocus={this.focused}
          onBlur={() => this.left()}
          onChange={() => this.report(ControlEventKind.CHANGE)}
          onKeyDown={() => this.report(ControlEventKind.KEY_DOWN)}
          onKeyUp={() => this.report(ControlEventKind.KEY_UP)}
          onKeyPress={() => this.report(ControlEventKind.KEY_PRESS)}
        />
        {given(this.rightText) && <span class="input-element right-text">{this.rightText}</span>}
        {this.renderRightArea()}
      </div>
    );
  }

  render() {
    return (
      <fieldset
        role="none"
        disabled={this.disabled}
        class={{
          'component-container': true,
          'box-padding': this.padding,
          'on-colour': this.isBackground,
          'disabled-comp': this.disabled,
        }}
      >
        <div class="field">
          {given(this.label) && (
            <label
              class={{ 'main-label-container': true, 'grey-text': !this.isBackground }}
              htmlFor={this.fieldId}
            >
              {this.label}
            </label>
          )}
          {this.renderField()}
          {this.areSuggestionsShown && !this.calendar && this.renderSuggestions(this.offered())}
          {this.calendar && (this.calendarActive || this.calendarHourActive) && this.renderCalendar()}
        </div>
        {this.formHasError && !this.forceHideMessageError && (
          <div class={`error-block ${this.isBackground ? 'error-block-bg' : 'error-block-no-bg'}`}>
            {this.renderMessages()}
          </div>
        )}
        {!this.error &&
          this.renderInstruction({ 'description-container': true, 'grey-styles': !this.isBackground })}
      </fieldset>
    );
  }
}
