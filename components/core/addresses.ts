import { LibraryConfig } from './config';
import { given } from './given';

/**
 * The address of the picture that a property names; none when it names none. A name may bring its extension, and an
 * address of its own stays as it is.
 */
export function iconPath(name: string | undefined, extension = 'svg'): string {
  if (!given(name) || /^([./]|[\w+-]+:)/.test(name)) return name ?? '';
  const file = /\.(svg|png|gif|jpe?g|webp)$/i.test(name) ? name : `${name}.${extension}`;
  return `${LibraryConfig.assetsBasePath}/img/icons/${file}`;
}

/** They run or show what they hold in the page's own name. */
const unsafe = ['javascript:', 'data:'];

/** An address to link to or to open; none when it would run a script, however that is written. */
export function safeAddress(address: string | undefined): string | undefined {
  if (!given(address)) return undefined;
  const { protocol } = Object.assign(document.createElement('a'), { href: address });
  return unsafe.includes(protocol) ? undefined : address;
}

/** A picture as the value of a style, such as a background, whatever its address holds. */
export function cssPicture(address: string | undefined): string {
  if (!given(address)) return 'none';
  return `url("${address.replace(/["\\\n\r\f]/g, (letter) => `\\${letter.charCodeAt(0).toString(16)} `)}")`;
}
