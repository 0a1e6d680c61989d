import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { readMoment, writeRecent } from '../../core/dates';
import { firstGiven, given } from '../../core/given';
import { Icon, IconButton, iconPath } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { Row } from '../../core/row';
import { eventMessage } from '../event-message';

/** A message or a notification in a list: what it is about, when it came, and its body or its tags. */
@Component({
  tag: 'tw-event-message',
  styleUrls: ['../../core/row.css', '../../core/count.css', 'tw-event-message.css'],
  shadow: true,
})
export class TwEventMessage extends Mixin(eventMessage) {
  /** Stand in place of the body. */
  @Prop() infoTag: string[];

  @Event({ composed: false }) elementClickEvent: EventEmitter<MouseEvent>;
  /** A tap on the icon at the end. */
  @Event({ composed: false }) onClick: EventEmitter<MouseEvent>;

  private renderMarker() {
    const [isNotification, isUnread] = [!!this.isNotification, !!this.isUnread];
    if (this.isImportant) {
      const name = isUnread ? 'bookmarked-and-unread.png' : 'bookmark.png';
      return isNotification === isUnread && <img class="large" src={iconPath(name)} alt="" />;
    }
    if (isNotification) return isUnread && <img src={this.redDot} alt="" />;
    return this.leftIconActive && <img src={iconPath(this.leftIcon)} alt="" />;
  }

  private renderTags() {
    const others = this.infoTag.length - 2;
    return (
      <div class="tags">
        {this.infoTag.slice(0, 2).map((tag) => (
          <span class="tag">{tag}</span>
        ))}
        {others > 0 && <span class="count">+{others}</span>}
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const date = given(this.date) ? readMoment(this.date) : new Date();
    return (
      <Row
        padding={this.padding}
        class={{ notification: this.isNotification }}
        onClick={(event) => this.elementClickEvent.emit(event)}
      >
        <div class="marker">{this.renderMarker()}</div>
        {this.isIcon && !this.isNotification && <Icon name={this.icon} size="2.4rem" />}
        <div class="texts">
          {this.isNotification && given(this.primaryTitle) && (
            <div class="primary-title">{this.primaryTitle}</div>
          )}
          <button type="button">
            <span class="title">{title}</span>
          </button>
        </div>
        <span class="date">
          {date
            ? writeRecent(date, this.dateText, firstGiven(this.dateFormat, 'DD/MM/Y'), this.locale)
            : this.date}
        </span>
        {given(this.iconRight) ? (
          <IconButton
            class="touch-target"
            label={title}
            name={this.iconRight}
            glyph
            size="2.4rem"
            color="#6e6f71"
            onClick={takeTap(this.onClick)}
          />
        ) : (
          <tw-ionicon size="2.4rem" />
        )}
        <div class="below">
          {this.userLine && (
            <div class="user">
              <img src={this.imageUser ? this.imagePath : iconPath(this.iconUser)} alt="" />
              <span class="user-name">{this.user}</span>
            </div>
          )}
          {this.infoTag ? (
            this.renderTags()
          ) : (
            <div class={{ body: true, black: this.black }}>{this.body}</div>
          )}
        </div>
      </Row>
    );
  }
}
