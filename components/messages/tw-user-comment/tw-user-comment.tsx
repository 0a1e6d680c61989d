import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { readMoment, recentDays, writeRecent } from '../../core/dates';
import { given } from '../../core/given';
import { Row } from '../../core/row';

/** A comment of a discussion, with the one that it answers and a link to reply. */
@Component({
  tag: 'tw-user-comment',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-user-comment.css'],
  shadow: true,
})
export class TwUserComment {
  @Prop() userName: string;
  @Prop() userComment: string;
  @Prop() commentDate: string;
  @Prop() commentDateActive: boolean;
  /** For days other than today and yesterday; without it the date is shown as it came. */
  @Prop() dateFormat = 'dd MMM hh:mm';
  /** The language of the names in that format. */
  @Prop() languageDate = 'en';
  @Prop() dateText = recentDays;
  /** The author's picture, by its own address like `replyIcon`. */
  @Prop() profileIcon: string;
  @Prop() profileIconActive: boolean;
  /** Shows the comment that this one answers. */
  @Prop() replyActive: boolean;
  @Prop() replyComment: string;
  @Prop() replyIcon: string;
  @Prop() replyIconActive: boolean;
  /** The text of the link. */
  @Prop() reply: string;
  @Prop() padding: boolean;

  @Event() profileIconClicked: EventEmitter<MouseEvent>;
  @Event() replyClicked: EventEmitter<MouseEvent>;

  private date(): string {
    const date = given(this.dateFormat) ? readMoment(this.commentDate) : undefined;
    return date ? writeRecent(date, this.dateText, this.dateFormat, this.languageDate) : this.commentDate;
  }

  render() {
    return (
      <Row alignTop class={{ 'with-space': this.padding }}>
        {this.profileIconActive && (
          <Avatar
            picture={this.profileIcon}
            label={this.userName}
            onClick={(event) => this.profileIconClicked.emit(event)}
          />
        )}
        <div class="texts">
          <div class="head">
            <span class="name">{this.userName}</span>
            {this.commentDateActive && <span class="date">{this.date()}</span>}
          </div>
          {this.replyActive && (
            <div class="answered">
              {this.replyIconActive && <Avatar class="small" picture={this.replyIcon} />}
              <span class="answered-text">{this.replyComment}</span>
            </div>
          )}
          <div class="comment">{this.userComment}</div>
          {given(this.reply) && (
            <button
              type="button"
              class="reply touch-target"
              onClick={(event) => this.replyClicked.emit(event)}
            >
              <span class="reply-text">{this.reply}</span>
            </button>
          )}
        </div>
      </Row>
    );
  }
}
