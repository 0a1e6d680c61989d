import { expect, test } from 'vitest';
import { registry } from './showcase/registry.ts';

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
