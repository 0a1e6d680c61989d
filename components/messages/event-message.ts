import { Prop, type MixedInCtor } from '@stencil/core';
import { recentDays } from '../core/dates';

/** What an event's message and its swipe row take alike. */
export const eventMessage = <Base extends MixedInCtor>(base: Base) => {
  class EventMessage extends base {
    @Prop({ attribute: 'title' }) componentTitle: string;
    /** Wins over the title. */
    @Prop() componentText: string;
    /** Accepted and not used. */
    @Prop() isRedTitle: boolean;
    /** Stands above a notification's title. */
    @Prop() primaryTitle: string;
    @Prop() body: string;
    /** The body is black instead of grey. */
    @Prop() black = false;
    @Prop() padding: boolean;

    /** A standard date or "DD/MM/YYYY HH:mm"; without one it is now. */
    @Prop() date: string;
    @Prop() dateText = recentDays;
    /** How dates before yesterday are written, and in which language. */
    @Prop() dateFormat = 'DD/MM/Y';
    @Prop() locale = 'en';

    /** Its body is whole, and a dot marks it until it is read. */
    @Prop() isNotification: boolean;
    @Prop() isUnread: boolean;
    @Prop() isImportant: boolean;
    /** The address of a notification's dot. */
    @Prop() redDot: string;
    /** Shows `leftIcon` in place of the dot, where the message is no notification. */
    @Prop() leftIconActive: boolean;
    @Prop() leftIcon: string;

    @Prop() isIcon: boolean;
    @Prop() icon: string;
    /** The glyph at the end. */
    @Prop() iconRight: string;

    /** Shows `user` with a picture: that of the address `imagePath`, or else the icon `iconUser`. */
    @Prop() userLine: boolean;
    @Prop() user: string;
    @Prop() imageUser: boolean;
    @Prop() imagePath = '';
    @Prop() iconUser: string;
  }
  return EventMessage;
};
