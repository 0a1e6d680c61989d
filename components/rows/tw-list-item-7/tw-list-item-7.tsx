import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { given } from '../../core/given';
import { Icon, iconPath, ownLabel } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';

/** Somebody with a rating: a round picture with a dot for news, two texts, five stars and an icon. */
@Component({
  tag: 'tw-list-item-7',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-list-item-7.css'],
  shadow: true,
})
export class TwListItem7 {
  @Prop() text1 = '';
  @Prop() text2 = '';
  /** The picture's file name, as that of the icon `icon2`. */
  @Prop() icon1 = '';
  @Prop() icon2 = '';
  @Prop() starsVisible: boolean;
  /** Up to 5; any fraction shows as half a star. */
  @Prop() vote: number;
  @Prop() showNotification: boolean;
  /** Any CSS colour. */
  @Prop() notificationColor: string;
  @Prop() padding: boolean;

  /** A tap on the picture. */
  @Event() eventIcon1: EventEmitter<MouseEvent>;
  /** A tap on the icon. */
  @Event() eventIcon2: EventEmitter<MouseEvent>;

  private renderStars() {
    const vote = Math.min(Math.max(this.vote ?? 0, 0), 5);
    return (
      <div class="stars" role="img" aria-label={ownLabel(`${vote} de 5 estrellas`, `${vote} of 5 stars`)}>
        {[0, 1, 2, 3, 4].map((position) => {
          const share = vote - position;
          return <Icon name={share >= 1 ? 'full-star' : share > 0 ? 'half-star' : 'empty-star'} />;
        })}
      </div>
    );
  }

  render() {
    return (
      <Row padding={this.padding}>
        {given(this.icon1) && (
          <button
            type="button"
            class="picture"
            aria-label={this.text1}
            onClick={(event) => this.eventIcon1.emit(event)}
          >
            <Avatar picture={iconPath(this.icon1)} />
            {this.showNotification && (
              <span class="news" style={{ backgroundColor: this.notificationColor }} />
            )}
          </button>
        )}
        <div class="texts">
          <div class="first">{this.text1}</div>
          <div class="second">{this.text2}</div>
          {this.starsVisible && this.renderStars()}
        </div>
        <EndIcon label={this.text1} name={this.icon2} onClick={(event) => this.eventIcon2.emit(event)} />
      </Row>
    );
  }
}
