import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { swipe } from './finger.ts';

const phone = { width: 390, height: 844 };
const desktop = { width: 1280, height: 800 };

const cards = ['purple', 'blue', 'yellow', 'aqua'].map((leftIconColor, id) => ({
  id,
  title: `Card ${id}`,
  subtitle: '',
  image: 'a74-house-r',
  isCarouselCard: true,
  leftIconColor,
}));

/** The card in the middle: its title and the colour of its disc. */
const inFront = (element: Locator): Promise<string> =>
  element.evaluate((host) => {
    const box = host.getBoundingClientRect();
    const swiper = host.shadowRoot?.querySelector('tw-card-swiper')?.shadowRoot;
    const middle = swiper?.querySelector('.slide:not([inert])')?.checkVisibility()
      ? swiper.querySelector('.slide:not([inert]) tw-selectable-card')
      : [...(swiper?.querySelectorAll('tw-swiper tw-selectable-card') ?? [])].find((card) => {
          const { left, right } = card.getBoundingClientRect();
          return Math.abs((left + right) / 2 - (box.left + box.right) / 2) < 2;
        });
    const disc = middle?.shadowRoot?.querySelector('.disc');
    const title = middle?.shadowRoot?.querySelector('.title')?.textContent;
    return `${title} ${disc && getComputedStyle(disc).backgroundColor}`;
  });

const looks = [
  'Card 0 rgb(182, 171, 201)',
  'Card 1 rgb(124, 152, 177)',
  'Card 2 rgb(244, 224, 124)',
  'Card 3 rgb(124, 177, 175)',
];

for (const [size, viewport] of Object.entries({ phone, desktop })) {
  test(`${size}: a closed card gives way to the next one, the last one to the one before`, async ({
    page,
  }) => {
    await page.setViewportSize(viewport);
    const { element, get, raised } = await place(page, 'tw-hero-header-3', { cardInput: cards }, [
      'closeEvent',
    ]);
    await expect.poll(() => inFront(element)).toBe(looks[0]);
    const closeFront = (title: string) =>
      element.locator('tw-selectable-card:visible', { hasText: title }).locator('.close').click();

    await closeFront('Card 0');
    await expect.poll(() => inFront(element)).toBe(looks[1]);
    const toLast =
      viewport === phone
        ? swipe(page, element.locator('tw-swiper'), -600)
        : element.locator('.bullet').last().click();
    await toLast;
    await expect.poll(() => inFront(element)).toBe(looks[3]);
    await closeFront('Card 3');
    await expect.poll(() => inFront(element)).toBe(looks[2]);
    expect(await get('cardInput')).toEqual([cards[1], cards[2]]);
    expect((await raised()).map(([, detail]) => (detail as { cardId: number }).cardId)).toEqual([0, 3]);
  });
}

test('a tick goes into the page’s own record, and a disabled one takes no tap', async ({ page }) => {
  const events = ['twClick', 'cardEvent'];
  const { element, set, raised } = await place(
    page,
    'tw-selectable-card',
    { componentText: 'Hogar' },
    events,
  );
  const tick = (record: object) =>
    element.evaluate(async (card, checkbox) => {
      Object.assign(card, { checkbox });
      await new Promise(requestAnimationFrame);
      const box = card.shadowRoot?.querySelector<HTMLElement>('.check');
      for (let tap = 0; tap < 2; tap++) {
        box?.click();
        await new Promise(requestAnimationFrame);
      }
      return checkbox;
    }, record);
  expect(await tick({ type: 'checkbox', checked: false })).toMatchObject({ checked: false });
  expect(await tick({ type: 'radio', checked: false })).toMatchObject({ checked: true });
  expect((await raised()).map(([, checked]) => checked)).toEqual([true, false, true, true]);

  // The page clears the other radios of a group.
  await set({ checkbox: { type: 'radio', checked: false, disabled: true } });
  const radio = element.getByRole('radio');
  await expect(radio).not.toBeChecked();
  await radio.tap({ force: true });
  expect(await raised()).toHaveLength(4);
});

