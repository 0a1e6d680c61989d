import { copyFile, glob, mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { realRem } from '../core/lengths.ts';
import { iconFont } from './icon-font.ts';
import { themeOf } from './stylesheets.ts';
import { typeScale } from './type-scale.ts';

/**
 * Writes what the library needs from the document: the tokens with the icon fonts in `tokens.css`, for the app, and the
 * themes of the families that no screen places in `themes.css`, for the showcase.
 */
export async function writeLook(source: string, target: string): Promise<void> {
  const themes = { foundation: '', others: '' };
  for await (const file of glob('*/*/*.css', { cwd: source })) {
    const family = file.startsWith('foundation') ? 'foundation' : 'others';
    themes[family] += themeOf(await readFile(join(source, file), 'utf8'));
  }
  const tokens = await readFile(join(source, 'core/tokens.css'), 'utf8');
  const openIcons = createRequire(join(process.cwd(), 'package.json')).resolve(
    'ionicons4/dist/fonts/ionicons.woff2',
  );

  await mkdir(join(target, 'fonts'), { recursive: true });
  await Promise.all([
    writeFile(join(target, 'tokens.css'), realRem([tokens, typeScale(), themes.foundation].join('\n'))),
    writeFile(join(target, 'themes.css'), realRem(themes.others)),
    writeFile(join(target, 'fonts/tw-icons.otf'), await iconFont(join(source, 'core/icons'))),
    copyFile(openIcons, join(target, 'fonts/open-icons.woff2')),
  ]);
}
