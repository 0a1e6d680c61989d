import { Event, h, Prop, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { given } from '../core/given';

/** What the cards of an offer share: a badge and a link that lead to it, and a tap anywhere else. */
export const offer = <Base extends MixedInCtor>(base: Base) => {
  class Offer extends base {
    /** Any colour that `tw-badge` knows. */
    @Prop() colorBadge: string;
    @Prop() linkText: string;
    @Prop() linkIcon: string;
    @Prop() isBoxShadowOnHoverPresent: boolean;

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

    renderBadge(text: string | undefined) {
      return (
        given(text) && (
          <button type="button" class="badge touch-target" onClick={this.linkTapped}>
            <tw-badge
              badgeText={text}
              widthVersion="auto"
              backgroundColor={this.colorBadge}
              isEllipsisActive
            />
          </button>
        )
      );
    }

    renderLink() {
      return (
        <tw-link-with-icon
          iconsize
          componentText={this.linkText}
          icon={this.linkIcon}
          onCheckEvent={({ detail }) => this.linkTapped(detail)}
          onTextEvent={({ detail }) => this.linkTapped(detail)}
        />
      );
    }
  }
  return Offer;
};
