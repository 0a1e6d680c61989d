import { expect, test } from 'vitest';
import { startOfTabs } from './cut-tab';

test.each([
  ['all fit', [100, 100, 100, 100], 420, { offset: 0, hasMore: false }],
  ['the last one shows more than its half', [100, 100, 100, 100], 360, { offset: 0, hasMore: false }],
  ['the last one shows less than its half', [100, 100, 100, 100], 330, { offset: 80, hasMore: true }],
  ['the third one shows more than its half', [100, 100, 100, 100], 270, { offset: 20, hasMore: true }],
  ['the third one shows less than its half', [100, 100, 100, 100], 230, { offset: 80, hasMore: true }],
  ['the second one shows less than its half', [100, 100, 100, 100], 130, { offset: 0, hasMore: true }],
  [
    'the first one is more than twice as wide as the room',
    [100, 100, 100, 100],
    40,
    { offset: 0, hasMore: true },
  ],
])('%s', (_, widths, room, start) => {
  expect(startOfTabs(widths, room)).toEqual(start);
});
