import { expect, place, test } from './bench.ts';

test('what an offer tells more slides open, and is out of reach while closed', async ({ page }) => {
  const { element, raised, set } = await place(
    page,
    'tw-offer-card-container',
    { type: 'complex', closedText: 'Más', openedText: 'Menos', innerHTML: '<button>Leer</button>' },
    ['readMoreClick'],
  );
  const more = element.getByRole('button', { name: 'Leer' });
  await expect(more).toBeHidden();
  await element.getByText('Más').click();
  await expect(more).toBeVisible();
  await set({ innerHTML: '<button>Leer</button><p style="height: 900px"></p>' });
  await element.getByText('Menos').click();
  await expect(more).toBeHidden();
  expect((await raised()).map(([, detail]) => (detail as { action: string }).action)).toEqual([
    'open',
    'close',
  ]);
});

test('a description gets the whole lines that have room, also after later texts', async ({ page }) => {
  const long = 'Las mismas coberturas que en su casa. '.repeat(20);
  const { element, set } = await place(page, 'tw-offer-card-with-action', {
    areWidthAndHeightAuto: true,
    isEllipsisPresent: false,
    componentText: 'Casa',
    subtitle: long,
    linkText: 'Ver',
  });
  const lines = () =>
    element
      .locator('.label')
      .first()
      .evaluate((label) => Number(label.style.webkitLineClamp));
  const height = (value: number) => element.evaluate((card, px) => (card.style.height = `${px}px`), value);
  await height(400);
  await expect.poll(lines).toBe(11);
  await height(300);
  await expect.poll(lines).toBe(6);
  await set({ subtitle2: 'Hasta el lunes' });
  await expect.poll(lines).toBe(5);
  await set({ subtitle2: '' });
  await height(400);
  await expect.poll(lines).toBe(11);
});

test('a quote writes its total by the habits of a country, and what is no currency as it is', async ({
  page,
}) => {
  const { element, set } = await place(page, 'tw-estimate-quote', { total: 12345.5 });
  const value = element.locator('.value');
  for (const [properties, written] of [
    [{}, '12.345,50 €'],
    [{ currency: '£' }, '12.345,50 £'],
    [{ currency: 'JPY', country: 'en_US' }, '12.346 ¥'],
    [{ currency: 'EUR', country: 'en-US', total: 0 }, '€0.00'],
    [{ total: null }, ''],
  ] as const) {
    await set(properties);
    await expect(value).toHaveText(written.replace(' ', '\u00a0'));
  }
});

test('the button of a quote comes with the first tap in a small window', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-estimate-quote', { total: 9, textButton: 'Contratar' }, [
    'buttonClicked',
  ]);
  const button = element.getByRole('button', { name: 'Contratar' });
  await expect(button).toBeHidden();
  await element.tap();
  await button.tap();
  expect(await raised()).toHaveLength(1);
  await page.setViewportSize({ width: 1024, height: 768 });
  await expect(button).toBeVisible();
});

test('an offer with long texts shows whole lines, and none under its link', async ({ page }) => {
  const long = 'Las mismas coberturas que en su casa. '.repeat(5);
  const { element, set } = await place(page, 'tw-offer-card-with-action', {
    padding: true,
    topText: long,
    componentText: long,
    subtitle2: long,
    linkText: 'Ver',
  });
  // Larger lines than the card has room for.
  await element.evaluate((card) =>
    card.style.setProperty('--tw-offer-card-with-action-subtitle-line-height', '28px'),
  );
  const description = element.locator('.description');
  const cut = () =>
    description.evaluate((box) => {
      const label = box.querySelector('.label')!;
      return label.getBoundingClientRect().bottom - box.getBoundingClientRect().bottom;
    });
  for (const subtitle of [long, 'Corta', long]) {
    await set({ subtitle });
    await expect(description).toContainText(subtitle);
    await expect.poll(cut).toBeLessThan(2);
  }
  const [texts, link] = await Promise.all([
    element.locator('.expiration').boundingBox(),
    element.locator('tw-link-with-icon').boundingBox(),
  ]);
  expect(texts!.y + texts!.height).toBeLessThanOrEqual(link!.y);
});

test('a description has the lines of its window after a tablet is turned too', async ({ page }) => {
  const { element } = await place(page, 'tw-offer-card-with-action', {
    type: 'teaser',
    bodyDescriptionText: 'Las mismas coberturas que en su casa. '.repeat(5),
  });
  const label = element.locator('.label').first();
  const lines = async () => (await label.boundingBox())!.height / 20;
  for (const [width, expected] of [
    [800, 3],
    [1280, 1],
    [800, 3],
  ] as const) {
    await page.setViewportSize({ width, height: 2080 - width });
    await expect.poll(lines).toBe(expected);
  }
});

test('in a flex row an offer with few words has room for its whole picture', async ({ page }) => {
  const image = 'a74-house-r';
  for (const [tag, properties] of [
    ['tw-offer-card-with-action', { image, areWidthAndHeightAuto: true }],
    ['tw-offer-card-with-rewards-and-points', { leftImage: `assets/img/icons/${image}.svg` }],
  ] as const) {
    const { element } = await place(page, tag, { componentText: 'Casa', ...properties });
    await element.evaluate((card) => (card.parentElement!.style.display = 'flex'));
    expect((await element.locator('img').first().boundingBox())!.width, tag).toBe(88);
  }
});

test('the badge of an offer with points covers no part of the picture on a narrow card', async ({ page }) => {
  const { element } = await place(page, 'tw-offer-card-with-rewards-and-points', {
    leftImage: 'assets/img/icons/f44-loyalty.svg',
    componentText: 'Recomiende el seguro a un amigo',
    isBadgeActive: true,
    badgeText: 'Hasta el lunes',
  });
  for (const width of [180, 130]) {
    await element.evaluate((card, px) => (card.style.width = `${px}px`), width);
    const picture = (await element.locator('.picture').boundingBox())!;
    expect(picture.width).toBe(picture.height);
    expect(picture.x + picture.width).toBeLessThan((await element.locator('.badge').boundingBox())!.x);
  }
});
