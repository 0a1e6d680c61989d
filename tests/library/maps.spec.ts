import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const standIn = '/showcase/stand-ins/maps.js';
const madrid = { lat: 40.42, lng: -3.7 };
const position = { latitude: 40.42, longitude: -3.7 };

type Ask = (question: { address?: string; input?: string }) => Promise<unknown>;

declare global {
  interface Window {
    google: {
      maps: {
        Geocoder: { prototype: { geocode: Ask } };
        places: { AutocompleteSuggestion: { fetchAutocompleteSuggestions: Ask } };
      };
    };
  }
}

const placeMap = (page: Page, properties: Record<string, unknown> = {}, events: string[] = []) =>
  place(page, 'tw-map-detail', { style: 'height: 600px', ...properties }, events);

/** What the stand-in tells of a map: its middle and its zoom. */
const view = (element: Locator) =>
  element.locator('[data-centre]').evaluate(({ dataset }) => `${dataset['centre']} ${dataset['zoom']}`);

async function drag(page: Page, element: Locator, [x, y]: [number, number]): Promise<void> {
  const box = (await element.boundingBox())!;
  const [left, top] = [box.x + box.width / 2, box.y + 450];
  await page.mouse.move(left, top);
  await page.mouse.down();
  await page.mouse.move(left + x, top + y, { steps: 3 });
  await page.mouse.up();
}

test('a map of places keeps what the user sees, and searches there', async ({ page }) => {
  const events = ['centerChangedSearchMore', 'centerChangedMapDragged', 'searchedAddress', 'currentLocation'];
  const { element, set, raised } = await placeMap(
    page,
    { enableMultiMarker: true, enableSearchMore: true },
    events,
  );
  const button = element.getByRole('button', { name: 'Search Address' });
  const markers = element.locator('.map img');

  // 0,0 is no place, a single 0 is a coordinate.
  await set({ arrayOfMarker: [madrid, { lat: 0, lng: 0 }, { lat: 51.5, lng: 0 }, { lat: 1 }] });
  await expect(markers).toHaveCount(2);
  await set({ arrayOfMarker: [madrid] });
  await expect(markers).toHaveCount(1);
  await expect.poll(() => view(element)).toBe('40.4200,-3.7000 14');
  await expect(button).toBeHidden();

  await drag(page, element, [-150, 0]);
  await expect(button).toBeVisible();
  const dragged = await view(element);
  expect(dragged).not.toContain('-3.7000');

  await element.getByRole('searchbox').pressSequentially('alcal');
  await element.getByRole('button', { name: 'Calle de Alcalá, 42' }).click();
  await expect(element.getByRole('searchbox')).toHaveValue('Calle de Alcalá, 42, 28014 Madrid');
  await expect(element.locator('.result')).toHaveCount(0);
  expect(await view(element)).toBe(dragged);

  await button.click();
  await expect(button).toBeHidden();
  await element.locator('.map').dispatchEvent('wheel', { deltaY: 100 });
  await element.locator('.map').dispatchEvent('wheel', { deltaY: 100 });
  await button.click();
  await set({ arrayOfMarker: [madrid, { lat: 40.47, lng: -3.7 }] });
  await expect(markers).toHaveCount(2);
  expect(await view(element)).toBe('40.4450,-3.7000 12');

  const lng = expect.closeTo(-3.6871, 3);
  const middle = { lat: expect.closeTo(40.42, 3), lng };
  expect(await raised()).toEqual([
    ['currentLocation', null],
    ['centerChangedMapDragged', middle],
    ['searchedAddress', { description: 'Calle de Alcalá, 42, 28014 Madrid', place_id: 'place-0' }],
    ['centerChangedSearchMore', { ...middle, radius: 650, test: '' }],
    ['centerChangedSearchMore', { ...middle, radius: 5000, test: '' }],
  ]);
});

test('how far a search goes depends on the zoom', async ({ page }) => {
  const { element, set, raised } = await placeMap(
    page,
    { showMyMarker: true, currentPosition: position, positionIconActive: true },
    ['centerChangedSearchMore'],
  );
  await expect.poll(() => view(element)).toContain('40.4200');
  for (const mapZoom of [7, 8, 8.5, 15, 16]) {
    await set({ mapZoom });
    await element.locator('.locate').click();
  }
  const radii = [100_000, 80_000, 40_000, 650, 2_000];
  expect((await raised()).map(([, detail]) => detail)).toEqual(
    radii.map((radius) => ({ ...madrid, radius, test: '' })),
  );
});

test('around the user only another position moves the map', async ({ page }) => {
  const { element, set, call } = await placeMap(page, {
    showMyMarker: true,
    enableMultiMarker: true,
    enableSearchMore: true,
  });
  const bubble = element.locator('.bubble');
  await expect.poll(() => view(element)).toBe('0.0000,0.0000 15');
  await expect(bubble).toHaveCount(0);

  await set({ currentPosition: position });
  await expect.poll(() => view(element)).toBe('40.4200,-3.7000 15');
  await expect(bubble).toBeVisible();

  await drag(page, element, [150, 100]);
  const dragged = await view(element);
  await set({ currentPosition: { ...position }, arrayOfMarker: [{ lat: 41, lng: 2 }], firstTitle: 'Aquí' });
  await expect(element.locator('.map img')).toHaveCount(2);
  expect(await view(element)).toBe(dragged);
  await call('setZoom', 12);
  expect(await view(element)).toBe(dragged.replace('15', '12'));
  await expect(element.getByText('Search Address')).toHaveCount(0);

  await set({ currentPosition: { latitude: 41, longitude: 2 } });
  await expect.poll(() => view(element)).toBe('41.0000,2.0000 12');
});

