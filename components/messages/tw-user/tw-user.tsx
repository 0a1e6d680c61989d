import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { readMoment, writeMoment, writeRecent, yesterdayName } from '../../core/dates';
import { given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { Row } from '../../core/row';

/** What the row reads of a conversation; the page gets it back whole. */
export interface ChatUser {
  /** "prospect_chat", "sp_chat", "chat", "claim_update" or any other kind. */
  type: string;
  chatDate: string | number;
  numberOfMessagesNotSeen?: number;
  /** The last message. */
  body?: string;
  username?: string;
  name?: string;
  surname?: string;
  /** Only agents see these. */
  avatar?: string;
  nps?: number | string;
  level?: number | string;
  addressStreet?: string;
  addressNumber?: number | string;
  addressZipCode?: number | string;
  addressCity?: string;
  /** Only customers see these; the icon's name comes without ".svg". */
  icon?: string;
  salespointDescription?: string;
  agentUsername?: string;
}

type Field = number | string | undefined;

/** What was given of some fields; a missing one takes its separator with it. */
const join = (separator: string, ...fields: Field[]): string => fields.filter(given).join(separator);
const labelled = (label: string, field: Field): string => (given(field) ? `${label}: ${field}` : '');

/** A conversation in a list: with whom, its last message and when that came; a tap opens it. */
@Component({
  tag: 'tw-user',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', '../../core/count.css', 'tw-user.css'],
  shadow: true,
})
export class TwUser {
  /** An agent reads the list and sees customers, otherwise a customer does. */
  @Prop() appAgent = true;
  @Prop() lastMessage = false;
  @Prop() level = false;
  @Prop() street = false;
  @Prop() user: ChatUser;
  /** The language of the word for yesterday. */
  @Prop() locale = '';
  /** Names a customer by the user name. */
  @Prop() showPersonalUserInformation: boolean;

  @Event() eventOpenChat: EventEmitter<ChatUser>;

  private title(): string | undefined {
    const { type, username, name, surname, body, salespointDescription, agentUsername } = this.user;
    if (!this.appAgent) {
      return { sp_chat: salespointDescription, chat: agentUsername, claim_update: body }[type];
    }
    if (type === 'prospect_chat') return given(surname) ? join(', ', surname, name) : username;
    return this.showPersonalUserInformation ? username : join(' ', name, surname);
  }

  private date(): string {
    const date = readMoment(this.user.chatDate);
    if (!date) return '';
    const words = { today: writeMoment(date, 'HH:mm'), yesterday: yesterdayName(this.locale).toLowerCase() };
    return writeRecent(date, words, 'DD/MM/YY');
  }

  private renderPicture() {
    const { type, avatar, icon } = this.user;
    if (!this.appAgent) return given(icon) && <Icon name={icon} size="3.6rem" />;
    const picture = type === 'prospect_chat' ? iconPath('user-vizezevov.png') : avatar;
    return given(picture) && <Avatar picture={picture} />;
  }

  private renderTexts() {
    const { body, nps, level, addressStreet, addressNumber, addressZipCode, addressCity } = this.user;
    const facts = [
      this.level && join(', ', labelled('NPS', nps), labelled('Level', level)),
      this.street && join(', ', addressStreet, addressNumber, addressZipCode, addressCity),
    ];
    return (
      <button type="button" class="texts">
        <span class="name">{this.title()}</span>
        {this.lastMessage && <span class="message">{body}</span>}
        {this.appAgent && facts.map((fact) => fact && <span class="fact">{fact}</span>)}
      </button>
    );
  }

  render() {
    const { user } = this;
    if (!user) return null;
    const unseen = user.numberOfMessagesNotSeen;
    return (
      <Row padding onClick={() => this.eventOpenChat.emit(user)}>
        {this.renderPicture()}
        {this.renderTexts()}
        <div class="end">
          <span class="date">{this.date()}</span>
          {!!unseen && <span class="count">{unseen}</span>}
        </div>
      </Row>
    );
  }
}
