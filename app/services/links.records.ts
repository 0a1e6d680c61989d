export interface LinkEntry {
  /** "url" followed by the link's name. */
  key: string;
  value: string;
}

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

export interface Banner {
  image: string;
  link: string;
}

export interface BannersResponse {
  bannerImagesUrl: Banner[];
}

export type QuoteId = 'HEALTH' | 'PROTECT' | 'RISK' | 'ACCIDEN';

export interface EnabledQuotesResponse {
  enabledQuotesList: QuoteId[];
}
