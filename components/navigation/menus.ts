import { given } from '../core/given';

/** A tap on an entry of one of the bottom bar's menus. */
export interface MenuItemClick<Item> {
  event: MouseEvent;
  item: Item;
  index: number;
}

/** The agent whom a menu is about. */
export interface AgentInfo {
  /** The picture's own address; without it the initials are shown. */
  image?: string;
  name?: string;
  surname?: string;
  description?: string;
}

/** A card of the "more" menu: what its `tw-multiple-card` shows. */
export interface MoreMenuCard {
  cardType?: string;
  image?: string;
  imageType?: string;
  title: string;
  subtitle?: string;
  subtitleColor?: string;
  additionalIcon?: string;
  additionalIconType?: string;
  additionalIconColor?: string;
  /** What the menu shows after a tap on the card. */
  cardItems?: MoreMenuCard[];
}

export const namesOf = (agent: AgentInfo | undefined): string[] =>
  [agent?.name, agent?.surname].filter(given);

/** The cards behind a card; none when it stands for itself. */
export function cardsBehind(card: MoreMenuCard | undefined): MoreMenuCard[] | undefined {
  return card?.cardItems?.length ? card.cardItems : undefined;
}

/** Whether a menu is placed within its target, or else, as in the body, within the window, however the page is scrolled. */
export function standsWithin(target: HTMLElement | undefined): boolean {
  return !!target && target !== document.body && getComputedStyle(target).position !== 'static';
}
