import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { formControl } from '../../core/form-control';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';
import { choiceControl, choiceTooltip } from '../choice';

/** One radio that stands alone: the user can choose it, and only the page takes the choice back. */
@Component({
  tag: 'tw-circular-radio-button',
  styleUrls: [
    '../../core/row.css',
    '../../core/check.css',
    '../../core/form-control.css',
    '../choice.css',
    'tw-circular-radio-button.css',
  ],
  shadow: true,
})
export class TwCircularRadioButton extends Mixin(choiceTooltip, choiceControl, formControl) {
  @Prop() text: string;
  @Prop() padding = false;
  @Prop() subtitle: string;
  @Prop() subtitle2: string;
  @Prop() icon: string;
  @Prop() tooltipActive: boolean;
  /** Whether it is chosen, until the user chooses it. */
  @Prop() initialValue: boolean;
  /** At the end of the row, above `text3`. */
  @Prop() text2: string;
  @Prop() text3: string;
  @Prop() textFontStronger: boolean;

  /** The user has chosen it since the page last gave its value. */
  @State() isChosen = false;

  @Event() radioSelected: EventEmitter<boolean>;
  /** A tap on the icon. */
  @Event() iconClicked: EventEmitter<MouseEvent>;

  @Watch('initialValue')
  takeValue(): void {
    this.isChosen = false;
  }

  private readonly choose = (): void => {
    this.isChosen = true;
    this.radioSelected.emit(true);
    this.onEvent(ControlEventKind.CLICK, true);
  };

  render() {
    const subtitles = [this.subtitle, this.subtitle2].filter(given);
    return (
      <fieldset role="none" class="control" disabled={this.disabled}>
        <Row padding={this.padding}>
          <Check
            type="radio"
            id="radio"
            checked={this.isChosen || this.initialValue}
            onChange={this.choose}
            onBlur={() => this.leave()}
          />
          <div class="texts">
            <label
              class={{ text: true, titled: subtitles.length > 0, stronger: this.textFontStronger }}
              htmlFor="radio"
            >
              <span>{this.text}</span>
            </label>
            {subtitles.map((subtitle) => (
              <div class="subtitle">{subtitle}</div>
            ))}
          </div>
          <div class="end">
            <label class="text2" htmlFor="radio">
              {this.text2}
            </label>
            <label class="text3" htmlFor="radio">
              {this.text3}
            </label>
          </div>
          {given(this.icon) && (
            <IconButton
              class="touch-target"
              name={this.icon}
              label={this.text}
              onClick={(event) => this.iconClicked.emit(event)}
            />
          )}
          {this.tooltipActive && this.renderTooltip()}
        </Row>
      </fieldset>
    );
  }
}
