import { glob } from 'node:fs/promises';
import { basename, resolve } from 'node:path';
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

/** The samples that stand beside each tag, by tag. */
export async function samplesByTag(root = process.cwd()): Promise<Record<string, Sample[]>> {
  const found: [string, Sample[]][] = [];
  for await (const file of glob('components/*/*/*.samples.ts', { cwd: root })) {
    const { default: samples } = await import(pathToFileURL(resolve(root, file)).href);
    found.push([basename(file, '.samples.ts'), samples]);
  }
  return Object.fromEntries(found.sort(([one], [other]) => one.localeCompare(other)));
}
