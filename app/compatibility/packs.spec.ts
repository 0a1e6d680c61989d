import { missingPacks } from './packs';

const modern = {
  ...{ Object, Array, String, WeakMap, URL, Element, NodeList },
  customElements: {},
  fetch: () => undefined,
  CSS: { supports: () => true },
};

describe('compatibility packs', () => {
  it.each([
    ['nothing is missing', {}, 0],
    ['no custom elements', { customElements: undefined }, 1],
    ['elements without closest()', { Element: { prototype: { matches() {}, remove() {} } } }, 1],
    ['no fetch', { fetch: undefined }, 1],
    [
      'URLs that lose an escape',
      {
        URL: class {
          href = 'http://a/c d';
          searchParams = {};
        },
      },
      1,
    ],
    ['URLs that throw', { URL: undefined }, 1],
    ['no style engine to ask', { CSS: undefined }, 1],
    [
      'no style variables, nor custom elements',
      { CSS: { supports: () => false }, customElements: undefined },
      2,
    ],
  ])('%s', (_, replaced, packs) => {
    expect(missingPacks({ ...modern, ...replaced } as unknown as Window).length).toBe(packs);
  });
});
