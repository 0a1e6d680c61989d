import { test as alone } from '../fixtures.ts';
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
    ['Juan <juan@pons.example>', 'Juan &lt;juan@pons.example&gt;'],
    ['Dos <de 10 <b>y 12', 'Dos &lt;de 10 <b>y 12</b>'],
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

test('a message goes out as it stands on the screen, however it got there', async ({ page }) => {
  const events = ['eventMessage', 'eventShowPreview'];
  const { element, get, raised } = await place(page, 'tw-input-footer', { activeInput: true }, events);
  const field = element.locator('textarea');
  await field.focus();
  await page.keyboard.insertText('Mire: ');
  await field.press('a');
  await field.press('Enter');
  await page.keyboard.insertText('x'.repeat(73));
  await element.getByRole('button', { name: 'Enviar' }).tap();
  const [text, tooLong] = ['Mire: a\n', 'Mire: a\n' + 'x'.repeat(73)];
  expect(await raised()).toEqual([
    ['eventShowPreview', 'Mire: '],
    ['eventShowPreview', 'Mire: a'],
    ['eventShowPreview', text],
    ['eventShowPreview', tooLong],
  ]);
  await expect(field, 'a text that is too long stays').toHaveValue(tooLong);

  await field.press('Backspace');
  await element.getByRole('button', { name: 'Enviar' }).tap();
  expect((await raised()).slice(-2)).toEqual([
    ['eventMessage', tooLong.slice(0, -1)],
    ['eventShowPreview', ''],
  ]);
  expect(await get('userMessage')).toBe('');
  await expect(field, 'the keyboard stays for the next message').toBeFocused();
});

test('Enter sends once where it sends at all, and the next letter is not lost', async ({ page }) => {
  const properties = { activeInput: true, isNativeApp: false, onFocus: true };
  const { element, raised } = await place(page, 'tw-input-footer', properties, ['eventMessage']);
  const field = element.locator('textarea');
  await expect(field).toBeFocused();
  await field.dispatchEvent('keydown', { key: 'Enter', isComposing: true });
  await page.keyboard.type('Hola');
  await page.keyboard.down('Enter');
  await page.keyboard.down('Enter');
  await page.keyboard.press('a');
  await page.keyboard.up('Enter');
  expect(await raised()).toEqual([['eventMessage', 'Hola']]);
  await expect(field).toHaveValue('a');
});

test('a message that the page hands back at once, since it has no network, is in the field again', async ({
  page,
}) => {
  const { element } = await place(page, 'tw-input-footer', { activeInput: true, userMessage: 'Hola' });
  await element.evaluate((composer: HTMLElement & { userMessage: string }) => {
    composer.addEventListener('eventMessage', ({ detail }: CustomEventInit<string>) => {
      queueMicrotask(() => (composer.userMessage = detail ?? ''));
    });
  });
  await element.getByRole('button', { name: 'Enviar' }).tap();
  await expect(element.locator('textarea')).toHaveValue('Hola');
});

test('a recording ends with the touch, also when dictated text has taken the microphone away', async ({
  page,
}) => {
  const properties = { activeInput: true, micActive: true };
  const events = ['eventMicStarted', 'eventMicEnded'];
  const { element, raised, set, get } = await place(page, 'tw-input-footer', properties, events);
  const mic = element.locator('.mic');
  const thumb = await finger(page);
  await thumb.down(mic);
  expect(await get('micIcon')).toBe('ios-mic');
  await set({ userMessage: 'Dictado' });
  await expect(mic).toBeHidden();
  await thumb.up();
  await expect.poll(raised).toEqual(events.map((event) => [event, null]));

  await set({ userMessage: '' });
  await mic.dispatchEvent('touchstart');
  await mic.dispatchEvent('touchcancel');
  expect(await raised()).toHaveLength(4);
  expect(await get('micIcon')).toBe('ios-mic-outline');
});

test('the page has files chosen, also the same one again', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-input-footer', { activeInput: true }, ['eventPostFile']);
  for (const count of [1, 2]) {
    const chooser = page.waitForEvent('filechooser');
    await element.evaluate((host) =>
      host.shadowRoot?.querySelector<HTMLElement>('#chat-file-upload-input')?.click(),
    );
    await (await chooser).setFiles({ name: 'foto.png', mimeType: 'image/png', buffer: Buffer.from('') });
    await expect.poll(raised).toHaveLength(count);
  }
});

