import { Component, Event, h, Method, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { given } from '../../core/given';
import { sheet } from '../../core/sheet';
import { cardsBehind, standsWithin, type MenuItemClick, type MoreMenuCard } from '../menus';

export interface MoreMenuListItem {
  title: string;
}

export interface MoreMenu {
  /** "title" for a way back with `headerTitle`, or else the logo. */
  firstLevelHeaderType?: string;
  headerTitle?: string;
  /** The picture's own address. */
  headerLogoImageSrc?: string;
  /** "cardTitle" for a way back with the chosen card's title, or else with `backText`. */
  secondLevelHeaderType?: string;
  backText?: string;
  /** The first level covers the bar too. */
  openFirstLevelWithFullHeight?: boolean;
  /** So does the second level, unless this is false. */
  openSecondLevelWithFullHeight?: boolean;
  cardItems?: MoreMenuCard[];
  /** Stand below the cards of the first level. */
  listItems?: MoreMenuListItem[];
}

export interface MenuCardClick {
  event: MouseEvent;
  item: MoreMenuCard;
  index: number;
  fromLevelDepth: 0 | 1;
  /** The place of the card whose own cards are shown; -1 on the first level. */
  parentIndex: number;
}

export type MenuNavigation =
  | { navigationDirection: 'forward'; selectedCard: MoreMenuCard; index: number }
  | { navigationDirection: 'back'; fromLevelDepth: 0 | 1 };

/** The menu with everything that has no button in the bottom bar, which opens it. Some cards have cards of their own. */
@Component({
  tag: 'tw-more-menu-modal',
  styleUrls: ['../menus.css', 'tw-more-menu-modal.css'],
  shadow: true,
})
export class TwMoreMenuModal extends Mixin(sheet) {
  /** Where the menu stands while it is open; the document's body unless given. */
  @Prop() targetElement: HTMLElement;
  /** Leaves room for the bar's round button, which rises above the bar. */
  @Prop() asOneAgentButton = false;
  @Prop() moreMenu: MoreMenu;

  /** The first-level card whose own cards are shown; -1 for the first level itself. */
  @State() selectedMenuCardItemIndex = -1;

  @Event({ composed: false }) cardItemClick: EventEmitter<MenuCardClick>;
  /** The card's place among those shown. */
  @Event({ composed: false }) newsCardDeleteClick: EventEmitter<number>;
  @Event({ composed: false }) navigationChange: EventEmitter<MenuNavigation>;
  @Event({ composed: false }) listItemClick: EventEmitter<MenuItemClick<MoreMenuListItem>>;

  private panel?: HTMLElement;

  /** Shows the cards of a first-level card; the first level when it has none. */
  @Method()
  async selectCard(index: number): Promise<void> {
    this.selectedMenuCardItemIndex = cardsBehind(this.moreMenu?.cardItems?.[index]) ? index : -1;
  }

  private chosenCard(): MoreMenuCard | undefined {
    const card = this.moreMenu?.cardItems?.[this.selectedMenuCardItemIndex];
    return cardsBehind(card) && card;
  }

  private shownCards(): MoreMenuCard[] {
    return this.chosenCard()?.cardItems ?? this.moreMenu?.cardItems ?? [];
  }

  override leave(): void {
    const fromLevelDepth = this.chosenCard() ? 1 : 0;
    this.show(-1);
    this.navigationChange.emit({ navigationDirection: 'back', fromLevelDepth });
  }

  private choose(event: MouseEvent, item: MoreMenuCard): void {
    const index = this.shownCards().indexOf(item);
    // A second tap, before the other level is drawn.
    if (index < 0) return;
    const isFirstLevel = !this.chosenCard();
    this.cardItemClick.emit({
      event,
      item,
      index,
      fromLevelDepth: isFirstLevel ? 0 : 1,
      parentIndex: isFirstLevel ? -1 : this.selectedMenuCardItemIndex,
    });
    if (!cardsBehind(item)) return;
    if (isFirstLevel) this.show(index);
    this.navigationChange.emit({ navigationDirection: 'forward', selectedCard: item, index });
  }

  private closeNews(card: MoreMenuCard): void {
    const index = this.shownCards().indexOf(card);
    if (index >= 0) this.newsCardDeleteClick.emit(index);
  }

  /** What was tapped goes away, and with it the focus. */
  private show(level: number): void {
    this.selectedMenuCardItemIndex = level;
    this.panel?.scrollTo({ top: 0, behavior: 'instant' });
    this.modal?.focus({ preventScroll: true });
  }

  private renderHeader(chosen: MoreMenuCard | undefined) {
    const { firstLevelHeaderType, headerTitle, headerLogoImageSrc, secondLevelHeaderType, backText } =
      this.moreMenu ?? {};
    if (!chosen && firstLevelHeaderType !== 'title') {
      return given(headerLogoImageSrc) && <img class="logo" src={headerLogoImageSrc} alt="" />;
    }
    const isCentred = !chosen || secondLevelHeaderType === 'cardTitle';
    const text = !chosen ? headerTitle : isCentred ? chosen.title : backText;
    return (
      given(text) && (
        <button type="button" class={{ back: true, centred: isCentred }} onClick={() => this.leave()}>
          <tw-ionicon
            name="ios-arrow-back"
            size="2rem"
            color="var(--tw-bottom-bar-more-menu-header-title-color)"
          />
          <span class="header-text">{text}</span>
        </button>
      )
    );
  }

  private readonly renderCard = (card: MoreMenuCard) => {
    const now = current(() => this.shownCards(), 'title');
    return (
      <tw-multiple-card
        class={{ news: card.cardType === 'news' }}
        padding
        cardType={cardsBehind(card) ? 'multiple' : card.cardType}
        imageSrc={card.image}
        imageType={card.imageType}
        componentTitle={card.title}
        componentSubtitle={card.subtitle}
        subtitleColor={card.subtitleColor}
        additionalIcon={card.additionalIcon}
        additionalIconType={card.additionalIconType}
        additionalIconColor={card.additionalIconColor}
        onCardClick={({ detail }) => this.choose(detail, now(card))}
        onDeleteNewsCardClick={() => this.closeNews(now(card))}
      />
    );
  };

  private readonly renderListItem = (item: MoreMenuListItem, index: number) => [
    <tw-list-item-black-title-1
      firstTitle={item.title}
      padding
      icon="chevron-right-new"
      onClick={(event: MouseEvent) => this.listItemClick.emit({ event, item, index })}
    />,
    <tw-divider hrShow fullWidth />,
  ];

  render() {
    const { openFirstLevelWithFullHeight, openSecondLevelWithFullHeight, listItems } = this.moreMenu ?? {};
    const chosen = this.chosenCard();
    const isFull = chosen ? openSecondLevelWithFullHeight !== false : !!openFirstLevelWithFullHeight;
    return (
      <tw-modal
        ref={this.holdModal}
        targetElement={this.targetElement}
        class={{ 'full-height': isFull, within: standsWithin(this.targetElement) }}
      >
        <div class="panel" ref={(panel) => (this.panel = panel)}>
          <div class={{ content: true, 'above-button': this.asOneAgentButton }}>
            {this.renderHeader(chosen)}
            <div class="cards">{this.shownCards().map(this.renderCard)}</div>
            {!chosen && listItems?.map(this.renderListItem)}
          </div>
        </div>
      </tw-modal>
    );
  }
}
