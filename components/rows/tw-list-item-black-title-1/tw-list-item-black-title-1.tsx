import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { firstGiven, given } from '../../core/given';
import { helpTip } from '../../core/help-tip';
import { Icon } from '../../core/icon';
import { EndIcon, Row, rowColour } from '../../core/row';
import { onSize } from '../../core/size';
import { rowBadge } from '../row-badge';

/** A row with up to three lines below its title, a picture, a badge, switches, a help icon and an icon at its end. */
@Component({
  tag: 'tw-list-item-black-title-1',
  styleUrls: ['../../core/row.css', '../../core/check.css', 'tw-list-item-black-title-1.css'],
  shadow: true,
})
export class TwListItemBlackTitle1 extends Mixin(rowBadge, helpTip) {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Stands in brackets after the title, such as how many options are chosen. */
  @Prop() elements: string;
  /** A value at the end of the title's line. */
  @Prop() textRight = '';
  @Prop() subtitle1: string;
  @Prop() subtitle2: string;
  @Prop() subtitle3: string;
  @Prop() iconLeftActive: boolean;
  @Prop() iconLeft: string;
  /** Shows the icon at the end. */
  @Prop() iconRight = true;
  /** The icon at the end is a glyph, otherwise a picture, and a tap on that turns the switches over. */
  @Prop() iconActive: boolean;
  @Prop() icon: string;
  /** Makes a badge without a colour green instead of white. */
  @Prop() badgeStatus: boolean;
  @Prop() toggleActive: boolean;
  /** A switch with a thin track. */
  @Prop() customToggleActive: boolean;
  /** What both switches show. */
  @Prop({ mutable: true }) status = true;
  @Prop() tooltipActive: boolean;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;
  /** The row belongs to the one above it, and has a background of its own. */
  @Prop() nested = false;
  @Prop() padding: boolean;
  /** The row looks as if a tap did nothing. */
  @Prop() unclickable: boolean;
  @Prop() disabled = false;

  /** A tap anywhere but on the help icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() statusUpdate: EventEmitter<boolean>;

  private whole: HTMLElement;

  private readonly titleLine = onSize((_, height) => {
    this.whole.style.setProperty('--title-height', `${height}px`);
  });

  private readonly tapped = (event: MouseEvent): void => {
    if (!(event.target as Element).closest('tw-tooltip')) this.checkEvent.emit(event);
  };

  private readonly turn = (): void => {
    this.status = !this.status;
    this.statusUpdate.emit(this.status);
  };

  private renderTexts(title: string) {
    return (
      <div class="texts">
        <button type="button" ref={this.toggleActive || this.customToggleActive ? this.titleLine : undefined}>
          <span class="title">
            {title}
            {given(this.elements) && <span class="elements"> ({this.elements})</span>}
          </span>
          {given(this.textRight) && <span class="text-right">{this.textRight}</span>}
        </button>
        {given(this.subtitle1) && <div class="subtitle first">{this.subtitle1}</div>}
        {given(this.subtitle2) && <div class="subtitle">{this.subtitle2}</div>}
        {given(this.subtitle3) && <div class="subtitle">{this.subtitle3}</div>}
      </div>
    );
  }

  private renderSwitch(look: 'standard' | 'custom', label: string) {
    return (
      <div class={`switch-cell ${look}`}>
        <Check type="switch" checked={this.status} label={label} onChange={this.turn} />
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.firstTitle);
    return (
      <fieldset role="none" disabled={this.disabled} ref={(element) => (this.whole = element as HTMLElement)}>
        <Row
          padding={this.padding}
          background={this.nested ? undefined : rowColour(this.colorBg)}
          class={{ nested: this.nested, unclickable: this.unclickable }}
          onClick={this.tapped}
        >
          {this.iconLeftActive && <Icon name={this.iconLeft} size="3.2rem" />}
          {this.renderTexts(title)}
          {this.renderBadge(this.badgeStatus ? 'green' : 'white')}
          {this.toggleActive && this.renderSwitch('standard', title)}
          {this.customToggleActive && this.renderSwitch('custom', title)}
          {this.tooltipActive && this.renderHelpTip()}
          {this.iconRight && (
            <EndIcon
              name={this.icon}
              glyph={this.iconActive}
              color="#6e6f71"
              onClick={this.iconActive ? undefined : this.turn}
            />
          )}
        </Row>
      </fieldset>
    );
  }
}
