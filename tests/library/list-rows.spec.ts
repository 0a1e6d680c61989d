import { propertiesOf } from '../../components/showcase/registry.ts';
import { samplesOf, tags } from '../../components/showcase/samples.ts';
import { expect, place, test } from './bench.ts';
import { watch } from './in-page.ts';

const events = ['checkEvent', 'statusUpdate', 'tooltipClick', 'iconTap'];
const rich = {
  firstTitle: 'Avisos de vencimiento',
  subtitle1: 'Cada lunes',
  toggleActive: true,
  customToggleActive: true,
  tooltipActive: true,
  tooltipText: 'También por correo',
  iconOne: 'close',
  iconTwo: 'close',
  icon: 'chevron-right-new',
};
const check = ['checkEvent', 'the tap'];

test('each tap on a rich row is reported once, in the order in which pages expect it', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-list-item-black-title-1', rich, events);
  let reported = 0;
  for (const [part, properties, expected] of [
    ['.subtitle', {}, [check]],
    ['.standard .check', {}, [check, ['statusUpdate', false]]],
    ['.custom .check', {}, [check, ['statusUpdate', true]]],
    ['.list-row > img', {}, [['statusUpdate', false], check]],
    ['.tooltip-icon', {}, [['tooltipClick', 'the tap']]],
    ['.tooltip-icon', { onlyEmitEventOnTooltipClick: true }, [['iconTap', 'the tap']]],
    ['.list-row > tw-ionicon', { iconActive: true, icon: 'ios-arrow-down' }, [check]],
  ] as const) {
    await set(properties);
    await element.locator(part).tap();
    const all = await raised();
    expect(all.slice(reported), part).toEqual(expected);
    reported = all.length;
  }
});

test('a switch follows the page and the other switch', async ({ page }) => {
  const { element, set } = await place(page, 'tw-list-item-black-title-1', rich);
  const switches = element.getByRole('switch', { name: 'Avisos de vencimiento' });
  await switches.first().tap();
  await expect(switches.last()).not.toBeChecked();
  await set({ status: true });
  await expect(switches.first()).toBeChecked();
  await expect(switches.last()).toBeChecked();
});

test('a disabled row reports nothing, neither to a finger nor to a keyboard', async ({ page }) => {
  const row = await place(page, 'tw-list-item-black-title-1', { ...rich, disabled: true }, events);
  const { x, y, width } = (await row.element.boundingBox())!;
  for (const share of [0.1, 0.5, 0.7, 0.8, 0.9, 0.98]) await page.touchscreen.tap(x + width * share, y + 20);
  for (let stop = 0; stop < 5; stop++) {
    await page.keyboard.press('Tab');
    await page.keyboard.press('Space');
  }
  expect(await row.raised()).toEqual([]);
});

for (const list of ['rows', 'messages', 'cards']) {
  test(`${list} that get their data late, or other ones, look like new ones with them`, async ({ page }) => {
    await page.goto('/showcase?tag=none');
    await page.evaluate(watch);
    for (const { tag } of tags().filter(({ family }) => family === list)) {
      const samples = await samplesOf(tag);
      const names = propertiesOf(tag).map(([name]) => name);
      const [late, fresh] = await page.evaluate(
        async ([tag, names, samples]) => {
          const place = async (data: object[]) => {
            const rows = data.map((values) => Object.assign(document.createElement(tag), values));
            document.querySelector('main')?.replaceChildren(...rows);
            await window.atRest();
            return rows;
          };
          const drawing = async (rows: Element[]) => {
            await window.atRest();
            await document.fonts.ready;
            return rows.flatMap(({ shadowRoot }) =>
              window.deep(shadowRoot as ShadowRoot).map((element) => {
                const { x, y, width, height } = element.getBoundingClientRect();
                const { color, backgroundColor } = getComputedStyle(element);
                const picture = element.getAttribute('src');
                return [element.textContent, picture, color, backgroundColor, x, y, width, height].join(' ');
              }),
            );
          };
          const rows = await place(samples);
          const fresh = await drawing(rows);
          const values = rows.map((row) => names.map((name) => [name, row[name as keyof Element]]));
          // Late rows are drawn without data, then get those of the row before them, and then their own.
          const late = await place(samples.map(() => ({})));
          for (const shift of [-1, 0]) {
            late.forEach((row, index) =>
              Object.assign(row, Object.fromEntries(values.at(index + shift) ?? [])),
            );
            await window.atRest();
          }
          return [await drawing(late), fresh];
        },
        [tag, names, samples.map(({ properties = {} }) => properties)] as const,
      );
      expect(late, tag).toEqual(fresh);
    }
  });
}

test('an edited title is reported as it stands in the field, however it got there', async ({ page }) => {
  const { element, set, get, call, raised } = await place(
    page,
    'tw-list-item-grey-title-1',
    { firstTitle: '612', isTitleEditable: true },
    ['titleUpdated', 'update', 'newTitle'],
  );
  const field = element.getByRole('textbox');
  await call('focusOnContentEditable');
  await page.keyboard.press('End');
  await page.keyboard.insertText('345'); // As a paste or a suggestion does, without a key.
  await set({ subtitle: 'Teléfono' });
  await field.blur();
  expect(await raised()).toEqual([
    ['titleUpdated', '612345'],
    ['update', '612345'],
    ['newTitle', '612345'],
  ]);

  await call('updateEditableTextValue', '700');
  await expect(field).toHaveValue('700');
  expect(await get('ngModelVar')).toBe('612345');
  await set({ componentText: '800' });
  await expect(field).toHaveValue('800');
  expect(await raised()).toHaveLength(3);
});

test("the agent's own place stays in sight at both ends of a ranking, while that changes", async ({
  page,
}) => {
  await place(page, 'tw-list-item-small-numbered');
  await page.evaluate(() => {
    const places = Array.from({ length: 60 }, (_, index) =>
      Object.assign(document.createElement('tw-list-item-small-numbered'), {
        rankingNumber: index + 1,
        name: `Agente ${index + 1}`,
        isSticky: index === 29,
      }),
    );
    document.querySelector('main')?.replaceChildren(...places);
  });
  const own = page.locator('tw-list-item-small-numbered').filter({ hasText: 'Agente 30' });
  await expect(own).toBeInViewport({ ratio: 1 });
  await page.evaluate(() => {
    const list = document.querySelector('main') as HTMLElement;
    list.prepend(...[...list.children].slice(40));
    scrollTo(0, document.body.scrollHeight);
  });
  await expect(own).toBeInViewport({ ratio: 1 });
});
