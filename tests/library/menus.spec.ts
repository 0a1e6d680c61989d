import type { Page } from '@playwright/test';
import { expect, place, tapAtOnce, test } from './bench.ts';

const normal = { label: 'Inicio', image: 'md-home', imageType: 'iconName' };
const agent = { buttonType: 'agent', image: 'carmen', imageType: 'initials' };
const more = { buttonType: 'more', label: 'Más' };

const agentMenu = {
  agentInfo: { name: 'Carmen' },
  agentMenuItems: [{ title: 'Mi ficha', image: 'add-task' }],
};
const news = (title: string) => ({ cardType: 'news', title });
const moreMenu = {
  firstLevelHeaderType: 'title',
  headerTitle: 'Menú',
  backText: 'Volver',
  openSecondLevelWithFullHeight: false,
  cardItems: [
    news('Uno'),
    news('Dos'),
    { title: 'Cotizadores', cardItems: [news('Tres'), news('Cuatro'), { title: 'Auto' }] },
  ],
  listItems: [{ title: 'Ayuda' }],
};

const events = [
  'barButtonSelected',
  'agentModalStatusChange',
  'agentMenuItemClick',
  'moreModalStatusChange',
  'moreMenuCardItemClick',
  'moreMenuNewsCardDeleteClick',
  'moreMenuNavigationChange',
  'moreMenuListItemClick',
];

/** A bar at the foot of a page that has been scrolled. */
async function placeBar(page: Page, properties = {}) {
  const records = { barButtons: [normal, agent, more], agentMenu, moreMenu, ...properties };
  const bar = await place(page, 'tw-bottom-bar', records, events);
  await bar.element.evaluate((element) => {
    document.body.style.height = '3000px';
    element.style.cssText = 'position: fixed; bottom: 0; left: 0; width: 100%';
    window.scrollTo(0, 1000);
  });
  const cards = page.locator('body > tw-more-menu-modal tw-multiple-card .title');
  return { ...bar, button: (index: number) => bar.element.locator('.button').nth(index), cards };
}

const selected = (index?: number, barButton?: object) => ['barButtonSelected', { index, barButton }];
const agentIs = (open: boolean) => ['agentModalStatusChange', { open }];
const moreIs = (open: boolean) => ['moreModalStatusChange', { open }];

test('the bar opens one menu at a time, highlights its button, and reports each step in order', async ({
  page,
}) => {
  const { button, element, call, raised } = await placeBar(page);
  const highlighted = element.locator('.button.selected');
  const open = page.locator('body > :is(tw-agent-menu-modal, tw-more-menu-modal)');
  await expect(highlighted).toHaveCount(0);
  let known = 0;
  const expectRaised = async (expected: unknown[]) => {
    const all = await raised();
    expect(all.slice(known)).toEqual(expected);
    known = all.length;
  };

  await button(1).click();
  await button(1).click();
  await expectRaised([agentIs(true), selected(1, agent), agentIs(false), selected()]);
  await expect(highlighted).toHaveCount(0);

  await button(0).click();
  await button(1).click();
  await button(2).click();
  await expectRaised([
    selected(0, normal),
    ...[agentIs(true), selected(1, agent)],
    ...[moreIs(true), agentIs(false), selected(2, more)],
  ]);
  await expect(highlighted).toHaveText('Más');
  await expect(open).toHaveCount(1);

  await call('changeMoreModalOpenStatus', true, 2, true);
  await expect(open.getByText('Volver')).toBeVisible();
  await call('changeMoreModalOpenStatus', true, 0, true);
  await expect(open.getByText('Menú')).toBeVisible();
  await expectRaised([]);
  await open.getByText('Menú').click();
  await expectRaised([
    moreIs(false),
    ['moreMenuNavigationChange', { navigationDirection: 'back', fromLevelDepth: 0 }],
  ]);
  await expect(highlighted).toHaveText('Inicio');
  await expect(open).toHaveCount(0);

  await call('selectButton', 1, false);
  await call('selectButton', 7, true);
  await call('changeMoreModalOpenStatus', false, -1, true);
  await expectRaised([agentIs(true), selected(7)]);
});

