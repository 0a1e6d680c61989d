import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { formControl } from '../../core/form-control';
import { given } from '../../core/given';
import { HelpTip } from '../../core/help-tip';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';
import { choiceControl } from '../choice';

export interface CurrencyAmount {
  value: number;
  /** Its code of three letters. */
  currency: string;
  locale?: string;
  bold?: boolean;
}

/** As the locale writes it, or the plain number where the currency or the locale doesn't exist. */
function written({ value, currency, locale }: CurrencyAmount): string {
  try {
    return new Intl.NumberFormat(locale || 'en', { style: 'currency', currency }).format(value);
  } catch {
    return String(value);
  }
}

/** One thing to tick: an icon, a text with a subtitle, a tooltip or an amount, and the box. */
@Component({
  tag: 'tw-circular-checkbox',
  styleUrls: [
    '../../core/row.css',
    '../../core/check.css',
    '../../core/form-control.css',
    '../choice.css',
    'tw-circular-checkbox.css',
  ],
  shadow: true,
})
export class TwCircularCheckbox extends Mixin(choiceControl, formControl) {
  @Prop() icon: string;
  @Prop() text: string;
  @Prop() subtitle: string;
  /** Shows the tooltip, in place of the amount. */
  @Prop() tooltip: boolean;
  /** Shown while the tooltip is open. */
  @Prop() iconOne: string;
  /** Shown while it is closed. */
  @Prop() iconTwo: string;
  @Prop({ mutable: true }) checked: boolean;
  @Prop() padding = false;
  /** The row belongs to another one: it has a colour, and another one while it is ticked. */
  @Prop() nested = false;
  /** The subtitle stands above the text. */
  @Prop() inverseTextSubtitle = false;
  @Prop() amount: CurrencyAmount;

  @Event() booleanCheck: EventEmitter<boolean>;
  /** A tap on the icon. */
  @Event() onTap: EventEmitter<MouseEvent>;
  /** True for the first tap on the tooltip, false for the next, and so on. */
  @Event() tooltipTap: EventEmitter<boolean>;

  private isTooltipOpen = false;

  private readonly tooltipTapped = (): void => {
    this.isTooltipOpen = !this.isTooltipOpen;
    this.tooltipTap.emit(this.isTooltipOpen);
  };

  private readonly toggled = (checked: boolean): void => {
    this.checked = checked;
    this.booleanCheck.emit(checked);
    this.changed();
    this.onEvent(ControlEventKind.CLICK, checked);
  };

  private renderTexts() {
    const texts = [
      <label class="text" htmlFor="box">
        <span>{this.text}</span>
      </label>,
      given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>,
    ];
    return <div class="texts">{this.inverseTextSubtitle ? texts.reverse() : texts}</div>;
  }

  private renderTooltip() {
    return (
      <HelpTip
        text={this.tooltipText}
        iconOne={this.iconOne}
        iconTwo={this.iconTwo}
        onlyReports={this.onlyEmitEventOnTooltipClick}
        tooltipClick={{ emit: this.tooltipTapped }}
        iconTap={this.iconClick}
      />
    );
  }

  private renderAmount() {
    return (
      given(this.amount?.value) && (
        <span class={{ amount: true, bold: !!this.amount.bold }}>{written(this.amount)}</span>
      )
    );
  }

  render() {
    return (
      <fieldset role="none" class="control" disabled={this.disabled}>
        <Row padding={this.padding} class={{ nested: this.nested, ticked: this.checked && !this.disabled }}>
          {given(this.icon) && (
            <IconButton name={this.icon} label={this.text} onClick={(event) => this.onTap.emit(event)} />
          )}
          {this.renderTexts()}
          {this.tooltip ? this.renderTooltip() : this.renderAmount()}
          <Check id="box" checked={this.checked} onChange={this.toggled} onBlur={() => this.leave()} />
        </Row>
      </fieldset>
    );
  }
}
