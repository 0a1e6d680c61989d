import { h, type FunctionalComponent } from '@stencil/core';
import { LibraryConfig } from './config';
import { given } from './given';
import { realRem } from './lengths';
import { pageLanguage } from './platform';

/** The file of a picture that a property names; an empty source when it names none. */
export function iconPath(name: string | undefined, extension: 'svg' | 'png' | 'gif' = 'svg'): string {
  return given(name) ? `${LibraryConfig.assetsBasePath}/img/icons/${name}.${extension}` : '';
}

interface IconProperties {
  name: string | undefined;
  /** The name is a glyph of an icon font, otherwise an icon's file. */
  glyph?: boolean;
  /** In the library's rem, or any other CSS length. */
  size?: string;
  color?: string;
  class?: string;
  onClick?: (event: MouseEvent) => void;
}

/** An icon by its name: a glyph of an icon font or a picture, as the caller's properties say. */
export const Icon: FunctionalComponent<IconProperties> = ({ name, glyph, size, color, ...rest }) => {
  if (glyph) return <tw-ionicon name={name} size={size} color={color} {...rest} />;
  const length = size && realRem(size);
  return (
    <img src={iconPath(name)} alt="" style={length ? { width: length, height: length } : {}} {...rest} />
  );
};

/** The label of an icon that closes what it stands on, in the page's language. */
export const closingLabel = (): string => (pageLanguage().startsWith('es') ? 'Cerrar' : 'Close');

interface IconButtonProperties extends IconProperties {
  /** Tells those who don't see the icon what the tap does. */
  label: string;
  disabled?: boolean;
  /** Whether what the button opens is open. */
  expanded?: boolean;
}

/** An icon that can be tapped. */
export const IconButton: FunctionalComponent<IconButtonProperties> = ({
  label,
  class: classes,
  disabled,
  expanded,
  onClick,
  ...icon
}) => (
  <button
    type="button"
    class={classes}
    aria-label={label}
    aria-expanded={expanded === undefined ? undefined : String(expanded)}
    disabled={disabled}
    onClick={onClick}
  >
    <Icon {...icon} />
  </button>
);
