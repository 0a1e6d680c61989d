import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';

/** Three texts below each other, between a picture and an icon that each answer a tap. */
@Component({
  tag: 'tw-list-item-10',
  styleUrls: ['../../core/row.css', 'tw-list-item-10.css'],
  shadow: true,
})
export class TwListItem10 {
  @Prop() text1: string;
  @Prop() text2: string;
  @Prop() text3: string;
  @Prop() icon1: string;
  /** `icon1` is the name of one of the library's icons, otherwise the picture's own address. */
  @Prop() qdxIcon: boolean;
  @Prop() icon2: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;
  @Prop() padding: boolean;

  @Event() icon1Clicked: EventEmitter<MouseEvent>;
  @Event() icon2Clicked: EventEmitter<MouseEvent>;

  render() {
    const label = firstGiven(this.text2, this.text1, this.text3);
    return (
      <Row padding={this.padding}>
        {given(this.icon1) && (
          <IconButton
            class="picture"
            label={label}
            name={this.icon1}
            kind={this.qdxIcon ? undefined : 'fullPath'}
            size="5.6rem"
            onClick={(event) => this.icon1Clicked.emit(event)}
          />
        )}
        <div class="texts">
          <div class="first">{this.text1}</div>
          <div class="second">{this.text2}</div>
          <div class="third">{this.text3}</div>
        </div>
        {given(this.icon2) && (
          <EndIcon
            label={label}
            name={this.icon2}
            glyph={this.isIonicIcon}
            onClick={(event) => this.icon2Clicked.emit(event)}
          />
        )}
      </Row>
    );
  }
}