test('a tap under the box of a card is one on the card', async ({ page }) => {
  const checkbox = { type: 'checkbox', checked: false };
  const { element, raised } = await place(page, 'tw-selectable-card', { componentText: 'Hogar', checkbox }, [
    'twClick',
    'cardEvent',
  ]);
  const box = (await element.getByRole('checkbox').boundingBox())!;
  await page.touchscreen.tap(box.x + box.width / 2, box.y + 2 * box.height);
  expect(await raised()).toEqual([['cardEvent', 'the tap']]);
});

test('in a large window, cards come to the front by dot, arrow and a tap at the side', async ({ page }) => {
  await page.setViewportSize(desktop);
  const { element, set } = await place(page, 'tw-card-swiper', { slidesInput: cards });
  const front = element.locator('.slide:not([inert]) .title');
  await element.locator('.bullet').last().click();
  await expect(front).toHaveText('Card 3');
  await element.getByRole('button', { name: 'Anterior' }).click();
  await expect(front).toHaveText('Card 2');
  await element.locator('.zone.after').click({ position: { x: 5, y: 5 } });
  await expect(front).toHaveText('Card 3');
  await set({ slidesInput: cards.slice(0, 2) });
  await expect(front).toHaveText('Card 1');
});

test('in a flex row of a large window the cards have a width', async ({ page }) => {
  await page.setViewportSize(desktop);
  const { element } = await place(page, 'tw-card-swiper', { slidesInput: cards });
  await element.evaluate((swiper) => (swiper.parentElement!.style.display = 'flex'));
  expect((await element.boundingBox())!.width).toBeGreaterThan(300);
});

test('where there are no cards, there is no dot, nor any room in a large window', async ({ page }) => {
  const { element, set } = await place(page, 'tw-card-swiper', { slidesInput: cards });
  const dots = element.locator('.swiper-pagination-bullet');
  await expect(dots.first()).toBeVisible();
  await set({ slidesInput: [] });
  await expect(dots.first()).toBeHidden();
  await page.setViewportSize(desktop);
  await expect(element).toHaveJSProperty('offsetHeight', 0);
  await set({ slidesInput: cards });
  await expect(element.locator('.coverflow')).toBeVisible();
});

test('a keyboard turns on with the same arrow, up to the last card', async ({ page }) => {
  await page.setViewportSize(desktop);
  const { element } = await place(page, 'tw-card-swiper', { slidesInput: cards });
  await element.getByRole('button', { name: 'Siguiente' }).focus();
  for (const card of ['Card 1', 'Card 2', 'Card 3']) {
    await page.keyboard.press('Enter');
    await expect(element.locator('.slide:not([inert]) .title')).toHaveText(card);
  }
  await expect(element.locator('.bullet').last()).toBeFocused();
});

test('a quick second click on an arrow turns on, and opens no card', async ({ page }) => {
  await page.setViewportSize(desktop);
  const { element, raised } = await place(page, 'tw-card-swiper', { slidesInput: cards }, ['cardEvent']);
  const { x, y } = (await element.getByRole('button', { name: 'Siguiente' }).boundingBox())!;
  for (const card of ['Card 1', 'Card 2']) {
    await page.mouse.click(x + 12, y + 12);
    await expect(element.locator('.slide:not([inert]) .title')).toHaveText(card);
  }
  expect(await raised()).toEqual([]);
});

test('what has loaded takes the place of its skeleton for good', async ({ page }) => {
  const { element, set } = await place(page, 'tw-hero-header-3', {
    isLazyLoadingActive: true,
    isCardAnimationPresent: true,
  });
  const skeleton = element.locator('tw-selectable-card-skeleton').first();
  await expect(skeleton).toBeVisible();
  await set({ cardInput: cards });
  await expect(skeleton).toBeHidden();
  await set({ cardInput: [] });
  await expect(element.locator('tw-card-swiper')).toHaveCount(0);
  await expect(skeleton).toBeHidden();
});

