import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';

/** Up to three lines of two texts each, beside a picture or a circle with a day and its month. */
@Component({
  tag: 'tw-list-item-8',
  styleUrls: ['../../core/measured.css', '../../core/row.css', '../../core/avatar.css', 'tw-list-item-8.css'],
  shadow: true,
})
export class TwListItem8 {
  @Prop() firstLineText1: string;
  @Prop() isFirstLineText1Red: boolean;
  @Prop() firstLineText2: string;
  @Prop() secondLineText1: string;
  @Prop() secondLineText2: string;
  /** Any CSS colour. */
  @Prop() secondLineText2Color: string;
  @Prop() thirdLineTextLeft: string;
  @Prop() thirdLineTextRight: string;
  /** Shows the picture `icon1` in place of the circle. */
  @Prop() isIconBoxIcon: boolean;
  @Prop() icon1: string;
  /** The circle's two texts, below each other. */
  @Prop() iconBoxText1: string;
  @Prop() iconBoxText2: string;
  /** Any CSS colour. */
  @Prop() iconBoxColor: string;
  @Prop() icon2: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIcon2IonicIcon: boolean;
  @Prop() padding: boolean;

  /** A tap on the picture. */
  @Event() icon1Clicked: EventEmitter<MouseEvent>;
  /** A tap on the icon at the end. */
  @Event() icon2Clicked: EventEmitter<MouseEvent>;

  render() {
    const label = firstGiven(this.secondLineText1, this.firstLineText1);
    return (
      <Row padding={this.padding}>
        {this.isIconBoxIcon ? (
          <IconButton
            label={label}
            name={this.icon1}
            size="4.8rem"
            onClick={(event) => this.icon1Clicked.emit(event)}
          />
        ) : (
          <div class="avatar" style={{ backgroundColor: this.iconBoxColor }}>
            <span>{this.iconBoxText1}</span>
            <span>{this.iconBoxText2}</span>
          </div>
        )}
        <div class="texts">
          <div class="line first">
            <span class={{ start: true, red: this.isFirstLineText1Red }}>{this.firstLineText1}</span>
            <span class="end">{this.firstLineText2}</span>
          </div>
          <div class="line second">
            <span class="start">{this.secondLineText1}</span>
            <span class="end" style={{ color: this.secondLineText2Color }}>
              {this.secondLineText2}
            </span>
          </div>
          {(given(this.thirdLineTextLeft) || given(this.thirdLineTextRight)) && (
            <div class="third">
              <span> {this.thirdLineTextLeft}</span>
              <span class="marked"> {this.thirdLineTextRight}</span>
            </div>
          )}
        </div>
        {given(this.icon2) && (
          <EndIcon
            label={label}
            name={this.icon2}
            glyph={this.isIcon2IonicIcon}
            onClick={(event) => this.icon2Clicked.emit(event)}
          />
        )}
      </Row>
    );
  }
}
