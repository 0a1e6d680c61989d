import { Component, Event, h, Method, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { formControl, labelTooltip, messages, textControl } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { outside } from '../../core/outside';
import { popUp } from '../../core/pop-up';

/** An entry of the list; the page gets it back whole, with whatever else it holds. */
export interface DropdownElement {
  titleUp: string;
  /** The entry's value, unless its title is. */
  key?: string;
  /** Colour of the dot beside the field. */
  dotColor?: string;
}

let dropdowns = 0;

/**
 * A field whose value is picked from a list. In its search form it takes text, and the page gives it the entries that
 * match.
 */
@Component({
  tag: 'tw-input-field-dropdown',
  styleUrls: ['../../core/form-control.css', 'tw-input-field-dropdown.css'],
  shadow: true,
})
export class TwInputFieldDropdown extends Mixin(textControl, formControl, messages, labelTooltip, outside) {
  @Prop() padding: boolean;
  /** The field stands on a coloured background. */
  @Prop() isBackground: boolean;
  @Prop() label: string;
  @Prop() opened: boolean;
  @Prop() placeholder: string;
  /** The text in the field. */
  @Prop() value: string;
  @Prop() elementList: DropdownElement[];
  @Prop() isLensIcon: boolean;
  @Prop() disabled = false;
  @Prop() showErrorState: boolean;
  @Prop() isSearchDropdown = false;
  @Prop() searchIconPresent = true;
  /** The key of the entry in the field, or else the field's text. */
  @Prop() ngModelVar: string;
  /** In pixels, like the one at the bottom. */
  @Prop() safeAreaTop = 0;
  @Prop() safeAreaBottom = 0;

  /** `updateListByValue` asked to report each change of the value. */
  @State() isUpdateManual: boolean;
  /** Promised by the registry and not used. */
  @State() listDropdown = false;
  @State() openTopDropdown = false;
  /** The list is laid out below the field, invisible, to be measured. */
  @State() isOpenDown = true;
  @State() dotColor?: string;

  @Event() update: EventEmitter<{ value: DropdownElement }>;
  @Event({ eventName: 'twChange' }) change: EventEmitter<string>;
  @Event({ eventName: 'twFocus' }) focus: EventEmitter<string>;
  @Event({ eventName: 'twClick' }) click: EventEmitter<string>;

  private readonly fieldId = `tw-input-field-dropdown-${++dropdowns}`;
  private field: HTMLInputElement;
  private arrow: HTMLButtonElement;
  /** Nothing has been typed since. */
  private isPicked = false;

  private readonly holdList = popUp({
    close: () => (this.opened = false),
    placed: (place) => {
      this.isOpenDown = !place;
      this.openTopDropdown = place === 'above';
    },
    safeArea: () => ({
      top: Math.max(0, this.safeAreaTop || 0),
      bottom: Math.max(0, this.safeAreaBottom || 0),
    }),
  });

  componentWillLoad(): void {
    if (this.isSearchDropdown) this.isLensIcon = true;
    this.dotColor = this.elementList?.[0]?.dotColor;
  }

  /** Picks an entry by its key or title, as if tapped; none empties the field. */
  @Method()
  async updateListByValue(value: string, isUpdateManual: boolean): Promise<void> {
    this.isUpdateManual = isUpdateManual;
    const entry = this.elementList?.find(
      ({ key, titleUp }) => (given(key) && key === value) || titleUp === value,
    );
    this.value = entry?.titleUp ?? '';
  }

  @Watch('value')
  updateValueHandler(value: string): void {
    const entry = this.elementList?.find(({ titleUp }) => titleUp === value);
    this.dotColor = entry?.dotColor ?? this.dotColor;
    this.ngModelVar = entry?.key ?? value;
    if (this.isUpdateManual) this.report(ControlEventKind.INPUT, value, this.ngModelVar);
  }

  /** The page may find entries for what was typed only after the event. Those that follow a choice open nothing. */
  @Watch('elementList')
  entriesFound(_: unknown, before: DropdownElement[] | undefined): void {
    if (!before?.length && !this.isPicked && this.field?.matches(':focus')) this.opened = this.hasEntries();
  }

  /** Whatever happens in the search form opens the list, if there is one. */
  private take(text: string): void {
    if (this.isSearchDropdown) this.opened = this.hasEntries();
    this.isPicked = false;
    this.value = text;
  }

  /** Opens nothing: the key may have closed the list when it was pressed. */
  private readonly keyReleased = (): void => this.onEvent(ControlEventKind.KEY_UP, this.field.value);

  private report(kind: ControlEventKind, text = this.field.value, value = text): void {
    this.take(text);
    this.onEvent(kind, value);
  }

  private readonly fieldEntered = (): void => {
    this.entered();
    // The page may have filled it in just now.
    this.report(ControlEventKind.FOCUS, this.value ?? '');
  };

  private readonly fieldLeft = (): void => {
    // The last key may have opened a list that can't be seen yet.
    if (this.isOpenDown) this.opened = false;
    this.left(this.field.value);
  };

  private hasEntries(): boolean {
    return !!this.elementList?.length;
  }

  override tappedOutside(): void {
    this.opened = false;
  }

  private readonly toggle = ({ detail: taps }: MouseEvent): void => {
    if (this.isSearchDropdown) return;
    this.opened = !this.opened;
    // The field itself, disabled, leaves the focus to the page. A finger needs no frame around it.
    this.arrow.focus({ focusVisible: taps === 0 } as FocusOptions);
  };

  private pick(entry: DropdownElement, { detail: taps }: MouseEvent): void {
    if (!this.opened) return;
    // A keyboard goes on in the search field; a finger would only bring the one on the screen up again.
    if (taps === 0) this.field.focus();
    this.update.emit({ value: entry });
    this.report(ControlEventKind.CLICK, entry.titleUp, entry.key ?? entry.titleUp);
    this.opened = false;
    this.isPicked = true;
  }

  private renderField() {
    return (
      <div class="field-column" onClick={this.toggle}>
        <input
          id={this.fieldId}
          class={{
            'label-placeholder': true,
            'text-background': this.isBackground,
            'text-no-background': !this.isBackground,
          }}
          ref={(field) => (this.field = field as HTMLInputElement)}
          type="text"
          autocomplete="off"
          value={this.value ?? ''}
          placeholder={this.placeholder}
          aria-label={given(this.label) ? undefined : this.placeholder}
          disabled={this.disabled || !this.isSearchDropdown}
          onFocus={this.fieldEntered}
          onBlur={this.fieldLeft}
          onInput={() => this.report(ControlEventKind.INPUT)}
          onChange={() => this.report(ControlEventKind.CHANGE)}
          onKeyDown={() => this.report(ControlEventKind.KEY_DOWN)}
          onKeyUp={this.keyReleased}
          onKeyPress={() => this.report(ControlEventKind.KEY_PRESS)}
        />
      </div>
    );
  }

  private renderIcon() {
    const arrow = this.opened ? 'ios-arrow-up' : 'ios-arrow-down';
    return (
      <button
        type="button"
        class="right-aligned"
        ref={(arrow) => (this.arrow = arrow as HTMLButtonElement)}
        aria-label={[this.label, firstGiven(this.value, this.placeholder)].filter(given).join(': ')}
        aria-expanded={String(!!this.opened)}
        disabled={this.disabled || this.isSearchDropdown}
        onClick={this.toggle}
      >
        {this.searchIconPresent && (
          <Icon
            name={this.isLensIcon ? 'search' : arrow}
            glyph
            color={this.isBackground ? 'var(--white-1)' : 'var(--grey-13)'}
            size="2.4rem"
          />
        )}
      </button>
    );
  }

  private renderList() {
    const last = this.elementList.length - 1;
    return (
      <div
        class={{
          'dropdown-open': true,
          'open-top-dropdown': this.openTopDropdown,
          'open-down-dropdown': this.isOpenDown,
        }}
        ref={this.holdList}
      >
        <ol>
          {this.elementList.map((entry, index) => (
            <li class="list-item">
              <button type="button" class="label-styling" onClick={(event) => this.pick(entry, event)}>
                {entry.titleUp}
              </button>
              {index < last && <tw-divider hrShow fullWidth />}
            </li>
          ))}
        </ol>
      </div>
    );
  }

  render() {
    const hasMessages = this.showErrorState && this.hasMessages();
    return (
      <fieldset
        role="none"
        disabled={this.disabled}
        class={{ box: !this.padding, 'box-padding': this.padding, disabled: this.disabled }}
      >
        <div class={this.isBackground ? 'first-box-background' : 'first-box'}>
          <div class="field">
            {given(this.label) && (
              <label
                class={{ 'input-label': true, white: this.isBackground, body2: !this.isBackground }}
                htmlFor={this.fieldId}
              >
                {this.label}
              </label>
            )}
            <div class="dropdown-position">
              {given(this.dotColor) && <span class="dot" style={{ backgroundColor: this.dotColor }} />}
              {this.renderField()}
              {this.renderTooltip('tooltip-icon')}
              {this.renderIcon()}
              {!hasMessages && <div class="divider" />}
            </div>
            {this.opened && this.hasEntries() && this.renderList()}
          </div>
          {hasMessages && <div class="error-block">{this.renderMessages()}</div>}
          {this.renderInstruction({ instruction: true, white: this.isBackground })}
        </div>
      </fieldset>
    );
  }
}
