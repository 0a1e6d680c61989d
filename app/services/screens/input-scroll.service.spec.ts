import { InputScrollService } from './input-scroll.service';

it.each([
  ['30 px below the view', { offsetTop: 590, offsetHeight: 40 }, 130],
  ['whose lower edge is visible', { offsetTop: 80, offsetHeight: 40 }, null],
  ['taller than the view', { offsetTop: 300, offsetHeight: 900 }, 700],
])('a field %s', async (_, field, expected) => {
  const scrollToPoint = vi.fn(async () => undefined);
  const service = new InputScrollService();
  service.setElement(field as HTMLElement);
  service.setContainer({
    getScrollElement: async () => ({ scrollTop: 100, clientHeight: 500 }) as HTMLElement,
    scrollToPoint,
  });
  service.scroll();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(scrollToPoint.mock.calls).toEqual(expected === null ? [] : [[0, expected, 0]]);
});
