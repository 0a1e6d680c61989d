import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { formControl } from '../../core/form-control';
import { given } from '../../core/given';
import { LinkedText, type ClickableTextPart, type LinkTap } from '../../core/linked-text';
import { Row } from '../../core/row';
import { choiceControl, choiceTooltip } from '../choice';

/** One box to accept something, whose text may hold links, and what is wrong while it isn't ticked. */
@Component({
  tag: 'tw-checkbox-rectangular-error-handling',
  styleUrls: [
    '../../core/row.css',
    '../../core/check.css',
    '../../core/form-control.css',
    '../choice.css',
    'tw-checkbox-rectangular-error-handling.css',
  ],
  shadow: true,
})
export class TwCheckboxRectangularErrorHandling extends Mixin(choiceTooltip, choiceControl, formControl) {
  /** Any text marks the box as wrong until it is ticked; only `textError` is shown. */
  @Prop() error: string;
  @Prop() textError: string;
  /** The box stands before the text, otherwise at the end. */
  @Prop() left = true;
  @Prop() tooltip: boolean;
  @Prop({ mutable: true }) checked: boolean;
  @Prop() black = false;
  @Prop() padding = false;
  /** It stands on a coloured background. */
  @Prop() isBackground = false;
  @Prop() arrayText: ClickableTextPart[];
  /** Fills the box on a coloured background. */
  @Prop() isCheckboxWhite = false;
  /** Disables the box alone: the links lead on. */
  @Prop() disableCheckbox = false;

  @Event() onChange: EventEmitter<boolean>;
  @Event() booleanCheck: EventEmitter<boolean>;
  @Event() hyperlinkClicked: EventEmitter<LinkTap>;

  private readonly toggled = (checked: boolean): void => {
    this.checked = checked;
    this.onChange.emit(checked);
    this.booleanCheck.emit(checked);
    this.changed();
    this.onEvent(ControlEventKind.CLICK, checked);
  };

  private readonly linkTapped = (tap: LinkTap): void => {
    // A keyboard reaches it all the same.
    if (this.disabled) return tap.event.preventDefault();
    // The browser ticks the box for taps on any other part of its label.
    const leadsOn = (tap.event.currentTarget as Element).hasAttribute('href');
    if (leadsOn && !this.disableCheckbox) this.toggled(!this.checked);
    this.hyperlinkClicked.emit(tap);
  };

  render() {
    const box = (
      <Check
        id="box"
        checked={this.checked}
        disabled={this.disableCheckbox}
        invalid={given(this.error) && !this.isBackground}
        onChange={this.toggled}
        onBlur={() => this.leave()}
      />
    );
    return (
      <fieldset role="none" class="control" disabled={this.disabled}>
        <Row
          padding={this.padding}
          class={{
            black: this.black,
            'on-colour': this.isBackground,
            'white-box': this.isBackground && this.isCheckboxWhite,
          }}
        >
          {this.left && box}
          <div class="texts">
            <label class="text" htmlFor="box">
              <span>
                <LinkedText parts={this.arrayText} hyperlinkClicked={{ emit: this.linkTapped }} />
              </span>
            </label>
            {given(this.textError) && !this.checked && (
              <div class="error-text" role="alert">
                {this.textError}
              </div>
            )}
          </div>
          {this.tooltip && this.renderTooltip()}
          {!this.left && box}
        </Row>
      </fieldset>
    );
  }
}
