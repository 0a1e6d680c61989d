import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

const msg = {
  agent: false,
  chatType: 'chat',
  type: 'message',
  username: 'ana77',
  content: 'Hola',
  read: true,
  createdAt: '2026-03-05T14:05:00',
  showAvatar: true,
};

test('a balloon shows the bold words and links of a message, and nothing else of its markup', async ({
  page,
}) => {
  const { element, set } = await place(page, 'tw-messages-baloon', { msg });
  const attacks = [
    '<script>attacked = true</script>',
    '<img src="data:," onerror="attacked = true">',
    '<svg onload="attacked = true"></svg>',
    '<iframe srcdoc="<script>parent.attacked = true</script>"></iframe>',
    '<style>:host { position: fixed; inset: 0 }</style>',
    '<form action="https://example.org"><input name="password"></form>',
  ];
  const link = (address: string) => `<a ${address}target="_blank" rel="noopener noreferrer">aquí</a>`;
  for (const [content, drawn] of [
    ['<b onclick="attacked = true" style="position: fixed" class="status">No</b> puedo', '<b>No</b> puedo'],
    ...attacks.map((attack, index) => [`${attack}${index}`, `${index}`]),
    ['<a href="https://example.org/">aquí</a>', link('href="https://example.org/" ')],
    ['<a href=" JaVa&#10;script:attacked = true">aquí</a>', link('')],
    ['1 <a href="data:text/html,x">aquí</a>', `1 ${link('')}`],
  ] as const) {
    await set({ msg: { ...msg, content } });
    await expect.soft(element.locator('.text')).toHaveJSProperty('innerHTML', drawn);
  }
  expect(await page.evaluate(() => 'attacked' in window)).toBe(false);
});

test('a balloon that is held says so, and downloads nothing when it is let go', async ({ page }) => {
  const image = { ...msg, type: 'image', thumbnail: './assets/img/icons/default.jpg' };
  const events = ['longPress', 'eventDownloadFile'];
  const { element, raised } = await place(page, 'tw-messages-baloon', { msg: image }, events);
  const thumb = await finger(page);
  const picture = element.locator('.image');

  await thumb.down(picture);
  await expect.poll(raised).toEqual([['longPress', 'the tap']]);
  await thumb.up();
  await page.mouse.move(0, 0);
  await picture.hover();
  await page.mouse.down();
  await expect.poll(raised).toHaveLength(2);
  await page.mouse.up();

  await thumb.down(picture);
  await thumb.move(0, 60);
  await page.waitForTimeout(600);
  await thumb.up();
  await picture.tap();
  expect(await raised()).toEqual([
    ['longPress', 'the tap'],
    ['longPress', 'the tap'],
    ['eventDownloadFile', image],
  ]);
});

test('a balloon stands on its side, with the name that its reader needs', async ({ page }) => {
  const { element, set } = await place(page, 'tw-messages-baloon');
  const other = { agent: true };
  for (const [properties, message, isOwn, author] of [
    [{}, {}, true, undefined],
    [{}, other, false, 'ana77'],
    [{ appAgent: true }, other, true, undefined],
    [{ appAgent: true }, { ...other, chatType: 'sp_chat' }, true, 'ana77'],
    [{ appAgent: true }, { chatType: 'sp_chat' }, false, undefined],
    [{}, { ...other, chatType: 'sp_chat' }, false, 'ana77'],
    [{ surname: 'Gil', name: 'Ana' }, { ...other, chatType: 'prospect_chat' }, false, 'Gil Ana'],
    [{ surname: 'Gil' }, { ...other, chatType: 'prospect_chat' }, false, 'Gil'],
    [{ name: 'Ana' }, { ...other, chatType: 'prospect_chat' }, false, 'ana77'],
  ] as const) {
    await set({ appAgent: false, surname: '', name: '', ...properties, msg: { ...msg, ...message } });
    const told = JSON.stringify([properties, message]);
    await expect.soft(element.locator('.own'), told).toHaveCount(isOwn ? 1 : 0);
    await expect.soft(element.locator('.author'), told).toHaveText(author ? [author] : []);
  }
  await expect(element.locator('.status')).toHaveText('14:05');
});
