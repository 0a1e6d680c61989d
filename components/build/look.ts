import { copyFile, glob, mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { realRem } from '../core/lengths.ts';
import { iconFont } from './icon-font.ts';
import { themeOf } from './stylesheets.ts';
import { typeScale } from './type-scale.ts';

/** Writes what the library needs from the document: the tokens, the tags' themes and the icon fonts. */
export async function writeLook(source: string, target: string): Promise<void> {
  let themes = '';
  for await (const file of glob('*/*/*.css', { cwd: source })) {
    themes += themeOf(await readFile(join(source, file), 'utf8'));
  }
  const tokens = await readFile(join(source, 'core/tokens.css'), 'utf8');
  const openIcons = createRequire(join(process.cwd(), 'package.json')).resolve(
    'ionicons4/dist/fonts/ionicons.woff2',
  );

  await mkdir(join(target, 'fonts'), { recursive: true });
  await Promise.all([
    writeFile(join(target, 'tokens.css'), realRem([tokens, typeScale(), themes].join('\n'))),
    writeFile(join(target, 'fonts/tw-icons.otf'), await iconFont(join(source, 'core/icons'))),
    copyFile(openIcons, join(target, 'fonts/open-icons.woff2')),
  ]);
}
