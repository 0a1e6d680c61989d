import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { registry, type RegistryRow } from './core/registry.ts';

type Member = [flags: number, attribute?: string];
type Listener = [flags: number, event: string, handler: string];
type Row = [flags: number, tag: string, members?: Record<string, Member>, listeners?: Listener[] | null];

const kinds: Record<string, number> = { S: 1, N: 2, B: 4, A: 8, O: 16 };
const state = 32;
const method = 64;
const written = 1024;

/** Shadow root, scoped styles, or children moved into slots; the compiler notes more for itself in higher bits. */
const encapsulations = { shadow: 1, scoped: 2, slots: 4, none: 0 };
const encapsulationBits = 7;

const words = (text = ''): string[] => text.split(' ').filter(Boolean);

const attributeOf = (property: string): string =>
  property.replace(/[A-Z0-9]/g, (letter) => `-${letter.toLowerCase()}`);

/** A row in full, written as the generated registry writes it. */
function expected(row: RegistryRow): unknown {
  const members: Record<string, Member> = {};
  for (const property of words(row.properties)) {
    const [, name = '', kind = '', star, attribute = attributeOf(name)] =
      /^(\w+):(\w)(\*)?(?:=(\w+))?$/.exec(property) ?? [];
    const flags = (kinds[kind] ?? 0) + (star ? written : 0);
    members[name] = kind === 'O' || attribute === name ? [flags] : [flags, attribute];
  }
  for (const name of words(row.states)) members[name] = [state];
  for (const name of words(row.methods)) members[name] = [method];
  return {
    encapsulation: encapsulations[row.encapsulation ?? 'shadow'],
    members,
    listeners: words(row.listeners).map((listener) => {
      const [flags, event, handler] = listener.split(':');
      return [Number(flags), event, handler];
    }),
  };
}

const loader = readFileSync('dist/library/esm/loader.js', 'utf8');
const bundles: [string, Row[]][] = JSON.parse(/bootstrapLazy\((\[.*\]), options\)/.exec(loader)?.[1] ?? '[]');

describe('the generated registry', () => {
  test.each(bundles.flatMap(([, rows]) => rows))('%i %s', (flags, tag, members = {}, listeners) => {
    const row = registry[tag];
    expect(row, `${tag} has no row in core/registry.ts`).toBeDefined();
    expect({ encapsulation: flags & encapsulationBits, members, listeners: listeners ?? [] }).toEqual(
      expected(row ?? {}),
    );
  });
});
