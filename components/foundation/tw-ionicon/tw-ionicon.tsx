import { Component, h, Prop } from '@stencil/core';
import openFont from 'ionicons4/dist/css/ionicons-core.min.css';
import { firstGlyph, glyphs } from '../../core/icons/glyphs';
import { realRem } from '../../core/lengths';

const ownPrefix = 'tw-i-';
const openPrefix = 'ion-';

/** The character of every glyph by its class. A rule for each would have to be read again in every shadow root. */
const characters = new Map([
  ...glyphs.map((name, index) => [ownPrefix + name, String.fromCodePoint(firstGlyph + index)] as const),
  ...[...openFont().matchAll(/\.(ion-[\w-]+):before\{content:"\\(\w+)"/g)].map(
    ([, name, code]) => [name, String.fromCodePoint(parseInt(code, 16))] as const,
  ),
]);
// Names of an earlier edition of the open font, which tags still use.
for (const [name, present] of [
  ['ion-ios-arrow-dropright-outline', 'ion-ios-arrow-dropright'],
  ['ion-ios-mic-outline', 'tw-i-mic-outline'],
] as const) {
  characters.set(name, characters.get(present) ?? '');
}

/** The glyph's class: the open font's names may stand without prefix, and without edition for the Material one. */
function glyphClass(name: string): string {
  const [start] = name.split('-');
  if (`${start}-` === openPrefix) return name;
  if (start === 'ios' || start === 'md') return openPrefix + name;
  return start && `${openPrefix}md-${name}`;
}

/** A glyph of the library's own icon font or of the open one. */
@Component({ tag: 'tw-ionicon', styleUrl: 'tw-ionicon.css' })
export class TwIonicon {
  @Prop() name: string;
  @Prop() size: string;
  @Prop() color: string;

  render() {
    const name = this.name ?? '';
    const isOwn = name.includes('tw-i');
    const glyph = name && !isOwn ? glyphClass(name) : name;
    return (
      <i
        class={isOwn || !name ? `icon ${name}`.trim() : glyph}
        data-glyph={characters.get(glyph) ?? ''}
        style={{ color: this.color, fontSize: this.size && realRem(this.size) }}
        aria-hidden="true"
      />
    );
  }
}
