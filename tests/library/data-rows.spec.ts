import { expect, place, test } from './bench.ts';

test('a row reports what was tapped, and nothing else', async ({ page }) => {
  const picture = './assets/img/icons/default.jpg';
  const events = [
    'checkEvent',
    'tooltipClick',
    'leftIconSelectedEvent',
    'eventIcon1',
    'selectedImage',
    'cardClick',
  ];
  for (const [tag, properties, part, expected] of [
    ['tw-list-item-2', { tooltipActive: true, tooltipText: 'Ayuda' }, '.tooltip-icon', ['tooltipClick']],
    ['tw-list-item-6', { firstTitle: 'Recibo' }, '.list-row', ['checkEvent', 'leftIconSelectedEvent']],
    ['tw-list-item-7', { icon1: 'close', showNotification: true }, '.news', ['eventIcon1']],
    ['tw-recap-dashboard', { imgLeft: picture, imgLeftActive: true }, '.picture', ['selectedImage']],
  ] as const) {
    const { element, raised } = await place(page, tag, properties, events);
    await element.locator(part).tap();
    expect(await raised(), tag).toEqual(expected.map((event) => [event, 'the tap']));
  }
});

test('a link among the lines of a row says which line it is', async ({ page }) => {
  const item = { text: 'Cómo llegar', clickableActive: true, url: '#mapa' };
  const row = { componentTitle: 'Oficina', subtitle: true, arrayText: [{ text: 'Calle Mayor, 12' }, item] };
  const { element, raised } = await place(page, 'tw-list-item-4', row, ['checkEvent']);
  const opened = page.waitForEvent('popup');
  await element.getByRole('link', { name: 'Cómo llegar' }).tap();
  await (await opened).close();
  expect(await raised()).toEqual([['checkEvent', expect.objectContaining({ item, alt: 'Cómo llegar' })]]);
});

test('a number is cut to so many characters, in its property too', async ({ page }) => {
  const { element, set, get } = await place(page, 'tw-list-item-3', { isActive: true });
  for (const [number, truncateTo, shown] of [
    ['1234567', 5, '12345'],
    ['12345', 5, '12345'],
    ['1234567', 0, '1234567'],
    ['1234567', -1, ''],
  ] as const) {
    await set({ number, truncateTo });
    await expect(element.getByRole('button')).toHaveText(shown);
    expect(await get('number')).toBe(shown);
  }
});

test('any fraction of a vote is half a star', async ({ page }) => {
  const { element, set } = await place(page, 'tw-list-item-7', { starsVisible: true });
  for (const [vote, stars] of [
    [undefined, 'empty empty empty empty empty'],
    [0.2, 'half empty empty empty empty'],
    [3, 'full full full empty empty'],
    [3.9, 'full full full half empty'],
    [7, 'full full full full full'],
  ] as const) {
    await set({ vote });
    const files = () =>
      element
        .locator('.stars img')
        .evaluateAll((images) =>
          images.map((image) => /(\w+)-star\.svg$/.exec((image as HTMLImageElement).src)?.[1]),
        );
    await expect.poll(files).toEqual(stars.split(' '));
  }
});

test('a recap card reports the tick before the tap, and a disabled one the tap alone', async ({ page }) => {
  const { element, set, call, raised } = await place(
    page,
    'tw-negotiation-recap',
    { textTitle: 'Hogar', isIconCheckbox: true, disabled: true, badgeActive: true, badgeTitle: 'Oferta' },
    ['booleanCheck', 'twClick', 'checkEvent', 'selectedBadge', 'emitCardClick'],
  );
  const box = element.getByRole('checkbox', { name: 'Hogar' });
  const tapBox = async () => {
    const { x, y } = (await box.boundingBox())!;
    await page.touchscreen.tap(x + 10, y + 10);
  };
  const card = ['emitCardClick', 'the tap'];
  await tapBox();
  expect(await raised()).toEqual([card]);
  expect(await call('isDirty')).toBe(false);

  await set({ disabled: false });
  await expect(box).toBeEnabled();
  await tapBox();
  await expect(box).toBeChecked();
  await box.press('Space');
  await expect(box).not.toBeChecked();
  await element.locator('tw-badge').tap();
  expect((await raised()).slice(1)).toEqual([
    ['booleanCheck', true],
    ['twClick', true],
    card,
    ['booleanCheck', false],
    ['twClick', false],
    card,
    ['selectedBadge', 'the tap'],
  ]);
  expect(await call('isPristine')).toBe(false);
});

test('an icon has its caption beside it only where the window is large', async ({ page }) => {
  const icon = { iconName: 'close', iconDescription: 'Hogar' };
  const { element, set } = await place(page, 'tw-icon-text');
  for (const [width, properties, text, beside] of [
    [991, { icon: { ...icon, subtitle: 'Para la casa' } }, 'Hogar', false],
    [992, {}, 'HogarPara la casa', true],
    [992, { icon }, 'Hogar', false],
    [992, { componentAlignment: 'left' }, 'Hogar', true],
    [991, {}, 'Hogar', false],
  ] as const) {
    await page.setViewportSize({ width, height: 600 });
    await set(properties);
    await expect(element.getByRole('button')).toHaveText(text);
    const isBeside = async () => {
      const [image, caption] = await Promise.all(
        ['img', '.text >> nth=0'].map((part) => element.locator(part).boundingBox()),
      );
      return caption!.x >= image!.x + image!.width;
    };
    await expect.poll(isBeside).toBe(beside);
  }
});

test('amounts stand there whole, also in large text', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 800 });
  const { element } = await place(page, 'tw-list-item-multiple-lines', {
    padding: true,
    columnOne: true,
    contribution: '1.234.567,89 €',
    columnTwo: true,
    date: '12.198.004,12 €',
  });
  await page.addStyleTag({ content: 'html { font-size: 32px !important }' });
  const { x, width } = (await element.boundingBox())!;
  for (const amount of await element.locator('.figure').all()) {
    const cut = () => amount.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
    await expect.poll(cut).toBe(0);
    const box = (await amount.boundingBox())!;
    expect(box.x + box.width).toBeLessThan(x + width);
  }
});
