import { Component, Event, h, Listen, Prop, type EventEmitter } from '@stencil/core';
import { readMoment, writeMoment } from '../../core/dates';
import { press } from '../../core/gestures';
import { firstGiven, given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { usersMarkup } from '../../core/markup';

/** What the balloon reads of a message; the page gets it back whole. */
export interface ChatMessage {
  /** An agent wrote it. */
  agent: boolean;
  /** "sp_chat", "prospect_chat" or any other kind of conversation. */
  chatType: string;
  type: 'message' | 'image' | 'file';
  username: string;
  /** The text, or a file's label; both may hold markup. */
  content: string;
  /** An image's caption; may hold markup. */
  description?: string;
  /** The address of the image that is shown. */
  thumbnail?: string;
  read: boolean;
  createdAt: string | number;
  /** The last of a run of messages: it has the avatar and the tail. */
  showAvatar?: boolean;
}

/** One message of a chat: on the right when it comes from the side of the one who reads, otherwise on the left. */
@Component({ tag: 'tw-messages-baloon', styleUrl: 'tw-messages-baloon.css', shadow: true })
export class TwMessagesBaloon {
  /** Whoever reads is on the agent's side. */
  @Prop() appAgent: boolean;
  @Prop() msg: ChatMessage;
  /** The prospect's, as the first name. */
  @Prop() surname = '';
  @Prop() name = '';
  /** Keeps room for an avatar beside the other side's messages. */
  @Prop() showAvatar = false;
  @Prop() avatar = '';
  @Prop() checkReadSvg = iconPath('check_read.svg');
  @Prop() checkUnreadSvg = iconPath('check_unread.svg');
  @Prop() fileSvg = iconPath('file.svg');
  /** The tails of the other side's balloon and of the own one. */
  @Prop() greyTrnglSvg = iconPath('triangle-baloon-agent.png');
  @Prop() whiteTrnglSvg = iconPath('triangle-baloon-user.png');

  @Event() eventDownloadFile: EventEmitter<ChatMessage>;
  @Event() longPress: EventEmitter<globalThis.Event>;

  private readonly hold = press((event) => this.longPress.emit(event));

  /** A page may raise the event itself, for instance by a key. */
  @Listen('press')
  pressed(event: globalThis.Event): void {
    this.longPress.emit(event);
  }

  private readonly download = (): void => {
    this.eventDownloadFile.emit(this.msg);
  };

  private authorName(isOwn: boolean): string {
    const { chatType, username } = this.msg;
    if (chatType === 'sp_chat') return isOwn === !!this.appAgent ? username : '';
    if (isOwn) return '';
    if (chatType !== 'prospect_chat' || !given(this.surname)) return username;
    return [this.surname, this.name].filter(given).join(' ');
  }

  private renderContent(isOwn: boolean) {
    const { type, content, description, thumbnail, chatType, agent } = this.msg;
    const text = { 'text markup': true, agents: chatType === 'sp_chat' ? agent : !isOwn };
    switch (type) {
      case 'image':
        return [
          <button type="button" class="image" onClick={this.download}>
            <img src={thumbnail} alt="thumbnail" />
          </button>,
          <div class={text} innerHTML={usersMarkup(description)} />,
        ];
      case 'file':
        return (
          <div class="file" onClick={this.download}>
            <button type="button" aria-labelledby="label">
              <img src={this.fileSvg} alt="" />
            </button>
            <div class="text markup" id="label" innerHTML={usersMarkup(content)} />
          </div>
        );
      case 'message':
        return <div class={text} innerHTML={usersMarkup(content)} />;
    }
  }

  render() {
    const { msg } = this;
    if (!msg) return null;
    const isOwn = !!msg.agent === !!this.appAgent;
    const author = this.authorName(isOwn);
    const sent = readMoment(msg.createdAt);
    return (
      <div class={{ line: true, own: isOwn, 'with-avatar': this.showAvatar }}>
        {!isOwn && this.showAvatar && (
          <img
            class={{ avatar: true, absent: !msg.showAvatar }}
            src={firstGiven(this.avatar, iconPath('default.jpg'))}
            alt=""
          />
        )}
        <div class="balloon" {...this.hold}>
          {given(author) && <div class="author">{author}</div>}
          {this.renderContent(isOwn)}
          <div class="status">
            {isOwn && <img src={msg.read ? this.checkReadSvg : this.checkUnreadSvg} alt="" />}
            {sent && <span>{writeMoment(sent, 'HH:mm')}</span>}
          </div>
          {isOwn && <img class="tail" src={this.whiteTrnglSvg} alt="" />}
          {!isOwn && msg.read && (
            <img class={{ tail: true, absent: !msg.showAvatar }} src={this.greyTrnglSvg} alt="" />
          )}
        </div>
      </div>
    );
  }
}
