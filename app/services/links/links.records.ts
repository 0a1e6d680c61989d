import type { Sparse } from '../sparse.ts';

export type LinkEntry = Sparse<{
  /** "url" followed by the link's name. */
  key: string;
  value: string;
}>;

export interface LinksResponse {
  links: LinkEntry[];
}

export interface SignedLinkRequest {
  url: string;
  token: string;
}

export interface SignedLinkResponse {
  urlWithToken: string;
}

export interface BannersRequest {
  userType: 'APC' | 'MEDIADOR';
  mediatorCode: string;
}

export type Banner = Sparse<{
  image: string;
  link: string;
}>;

export interface BannersResponse {
  bannerImagesUrl: Banner[] | null;
}

export type QuoteId = 'HEALTH' | 'PROTECT' | 'RISK' | 'ACCIDEN';

export interface EnabledQuotesResponse {
  enabledQuotesList: QuoteId[];
}
