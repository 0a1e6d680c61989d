import { readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';
import { expect, test } from 'vitest';
import { besides, type Row } from './showcase/samples.ts';

type Member = [flags: number, attribute?: string];
type Listener = [flags: number, event: string, handler: string];
type Generated = [
  flags: number,
  tag: string,
  members?: Record<string, Member>,
  listeners?: Listener[] | null,
];

const kinds: Record<number, string> = { 1: 'S', 2: 'N', 4: 'B', 8: 'A', 16: 'O' };
const kindBits = 31;
const state = 32;
const method = 64;
const written = 1024;

/** The compiler notes more for itself in higher bits. */
const encapsulations: Record<number, string> = { 0: 'none', 1: 'shadow', 2: 'scoped', 4: 'slots' };
const encapsulationBits = 7;

const attributeOf = (property: string): string =>
  property.replace(/[A-Z0-9]/g, (letter) => `-${letter.toLowerCase()}`);

/** What the registry tells of a tag, in the notation of the samples files. */
function noted([flags, , members = {}, listeners]: Generated): Record<keyof Row, string[]> {
  const found = { properties: [] as string[], methods: [] as string[], states: [] as string[] };
  for (const [name, [bits, attribute]] of Object.entries(members)) {
    if (bits & state) found.states.push(name);
    else if (bits & method) found.methods.push(name);
    else {
      const ownAttribute = attribute && attribute !== attributeOf(name) ? `=${attribute}` : '';
      found.properties.push(`${name}:${kinds[bits & kindBits]}${bits & written ? '*' : ''}${ownAttribute}`);
    }
  }
  return {
    ...found,
    encapsulation: [encapsulations[flags & encapsulationBits] ?? ''],
    listeners: (listeners ?? []).map((listener) => listener.join(':')),
  };
}

const loader = readFileSync('dist/library/esm/loader.js', 'utf8');
// A list; above 10,000 characters, a text to parse.
const [, registry = ''] = /bootstrapLazy\((.*), options\)/.exec(loader) ?? [];
const bundles: [string, Generated[]][] = runInThisContext(registry);
const tags = bundles.flatMap(([, rows]) => rows).map((row) => ({ tag: row[1], generated: noted(row) }));

test.each(tags)('$tag has the members that its row names', async ({ tag, generated }) => {
  const { row } = await besides(tag);
  const told = { encapsulation: 'shadow', properties: '', methods: '', ...row };
  for (const [part, words] of Object.entries(told)) {
    const expected = words.split(' ').filter(Boolean);
    expect.soft(generated[part as keyof Row].sort(), part).toEqual(expected.sort());
  }
});
