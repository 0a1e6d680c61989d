import { h, Prop, type MixedInCtor } from '@stencil/core';
import { readMoment, recentDays, writeRecent } from '../core/dates';
import { firstGiven, given } from '../core/given';

/** What the cards of an article share: its texts, its date and the link to it. */
export const article = <Base extends MixedInCtor>(base: Base) => {
  class Article extends base {
    /** A picture's own address, like all pictures here. */
    @Prop() imageCard: string;
    @Prop() textLeft: string;
    /** The date. */
    @Prop() textRight: string;
    /** Such as "DD/MM/YYYY"; without it the date shows as it is. */
    @Prop() dateFormat = '';
    @Prop() locale = 'en';
    @Prop() dateText = recentDays;
    @Prop() text: string;
    /** Turned by a tap. */
    @Prop({ mutable: true }) isMarked: boolean;
    @Prop() padding: boolean;
    /** The link shows with its icon only. */
    @Prop() textLink: string;
    @Prop() iconLink: string;
    @Prop() paddingIconLink: boolean;
    /** The link stands on a colour. */
    @Prop() background: boolean;
    /** The link is large. */
    @Prop() iconsize: boolean;

    writeDate(): string {
      const date = given(this.dateFormat) ? readMoment(this.textRight) : undefined;
      if (!date) return firstGiven(this.textRight);
      return writeRecent(date, this.dateText, this.dateFormat, this.locale);
    }

    hasLink(): boolean {
      return given(this.textLink) && given(this.iconLink);
    }

    renderLink(tapped: (event: CustomEvent<MouseEvent>) => void) {
      return (
        <tw-link-with-icon
          componentText={this.textLink}
          icon={this.iconLink}
          padding={this.paddingIconLink}
          background={this.background}
          iconsize={this.iconsize}
          onCheckEvent={tapped}
          onTextEvent={tapped}
        />
      );
    }
  }
  return Article;
};
