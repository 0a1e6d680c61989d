import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { Row } from '../../core/row';
import { rowFor, SwipeButton } from '../../core/swipe-button';

/** A button under the card. */
export interface SlideItem {
  /** Any CSS colour. */
  color: string;
  /** An icon's file. */
  icon: string;
}

/** What stands in the card's corner. */
export interface TopRightElement {
  type: 'badge' | 'icon';
  /** A colour of `tw-badge`. */
  colorBadge?: string;
  /** The badge's. */
  text?: string;
  /** An icon's file. */
  icon?: string;
  /** It stands in the middle of a small card's height. */
  isVerticallyAligned?: boolean;
}

/** An event or an appointment in a list. A big card has a link, and a finger draws it off its buttons. */
@Component({
  tag: 'tw-event-card',
  styleUrls: [
    '../../core/measured.css',
    '../../core/row.css',
    '../../core/swipe-button.css',
    'tw-event-card.css',
  ],
  shadow: true,
})
export class TwEventCard {
  @Prop() isBig = true;
  /** "card" has round corners and a shadow, "fullWidth" has none. */
  @Prop() type = 'fullWidth';
  @Prop() isLeftBarPresent: boolean;
  @Prop() topText = '';
  @Prop() textTitle = '';
  /** Only a big card shows it, as the link and the buttons. */
  @Prop() firstSubtitle = '';
  @Prop() bottomLinkText = '';
  /** An icon's file. */
  @Prop() bottomLinkIcon = '';
  @Prop() slideItems: SlideItem[] = [];
  @Prop() topRightElement: TopRightElement;

  /** A tap on the card, but for its link and its corner. */
  @Event() clickedCard: EventEmitter<MouseEvent>;
  @Event() clickedLink: EventEmitter<MouseEvent>;
  @Event() clickedTopRightElement: EventEmitter<MouseEvent>;
  /** A tap on one of the buttons. */
  @Event() clickedButton: EventEmitter<{ event: MouseEvent; button: SlideItem }>;

  private renderTexts() {
    const { isBig, topText, textTitle, firstSubtitle, bottomLinkText } = this;
    const isAlone = given(textTitle) && ![topText, firstSubtitle, bottomLinkText].some(given);
    return (
      <div class={{ texts: true, alone: isAlone }}>
        {given(topText) && <div class="top">{topText}</div>}
        {given(textTitle) && (
          <button type="button">
            <span class={{ title: true, long: isBig && !given(firstSubtitle) }}>{textTitle}</span>
          </button>
        )}
        {isBig && given(firstSubtitle) && (
          <div class={{ subtitle: true, long: !given(bottomLinkText) }}>{firstSubtitle}</div>
        )}
        {isBig && given(bottomLinkText) && (
          <button type="button" class="link touch-target" onClick={takeTap(this.clickedLink)}>
            {given(this.bottomLinkIcon) && <Icon name={this.bottomLinkIcon} size="2.4rem" />}
            <span class="link-text">{bottomLinkText}</span>
          </button>
        )}
      </div>
    );
  }

  private renderCorner({ type, colorBadge, text, icon, isVerticallyAligned }: TopRightElement) {
    return (
      <button
        type="button"
        class={{ 'corner touch-target': true, middle: !this.isBig && !!isVerticallyAligned }}
        aria-label={firstGiven(text, this.textTitle)}
        onClick={takeTap(this.clickedTopRightElement)}
      >
        {type === 'badge' && <tw-badge badgeText={text} backgroundColor={colorBadge} isEllipsisActive />}
        {type === 'icon' && <Icon name={icon} size="2.2rem" />}
      </button>
    );
  }

  render() {
    const { isBig, topRightElement } = this;
    const buttons = (isBig && this.slideItems) || [];
    return (
      <tw-sliding
        class={{ rounded: this.type === 'card' }}
        style={{ '--tw-event-card-first-button-color': buttons[0]?.color ?? '' }}
        isVisibleOnOverflow
        noSliding={!isBig}
        ref={rowFor([this.topText, this.textTitle, this.firstSubtitle])}
      >
        <Row slot="slider" class={{ big: isBig }} onClick={(event) => this.clickedCard.emit(event)}>
          {this.isLeftBarPresent && <div class="bar" />}
          {this.renderTexts()}
          {given(topRightElement?.type) && this.renderCorner(topRightElement)}
        </Row>
        {buttons.map((button) => (
          <SwipeButton
            color={button.color}
            onClick={(event) => {
              event.stopPropagation();
              this.clickedButton.emit({ event, button });
            }}
          >
            <Icon name={button.icon} size="3.2rem" />
          </SwipeButton>
        ))}
      </tw-sliding>
    );
  }
}
