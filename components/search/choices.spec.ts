import { expect, test } from 'vitest';
import { choicesIn, pairUp, tagsFor, typedTag } from './choices';

const yesOrNo = (checked: boolean) => ({ type: [{ text: 'Sí', checked }, { text: 'No' }] });

test('the typed tags come first, then drop-downs, options and chips; a tag stays the same record', () => {
  const typed = typedTag('García');
  const own = { tag: 'Hogar', hideCloseIcon: true };
  const towns = [{ titleUp: 'Getafe' }, { titleUp: 'Parla' }];
  const choices = choicesIn(
    [{ dropDown: towns, inputText: 'Parla' }],
    [yesOrNo(true), { type: [{ text: 'Hogar', checked: true }] }],
    [
      { text: 'Urgente', active: true },
      { text: 'Mío', active: false },
    ],
  );
  const tags = tagsFor(choices, [own, typed]);
  expect(tags.map(({ tag }) => tag)).toEqual(['García', 'Parla', 'Sí', 'Hogar', 'Urgente']);
  expect(tags[0]).toBe(typed);
  expect(tags[3]).toBe(own);
});

test('a tag stands for one choice, whatever else has its text', () => {
  const groups = [yesOrNo(false), yesOrNo(true)];
  const read = () => choicesIn([], groups, []);
  const [pool] = tagsFor(read(), []);
  // Ticked, but not applied yet.
  read()[0]?.make(true);
  const typed = typedTag('Sí');
  const pairs = pairUp([typed, pool], read());
  expect([...pairs.values()].map(({ record }) => record)).toEqual([groups[1]?.type[0]]);
  expect(pairs.get(pool)?.record).toBe(groups[1]?.type[0]);
});

test('tags and choices that the page brings anew find each other by their text', () => {
  const [old] = tagsFor(choicesIn([], [yesOrNo(true)], []), []);
  const choices = choicesIn([], [yesOrNo(false), yesOrNo(true)], []);
  const own = { tag: 'Sí' };
  const pairs = pairUp([old, own, { tag: 'Vida' }], choices);
  expect([...pairs.keys()]).toEqual([old, own]);
  expect(pairs.get(old)).toBe(choices[2]);
  expect(pairs.get(own)).toBe(choices[0]);
});
