import { readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';

type Generated = [
  flags: number,
  tag: string,
  members?: Record<string, [flags: number, attribute?: string]>,
  listeners?: [flags: number, event: string, handler: string][] | null,
];

/** The compiler notes more for itself in higher bits. */
const kinds: Record<number, string> = { 1: 'text', 2: 'number', 4: 'boolean', 8: 'any', 16: 'object' };
const [kindBits, state, method, written] = [31, 32, 64, 1024];
const encapsulations: Record<number, string> = { 0: 'none', 1: 'shadow', 2: 'scoped', 4: 'slots' };
const encapsulationBits = 7;

const loader = readFileSync('dist/library/esm/loader.js', 'utf8');
// A list; above 10,000 characters, a text to parse.
const [, list = ''] = /bootstrapLazy\((.*), options\)/.exec(loader) ?? [];
const bundles: [string, Generated[]][] = runInThisContext(list);

/** What the last build tells pages of each tag, before its code is loaded. */
export const registry = new Map(
  bundles
    .flatMap(([, tags]) => tags)
    .map(([flags, tag, members = {}, listeners]) => [
      tag,
      {
        encapsulation: encapsulations[flags & encapsulationBits],
        members: Object.entries(members)
          .filter(([, [bits]]) => !(bits & state))
          .map(([name, [bits, attribute]]) => ({
            name,
            kind: bits & method ? 'method' : kinds[bits & kindBits],
            attribute,
            /** By the tag itself, too. */
            isWritten: !!(bits & written),
          })),
        listeners: (listeners ?? []).map(([, event]) => event),
      },
    ]),
);

/** Each with its kind. */
export const propertiesOf = (tag: string): [name: string, kind: string][] =>
  registry
    .get(tag)!
    .members.filter(({ kind }) => kind !== 'method')
    .map(({ name, kind }) => [name, kind]);
