import { globSync } from 'node:fs';
import { join, sep } from 'node:path';
import { pathToFileURL } from 'node:url';

/** One telling use of a tag. Keep it plain data: the showcase draws it, and the browser checks go through it. */
export interface Sample {
  title: string;
  /** Set on the element before the tag is defined; the value "@frame" stands for the box around the sample. */
  properties?: Record<string, unknown>;
  /** The markup between the tags. */
  content?: string;
  /** Inline style of the element, for tags that fill the place they are given. */
  style?: string;
  /** A method to call once the element is drawn. */
  call?: string;
  /** What to tap, one after the other, and what the element then raises. */
  taps?: Tap[];
  /** Rules of accessibility that the sample breaks on purpose, each with the reason. */
  knownFaults?: Record<string, string>;
}

export interface Tap {
  /** Selects an element that the tag has drawn. */
  on: string;
  raises: string;
  /** Compared when given; leave it out for events that carry the tap itself. */
  detail?: unknown;
}

/** What pages may rely on in a tag before its code is loaded; the notation is explained in the README. */
export interface Row {
  /** A shadow root unless given. */
  encapsulation?: 'none' | 'scoped' | 'slots';
  properties?: string;
  methods?: string;
  /** What the tag keeps to itself: compared only when given. */
  states?: string;
  listeners?: string;
}

const library = join(import.meta.dirname, '..');

/** The tags of each family, which is the folder they stand in. */
export function families(): Record<string, string[]> {
  const found: Record<string, string[]> = {};
  for (const file of globSync('*/*/*.samples.ts', { cwd: library }).sort()) {
    const [family = '', tag = ''] = file.split(sep);
    (found[family] ??= []).push(tag);
  }
  return found;
}

/** What stands beside a tag: its row and its samples. */
export async function besides(tag: string): Promise<{ row: Row; samples: Sample[] }> {
  const [file] = globSync(`*/${tag}/${tag}.samples.ts`, { cwd: library });
  if (!file) throw new Error(`${tag} has no samples.`);
  const { row = {}, default: samples } = await import(pathToFileURL(join(library, file)).href);
  return { row, samples };
}
