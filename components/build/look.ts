import { copyFile, glob, mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';
import { realRem } from '../core/lengths.ts';
import { iconFont } from './icon-font.ts';
import { themeOf } from './stylesheets.ts';
import { typeScale } from './type-scale.ts';

/** What these tags, or all, need from the document. */
export async function themesOf(source: string, isMeant: (tag: string) => boolean = () => true) {
  let themes = '';
  for await (const file of glob('*/*/*.css', { cwd: source })) {
    if (isMeant(basename(dirname(file)))) themes += themeOf(await readFile(join(source, file), 'utf8'));
  }
  return realRem(themes);
}

/** Writes the tokens and the icon fonts, and for the showcase the themes of all tags. */
export async function writeLook(source: string, target: string): Promise<void> {
  const tokens = await readFile(join(source, 'core/tokens.css'), 'utf8');
  const openIcons = createRequire(join(process.cwd(), 'package.json')).resolve(
    'ionicons4/dist/fonts/ionicons.woff2',
  );

  await mkdir(join(target, 'fonts'), { recursive: true });
  await Promise.all([
    writeFile(join(target, 'tokens.css'), realRem([tokens, typeScale()].join('\n'))),
    writeFile(join(target, 'themes.css'), await themesOf(source)),
    writeFile(join(target, 'fonts/tw-icons.otf'), await iconFont(join(source, 'core/icons'))),
    copyFile(openIcons, join(target, 'fonts/open-icons.woff2')),
  ]);
}
