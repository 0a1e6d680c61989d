import { Component, Event, h, Mixin, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { readMoment, writeMoment } from '../../core/dates';
import { given } from '../../core/given';
import { Row } from '../../core/row';
import { taskMessage } from '../task-message';

/** A task or a notification in a list: whom it concerns, what is to do, of which kinds it is, and at what time. */
@Component({
  tag: 'tw-task-message',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-task-message.css'],
  shadow: true,
})
export class TwTaskMessage extends Mixin(taskMessage) {
  /** A tap anywhere on the message. */
  @Event({ composed: false }) cardClick: EventEmitter<MouseEvent>;

  private renderLeft() {
    if (this.isNotification) {
      return <div class="dot">{this.isUnread && <img src={this.profileImg} alt="" />}</div>;
    }
    const look = this.showImage ? this.avatarBgColor : 'plain';
    const letters = [...(this.initials ?? '')].slice(0, 2).join('');
    return this.showInitials ? (
      <Avatar class={`letters ${look}`} letters={letters} />
    ) : (
      <Avatar class={look} picture={this.profileImg} />
    );
  }

  render() {
    const moment = given(this.dateLabel) ? readMoment(this.dateLabel) : new Date();
    return (
      <Row
        padding={this.padding}
        class={{ notification: this.isNotification }}
        onClick={(event) => this.cardClick.emit(event)}
      >
        {this.renderLeft()}
        <div class="texts">
          <button type="button">
            <span class="title">{this.text}</span>
          </button>
          <div class="subtitle">{this.subtext}</div>
          <div class="chips">
            {this.taskTypeArray?.map(({ typeText, color }) => (
              <span class={`chip ${color}`}>{typeText}</span>
            ))}
          </div>
        </div>
        {this.showDateLabel && (
          <span class="time">{moment ? writeMoment(moment, 'HH:mm') : this.dateLabel}</span>
        )}
      </Row>
    );
  }
}
