// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { breakpoints } from './breakpoints';

test('tells of the loaded page also those who ask when it has long been there', () => {
  const state = vi.spyOn(document, 'readyState', 'get').mockReturnValue('loading');
  const [early, late] = [vi.fn(), vi.fn()];
  breakpoints.load$.subscribe(early);
  expect(early).not.toHaveBeenCalled();
  window.dispatchEvent(new Event('load'));
  expect(early).toHaveBeenCalledOnce();
  state.mockReturnValue('complete');
  breakpoints.load$.subscribe(late);
  expect(late).toHaveBeenCalledOnce();
});
