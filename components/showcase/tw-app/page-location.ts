/** The address that a page of the showcase is opened with. */
export interface PageLocation {
  pathname: string;
  query: Record<string, string>;
}

export const currentLocation = (): PageLocation => ({
  pathname: location.pathname,
  query: Object.fromEntries(new URLSearchParams(location.search)),
});
