import { expect, place, test } from './bench.ts';

const icons = './assets/img/icons';

const everything = {
  logo: './assets/img/Corvanta_logo_Horizontal_white.svg',
  mobileText: 'Pólizas',
  subText: 'Paso 2',
  mobileMenuIconLeft: `${icons}/chevron-left-new.svg`,
  iconRightPresent: true,
  showNotificationIcon: true,
  notification: 150,
  isSearchIconPresent: true,
  tabs: [{ title: 'Inicio' }],
};

/** What each class of the header stands for, from left to right. */
const parts = {
  left: 'left',
  logo: 'logo',
  text: 'text',
  'sub-text': 'subtitle',
  tab: 'tab',
  'tw-ionicon': 'search',
  count: '150',
  'text-right': 'cancel',
  standard: 'avatar',
  title: 'title',
};

const cancel = { textRight: 'Cancelar' };
const home = { isHomepage: true };
const primary = { isPrimaryPage: true };
const funnel = { isFunnelHeader: true, ...cancel };

const layouts = [
  { page: {}, narrow: 'left text', wide: 'logo tab avatar' },
  { page: { isApp: true }, narrow: 'left text avatar', wide: 'logo tab avatar' },
  { page: cancel, narrow: 'left text cancel', wide: 'logo tab avatar' },
  { page: primary, narrow: 'left logo avatar title', wide: 'logo tab avatar title' },
  {
    page: { ...primary, isApp: true },
    narrow: 'logo search 150 avatar title',
    wide: 'logo tab search 150 avatar title',
  },
  {
    page: { ...home, isApp: true },
    narrow: 'left text search 150 avatar',
    wide: 'logo tab search 150 avatar',
  },
  {
    page: { ...home, ...cancel, isApp: true },
    narrow: 'left logo text search 150 cancel',
    wide: 'logo tab search 150',
  },
  { page: funnel, narrow: 'left text subtitle cancel', wide: 'logo text subtitle cancel avatar' },
  {
    page: { ...funnel, isApp: true },
    narrow: 'left text subtitle cancel',
    wide: 'logo text subtitle cancel avatar',
  },
];

test('the header shows what belongs to the page, and follows the window without a reload', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1024, height: 800 });
  const { element, set } = await place(page, 'tw-navigation-header', everything);
  const drawn = () =>
    element.evaluate((header, names) => {
      const selector = Object.keys(names).map((name) => (name.startsWith('tw-') ? name : `.${name}`));
      const found = [...(header.shadowRoot?.querySelectorAll(selector.join()) ?? [])];
      const nameOf = (part: Element) =>
        Object.entries(names).find(([name]) => part.localName === name || part.classList.contains(name))?.[1];
      return found.map(nameOf).join(' ');
    }, parts);
  const plain = {
    isApp: false,
    isHomepage: false,
    isPrimaryPage: false,
    isFunnelHeader: false,
    textRight: '',
  };
  for (const { page: kind, narrow, wide } of layouts) {
    await test.step(JSON.stringify(kind), async () => {
      await set({ ...plain, ...kind });
      await page.setViewportSize({ width: 1024, height: 800 });
      await expect.poll(drawn).toBe(narrow);
      await page.setViewportSize({ width: 1025, height: 800 });
      await expect.poll(drawn).toBe(wide);
    });
  }
});

test('a tap on either side turns its icon over, but cancels a process as often as it is tapped', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const { element, get, set, raised } = await place(
    page,
    'tw-navigation-header',
    { ...everything, isPrimaryPage: true },
    ['leftMobileClicked', 'rightMobileClicked'],
  );
  const [left, right] = [element.locator('.left'), element.locator('.right')];
  await left.click();
  await expect(left).toHaveClass(/col-clicked/);
  await expect(left.locator('img')).toHaveAttribute('src', /close\.svg$/);
  await left.click();
  await expect(left.locator('img')).toHaveAttribute('src', /chevron-left-new\.svg$/);
  await right.click();
  await expect(right.locator('img')).toHaveAttribute('src', /close\.svg$/);
  await set({ rightClicked: false, isFunnelHeader: true, textRight: 'Cancelar' });
  await right.click();
  expect(await get('rightClicked')).toBe(false);
  expect(await raised()).toHaveLength(4);
});

test("a tab's own action comes before the event, and that before the new mark", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  const { element, get } = await place(page, 'tw-navigation-header');
  await element.evaluate((header) => {
    const steps: unknown[] = [];
    const tabs = [
      { title: 'Inicio', active: true },
      { title: 'Pólizas', active: false, id: 7, path: '/p', cta: () => steps.push('action') },
    ];
    header.addEventListener('tabClicked', ({ detail }: CustomEventInit) =>
      steps.push(detail, tabs[0]?.active),
    );
    Object.assign(header, { tabs, steps });
  });
  await element.getByText('Pólizas').click();
  await expect(element.locator('.tab--active')).toHaveText('Pólizas');
  expect(await get('steps')).toEqual(['action', { id: 7, index: 1, path: '/p' }, true]);
});

test('the active tab is in sight where not all have room, until the user scrolls on', async ({ page }) => {
  await page.setViewportSize({ width: 1050, height: 800 });
  const titles = ['Inicio', 'Pólizas', 'Siniestros', 'Documentación', 'Presupuestos', 'Comunicaciones'];
  const tabs = (active: string) => titles.map((title) => ({ title, active: title === active }));
  const { element, set } = await place(page, 'tw-navigation-header', {
    ...everything,
    isApp: true,
    isHomepage: true,
    tabs: tabs('Comunicaciones'),
  });
  const tab = (title: string) => element.locator('.tab', { hasText: title });
  await expect(tab('Comunicaciones')).toBeInViewport({ ratio: 0.99 });
  await set({ tabs: tabs('Inicio') });
  await expect(tab('Inicio')).toBeInViewport({ ratio: 0.99 });

  await tab('Comunicaciones').scrollIntoViewIfNeeded();
  await set({ notification: 7 });
  await expect(element.getByText('7')).toBeVisible();
  await expect(tab('Inicio')).not.toBeInViewport({ ratio: 0.99 });
});
