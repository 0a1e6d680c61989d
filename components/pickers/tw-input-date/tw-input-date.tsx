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
import { digitsOf, kinds, ordered, textsOf, type Form, type Kind } from './segments';
import { Typing } from './typing';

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
  /** Where the open calendar started. */
  private dates: string[] = [];

  private readonly typing = new Typing(this);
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
    this.typing.fill();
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

  form(): Form {
    if (this.calendarType === 'hour') return 'time';
    return this.isRangeDate ? 'range' : 'date';
  }

  years(): [number, number] {
    return [this.startYear ?? 1951, this.endYear ?? 2050];
  }

  fields(): HTMLInputElement[] {
    return [...(getElement(this).shadowRoot?.querySelectorAll('input') ?? [])];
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
    // The page hands back what is still being typed.
    if (text === textsOf(this.form(), this.digits)[index]) return;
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

  /** A range in the wrong order is not reported. */
  edited(): void {
    this.fromPage.clear();
    this.tell();
    if (ordered(this.form(), this.digits) !== this.digits) return;
    this.update.emit(this.value());
    if (this.wholeTexts().every(given)) this.twManualInput.emit(this.value());
  }

  private segmentEntered(index: number, field: HTMLInputElement): void {
    this.entered();
    this.typing.entered(index, field);
  }

  private segmentLeft(index: number, event: FocusEvent): void {
    if (this.typing.hasChanged(index)) this.report(ControlEventKind.CHANGE);
    this.typing.left(index, event);
    this.changed();
    this.report(ControlEventKind.BLUR);
  }

  private keyPressed(index: number, event: KeyboardEvent): void {
    this.typing.keyPressed(index, event);
    this.report(ControlEventKind.KEY_DOWN);
    this.tellDeletion(event);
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
    if (!this.calendar) return;
    if (detail !== 'cancel') {
      if (typeof detail !== 'string') this.answered([detail.start, detail.end]);
      else if (detail) this.answered([detail]);
      this.emitDate.emit(detail);
    }
    this.close();
  };

  private readonly hourAnswered = ({ detail }: CustomEvent<HourSelection | 'cancel'>): void => {
    if (!this.calendar) return;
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
        onMouseUp={(event) => this.typing.released(event)}
        onClick={({ target }) => this.typing.tapped(target as HTMLInputElement)}
        on-beforeinput={(event: InputEvent) => this.typing.beforeTyped(index, event)}
        onInput={({ target }) => this.typing.typed(index, target as HTMLInputElement)}
        onKeyDown={(event) => this.keyPressed(index, event)}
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
          {/* A tap beside the segments brings the focus too. */}
          <label htmlFor={`segment-${index * 3}`}>{group}</label>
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
            <div class="segments">{this.renderDates()}</div>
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
