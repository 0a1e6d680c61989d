import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import type Swiper from 'swiper';
import { given } from '../../core/given';
import { Icon, IconButton } from '../../core/icon';
import { sized } from '../../core/size';
import { nextLabel, previousLabel, running } from '../../core/slides';
import { Bullets } from '../bullets';

/** One card. */
export interface MiniSelectableCardItem {
  topText: string;
  componentText: string;
  /** As it is shown. */
  price: string;
  subtitle?: string;
  /** The file of the picture. */
  image: string;
}

/** By the number of characters; what is longer is "long". */
const priceSizes = ['standard', 'standard', 'standard', 'standard', 'four', 'five'];

/** Prices to choose from, and a bubble below, in which the page tells more of the chosen one. */
@Component({
  tag: 'tw-mini-selectable-card',
  styleUrls: ['../bullets.css', 'tw-mini-selectable-card.css'],
  shadow: true,
})
export class TwMiniSelectableCard extends Mixin(sized) {
  @Prop() cardList: MiniSelectableCardItem[];
  @Prop() isBubbleFullWidth: boolean;
  /** The card that the page chooses. */
  @Prop() cardIndex = -1;

  /** The chosen card. */
  @State() index = 0;

  /** Each choice, whoever made it; the tap only where one did. */
  @Event() changedSelectionEvent: EventEmitter<{ index: number; event?: MouseEvent }>;

  private carousel?: Swiper;
  private cardsPerPage = 1;
  private readonly follow = running((carousel) => {
    this.carousel = carousel;
    // The first and the last card stand at the edges, the others in the middle.
    carousel.params.centeredSlidesBounds = true;
    carousel.on('update', () => carousel.slideTo(this.page(), 0, false));
    carousel.update();
    carousel.on('slideChangeTransitionStart', () => {
      this.stopBesideEnd(carousel);
      this.choose(carousel.activeIndex * this.cardsPerPage);
    });
  });

  componentDidLoad(): void {
    this.chooseGiven();
  }

  /** In a window of another size, what the page has chosen stays, and who has chosen otherwise starts again. */
  componentWillRender(): void {
    const cardsPerPage = this.isLarge() ? 3 : 1;
    if (cardsPerPage === this.cardsPerPage) return;
    this.cardsPerPage = cardsPerPage;
    if (this.index > 0 && this.index !== this.cardIndex) this.choose(0);
  }

  /** A page may answer each choice with a new list, and give the chosen card only after that. */
  @Watch('cardList')
  startAgain(): void {
    queueMicrotask(() => {
      const index = this.cardList?.[this.cardIndex] ? this.cardIndex : 0;
      if (index !== this.index) this.choose(index);
    });
  }

  @Watch('cardIndex')
  chooseGiven(): void {
    if (this.cardList?.[this.cardIndex]) this.choose(this.cardIndex);
  }

  /** The way from a card at the edge to the one beside it is short: a swipe would pass that by. */
  private stopBesideEnd(carousel: Swiper): void {
    const isAtEdge = this.index === 0 || this.index === carousel.slides.length - 1;
    const way = carousel.activeIndex - this.index;
    if (this.cardsPerPage === 1 && isAtEdge && Math.abs(way) === 2) {
      carousel.slideTo(this.index + way / 2, undefined, false);
    }
  }

  private page(): number {
    return Math.floor(this.index / this.cardsPerPage);
  }

  private choose(index: number, event?: MouseEvent): void {
    this.index = index;
    if (this.carousel?.activeIndex !== this.page()) this.carousel?.slideTo(this.page(), 100, false);
    this.changedSelectionEvent.emit(event ? { index, event } : { index });
  }

  private turn(pages: 1 | -1): void {
    const index = (this.page() + pages) * this.cardsPerPage;
    if (this.cardList?.[index]) this.choose(index);
  }

  private renderCard(card: MiniSelectableCardItem, index: number) {
    const isChosen = index === this.index;
    const size = priceSizes[card.price?.length ?? 0] ?? 'long';
    return (
      <div class={{ place: true, chosen: isChosen }}>
        <button
          type="button"
          class="mini"
          aria-current={isChosen ? 'true' : undefined}
          onClick={(event) => this.choose(index, event)}
        >
          <span class="top-text">{card.topText}</span>
          <span class="title">{card.componentText}</span>
          <span class="offer">
            <span class="texts">
              <span class={`price ${size}`}>{card.price}</span>
              {given(card.subtitle) && <span class="subtitle">{card.subtitle}</span>}
            </span>
            <Icon name={card.image} />
          </span>
        </button>
      </div>
    );
  }

  private renderArrow(side: 'left' | 'right', picture: string, label: string, pages: 1 | -1) {
    return (
      <IconButton
        class={`arrow ${side}`}
        name={picture}
        size="2.4rem"
        label={label}
        onClick={() => this.turn(pages)}
      />
    );
  }

  private renderCarousel(cards: MiniSelectableCardItem[]) {
    const size = this.cardsPerPage;
    const isPaged = size > 1;
    const pages = Array.from({ length: Math.ceil(cards.length / size) }, (_, page) => page);
    return (
      <tw-swiper-picker
        class={{ paged: isPaged }}
        slidesNumber={pages.length}
        slidesPerView={isPaged ? 1 : 1.8}
        centeredSlides={!isPaged}
        ref={this.follow}
      >
        {pages.map((page) => (
          <div slot={`slides-${page}`} class="prices">
            {cards
              .slice(page * size, (page + 1) * size)
              .map((card, place) => this.renderCard(card, page * size + place))}
            {isPaged && page > 0 && this.renderArrow('left', 'chevron-left-new', previousLabel(), -1)}
            {isPaged && page < pages.length - 1 && this.renderArrow('right', 'chevron-right', nextLabel(), 1)}
          </div>
        ))}
      </tw-swiper-picker>
    );
  }

  render() {
    const cards = this.cardList ?? [];
    const isCarousel = cards.length > 2;
    return [
      isCarousel ? (
        this.renderCarousel(cards)
      ) : (
        <div class="pair">{cards.map((card, index) => this.renderCard(card, index))}</div>
      ),
      <div class={{ bubble: true, 'with-margin': !this.isBubbleFullWidth }}>
        <slot name="bubble-container" />
      </div>,
      isCarousel && (
        <Bullets
          count={Math.ceil(cards.length / this.cardsPerPage)}
          active={this.page()}
          // The tap counts as one on a card only where each card has its dot.
          onTap={(page, event) =>
            this.cardsPerPage === 1 ? this.choose(page, event) : this.choose(page * this.cardsPerPage)
          }
        />
      ),
    ];
  }
}