test.describe('price cards', () => {
  const prices = Array.from({ length: 7 }, (_, index) => ({
    topText: 'Seguro',
    componentText: `Price ${index}`,
    price: '9€',
    image: 'a74-house-r.svg',
  }));

  /** The chosen card, when it stands whole in sight, and its dot. */
  const chosen = (element: Locator) =>
    element.evaluate((host) => {
      const root = host.shadowRoot!;
      const card = root.querySelector('.chosen .mini')!;
      const { left, right } = card.getBoundingClientRect();
      const isInSight = left >= 0 && right <= window.innerWidth;
      const dot = [...root.querySelectorAll('.bullet')].findIndex((bullet) => bullet.matches('.active'));
      return [isInSight && card.querySelector('.title')?.textContent, dot];
    });

  const placed = async (page: Page, properties: object) => {
    const bench = await place(page, 'tw-mini-selectable-card', { ...properties }, ['changedSelectionEvent']);
    const told = async () => (await bench.raised()).map(([, detail]) => (detail as { index: number }).index);
    const shows = async (index: number, dot: number) => {
      await expect.poll(() => chosen(bench.element)).toEqual([`Price ${index}`, dot]);
      expect((await told()).at(-1)).toBe(index);
    };
    return { ...bench, told, shows };
  };

  test('on a phone are chosen by tap, swipe and dot, also when their list came late', async ({ page }) => {
    const { element, set, told, shows } = await placed(page, { cardIndex: 5 });
    await set({ cardList: prices.slice(0, 2) });
    await set({ cardList: prices });
    await shows(5, 5);
    const carousel = element.locator('tw-swiper-picker.hydrated');
    await swipe(page, carousel, -100);
    await shows(6, 6);
    await swipe(page, carousel, 100);
    await shows(5, 5);
    await element.locator('.bullet').first().tap();
    await shows(0, 0);
    await swipe(page, carousel, -160);
    await shows(1, 1);
    await element
      .locator('.mini')
      .nth(2)
      .tap({ position: { x: 20, y: 20 } });
    await shows(2, 2);
    await element.locator('.bullet').last().tap();
    await swipe(page, carousel, 160);
    await shows(5, 5);
    expect(await told()).toEqual([5, 6, 5, 0, 1, 2, 6, 5]);
    await set({ cardIndex: -1 });
    await set({ cardList: prices.slice(0, 4) });
    await shows(0, 0);
  });

  test('tell of a choice no more often where the page answers with a new list', async ({ page }) => {
    const { element, told } = await placed(page, { cardList: prices, cardIndex: 1 });
    await element.evaluate((host, cards) => {
      host.addEventListener('changedSelectionEvent', ({ detail }: CustomEventInit) => {
        Object.assign(host, { cardList: [...cards], cardIndex: detail.index });
      });
    }, prices);
    await element.locator('.mini').nth(2).tap();
    expect(await told()).toEqual([1, 2, 2]);
  });

  test('in a large window turn by pages of three, and start again on a turned tablet', async ({ page }) => {
    await page.setViewportSize(desktop);
    const { element, told, shows } = await placed(page, { cardList: prices, cardIndex: 4 });
    await shows(4, 1);
    await swipe(page, element.locator('tw-swiper-picker'), -300);
    await shows(6, 2);
    await element.getByRole('button', { name: 'Anterior' }).last().click();
    await shows(3, 1);
    await element
      .locator('.mini')
      .nth(5)
      .click({ position: { x: 20, y: 20 } });
    await shows(5, 1);
    await page.setViewportSize({ width: 800, height: 1280 });
    await shows(0, 0);
    expect(await told()).toEqual([4, 6, 3, 5, 0]);
  });

  test('that the page has chosen stay so when the window gets its width late', async ({ page }) => {
    const { shows } = await placed(page, { cardList: prices, cardIndex: 4 });
    await shows(4, 4);
    await page.setViewportSize(desktop);
    await shows(4, 1);
    await page.setViewportSize(phone);
    await shows(4, 4);
  });
});
