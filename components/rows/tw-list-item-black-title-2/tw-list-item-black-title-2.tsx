import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { firstGiven, given } from '../../core/given';
import { EndIcon, Row, rowColour } from '../../core/row';
import { rowBadge } from '../row-badge';

/** The letters in the circle that stands for a person. */
export interface NameBox {
  firstLetter: string;
  secondLetter: string;
  /** White letters on red, otherwise brand-coloured ones on grey. */
  isBoxRed: boolean;
}

/** A row for a person or a thing: a picture or initials, a title with a note, and what stands at its end. */
@Component({
  tag: 'tw-list-item-black-title-2',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-list-item-black-title-2.css'],
  shadow: true,
})
export class TwListItemBlackTitle2 extends Mixin(rowBadge) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** A note after the title. */
  @Prop() titleAdditionalScript: string;
  @Prop() subtitle = '';
  @Prop() whiteFont: boolean;
  /** Shows the picture or the initials. */
  @Prop() iconLeftActive: boolean;
  @Prop() isNameBox: boolean;
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  /** The picture is a large circle, also in place of the initials. */
  @Prop() imageBigSize: boolean;
  /** The picture's own address, as that of `icon2` and `image`. */
  @Prop() icon: string;
  @Prop() iconRightActive: boolean;
  /** The icon at the end is the glyph `icon1`, otherwise the picture `icon2`. */
  @Prop() ionicIcon: boolean;
  @Prop() icon1: string;
  @Prop() icon2: string;
  @Prop() image: string;
  /** "left", or "right" in place of the icon at the end. */
  @Prop() imagePosition = 'left';
  /** Makes a badge without a colour green instead of white. */
  @Prop() badgeStatus: boolean;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;
  @Prop() padding: boolean;

  /** A tap anywhere in the row, after the event of what was hit. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() textEvent: EventEmitter<MouseEvent>;
  @Event() rightIconEvent: EventEmitter<MouseEvent>;

  private renderLeft() {
    if (!this.isNameBox || this.imageBigSize) {
      return <Avatar class={this.imageBigSize ? '' : 'small'} picture={this.icon} />;
    }
    const { firstLetter, secondLetter, isBoxRed } = this.nameBox ?? {};
    return <Avatar class={isBoxRed ? 'red' : ''} letters={`${firstLetter ?? ''}${secondLetter ?? ''}`} />;
  }

  private renderTexts(title: string) {
    const note = this.titleAdditionalScript;
    return (
      <div class={{ texts: true, white: this.whiteFont }} onClick={(event) => this.textEvent.emit(event)}>
        <button type="button">
          <span class="title">
            {title}
            {given(note) && !given(this.componentText) && ' '}
            {given(note) && <span class="note">{note}</span>}
          </span>
        </button>
        {given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>}
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const image = given(this.image) && <img class="image" src={this.image} alt="" />;
    const isLeft = this.imagePosition === 'left';
    return (
      <Row
        padding={this.padding}
        background={rowColour(this.colorBg)}
        onClick={(event) => this.checkEvent.emit(event)}
      >
        {this.iconLeftActive && this.renderLeft()}
        {isLeft && image}
        {this.renderTexts(title)}
        {this.renderBadge(this.badgeStatus ? 'green' : 'white')}
        {isLeft && this.iconRightActive && (
          <EndIcon
            label={title}
            name={this.ionicIcon ? this.icon1 : this.icon2}
            glyph={this.ionicIcon}
            kind="fullPath"
            color="var(--viruveri-check-1)"
            onClick={(event) => this.rightIconEvent.emit(event)}
          />
        )}
        {this.imagePosition === 'right' && image}
      </Row>
    );
  }
}