test('an open menu is in sight on a scrolled page, keeps the colours that the page gave the bar, and is heard once', async ({
  page,
}) => {
  const { element, button, raised } = await placeBar(page);
  await element.evaluate((bar) => {
    bar.parentElement?.style.setProperty('--tw-bottom-bar-agent-menu-background', 'rgb(1, 2, 3)');
    document.addEventListener('agentMenuItemClick', () => document.body.append('heard '));
  });
  await button(1).click();
  const menu = page.locator('body > tw-agent-menu-modal');
  await expect(menu.locator('.panel')).toHaveCSS('background-color', 'rgb(1, 2, 3)');
  await expect(menu.locator('.panel')).toBeInViewport({ ratio: 1 });
  await menu.getByText('Mi ficha').click();
  await expect(page.locator('body')).toContainText(/heard $/);
  await expect(page.locator('body')).not.toContainText('heard heard');
  expect((await raised()).map(([name]) => name)).toEqual([
    'agentModalStatusChange',
    'barButtonSelected',
    'agentMenuItemClick',
  ]);
  await button(1).click();
  await expect(menu).toHaveCount(0);
  await expect(element.locator('tw-agent-menu-modal')).not.toHaveAttribute('style', /./);
});

for (const { way, leave } of [
  { way: 'removed', leave: (page: Element) => page.replaceChildren() },
  { way: 'hidden', leave: (page: Element) => page.setAttribute('hidden', '') },
]) {
  test(`a page that is ${way} with an open menu leaves nothing behind`, async ({ page }) => {
    const { element, button } = await placeBar(page);
    await button(2).click();
    await expect(page.locator('body > tw-more-menu-modal')).toBeAttached();
    const bar = await element.elementHandle();
    await page.locator('main').evaluate(leave);
    await expect(page.locator('body > tw-more-menu-modal')).toHaveCount(0);
    await page.locator('main').evaluate((main, returning) => {
      main.removeAttribute('hidden');
      main.append(returning);
    }, bar);
    await expect(element.locator('.selected')).toHaveCount(0);
    await button(2).click();
    await expect(page.getByText('Cotizadores')).toBeVisible();
  });
}

test('menus open in the parent of the bar, or of the tag that has drawn it', async ({ page }) => {
  const { element, button } = await placeBar(page, { modalTargetElement: 'parent' });
  await button(1).click();
  await expect(page.locator('main > tw-agent-menu-modal')).toBeAttached();
  await button(1).click();
  await element.evaluate((bar) => {
    const around = document.createElement('section');
    const tag = document.createElement('div');
    document.querySelector('main')?.append(around);
    around.append(tag);
    tag.attachShadow({ mode: 'open' }).append(bar);
    Object.assign(bar, { colorTheme: 'red' });
  });
  await button(1).click();
  await expect(page.locator('section > tw-agent-menu-modal')).toBeAttached();
});

test('closing news takes out that card, on either level, and no other when the page has done so itself', async ({
  page,
}) => {
  const { element, button, cards } = await placeBar(page);
  const close = (title: string) =>
    page.locator('tw-multiple-card').filter({ hasText: title }).getByRole('button').last().click();
  await button(2).click();
  await cards.getByText('Cotizadores').click();
  await close('Tres');
  await expect(cards).toHaveText(['Cuatro', 'Auto']);
  await page.getByText('Volver').click();
  await expect(cards).toHaveText(['Uno', 'Dos', 'Cotizadores']);

  await element.evaluate((bar) => {
    bar.addEventListener('moreMenuNewsCardDeleteClick', ({ detail }: CustomEventInit<number>) => {
      (bar as unknown as { moreMenu: typeof moreMenu }).moreMenu.cardItems.splice(detail ?? 0, 1);
    });
  });
  await close('Uno');
  await expect(cards).toHaveText(['Dos', 'Cotizadores']);
});

test('quick taps on a busy page open the card once, and close the news that they hit', async ({ page }) => {
  const { button, cards, raised } = await placeBar(page);
  const parts = (title: string) =>
    page.locator('tw-multiple-card').filter({ hasText: title }).getByRole('button');
  await button(2).click();
  await tapAtOnce(parts('Uno').last(), parts('Dos').last());
  await expect(cards).toHaveText(['Cotizadores']);
  await tapAtOnce(parts('Cotizadores'), parts('Cotizadores'));
  await expect(cards).toHaveText(['Tres', 'Cuatro', 'Auto']);
  const opened = (await raised()).filter(([event]) => event === 'moreMenuCardItemClick');
  expect(opened).toMatchObject([['moreMenuCardItemClick', { index: 0, fromLevelDepth: 0 }]]);
});

test('Escape leads back through the menu, and the focus returns to the button that opened it', async ({
  page,
}) => {
  const { button, cards } = await placeBar(page);
  await button(2).focus();
  await page.keyboard.press('Enter');
  await expect(cards).toHaveCount(3);
  await cards.getByText('Cotizadores').click();
  await page.keyboard.press('Escape');
  await expect(cards.getByText('Uno')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(cards).toHaveCount(0);
  await expect(button(2)).toBeFocused();
  await button(1).press('Enter');
  const entry = page.getByRole('button', { name: 'Mi ficha' });
  await expect(entry).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(entry).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(1)).toBeFocused();
});
