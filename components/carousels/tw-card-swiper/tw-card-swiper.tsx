import { Component, Event, getElement, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { breakpoints, currentSizeClass, type SizeClass, type Subscription } from '../../core/breakpoints';
import { IconButton } from '../../core/icon';
import { sized } from '../../core/size';
import { nextLabel, previousLabel } from '../../core/slides';
import { Bullets } from '../bullets';

/** One card; the page gets it back whole, with whatever else it holds. */
export interface SelectableCardInput {
  /** No other card has it. */
  id: unknown;
  title: string;
  subtitle: string;
  subtitle2?: string;
  /** The name of the picture, or its address. */
  image: string;
  badgeInput?: { badgeTitle: string; colorBadge: string; status: boolean };
  linkInput?: { iconLink: string; textLink: string };
  isCarouselCard?: boolean;
  isthreeLineConfiguration?: boolean;
  coloredBackground?: boolean;
  leftIconColor?: string;
  hideCloseIcon?: boolean;
}

export interface ClosedCard {
  event: MouseEvent;
  cardId: unknown;
}

const small: SizeClass[] = ['S', 'M'];

/** How many cards of a small window are in sight: the next one shows its edge. */
function cardsInSight(width: number): number {
  if (width > 590) return 2;
  return width > 490 ? 1.7 : Math.max(1, (width - 320) / 295 + 1);
}

/** Cards to leaf through: one after the other in a small window, in a large one with the next ones behind the first. */
@Component({
  tag: 'tw-card-swiper',
  styleUrls: ['../../core/measured.css', '../bullets.css', 'tw-card-swiper.css'],
  shadow: true,
})
export class TwCardSwiper extends Mixin(sized) {
  @Prop() slidesInput: SelectableCardInput[] = [];

  /** The card in front in a large window. */
  @State() currentIndex = 0;
  @State() slidePerView: number;

  @Event({ composed: false }) cardEvent: EventEmitter<SelectableCardInput>;
  /** A tap on a card's link or badge. */
  @Event({ composed: false }) linkEvent: EventEmitter<SelectableCardInput>;
  /** The card stays until the page takes it out of its list. */
  @Event({ composed: false }) closeEvent: EventEmitter<ClosedCard>;

  private widths?: Subscription;

  override connectedCallback(): void {
    super.connectedCallback();
    this.measure();
    this.widths = breakpoints.fullResize$.subscribe(() => this.measure());
  }

  override disconnectedCallback(): void {
    super.disconnectedCallback();
    this.widths?.unsubscribe();
  }

  @Watch('slidesInput')
  stayInList(): void {
    this.show(this.currentIndex);
  }

  private measure(): void {
    this.slidePerView = cardsInSight(window.innerWidth);
    if (currentSizeClass() === 'M') this.currentIndex = 0;
  }

  private cards(): SelectableCardInput[] {
    return this.slidesInput ?? [];
  }

  private show(index: number): void {
    this.currentIndex = Math.max(0, Math.min(index, this.cards().length - 1));
  }

  private renderCard(card: SelectableCardInput, slot?: string) {
    const { badgeInput, linkInput } = card;
    return (
      <tw-selectable-card
        key={slot && String(card.id)}
        slot={slot}
        componentText={card.title}
        subtitle={card.subtitle}
        subtitle2={card.subtitle2}
        image={card.image}
        badgeTitle={badgeInput?.badgeTitle}
        colorBadge={badgeInput?.colorBadge}
        status={badgeInput?.status}
        linkIcon={linkInput?.iconLink}
        linkText={linkInput?.textLink}
        isCarouselCard={card.isCarouselCard}
        isThreelineConfiguration={card.isthreeLineConfiguration}
        coloredBackground={card.coloredBackground}
        leftIconColor={card.leftIconColor}
        hideCloseIcon={card.hideCloseIcon}
        cardActive
        onCardEvent={() => this.cardEvent.emit(card)}
        onLinkEvent={() => this.linkEvent.emit(card)}
        onCloseEvent={({ detail }) => this.closeEvent.emit({ event: detail, cardId: card.id })}
      />
    );
  }

  private turn(step: 1 | -1): void {
    this.show(this.currentIndex + step);
  }

  private renderArrow(name: string, label: string, step: 1 | -1) {
    return (
      <IconButton
        class={`${name} arrow touch-target`}
        name={`ios-arrow-${name}`}
        glyph
        size="24px"
        color="#FFFFFF"
        label={label}
        onClick={() => this.turn(step)}
      />
    );
  }

  private renderCoverflow(cards: SelectableCardInput[]) {
    const current = this.currentIndex;
    const last = cards.length - 1;
    const part = (selector: string) => getElement(this).shadowRoot!.querySelector<HTMLElement>(selector);
    // A focused arrow goes with its card. The next card's takes over, or at an end the dot, which turns nothing back.
    const arrow = ['.back', '.forward'].find((name) => part(`${name}:focus`));
    const follow = () => arrow && part(`${arrow}, .bullet.active`)?.focus({ preventScroll: true });
    return [
      <div class="coverflow" ref={follow}>
        {current > 0 && <div class="zone before" onClick={() => this.turn(-1)} />}
        {current < last && <div class="zone after" onClick={() => this.turn(1)} />}
        {cards.map((card, index) => (
          <div
            key={String(card.id)}
            class={{
              slide: true,
              before: index === current - 1,
              after: index === current + 1,
              hidden: Math.abs(index - current) > 1,
            }}
            inert={index !== current}
          >
            {this.renderCard(card)}
            {index === current && index > 0 && this.renderArrow('back', previousLabel(), -1)}
            {index === current && index < last && this.renderArrow('forward', nextLabel(), 1)}
          </div>
        ))}
      </div>,
      <Bullets count={cards.length} active={current} onTap={(index) => this.show(index)} />,
    ];
  }

  render() {
    const cards = this.cards();
    if (!cards.length) return null;
    return [
      this.isLarge() && this.renderCoverflow(cards),
      // Stays in a large window too, and keeps its place meanwhile.
      <tw-responsive breakpoints={small}>
        <tw-swiper
          slidesNumber={cards.length}
          slidesPerView={cards.length === 1 ? 1 : this.slidePerView}
          centeredSlides
          enablePagination
        >
          {cards.map((card, index) => this.renderCard(card, `slides-${index}`))}
        </tw-swiper>
      </tw-responsive>,
    ];
  }
}
