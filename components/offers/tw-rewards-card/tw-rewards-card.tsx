import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon, IconButton } from '../../core/icon';
import { Row } from '../../core/row';

/** A reward in a row: its logo, what it is and how it stands. */
@Component({
  tag: 'tw-rewards-card',
  styleUrls: ['../../core/row.css', 'tw-rewards-card.css'],
  shadow: true,
})
export class TwRewardsCard {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Stands in brackets after the title. */
  @Prop() elements: string;
  @Prop() subtitle1: string;
  @Prop() subtitle2: string;
  @Prop() statusText: string;
  /** The logo: a picture's own address. */
  @Prop() icon: string;
  /** Shows the logo. */
  @Prop() iconLeftActive: boolean;
  @Prop() tickActive: boolean;
  @Prop() iconRightActive: boolean;
  /** The icon at the right is the glyph `icon1`, otherwise the picture `fullPath`. */
  @Prop() iconActive: boolean;
  @Prop() icon1: string;
  @Prop() fullPath: string;
  /** Accepted and not used. */
  @Prop() iconLeft: string;
  @Prop() expired = false;
  @Prop() nested = false;
  @Prop() cardActive: boolean;
  @Prop() padding: boolean;

  /** A tap on the logo. */
  @Event() statusUpdate: EventEmitter<MouseEvent>;
  /** A tap on the icon at the right. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private renderLogo(title: string) {
    return (
      <button
        type="button"
        class="logo"
        aria-label={title}
        onClick={(event) => this.statusUpdate.emit(event)}
      >
        <img class="picture" src={this.icon} alt="" />
        {this.tickActive && !this.expired && <Icon name="green-tick" class="tick" />}
      </button>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <Row
        padding={this.padding}
        class={{ expired: this.expired, nested: this.nested, 'card-look': !!this.cardActive }}
      >
        {this.iconLeftActive && this.renderLogo(title)}
        <div class="texts">
          {given(title) && (
            <div class="title-line">
              <span class="title">{title}</span>
              {given(this.elements) && <span class="elements">({this.elements})</span>}
            </div>
          )}
          {given(this.subtitle1) && <div class="first-subtitle">{this.subtitle1}</div>}
          {given(this.subtitle2) && <div class="second-subtitle">{this.subtitle2}</div>}
          {given(this.statusText) && <span class="status">{this.statusText}</span>}
        </div>
        {this.iconRightActive && (
          <IconButton
            class="end touch-target"
            name={this.iconActive ? this.icon1 : this.fullPath}
            kind={this.iconActive ? 'iconName' : 'fullPath'}
            size={this.iconActive ? '24px' : '2.4rem'}
            label={title}
            onClick={(event) => this.checkEvent.emit(event)}
          />
        )}
      </Row>
    );
  }
}
