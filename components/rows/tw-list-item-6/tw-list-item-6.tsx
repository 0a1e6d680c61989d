import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { markColour } from '../../core/colours';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { EndIcon, Row, rowColour } from '../../core/row';

/** Two texts with a value and a date beside them, which a colour can mark as good or bad. */
@Component({
  tag: 'tw-list-item-6',
  styleUrls: ['../../core/row.css', 'tw-list-item-6.css'],
  shadow: true,
})
export class TwListItem6 {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop() value = '';
  @Prop() date = '';
  /** The value's colour: "green" or "red". */
  @Prop() textRightColor: string;
  /** The other texts take the value's colour too. */
  @Prop() changeTextColor: boolean;
  /** The subtitle stands above the title, and the date above the value. */
  @Prop() textRowsReversed: boolean;
  @Prop() blackTextsFontStronger: boolean;
  @Prop() iconLeftActive: boolean;
  @Prop() icon: string;
  @Prop() iconRightActive: boolean;
  @Prop() iconRight: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;
  @Prop() enableAllCardCursorPointer = true;
  /** Without a picture the texts start where they do beside one. */
  @Prop() isLeftMarginPresent: boolean;
  @Prop() padding: boolean;

  /** A tap anywhere. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  /** The same tap, once more. */
  @Event() leftIconSelectedEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
    this.leftIconSelectedEvent.emit(event);
  };

  /** The black text and the grey one, in the order that the page wants. */
  private renderLines(black: string, grey: string, blackColour?: string) {
    const greyColour = this.changeTextColor ? markColour(this.textRightColor) : undefined;
    const lines = [
      given(black) && (
        <span class="black" style={{ color: blackColour ?? greyColour }}>
          {black}
        </span>
      ),
      given(grey) && (
        <span class="grey" style={{ color: greyColour }}>
          {grey}
        </span>
      ),
    ];
    return this.textRowsReversed ? lines.reverse() : lines;
  }

  render() {
    const hasValues = given(this.value) || given(this.date);
    return (
      <Row
        padding={this.padding}
        background={rowColour(this.colorBg)}
        class={{
          'without-pointer': !this.enableAllCardCursorPointer,
          indented: this.isLeftMarginPresent && !this.iconLeftActive,
          stronger: this.blackTextsFontStronger,
        }}
        onClick={this.tapped}
      >
        {this.iconLeftActive && <Icon name={this.icon} size="3.2rem" />}
        <div class="texts">
          <button type="button">
            {this.renderLines(firstGiven(this.componentText, this.firstTitle), this.subtitle)}
          </button>
        </div>
        {hasValues && (
          <div class="values">{this.renderLines(this.value, this.date, markColour(this.textRightColor))}</div>
        )}
        {this.iconRightActive && <EndIcon name={this.iconRight} glyph={this.isIonicIcon} />}
      </Row>
    );
  }
}
