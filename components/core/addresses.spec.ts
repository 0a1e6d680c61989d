// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { cssPicture, iconPath, safeAddress } from './addresses.ts';

test.each([
  'javascript:alert(1)',
  ' \u0001JavaScript:alert(1)',
  'java\n\tscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
])('%j leads nowhere', (address) => {
  expect(safeAddress(address)).toBeUndefined();
});

test.each(['https://example.org/?next=javascript:1', 'www.example.org', '/tasks', 'tel:+34910000000'])(
  '%s stays as it is',
  (address) => {
    expect(safeAddress(address)).toBe(address);
  },
);

test('a picture in a style is nothing but a picture, whatever its address holds', () => {
  const { style } = document.createElement('div');
  style.backgroundImage = cssPicture('a") b.png');
  expect(style.backgroundImage).toBe('url("a\\") b.png")');
});

test.each([
  ['edit', './assets/img/icons/edit.svg'],
  ['life.svg', './assets/img/icons/life.svg'],
  ['upload-pic@1,5x', './assets/img/icons/upload-pic@1,5x.svg'],
  ['/photos/ana', '/photos/ana'],
  ['https://example.org/ana.png', 'https://example.org/ana.png'],
  ['', ''],
])('the icon %j is the picture %j', (name, path) => {
  expect(iconPath(name)).toBe(path);
});
