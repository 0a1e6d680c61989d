import { expect, test } from 'vitest';
import { registry } from './showcase/registry.ts';
import { samplesOf } from './showcase/samples.ts';

test('pages find each tag as they know it; `vitest -u` takes over a change that is meant', async () => {
  const lines = [...registry].flatMap(([tag, { encapsulation, members, listeners }]) => [
    `${tag} ${encapsulation}`,
    ...members.map(({ name, kind, attribute, isWritten }) =>
      [`${tag}.${name}`, kind, attribute, isWritten && '(written by the tag)'].filter(Boolean).join(' '),
    ),
    ...listeners.map((event) => `${tag} hears ${event}`),
  ]);
  await expect(`${lines.sort().join('\n')}\n`).toMatchFileSnapshot('registry.txt');
});

test('every tag has samples, which the showcase and the browser checks go through', async () => {
  for (const tag of registry.keys()) expect(await samplesOf(tag), tag).not.toEqual([]);
});
