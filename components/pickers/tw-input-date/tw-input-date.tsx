import { Component, Event, getElement, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { partName } from '../../core/dates';
import { formControl, labelTooltip, messages, textControl } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { outside } from '../../core/outside';
import { popUp, type Place } from '../../core/pop-up';
import type { CalendarDayCell } from '../day-cells';
import type { DateRangeValue } from '../tw-date/tw-date';
import type { HourSelection } from '../tw-time/tw-time';
import { corrected, digitsOf, kinds, ordered, sizeOf, textsOf, type Form, type Kind } from './segments';

type Value = string | DateRangeValue;
type ValueName = 'inputValue' | 'secondDateValue' | 'ngModelVar';

/** Both dates of a range; none when the value is something else, such as a text. */
function rangeTexts(value: unknown): unknown[] {
  if (given(value) && typeof value !== 'object') return [];
  const { start, end } = (value || {}) as Partial<DateRangeValue>;
  return [start, end];
}

/**
 * A field in which a date, a range of two dates or a time is typed in short segments, each corrected at once. Its icon
 * opens a calendar or the half hours of a day.
 */
@Component({
  tag: 'tw-input-date',
  styleUrls: ['../../core/form-control.css', '../../core/pop-up.css', 'tw-input-date.css'],
  shadow: true,
})
export class TwInputDate extends Mixin(textControl, formControl, messages, labelTooltip, outside) {
  /** "date" or "hour". */
  @Prop() calendarType = 'date';
  /** Two dates instead of one. */
  @Prop() isRangeDate = false;
  /** The whole date, like all dates here DD/MM/YYYY, or the whole time, HH:mm; in a range the first date. */
  @Prop({ mutable: true }) inputValue = '';
  @Prop({ mutable: true }) secondDateValue = '';
  /** What the segments hold, whole or not. Anything may be given; what is neither whole nor empty changes nothing. */
  @Prop({ mutable: true }) ngModelVar: Value | number;
  @Prop() startYear = 1951;
  @Prop() endYear = 2050;
  @Prop() datePlaceholders: Partial<Record<Kind, string>> = {
    day: 'dd',
    month: 'mm',
    year: 'yyyy',
    hour: 'hh',
    minute: 'mm',
  };
  @Prop() label = '';
  @Prop() padding = false;
  /** The field stands on a coloured background. */
  @Prop() isBackground = false;
  @Prop() disabled = false;
  @Prop() formHasError = false;
  @Prop() forceHideMessageError = false;
  @Prop() rightIcon = '';
  @Prop() rightIconIonic = false;
  @Prop() errorIcon = '';
  @Prop() validateIcon = '';
  @Prop() locale = 'en';
  @Prop() confirmButton = 'Confirm';
  @Prop() cancelButton = 'Cancel';
  /** The first choice in the calendar is the answer. */
  @Prop() hideCalendarButtons: boolean;
  /** Stands in the calendar for a date that isn't chosen yet. */
  @Prop() placeholder = '';
  @Prop() minDate = '';
  @Prop() maxDate = '';
  @Prop() dateDisable: string[];
  @Prop() isMondayFirst: boolean;
  @Prop() areDaysOfOtherMonthsSelectable: boolean;
  @Prop() automaticScrollToCurrentYear: boolean;
  @Prop() startLabel = 'Start date';
  @Prop() endLabel = 'End date';
  @Prop() minHour = '';
  @Prop() maxHour = '';
  @Prop() hourDisabled: string[];
  @Prop() isDateHidden: boolean;
  /** The day that the half hours belong to at first. */
  @Prop() preselectedDateTimeModal = '';

  /** The digits of each segment. */
  @State() digits: string[] = [];
  @State() calendar = false;
  @State() place?: Place | undefined;

  @Event() update: EventEmitter<Value>;
  @Event() twManualInput: EventEmitter<Value>;
  @Event({ eventName: 'twChange' }) change: EventEmitter<Value>;
  /** Never raised. */
  @Event({ eventName: 'twFocus' }) focus: EventEmitter<void>;
  @Event() emitDate: EventEmitter<Value>;
  @Event() emitHour: EventEmitter<HourSelection>;
  @Event() selectedDisabledDate: EventEmitter<CustomEvent<CalendarDayCell>>;
  @Event() iconClick: EventEmitter<MouseEvent>;

  /** What the page gave since the user's last change, the latest last: its kind of value may come later. */
  private readonly fromPage = new Map<string, unknown>();
  private isTelling = false;
  /** What the segment with the focus held before. */
  private before = '';
  /** A tap has just brought the focus. */
  private isEntered = false;
  /** Where the open calendar started. */
  private dates: string[] = [];

  private readonly holdCalendar = popUp({
    close: () => (this.calendar = false),
    placed: (place) => (this.place = place),
  });

  componentWillLoad(): void {
    const names: ValueName[] = ['inputValue', 'secondDateValue', 'ngModelVar'];
    for (const name of names) if (given(this[name])) this.fromPage.set(name, this[name]);
    this.build();
  }

  /** A draw brings new segments. */
  componentDidRender(): void {
    this.fill();
  }

  @Watch('calendarType')
  @Watch('isRangeDate')
  build(): void {
    this.digits = kinds[this.form()].map(() => '');
    for (const [name, value] of this.fromPage) this.take(name, value);
    this.tell();
  }

  @Watch('inputValue')
  @Watch('secondDateValue')
  @Watch('ngModelVar')
  valueGiven(value: unknown, _: unknown, name: string): void {
    if (this.isTelling) return;
    this.fromPage.delete(name);
    this.fromPage.set(name, value);
    this.take(name, value);
    this.tell();
  }

  private form(): Form {
    if (this.calendarType === 'hour') return 'time';
    return this.isRangeDate ? 'range' : 'date';
  }

  private fields(): HTMLInputElement[] {
    return [...(getElement(this).shadowRoot?.querySelectorAll('input') ?? [])];
  }

  /** At once after a key, since the next one may come before the next draw. */
  private fill(): void {
    this.fields().forEach((field, index) => {
      const digits = this.digits[index] ?? '';
      if (field.value !== digits) field.value = digits;
    });
  }

  private isWhole(text: unknown): boolean {
    return typeof text === 'string' && text.length === (this.form() === 'time' ? 5 : 10);
  }

  /** The time, the date or both dates of a range; empty as long as a part is missing. */
  private wholeTexts(): string[] {
    return textsOf(this.form(), this.digits).map((text) => (this.isWhole(text) ? text : ''));
  }

  private value(): Value {
    const [start = '', end = ''] = textsOf(this.form(), this.digits);
    return this.form() === 'range' ? { start, end } : start;
  }

  private report(kind: ControlEventKind): void {
    this.onEvent(kind, this.value());
  }

  /** Shows what the page gives; of `ngModelVar` only a whole value or an empty one. */
  private take(name: string, value: unknown): void {
    if (name === 'inputValue') return this.put(0, value);
    if (name === 'secondDateValue') return this.put(1, value);
    const texts = this.form() === 'range' ? rangeTexts(value) : [value];
    texts.forEach((text, index) => {
      if (!given(text) || this.isWhole(text)) this.put(index, text);
    });
  }

  /** Replaces the time, or the first or the second date. */
  private put(index: number, text: unknown): void {
    const digits = digitsOf(this.form(), String(text ?? ''));
    this.digits = this.digits.map((old, at) => digits[at - index * 3] ?? old);
  }

  /** Whoever has changed the digits, the page reads what they say. */
  private tell(): void {
    const [first = '', second = ''] = this.wholeTexts();
    this.isTelling = true;
    this.inputValue = first;
    this.secondDateValue = second;
    this.ngModelVar = this.value();
    this.isTelling = false;
  }

  /**
   * Corrects and reports what has been typed. A range is put into its order once it `isOver`; until then a reversed one
   * is not reported.
   */
  private edit(index: number, text: string, isOver: boolean): void {
    const form = this.form();
    const typed = this.digits.with(index, text);
    const digits = corrected(form, typed, [this.startYear ?? 1951, this.endYear ?? 2050]);
    const before = this.digits.join();
    this.digits = isOver ? ordered(form, digits) : digits;
    this.fill();
    if (this.digits.join() === before) return;
    this.fromPage.clear();
    this.tell();
    if (ordered(form, this.digits) !== this.digits) return;
    this.update.emit(this.value());
    if (this.wholeTexts().every(given)) this.twManualInput.emit(this.value());
  }

  /** Digits that a segment has no room for go on into the next one, except from a year. */
  private enter(index: number, text: string): void {
    const size = sizeOf(kinds[this.form()][index]);
    this.edit(index, text.slice(0, size), index === 5 && text.length >= size);
    if (text.length <= size || !this.leadsOn(index)) return;
    this.go(index + 1);
    this.enter(index + 1, text.slice(size));
  }

  private leadsOn(index: number): boolean {
    return kinds[this.form()][index] !== 'year' && index + 1 < this.digits.length;
  }

  private go(index: number): void {
    this.fields()[index]?.focus();
  }

  private typed(index: number, field: HTMLInputElement): void {
    const text = field.value.replace(/\D/g, '');
    const excess = text.length - sizeOf(kinds[this.form()][index]);
    const caret = field.selectionEnd ?? 0;
    if (excess <= 0 || caret === field.value.length) {
      this.enter(index, text);
    } else {
      // Between the digits there is no room for another one.
      this.fill();
      field.setSelectionRange(caret - excess, caret - excess);
    }
  }

  /** Android names no keys, only what they are about to do. */
  private beforeTyped(index: number, event: InputEvent): void {
    const { value, selectionStart } = event.target as HTMLInputElement;
    const goesBack = event.inputType === 'deleteContentBackward' && value === '' && index > 0;
    const goesOn = event.inputType === 'deleteContentForward' && selectionStart === 2 && this.leadsOn(index);
    if (goesBack || goesOn) {
      const next = goesBack ? index - 1 : index + 1;
      const digits = this.digits[next] ?? '';
      this.go(next);
      this.enter(next, goesBack ? digits.slice(0, -1) : digits.slice(1));
    }
    const isOther = !!event.data && !/\d/.test(event.data);
    if (goesBack || goesOn || isOther) event.preventDefault();
  }

  /** "7/1/2019" says where each part ends, which its digits alone don't. */
  private pasted(index: number, event: ClipboardEvent): void {
    const digits = digitsOf(this.form(), event.clipboardData?.getData('text').trim() ?? '');
    if (!digits.every(given)) return;
    event.preventDefault();
    const first = index - (index % 3);
    // The day last: the month and year that stood there before may not have it.
    for (const at of [...digits.keys()].reverse()) this.edit(first + at, digits[at] ?? '', at === 0);
  }

  private keyPressed(index: number, event: KeyboardEvent): void {
    const { selectionStart, selectionEnd } = event.target as HTMLInputElement;
    const goesBack = event.key === 'ArrowLeft' && selectionStart === 0 && index > 0;
    const goesOn = event.key === 'ArrowRight' && selectionEnd === 2 && this.leadsOn(index);
    if ((goesBack || goesOn) && !event.shiftKey) {
      event.preventDefault();
      this.go(goesBack ? index - 1 : index + 1);
    }
    this.report(ControlEventKind.KEY_DOWN);
  }

  /** Its digits are selected, so that the next one replaces them. */
  private segmentEntered(index: number, field: HTMLInputElement): void {
    this.entered();
    this.isEntered = true;
    this.before = this.digits[index] ?? '';
    field.select();
  }

  private segmentLeft(index: number, { relatedTarget }: FocusEvent): void {
    const digits = this.digits[index] ?? '';
    if (digits !== this.before) this.report(ControlEventKind.CHANGE);
    const isOver = !this.fields().some((field) => field === relatedTarget);
    this.edit(index, digits && digits.padStart(sizeOf(kinds[this.form()][index]), '0'), isOver);
    this.changed();
    this.report(ControlEventKind.BLUR);
  }

  /** A tap puts the caret between the digits, which only the second one is meant to do. */
  private segmentTapped(field: HTMLInputElement): void {
    if (this.isEntered) field.select();
    this.isEntered = false;
  }

  override holdsBack(): boolean {
    return this.enableBlurFlag && !this.blurFlag;
  }

  /** The events are held back until the first click that finds a segment left. */
  override checkExternalClick(event: MouseEvent): void {
    super.checkExternalClick(event);
    const isTyping = this.fields().some((field) => field.matches(':focus'));
    if (this.blurFlag || !this.dirty || isTyping) return;
    this.blurFlag = true;
    this.report(ControlEventKind.BLUR);
    this.report(ControlEventKind.KEY_UP);
  }

  override tappedOutside(): void {
    this.calendar = false;
  }

  private readonly tapped = ({ target }: MouseEvent): void => {
    if (!this.calendar || (target as Element).closest('.pop-up, .icon-area')) return;
    this.calendar = false;
    this.report(ControlEventKind.BLUR);
  };

  private readonly iconTapped = (event: MouseEvent): void => {
    // On an iPhone a tap on a button leaves the focus, and the keyboard, where they are.
    this.fields().forEach((field) => field.blur());
    this.dates = this.wholeTexts();
    this.calendar = !this.calendar;
    this.iconClick.emit(event);
    if (!this.calendar) this.report(ControlEventKind.BLUR);
  };

  private answered(texts: string[]): void {
    texts.forEach((text, index) => this.put(index, text));
    this.fromPage.clear();
    this.tell();
  }

  private close(): void {
    this.calendar = false;
    this.report(ControlEventKind.CHANGE);
  }

  private readonly dateAnswered = ({ detail }: CustomEvent<Value>): void => {
    if (detail !== 'cancel') {
      if (typeof detail !== 'string') this.answered([detail.start, detail.end]);
      else if (detail) this.answered([detail]);
      this.emitDate.emit(detail);
    }
    this.close();
  };

  private readonly hourAnswered = ({ detail }: CustomEvent<HourSelection | 'cancel'>): void => {
    if (detail !== 'cancel') {
      this.answered([detail.time]);
      this.emitHour.emit(detail);
    }
    this.close();
  };

  private readonly disabledDayTapped = (event: CustomEvent<CalendarDayCell>): void => {
    event.stopPropagation();
    this.selectedDisabledDate.emit(event);
  };

  private renderSegment(kind: Kind, index: number) {
    const divider = { hour: ':', minute: '', day: '/', month: '/', year: '-' }[kind];
    const isLast = index + 1 === this.digits.length;
    return [
      <input
        id={`segment-${index}`}
        class={kind}
        type="text"
        inputMode="numeric"
        autocomplete="off"
        placeholder={this.datePlaceholders?.[kind]}
        aria-label={partName(kind, this.locale)}
        aria-invalid={String(!!this.formHasError)}
        onFocus={({ target }) => this.segmentEntered(index, target as HTMLInputElement)}
        onBlur={(event) => this.segmentLeft(index, event)}
        onClick={({ target }) => this.segmentTapped(target as HTMLInputElement)}
        on-beforeinput={(event: InputEvent) => this.beforeTyped(index, event)}
        onInput={({ target }) => this.typed(index, target as HTMLInputElement)}
        onKeyDown={(event) => this.keyPressed(index, event)}
        onPaste={(event) => this.pasted(index, event)}
        onKeyPress={({ key }) => /^\d$/.test(key) && this.report(ControlEventKind.KEY_PRESS)}
        onKeyUp={() => this.report(ControlEventKind.KEY_UP)}
      />,
      !isLast && <span class={{ divider: true, pale: !this.digits[index] }}>{divider}</span>,
    ];
  }

  private renderDates() {
    const form = this.form();
    const segments = kinds[form].map((kind, index) => this.renderSegment(kind, index));
    const groups = form === 'range' ? [segments.slice(0, 3), segments.slice(3)] : [segments];
    return groups.map((group, index) => {
      const end = form === 'range' && [this.startLabel, this.endLabel][index];
      return (
        <div class="date" role="group" aria-label={[this.label, end].filter(Boolean).join(', ')}>
          {group}
        </div>
      );
    });
  }

  /** One icon at most: the page's own, or else the error's or the one that approves a whole value. */
  private renderIcon() {
    if (given(this.rightIcon)) {
      return this.rightIconIonic ? (
        <Icon name={this.rightIcon} glyph size="28px" />
      ) : (
        <img src={iconPath(this.rightIcon)} alt="picker-icon" />
      );
    }
    if (this.formHasError)
      return given(this.errorIcon) && <img src={iconPath(this.errorIcon)} alt="error-icon" />;
    const isApproved = given(this.validateIcon) && given(this.inputValue);
    return isApproved && <img class="circular" src={iconPath(this.validateIcon)} alt="valid-icon" />;
  }

  private renderCalendar() {
    const [first = '', second = ''] = this.dates;
    const shared = {
      locale: this.locale,
      confirmButton: this.confirmButton,
      cancelButton: this.cancelButton,
      hideCalendarButtons: this.hideCalendarButtons,
    };
    if (this.form() === 'time') {
      const day = this.preselectedDateTimeModal;
      return (
        <tw-time
          {...shared}
          minHour={this.minHour}
          maxHour={this.maxHour}
          hourDisabled={this.hourDisabled}
          isDateHidden={this.isDateHidden}
          setTimeSelected={first}
          setDateSelected={day?.length === 10 ? day : ''}
          onHourOutput={this.hourAnswered}
          onSelectedHour={(event) => this.hideCalendarButtons && this.hourAnswered(event)}
        />
      );
    }
    return (
      <tw-date
        {...shared}
        twoDate={this.isRangeDate}
        setDateSelected={first}
        startDate={first}
        endDate={second}
        placeholderFormat={this.placeholder}
        isMondayFirst={this.isMondayFirst}
        minDate={this.minDate}
        maxDate={this.maxDate}
        startYear={this.startYear}
        endYear={this.endYear}
        dateDisable={this.dateDisable}
        startLabel={this.startLabel}
        endLabel={this.endLabel}
        areDaysOfOtherMonthsSelectable={this.areDaysOfOtherMonthsSelectable}
        automaticScrollToCurrentYear={this.automaticScrollToCurrentYear}
        onDateOutPut={this.dateAnswered}
        onSelectedDate={(event) => this.hideCalendarButtons && this.dateAnswered(event)}
        onSelectedDisabledDate={this.disabledDayTapped}
      />
    );
  }

  render() {
    const hasError = !!this.formHasError;
    const hasIcon = this.rightIconIonic || [this.rightIcon, this.errorIcon, this.validateIcon].some(given);
    return (
      <fieldset
        role="none"
        disabled={this.disabled}
        class={{
          control: true,
          padding: this.padding,
          'on-colour': this.isBackground,
          'has-error': hasError,
        }}
        onClick={this.tapped}
      >
        {given(this.label) && (
          <label class="label" htmlFor="segment-0">
            {this.label}
          </label>
        )}
        <div class="field">
          <div class="main-row">
            {/* A tap beside the segments brings the focus too. */}
            <label class="segments" htmlFor="segment-0">
              {this.renderDates()}
            </label>
            <div class="icons">
              {this.renderTooltip('tooltip')}
              {hasIcon && (
                <button
                  type="button"
                  class="icon-area"
                  aria-label={firstGiven(this.label, this.startLabel)}
                  aria-expanded={String(this.calendar)}
                  onClick={this.iconTapped}
                >
                  {this.renderIcon()}
                </button>
              )}
            </div>
          </div>
          {this.calendar && (
            <div
              class={{ 'pop-up calendar': true, hidden: !this.place, above: this.place === 'above' }}
              ref={this.holdCalendar}
            >
              {this.renderCalendar()}
            </div>
          )}
        </div>
        {hasError && !this.forceHideMessageError && <div class="error-block">{this.renderMessages()}</div>}
        {this.renderInstruction('instruction')}
      </fieldset>
    );
  }
}
