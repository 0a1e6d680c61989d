import { Component, Event, getElement, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { formControl, textControl } from '../../core/form-control';
import { firstGiven } from '../../core/given';
import { IconButton, ownLabel } from '../../core/icon';
import { fitted, TextBox } from '../text-box';

/** A text that is edited in its place and reported when it is saved. */
@Component({
  tag: 'tw-free-text',
  styleUrls: ['../../core/form-control.css', '../text-box.css', 'tw-free-text.css'],
  shadow: true,
})
export class TwFreeText extends Mixin(textControl, formControl) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop({ mutable: true }) text = '';
  @Prop() maxLength: number;
  @Prop() placeholder: string;
  /** Drops what was typed. */
  @Prop() actionTitle1 = 'Cancel';
  @Prop() actionColor1: string;
  @Prop() actionTitle2 = 'Save';
  @Prop() actionColor2: string;
  /** The file of the icon that starts editing. */
  @Prop() icon: string;
  @Prop() padding: boolean;

  @State() isEditable = false;
  /** The typed text as it is counted. */
  @State() currentValue = '';

  /** The saved text, with the spaces around it. */
  @Event() updatedText: EventEmitter<string>;
  @Event({ eventName: 'twClick' }) click: EventEmitter<string>;
  @Event({ eventName: 'twFocus' }) focus: EventEmitter<string>;

  private box: HTMLTextAreaElement;
  private isByKeyboard = false;

  /** A keyboard goes on in the box, and afterwards at the icon. */
  componentDidRender(): void {
    if (!this.isByKeyboard) return;
    this.isByKeyboard = false;
    getElement(this).shadowRoot?.querySelector<HTMLElement>('textarea, .edit')?.focus();
  }

  private turn(isEditable: boolean, { detail: taps }: MouseEvent): void {
    this.isEditable = isEditable;
    this.isByKeyboard = taps === 0;
  }

  private readonly edit = (event: MouseEvent): void => {
    this.currentValue = fitted(this.text, this.maxLength);
    this.turn(true, event);
  };

  private readonly save = (event: MouseEvent): void => {
    const { value } = this.box;
    this.text = fitted(value, this.maxLength);
    this.turn(false, event);
    this.onEvent(ControlEventKind.CLICK, value);
    this.updatedText.emit(value);
  };

  /** The box belongs to the user from its first draw on. */
  private readonly holdBox = (box: HTMLTextAreaElement | undefined): void => {
    if (!box) return;
    this.box = box;
    box.value = this.text ?? '';
  };

  private readonly boxEntered = (): void => {
    this.entered();
    this.onEvent(ControlEventKind.FOCUS, this.box.value);
  };

  private typed(kind: ControlEventKind): void {
    const { value } = this.box;
    this.onEvent(kind, value);
    this.currentValue = value.slice(0, this.maxLength ?? undefined).replace(/ {2,}/g, ' ');
  }

  /** Of two quick taps on the icon the second falls on the action that has taken its place. */
  private readonly ignoreSecondTap = (event: MouseEvent): void => {
    if (event.detail > 1) event.stopPropagation();
  };

  private renderActions() {
    return (
      <div class="actions">
        <button
          type="button"
          class="touch-target"
          style={{ color: this.actionColor1 }}
          onClick={(event) => this.turn(false, event)}
        >
          {this.actionTitle1}
        </button>
        <button type="button" class="touch-target" style={{ color: this.actionColor2 }} onClick={this.save}>
          {this.actionTitle2}
        </button>
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class={{ control: true, padding: this.padding }}>
        <div class="title-row" onClickCapture={this.ignoreSecondTap}>
          <label class="title" htmlFor="box">
            {title}
          </label>
          {this.isEditable ? (
            this.renderActions()
          ) : (
            <IconButton
              class="edit touch-target"
              name={firstGiven(this.icon, 'f09-edit-r.svg')}
              label={ownLabel(`Editar ${title}`, `Edit ${title}`)}
              onClick={this.edit}
            />
          )}
        </div>
        {this.isEditable ? (
          <TextBox
            ref={this.holdBox}
            counted={this.currentValue}
            maxLength={this.maxLength}
            placeholder={this.placeholder}
            onFocus={this.boxEntered}
            onBlur={(event) => this.left(event)}
            onInput={() => this.typed(ControlEventKind.INPUT)}
            onKeyDown={() => this.typed(ControlEventKind.KEY_DOWN)}
            onKeyUp={() => this.typed(ControlEventKind.KEY_UP)}
            onKeyPress={() => this.onEvent(ControlEventKind.KEY_PRESS, this.box.value)}
          />
        ) : (
          <p class="text">{fitted(this.text, this.maxLength)}</p>
        )}
      </div>
    );
  }
}