test("a composer that isn't active neither writes nor reports", async ({ page }) => {
  const { element, raised } = await place(page, 'tw-input-footer', { userMessage: 'Hola' }, [
    'eventMessage',
    'eventShowFile',
  ]);
  await expect(element.locator('textarea')).toBeDisabled();
  for (const icon of await element.locator('fieldset button:visible').all())
    await icon.click({ force: true });
  expect(await raised()).toEqual([]);
});

test('a link that was closed can be shown again, under its short form', async ({ page }) => {
  const { element, get, set } = await place(page, 'tw-input-footer', { activeInput: true });
  const link = element.locator('tw-preview-link a');
  for (const [url, short] of [
    ['https://www.example.org/hogar?a=1', 'https://www.example.org'],
    ['Https://www.seguros.example.org', 'Https://www.seguros.example'],
    ['http://www.a%20b.es', 'http://www.a%20b.es'],
    ['https://example.org', ''],
    ['HTTPS://www.example.org', ''],
    ['https://www.example.o', ''],
  ] as const) {
    await set({ url, animationShowPreviewLink: 'show' });
    await expect.soft(link, url).toHaveText(short);
    await expect.soft(link, url).toHaveAttribute('href', url);
  }
  await element.locator('.close').tap();
  await expect(link).toBeHidden();
  expect(await get('animationShowPreviewLink')).toBe('hide');
  await set({ url: 'https://www.example.org', animationShowPreviewLink: 'show' });
  await expect(link).toBeVisible();
});

test('a conversation is named after the other side, without the gaps of missing fields', async ({ page }) => {
  const { element, set } = await place(page, 'tw-user', { level: true, street: true });
  const user = { username: 'ana77', name: 'Ana', surname: 'Gil', body: 'Hola', agentUsername: 'luis' };
  for (const [properties, fields, texts] of [
    [{}, { type: 'chat', nps: 0 }, ['Ana Gil', 'NPS: 0']],
    [{ showPersonalUserInformation: true }, { level: 'Oro' }, ['ana77', 'Level: Oro']],
    [{}, { type: 'prospect_chat', addressCity: 'Soria' }, ['Gil, Ana', 'Soria']],
    [{}, { type: 'prospect_chat', name: '' }, ['Gil']],
    [{}, { type: 'prospect_chat', surname: null }, ['ana77']],
    [{ appAgent: false }, { type: 'chat', nps: 9 }, ['luis']],
    [{ appAgent: false, lastMessage: true }, { type: 'claim_update' }, ['Hola', 'Hola']],
  ] as const) {
    await set({
      appAgent: true,
      lastMessage: false,
      showPersonalUserInformation: false,
      ...properties,
      user: { ...user, ...fields },
    });
    await expect.soft(element.locator('.texts span'), JSON.stringify([properties, fields])).toHaveText(texts);
  }
});

alone('chats and comments tell recent days by a word', async ({ page }) => {
  await page.clock.setFixedTime(new Date(2021, 0, 6, 0, 1));
  const chat = await place(page, 'tw-user', { locale: 'es' });
  for (const [chatDate, text] of [
    ['2021-01-06T09:07', '09:07'],
    ['05/01/2021 23:59', 'ayer'],
    ['2021-01-07', '07/01/21'],
    [null, ''],
  ]) {
    await chat.set({ user: { type: 'chat', chatDate } });
    await expect.soft(chat.element.locator('.date')).toHaveText(text!);
  }

  const comment = await place(page, 'tw-user-comment', { commentDateActive: true });
  for (const [commentDate, dateFormat, text] of [
    ['2021-01-06T09:07', undefined, 'Today'],
    ['2021-01-05', undefined, 'Yesterday'],
    ['2021-01-04T15:05', undefined, 'Mo Jan 03:05'],
    ['2021-01-06', '', '2021-01-06'],
    ['Hace poco', undefined, 'Hace poco'],
  ]) {
    await comment.set({ commentDate, dateFormat: dateFormat ?? 'dd MMM hh:mm' });
    await expect.soft(comment.element.locator('.date')).toHaveText(text!);
  }
});
