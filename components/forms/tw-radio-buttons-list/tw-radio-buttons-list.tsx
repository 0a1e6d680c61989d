import {
  Component,
  Event,
  forceUpdate,
  h,
  Method,
  Mixin,
  Prop,
  Watch,
  type EventEmitter,
} from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { current } from '../../core/current';
import { formControl, messages } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { Row } from '../../core/row';
import { choiceControl, choiceTooltip } from '../choice';

/** One row of the list. The page gets it back whole, and reads from `checked` which one is chosen. */
export interface RadioButtonItem {
  id: number | string;
  /** What the choice reports, or else the id. */
  value?: string;
  text: string;
  subtext?: string;
  subtext2?: string;
  checked?: boolean;
  /** An icon's name. */
  leftIcon?: string;
  /** Shows the list's tooltip in this row, if the list allows it. */
  tooltipActive?: boolean;
  /** The page shows this row's help itself. */
  deactivateDefaultTooltip?: boolean;
}

/**
 * A list of which one row at most is chosen. It reports the chosen row for each new list too: whoever answers with a new
 * list has to stop there.
 */
@Component({
  tag: 'tw-radio-buttons-list',
  styleUrls: [
    '../../core/row.css',
    '../../core/check.css',
    '../../core/form-control.css',
    '../choice.css',
    'tw-radio-buttons-list.css',
  ],
  shadow: true,
})
export class TwRadioButtonsList extends Mixin(choiceTooltip, choiceControl, messages, formControl) {
  @Prop({ attribute: 'title' }) inputTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop({ mutable: true }) radioButtonList: RadioButtonItem[] = [];
  /** "left" or "right" of the texts; any other text draws no radios. */
  @Prop() radioPosition = 'left';
  @Prop() noDivider = false;
  /** Cuts the rows' texts later, or not at all. */
  @Prop() noEllipsis = false;
  /** Two rows side by side. */
  @Prop() showDesktopCol = false;
  @Prop() noSpaceBetweenElements: boolean;
  /** Room around the title and the help text. */
  @Prop() hasMargin = true;
  @Prop() padding: boolean;
  @Prop() dividerFullWidth: boolean;
  /** The list stands in a panel of filters: it has no background, and a rule after its last row. */
  @Prop() filterOn: boolean;
  /** The text of a tooltip beside the title. */
  @Prop() globalTooltipText = '';
  /** Allows the rows' tooltips. */
  @Prop() tooltipActive: boolean;
  @Prop() showErrorState: boolean;

  @Event() radioCheck: EventEmitter<RadioButtonItem>;

  componentWillLoad(): void {
    if (this.rows().some(({ checked }) => checked)) this.takeList();
  }

  /** Chooses the first row of this value, or none. */
  @Method()
  async updateListByValue(value: string): Promise<void> {
    this.mark(this.rows().find((row) => row.value === value));
    this.radioButtonList = [...this.rows()];
  }

  @Watch('radioButtonList')
  takeList(): void {
    const chosen = this.rows().find(({ checked }) => checked);
    if (chosen) this.choose(chosen);
    else this.onEvent(ControlEventKind.CLICK);
  }

  private rows(): RadioButtonItem[] {
    return this.radioButtonList ?? [];
  }

  private mark(chosen?: RadioButtonItem): void {
    for (const row of this.rows()) row.checked = row === chosen;
  }

  private choose(chosen: RadioButtonItem): void {
    this.mark(chosen);
    forceUpdate(this);
    this.radioCheck.emit(chosen);
    this.onEvent(ControlEventKind.CLICK, given(chosen.value) ? chosen.value : chosen.id);
  }

  private renderTitle(title: string) {
    return (
      <div class={{ heading: true, margin: this.hasMargin, padding: this.padding }}>
        <div class="title-line">
          <div id="title" class="title">
            {title}
          </div>
          {given(this.globalTooltipText) && this.renderTooltip(this.globalTooltipText)}
        </div>
        {given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>}
      </div>
    );
  }

  private renderRow(row: RadioButtonItem) {
    const now = current(() => this.rows(), 'text');
    const id = String(row.id);
    const radio = (
      <Check
        type="radio"
        name="radio-button-list"
        id={id}
        checked={row.checked}
        invalid={this.showErrorState && this.hasMessages()}
        onChange={() => this.choose(now(row))}
        onBlur={() => this.leave()}
      />
    );
    return (
      <Row padding={this.padding} class={{ tight: this.noSpaceBetweenElements }}>
        {given(row.leftIcon) && <Icon class="icon" name={row.leftIcon} />}
        {this.radioPosition === 'left' && radio}
        <label class="texts" htmlFor={id}>
          {given(row.text) && <span class={`text ${this.cut(row)}`}>{row.text}</span>}
          {[row.subtext, row.subtext2].filter(given).map((subtext) => (
            <span class="subtext">{subtext}</span>
          ))}
        </label>
        {this.tooltipActive &&
          row.tooltipActive &&
          this.renderTooltip(this.tooltipText, !!row.deactivateDefaultTooltip)}
        {this.radioPosition === 'right' && radio}
      </Row>
    );
  }

  /** After how many lines a row's text ends. */
  private cut({ subtext }: RadioButtonItem): string {
    if (!this.noEllipsis) return 'two-lines';
    if (given(subtext)) return 'four-lines';
    return this.noDivider ? 'six-lines' : '';
  }

  private renderList() {
    const last = this.rows().length - 1;
    const hasRadios = ['left', 'right'].includes(this.radioPosition);
    return (
      <div
        class={{ rows: true, columns: this.showDesktopCol, narrow: this.noSpaceBetweenElements }}
        role={hasRadios ? 'radiogroup' : undefined}
        aria-labelledby={hasRadios ? 'title' : undefined}
      >
        {this.rows().map((row, index) => [
          this.renderRow(row),
          !this.noDivider && !this.showDesktopCol && (index < last || this.filterOn) && (
            <tw-divider class={{ indented: this.padding && !this.dividerFullWidth }} hrShow fullWidth />
          ),
        ])}
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.inputTitle);
    return (
      <fieldset role="none" class={{ control: true, background: !this.filterOn }} disabled={this.disabled}>
        {given(title) && this.renderTitle(title)}
        {this.renderList()}
        {this.showErrorState && this.hasMessages() && <div class="error-block">{this.renderMessages()}</div>}
        {this.renderInstruction({ instruction: true, margin: this.hasMargin })}
      </fieldset>
    );
  }
}
