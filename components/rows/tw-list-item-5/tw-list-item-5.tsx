import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { helpTip } from '../../core/help-tip';
import { EndIcon, Row } from '../../core/row';

/** A headline with a small line above or below it, help and a picture to tap. */
@Component({
  tag: 'tw-list-item-5',
  styleUrls: ['../../core/row.css', 'tw-list-item-5.css'],
  shadow: true,
})
export class TwListItem5 extends Mixin(helpTip) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() titleGray: boolean;
  @Prop() subtitle: string;
  /** The subtitle stands below the title, with room for three lines. */
  @Prop() isTitleReversed = false;
  @Prop() isTooltip: boolean;
  /** Shows `icon1` at the end. */
  @Prop() iconRight: boolean;
  @Prop() icon1: string;
  @Prop() padding: boolean;

  /** A tap on the picture. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const lines = [
      given(this.subtitle) && <div class="subtitle">{` ${this.subtitle} `}</div>,
      <div class={{ title: true, gray: this.titleGray }}>{title}</div>,
    ];
    return (
      <Row padding={this.padding}>
        <div class={{ texts: true, reversed: this.isTitleReversed }}>
          {this.isTitleReversed ? lines.reverse() : lines}
        </div>
        {this.isTooltip && this.renderHelpTip()}
        {this.iconRight && (
          <EndIcon label={title} name={this.icon1} onClick={(event) => this.checkEvent.emit(event)} />
        )}
      </Row>
    );
  }
}
