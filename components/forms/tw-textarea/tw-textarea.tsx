import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { formControl, labelTooltip, messages, textControl } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { fitted, TextBox } from '../text-box';

/** A text field of several lines with its title, counter, messages and help text. */
@Component({
  tag: 'tw-textarea',
  styleUrls: ['../../core/form-control.css', '../text-box.css', 'tw-textarea.css'],
  shadow: true,
})
export class TwTextarea extends Mixin(textControl, formControl, messages, labelTooltip) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Replaces what the box shows; the value follows with the next key. */
  @Prop() text = '';
  @Prop() placeholder: string;
  @Prop() maxLength: number;
  @Prop() padding: boolean;
  /** The picture's own address. */
  @Prop() errorIconSrc: string;
  @Prop({ mutable: true }) ngModelVar = '';
  @Prop() disabled = false;
  @Prop() showErrorState: boolean;

  /** What the box shows. */
  @State() value = '';

  @Event() update: EventEmitter<string>;
  @Event() onBlur: EventEmitter<FocusEvent>;
  @Event({ eventName: 'twFocus' }) focus: EventEmitter<string>;

  private box: HTMLTextAreaElement;
  private isKeyDown = false;
  /** What the page last put into the box, as it stood there. */
  private pageText?: string;

  componentWillLoad(): void {
    this.value = this.ngModelVar ?? '';
    this.replaceText();
  }

  @Watch('text')
  replaceText(): void {
    if (given(this.text)) {
      this.value = this.pageText = given(this.maxLength) ? fitted(this.text, this.maxLength) : this.text;
    } else if (this.value === this.pageText) {
      // Or the next client would come with the note of the last one.
      this.value = this.ngModelVar ?? '';
    }
  }

  @Watch('ngModelVar')
  takeValue(value: string | undefined): void {
    this.value = value ?? '';
    this.onEvent(ControlEventKind.INPUT, value);
  }

  /** At every draw: the page may have taken back what was typed before the box was drawn anew. */
  private readonly holdBox = (box: HTMLTextAreaElement | undefined): void => {
    if (!box) return;
    this.box = box;
    if (box.value !== this.value) box.value = this.value;
  };

  /** In this order: the page may answer the new value with another one. */
  private take(): void {
    this.value = this.box.value;
    this.ngModelVar = this.value;
  }

  private keyed(kind: ControlEventKind, detail?: string): void {
    this.isKeyDown = kind === ControlEventKind.KEY_DOWN;
    this.onEvent(kind, detail);
    this.take();
    this.update.emit(this.value);
  }

  /** What is dictated, corrected or pasted from the menu comes without a key. */
  private readonly typed = (): void => {
    this.take();
    if (!this.isKeyDown) this.update.emit(this.value);
  };

  private readonly boxEntered = (): void => {
    this.entered();
    this.onEvent(ControlEventKind.FOCUS, this.box.value);
  };

  private readonly boxLeft = (event: FocusEvent): void => {
    this.isKeyDown = false;
    this.onBlur.emit(event);
    this.left();
  };

  private renderTitle(title: string, hasError: boolean) {
    return (
      <div class="title-row">
        <label class="title" htmlFor="box">
          {title}
        </label>
        {this.renderTooltip('tooltip')}
        {hasError && !this.isTooltipPresent && given(this.errorIconSrc) && (
          <img class="error-icon" src={this.errorIconSrc} alt="" />
        )}
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const hasError = !!this.showErrorState && this.hasMessages();
    return (
      <fieldset
        role="none"
        disabled={this.disabled}
        class={{ control: true, padding: this.padding, 'has-error': hasError }}
      >
        {given(title) && this.renderTitle(title, hasError)}
        <TextBox
          ref={(box) => this.holdBox(box)}
          counted={this.value}
          maxLength={this.maxLength}
          placeholder={this.placeholder}
          disabled={this.disabled}
          aria-invalid={String(hasError)}
          onFocus={this.boxEntered}
          onBlur={this.boxLeft}
          onInput={this.typed}
          onKeyDown={() => this.keyed(ControlEventKind.KEY_DOWN, this.box.value)}
          onKeyUp={() => this.keyed(ControlEventKind.KEY_UP)}
          onKeyPress={() => this.onEvent(ControlEventKind.KEY_PRESS, this.box.value)}
        />
        {hasError && <div class="error-block">{this.renderMessages()}</div>}
        {this.renderInstruction('instruction')}
      </fieldset>
    );
  }
}
