import { globSync, readFileSync } from 'node:fs';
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
  /** Takes the showcase's whole width, like the page's in which the tag stands. */
  wide?: boolean;
  /** Put into the library's table of documents, by their identifiers. */
  documents?: Record<string, { name: string; md: string }>;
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

const library = join(import.meta.dirname, '..');

export interface Tag {
  tag: string;
  /** The folder it stands in. */
  family: string;
  /** What the comment above its class says. */
  about: string;
}

/** Every tag of the library, by family and name. */
export function tags(): Tag[] {
  const found = globSync('*/*/*.samples.ts', { cwd: library }).map((file) => {
    const [family = '', tag = ''] = file.split(sep);
    const code = readFileSync(join(library, family, tag, `${tag}.tsx`), 'utf8');
    const [, comment = ''] = /\/\*\*((?:(?!\*\/).)*)\*\/\s*@Component/s.exec(code) ?? [];
    return { tag, family, about: comment.replace(/\s+(\* )?/g, ' ').trim() };
  });
  const { compare } = new Intl.Collator('en', { numeric: true });
  return found.sort((one, other) => compare(one.family, other.family) || compare(one.tag, other.tag));
}

export async function samplesOf(tag: string): Promise<Sample[]> {
  const [file] = globSync(`*/${tag}/${tag}.samples.ts`, { cwd: library });
  if (!file) throw new Error(`${tag} has no samples.`);
  // Anew each time: what was imported under the same address stays as it was.
  const address = `${pathToFileURL(join(library, file)).href}?${Date.now()}`;
  return (await import(address)).default;
}
