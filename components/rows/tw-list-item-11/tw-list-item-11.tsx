import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { Row } from '../../core/row';

/** A round picture and a text with a link, at whose tap the page lets the user choose a photo or a file. */
@Component({
  tag: 'tw-list-item-11',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-list-item-11.css'],
  shadow: true,
})
export class TwListItem11 {
  @Prop() text1: string;
  @Prop() icon1: string;
  /** `icon1` is the name of one of the library's icons, otherwise the picture's own address. */
  @Prop() qdxIcon: boolean;
  @Prop() link: string;
  @Prop() padding: boolean;

  /** A tap on the picture. */
  @Event() icon1Clicked: EventEmitter<MouseEvent>;
  /** A tap on the link. */
  @Event() photoSelected: EventEmitter<MouseEvent>;

  render() {
    return (
      <Row padding={this.padding}>
        {given(this.icon1) && (
          <Avatar
            picture={this.qdxIcon ? iconPath(this.icon1) : this.icon1}
            label={this.text1}
            onClick={(event) => this.icon1Clicked.emit(event)}
          />
        )}
        <div class="texts text">{given(this.text1) && ` ${this.text1} `}</div>
        {given(this.link) && (
          <button type="button" class="link touch-target" onClick={(event) => this.photoSelected.emit(event)}>
            {this.link}
          </button>
        )}
      </Row>
    );
  }
}
