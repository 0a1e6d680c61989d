import { Event, h, Prop, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { given } from './given';

/** What cards share that lead somewhere: a badge and a link for it, and a tap anywhere else. */
export const linkedCard = <Base extends MixedInCtor>(base: Base) => {
  class LinkedCard extends base {
    /** Any colour that `tw-badge` knows. */
    @Prop() colorBadge: string;
    @Prop() linkText: string;
    @Prop() linkIcon: string;

    /** A tap on the card, but not on its badge or link. */
    @Event({ composed: false }) cardEvent: EventEmitter<MouseEvent>;
    /** A tap on the badge or the link. */
    @Event({ composed: false }) linkEvent: EventEmitter<MouseEvent>;

    readonly cardTapped = (event: MouseEvent): void => {
      this.cardEvent.emit(event);
    };

    readonly linkTapped = (event: MouseEvent): void => {
      event.stopPropagation();
      this.linkEvent.emit(event);
    };

    renderBadge(text: string | undefined, look: { badgeImage?: string; widthVersion?: string } = {}) {
      return (
        given(text) && (
          <button type="button" class="badge touch-target" onClick={this.linkTapped}>
            <tw-badge badgeText={text} backgroundColor={this.colorBadge} isEllipsisActive {...look} />
          </button>
        )
      );
    }

    renderLink(color?: string) {
      return (
        <tw-link-with-icon
          iconsize
          componentText={this.linkText}
          icon={this.linkIcon}
          colorText={color}
          colorIcon={color}
          onCheckEvent={({ detail }) => this.linkTapped(detail)}
          onTextEvent={({ detail }) => this.linkTapped(detail)}
        />
      );
    }
  }
  return LinkedCard;
};
