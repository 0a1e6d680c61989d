import type { PluginCtx } from '@stencil/core/internal';
import { grid } from './grid.ts';
import { realRem } from '../core/lengths.ts';
import { typeScale } from './type-scale.ts';

const themes = /:root[^{}]*{[^}]*}/g;

/** The rules of a stylesheet that start with `:root`: they belong on the document, never into the tag's own style. */
export const themeOf = (css: string): string => (css.match(themes) ?? []).join('\n');

const sizedText = /@text ([\w-]+) ([\w-]+) ([\w-]+)(?: ([\d.]+\w+))?;/g;

/** A rule without a block: one of those that `expand` knows, or a misspelt one. */
const shortRules = /@[\w-]+[^{};]*[;}]/g;

const scale = typeScale();

const letterSpacing = (part: string): string => `letter-spacing: var(--tw-${part}-letter-spacing);`;

/**
 * What the library's stylesheets may write beside CSS:
 * - `@text title body black;` styles a text part: family, size, line height and colour come from `--tw-<title>-…`, and
 *   where these are not set from the text style and colour of the type scale, or with `@text title inherit;` from the
 *   element around it; `--tw-<title>-letter-spacing` has nothing behind it;
 * - `@text title body black 8cqi;` lets large text grow no further than that;
 * - `@lines 2;` cuts a text after so many lines with an ellipsis; a button's must be in a `span` of class `own-lines`.
 */
function expand(css: string): string {
  return css
    .replace(/@text ([\w-]+) inherit;/g, (_, part: string) =>
      ['font-family', 'font-size', 'line-height', 'color']
        .map((property) => `${property}: var(--tw-${part}-${property}, inherit);`)
        .concat(letterSpacing(part))
        .join(' '),
    )
    .replace(sizedText, (rule, part: string, style: string, colour: string, largest?: string) => {
      if (!scale.includes(`--typescale-${style}-color-typography-${colour}:`)) return rule;
      const token = (property: string, fallback = property) =>
        `var(--tw-${part}-${property}, var(--typescale-${style}-${fallback}))`;
      const size = token('font-size');
      return [
        `font-family: ${token('font-family')};`,
        `font-size: ${largest ? `min(${size}, ${largest})` : size};`,
        `line-height: ${token('line-height')};`,
        `color: ${token('color', `color-typography-${colour}`)};`,
        letterSpacing(part),
      ].join(' ');
    })
    .replace(/@lines 1;/g, 'display: block; overflow: hidden; text-overflow: ellipsis; white-space: nowrap;')
    .replace(
      /@lines (\d+);/g,
      'display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: $1; overflow: hidden; overflow-wrap: anywhere;',
    );
}

/** The step that every stylesheet of the library goes through. */
export const stylesheets = {
  name: 'library-stylesheets',
  pluginType: 'css',
  transform(css: string, id: string, { diagnostics }: PluginCtx): string | null {
    if (!id.endsWith('.css') || id.includes('node_modules')) return null;
    for (const { 0: rule, index } of css.matchAll(shortRules))
      if (expand(rule) === rule)
        diagnostics.push({
          level: 'error',
          type: 'css',
          header: 'Misspelt rule',
          messageText: rule,
          absFilePath: id,
          lineNumber: css.slice(0, index).split('\n').length,
          lines: [],
        });
    const whole = id.endsWith('core/base.css') ? `${grid()}\n${css}` : css.replace(themes, '');
    return realRem(expand(whole));
  },
};
