import { expect, place, test } from './bench.ts';

test('an article tells each tap once, and one on its star or icon not as a tap on the card', async ({
  page,
}) => {
  const events = ['cardEvent', 'checkEvent', 'buttonEvent', 'emitBottomIconEvent'];
  const { element, raised } = await place(
    page,
    'tw-article-card-big',
    {
      text: 'Agua',
      imageCard: '/assets/img/ok.png',
      icon1: '/assets/img/ok.png',
      textLink: 'Leer',
      iconLink: 'ios-arrow-forward',
      button: true,
      bottomImageArray: ['/assets/img/ok.png'],
    },
    events,
  );
  let before = 0;
  for (const [part, expected] of [
    ['.picture', ['cardEvent']],
    ['.text', ['cardEvent']],
    ['.round', ['checkEvent']],
    ['.star', ['buttonEvent']],
    ['tw-link-with-icon .text', ['checkEvent', 'cardEvent']],
    ['.bottom img', ['emitBottomIconEvent', 'cardEvent']],
  ] as const) {
    await element.locator(part).first().click();
    const all = (await raised()).map(([event]) => event);
    expect(all.slice(before), part).toEqual(expected);
    before = all.length;
  }
  await expect(element.locator('.star')).toHaveAttribute('aria-pressed', 'true');
});

test('an article writes its date as the page asks, also when it comes late', async ({ page }) => {
  const { element, set } = await place(page, 'tw-article-card-small', { textLeft: 'Hogar' });
  const date = element.locator('.text-right');
  const today = new Date().toLocaleDateString('sv');
  for (const [properties, written] of [
    [{ textRight: today }, today],
    [{ dateFormat: 'D MMMM', locale: 'es' }, 'Today'],
    [{ dateText: { today: 'Hoy', yesterday: 'Ayer' } }, 'Hoy'],
    [{ textRight: '2020-03-05' }, '5 marzo'],
    [{ textRight: 'pronto' }, 'pronto'],
  ] as const) {
    await set(properties);
    await expect(date).toHaveText(written);
  }
});

test('a film that runs a script is not framed, and one that can be played shows how', async ({ page }) => {
  const { element, set } = await place(page, 'tw-article-card-big', {
    videoPath: 'javascript:parent.hacked = 1',
    isYoutubeVideo: true,
  });
  await expect(element.locator('iframe')).toHaveCount(1);
  expect(await page.evaluate(() => 'hacked' in window)).toBe(false);
  await page.route('**/film.mp4', (route) => route.fulfill({ body: '' }));
  await set({ isYoutubeVideo: false, videoPath: '/film.mp4' });
  const play = element.getByRole('button', { name: 'Reproducir' });
  await expect(play).toBeVisible();
  await element.locator('video').dispatchEvent('play');
  await expect(play).toHaveCount(0);
  await element.locator('video').dispatchEvent('pause');
  await expect(play).toBeVisible();
  await element.locator('video').dispatchEvent('play');
  const next = page.waitForRequest('**/next/film.mp4');
  await set({ videoPath: '/next/film.mp4' });
  await next;
  await expect(play).toBeVisible();
});

test('a card that was closed on the home screen stays closed', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-homescreen-card', { componentText: 'Nuevo' }, [
    'remove',
  ]);
  await element.getByRole('button', { name: 'Cerrar' }).click();
  await set({ componentText: 'Más nuevo' });
  await expect(element).toHaveText('');
  expect(await raised()).toHaveLength(1);
});