test('only the latest question moves the map or suggests places', async ({ page }) => {
  const { element, call, raised } = await placeMap(page, {}, ['centerChangedMapDragged']);
  await expect.poll(() => view(element)).toContain('0.0000');
  // The earlier question is answered later.
  await page.evaluate(() => {
    const { Geocoder, places } = window.google.maps;
    const late =
      (answer: Ask): Ask =>
      async (question) => {
        const { length } = question.address ?? question.input ?? '';
        await new Promise((resolve) => setTimeout(resolve, length > 4 ? 0 : 400));
        return answer(question);
      };
    Geocoder.prototype.geocode = late(Geocoder.prototype.geocode);
    const suggestions = places.AutocompleteSuggestion;
    suggestions.fetchAutocompleteSuggestions = late(suggestions.fetchAutocompleteSuggestions);
  });
  await call('getCurrentLatLng', '1');
  await call('getCurrentLatLng', 'Sevilla');
  const search = element.getByRole('searchbox');
  await search.fill('Cal');
  await search.fill('Avenida');
  await expect(element.locator('.result')).toHaveText(['Avenida de la Constitución, 1, 41004 Sevilla']);
  await page.waitForTimeout(500);
  await expect(element.locator('.result')).toHaveCount(1);
  expect(await view(element)).toBe('37.3858,-5.9931 15');
  expect(await raised()).toHaveLength(1);

  await search.fill('Call');
  await search.fill('');
  await page.waitForTimeout(500);
  await expect(element.locator('.result')).toHaveCount(0);
});

test('an address is the second one found, and none fails with an empty text', async ({ page }) => {
  const { element, call } = await placeMap(page);
  await expect.poll(() => view(element)).toContain('0.0000');
  expect(await call('getCurrentAddress', madrid)).toMatchObject({
    address: 'Calle de Alcalá, 42, 28014 Madrid',
    completeAddress: [{ long_name: 'Calle de Alcalá' }, {}, {}],
  });
  await page.evaluate(() => {
    window.google.maps.Geocoder.prototype.geocode = async () => ({ results: [{}] });
  });
  const failure = await element.evaluate((map) =>
    (map as HTMLElement & { getCurrentAddress(at: object): Promise<unknown> })
      .getCurrentAddress({ lat: 1, lng: 1 })
      .catch((reason: unknown) => ({ reason })),
  );
  expect(failure).toEqual({ reason: '' });
});

test('without the maps service all but the map works, and the map follows', async ({ page }) => {
  await page.route(`**${standIn}`, (route) => route.abort());
  const { element, call, raised } = await placeMap(
    page,
    { showMyMarker: true, positionIconActive: true, currentPosition: position },
    ['locateIt', 'centerChangedMapDragged', 'currentLocation'],
  );
  await element.getByRole('searchbox').fill('Alcalá');
  await element.locator('.locate').click();
  await call('getCurrentLatLng', 'Sevilla');
  await call('updateCurrentPosition', 41, 2);
  await expect(element.locator('.bubble')).toHaveCount(0);

  await page.unroute(`**${standIn}`);
  await page.addScriptTag({ url: standIn });
  await expect(element.locator('.bubble')).toBeVisible();
  expect(await view(element)).toBe('41.0000,2.0000 15');
  expect(await raised()).toEqual([
    ['locateIt', 1],
    ['centerChangedMapDragged', { lat: 41, lng: 2 }],
    ['currentLocation', position],
  ]);
});

test('a trip marks its points by their status, and shows the next trip', async ({ page }) => {
  const way = (statuses: string) =>
    [...statuses].map((status, index) => ({ latitude: 40 + index / 100, longitude: -3, status }));
  const { element, set } = await place(page, 'tw-trip-map', { style: 'height: 300px', tripMapItems: [] });
  const pictures = () =>
    element
      .locator('img')
      .evaluateAll((images) => images.map((image) => image.getAttribute('src')?.split('/').pop()));
  await set({ tripMapItems: way('dAx-a') });
  await expect.poll(pictures).toEqual(['i-am-here.svg', 'circle-green.svg', 'f25-find-agent-fill.svg']);
  await expect.poll(() => view(element)).toMatch(/^40.0200,-3.0000/);

  await set({ tripMapItems: way('MF') });
  await expect.poll(pictures).toEqual(['circle-yellow.svg', 'circle-orange.svg']);
  await expect.poll(() => view(element)).toMatch(/^40.0050,-3.0000/);
});

test('an address panel takes its place as text, and another one in the same map', async ({ page }) => {
  const { element, set } = await place(page, 'tw-location-panel', { lat: '40.42', lng: '-3.7' });
  await expect.poll(() => view(element)).toBe('40.4200,-3.7000 15');
  await set({ lat: 41 });
  await expect.poll(() => view(element)).toBe('41.0000,-3.7000 15');
  await expect(element.locator('.map img')).toHaveCount(1);
  await set({ lat: undefined });
  await expect(element.locator('.map img')).toBeHidden();
});

test('a tap on the link in a bubble counts for the bubble too', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-marker', { tooltipMarker: true, textLink: 'Llamar' }, [
    'markerClicked',
    'linkChecked',
  ]);
  await element.getByRole('button', { name: 'Llamar' }).click();
  expect((await raised()).map(([event]) => event)).toEqual(['linkChecked', 'markerClicked']);
});
