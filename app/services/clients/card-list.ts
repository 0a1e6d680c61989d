import { HandOverKey } from '../screens/hand-over.service';

/** One policy, claim or receipt of a client, as it is shown. Links are whole addresses; an empty one opens nothing. */
export interface GeneralCard {
  /** A file in assets/img/icons; empty for none. */
  icon: string;
  title: string;
  titleId: string;
  chips: CardChip[];
  tap: CardTap | null;
  lineData: CardLine[];
  /** False shows the row that leads to `buttonLink`. */
  cardClick: boolean;
  buttonLinkText: string | null;
  buttonLink: string | null;
  /** Where the card's arrow leads. */
  link: string;
  showDownloadButton: boolean;
  downloadLinkText: string | null;
  downloadLink: string | null;
  clickDownloadFile?: () => void;
}

export interface CardChip {
  /** "white", "gold", "green", "orange" or "blue". */
  color: string;
  text: string;
}

/** A rate in percent, with what it is the rate of. */
export interface CardTap {
  tap: number;
  status: string;
}

export interface CardLine {
  tag: string;
  text: string;
}

export interface CardSegment {
  title: string;
  /** Stands in the place of missing cards. */
  pageVoid: string;
  generalCard: GeneralCard[];
}

/** The cards of one screen, in segments of which the first is shown first. */
export interface CardListModel {
  title: string;
  /** By which analytics calls the screen. */
  key: 'polices' | 'claims';
  documentation: { url: string; linkText: string } | null;
  segments: Record<string, CardSegment>;
}

export const CARD_LIST = new HandOverKey<CardListModel>();
