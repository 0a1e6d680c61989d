import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { cssPicture } from '../../core/addresses';
import { arriving } from '../../core/arriving';
import { given } from '../../core/given';
import { TextLink } from '../../core/linked-text';
import { passOn } from '../../core/pass-on';
import type {
  QuickActionAgent,
  QuickActionCta,
} from '../../navigation/tw-quick-action-bar/tw-quick-action-bar';
import type { ClosedCard, SelectableCardInput } from '../tw-card-swiper/tw-card-swiper';

/** One piece of a subtitle, of which some can be tapped. */
export interface HeroSubtitleSegment {
  text: string;
  isClickable?: boolean;
  /** Where the tap leads, without "https://". */
  url?: string;
}

/** The banner of a page: what it is about, cards to leaf through, and quick actions over its lower edge. */
@Component({
  tag: 'tw-hero-header-3',
  styleUrls: ['../../core/arriving.css', 'tw-hero-header-3.css'],
  shadow: true,
})
export class TwHeroHeader3 extends Mixin(arriving) {
  @Prop() titleHeader = '';
  @Prop() subTitle: string | HeroSubtitleSegment[] = [];
  /** A picture's own address, like that of the loyalty programme. */
  @Prop() backgroundImage = '';
  /** A card that the user closes leaves the page's own list, too. */
  @Prop({ mutable: true }) cardInput: SelectableCardInput[] = [];
  @Prop() ctas: QuickActionCta[] = [];
  @Prop() agents: QuickActionAgent[] = [];
  /** The cards shimmer while they load. */
  @Prop() isCardAnimationPresent = false;
  @Prop() isSubtitleAnimationPresent = false;
  @Prop() isCtaAnimationPresent = false;
  @Prop() isAgentAnimationPresent = false;
  /** Two tiles of the loyalty programme stand in place of the cards. */
  @Prop() isLoyaltyConfiguration = false;
  /** Stands in place of a missing title. */
  @Prop() imageLoyaltyConfiguration = '';

  @Event() clickedCta: EventEmitter<number | string>;
  @Event() clickedAgent: EventEmitter<number | string>;
  @Event() clickedText: EventEmitter<{ event: MouseEvent; text: HeroSubtitleSegment }>;
  @Event() cardEvent: EventEmitter<SelectableCardInput>;
  /** A tap on a card's link or badge. */
  @Event() linkEvent: EventEmitter<SelectableCardInput>;
  /** The card is gone already. */
  @Event() closeEvent: EventEmitter<ClosedCard>;

  private close(closed: ClosedCard): void {
    const index = this.cardInput.findIndex(({ id }) => id === closed.cardId);
    if (index >= 0) this.cardInput.splice(index, 1);
    this.cardInput = [...this.cardInput];
    this.closeEvent.emit(closed);
  }

  private renderSegment(segment: HeroSubtitleSegment) {
    if (!segment.isClickable) return <span>{segment.text}</span>;
    return (
      <TextLink
        url={given(segment.url) ? `https://${segment.url}` : ''}
        onClick={(event) => this.clickedText.emit({ event, text: segment })}
      >
        {segment.text}
      </TextLink>
    );
  }

  private renderTitles() {
    const { titleHeader, subTitle } = this;
    const segments =
      typeof subTitle === 'string' ? subTitle : subTitle?.map((part) => this.renderSegment(part));
    return (
      <div class="titles">
        {this.isLoyaltyConfiguration && !given(titleHeader) && given(this.imageLoyaltyConfiguration) && (
          <img src={this.imageLoyaltyConfiguration} alt="" />
        )}
        {this.renderArriving(
          'for-title',
          given(titleHeader) && <h1 class="title">{titleHeader}</h1>,
          <tw-label-skeleton class="title-skeleton" />,
        )}
        {this.renderArriving(
          'for-subtitle',
          subTitle?.length > 0 && <div class="subtitle">{segments}</div>,
          this.isSubtitleAnimationPresent && <tw-label-skeleton class="subtitle-skeleton" />,
        )}
      </div>
    );
  }

  private renderTiles() {
    return (
      <div class="tiles">
        <tw-loyalty-button isLoyaltyConfiguration titleText="Your Rubies" secondaryText="9.730" />
        <tw-loyalty-button isLoyaltyConfiguration titleText="Your Discounts" secondaryText="140€" />
      </div>
    );
  }

  private renderCards() {
    return (
      <tw-card-swiper
        slidesInput={this.cardInput}
        onCardEvent={passOn(this.cardEvent)}
        onLinkEvent={passOn(this.linkEvent)}
        onCloseEvent={({ detail }) => this.close(detail)}
      />
    );
  }

  render() {
    const hasCards = this.cardInput?.length > 0;
    const hasBar = this.ctas?.length > 0 || this.isCtaAnimationPresent;
    const isLoyalty = this.isLoyaltyConfiguration;
    return (
      <header class={{ loyalty: isLoyalty, 'with-cards': hasCards && !isLoyalty, 'with-bar': hasBar }}>
        <div class="picture" style={{ backgroundImage: cssPicture(this.backgroundImage) }} />
        <div class={{ area: true, steady: this.isCardAnimationPresent }}>
          {this.renderTitles()}
          {this.renderArriving(
            'for-cards',
            isLoyalty ? this.renderTiles() : hasCards && this.renderCards(),
            this.isCardAnimationPresent && (
              <div class="card-skeletons">
                <tw-selectable-card-skeleton />
                <tw-selectable-card-skeleton />
              </div>
            ),
          )}
        </div>
        {hasBar && (
          <div class="quick-actions">
            <tw-quick-action-bar
              ctas={this.ctas}
              agents={this.agents}
              isLazyLoadingActive={this.isLazyLoadingActive}
              isCtaAnimationPresent={this.isCtaAnimationPresent}
              isAgentAnimationPresent={this.isAgentAnimationPresent}
              onClickedCta={passOn(this.clickedCta)}
              onClickedAgent={passOn(this.clickedAgent)}
            />
          </div>
        )}
      </header>
    );
  }
}
