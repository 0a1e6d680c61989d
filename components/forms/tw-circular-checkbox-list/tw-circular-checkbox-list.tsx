import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { current } from '../../core/current';
import { formControl, messages } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { HelpTip } from '../../core/help-tip';
import { Icon } from '../../core/icon';
import { Row } from '../../core/row';
import { choiceControl } from '../choice';

/** One row of the list. The page gets from `boolean` whether it is ticked. */
export interface CircularCheckboxItem {
  id: unknown;
  text: string;
  boolean?: boolean;
  /** The picture's own address, as that of `iconSelected`. */
  icon?: string;
  /** In its place while the row is ticked. */
  iconSelected?: string;
  /** Shows a tooltip in this row, if the list allows it. */
  tooltip?: boolean;
  /** Its text, or else the list's. */
  singleTooltipText?: string;
}

/** Rows to tick under a header that opens and closes them. */
@Component({
  tag: 'tw-circular-checkbox-list',
  styleUrls: [
    '../../core/measured.css',
    '../../core/row.css',
    '../../core/check.css',
    '../../core/form-control.css',
    '../choice.css',
    'tw-circular-checkbox-list.css',
  ],
  shadow: true,
})
export class TwCircularCheckboxList extends Mixin(choiceControl, messages, formControl) {
  @Prop({ mutable: true }) elementsList: CircularCheckboxItem[];
  @Prop() icon: string;
  @Prop() text: string;
  @Prop() padding: boolean;
  @Prop() showErrorState: boolean;
  /** Allows the rows' tooltips. */
  @Prop() tooltipActive: boolean;
  /** Shown while a tooltip is closed, despite its name. */
  @Prop() iconTooltipOpened: string;
  /** Shown while it is open. */
  @Prop() iconTooltipClosed: string;
  /** The text of a tooltip in the header. */
  @Prop() globalTooltipText = '';

  @State() open = false;

  @Event() onChange: EventEmitter<{ checked: boolean; id: unknown }>;
  /** Whether any row is ticked. */
  @Event() onCurrentListStatus: EventEmitter<boolean>;
  @Event() tooltipClick: EventEmitter<MouseEvent>;

  private readonly flip = (): void => {
    this.open = !this.open;
  };

  private rows(): CircularCheckboxItem[] {
    return this.elementsList ?? [];
  }

  private toggle(row: CircularCheckboxItem): void {
    const checked = (row.boolean = !row.boolean);
    this.elementsList = [...this.rows()];
    const ticked = this.rows().filter(({ boolean }) => boolean);
    this.onChange.emit({ checked, id: row.id });
    this.onCurrentListStatus.emit(ticked.length > 0);
    this.changed();
    this.onEvent(
      ControlEventKind.CLICK,
      ticked.map(({ id }) => id),
    );
  }

  private renderTooltip(text: string) {
    return (
      <HelpTip
        text={text}
        iconOne={this.iconTooltipClosed}
        iconTwo={this.iconTooltipOpened}
        onlyReports={this.onlyEmitEventOnTooltipClick}
        tooltipClick={this.tooltipClick}
        iconTap={this.iconClick}
      />
    );
  }

  private renderHeader() {
    return (
      <Row padding={this.padding} class="header">
        <button type="button" class="texts opener" aria-expanded={String(this.open)} onClick={this.flip}>
          {given(this.icon) && <Icon name={this.icon} />}
          <span class="title">{this.text}</span>
        </button>
        {given(this.globalTooltipText) && this.renderTooltip(this.globalTooltipText)}
        <Icon
          class="touch-target"
          name={this.open ? 'ios-arrow-up' : 'ios-arrow-down'}
          glyph
          size="2.4rem"
          color="var(--grey-13)"
          onClick={this.flip}
        />
      </Row>
    );
  }

  private renderRow(row: CircularCheckboxItem, index: number) {
    const now = current(() => this.rows(), 'text');
    const id = `row-${index}`;
    const picture = row.boolean ? row.iconSelected : row.icon;
    return (
      <Row padding={this.padding} class={{ ticked: !!row.boolean }}>
        {given(picture) && <img src={picture} alt="" />}
        <label class="texts" htmlFor={id}>
          <span class="text">{row.text}</span>
        </label>
        {this.tooltipActive &&
          row.tooltip &&
          this.renderTooltip(firstGiven(row.singleTooltipText, this.tooltipText))}
        <Check
          id={id}
          checked={row.boolean}
          onChange={() => this.toggle(now(row))}
          onBlur={() => this.leave()}
        />
      </Row>
    );
  }

  render() {
    const hasMessages = this.showErrorState && this.hasMessages();
    return (
      <fieldset role="none" class="control" disabled={this.disabled}>
        {this.renderHeader()}
        <tw-divider hrShow fullWidth />
        {this.open && (
          <div class={{ rows: true, wrong: hasMessages }} role="group" aria-label={this.text}>
            {this.rows().map((row, index) => this.renderRow(row, index))}
          </div>
        )}
        {hasMessages && <div class="error-block">{this.renderMessages()}</div>}
        {this.renderInstruction({ instruction: true })}
      </fieldset>
    );
  }
}
