import { h, type FunctionalComponent } from '@stencil/core';
import { iconPath } from './addresses';
import { realRem } from './lengths';
import { pageLanguage } from './platform';

export { iconPath };

interface IconProperties {
  name: string | undefined;
  /** What the name is, where a text of the page's says it: "fullPath", "iconName" for a glyph, or else an icon's file. */
  kind?: string;
  /** The name is a glyph of an icon font, otherwise an icon's file. */
  glyph?: boolean;
  /** In the library's rem, or any other CSS length. */
  size?: string;
  color?: string;
  class?: string;
  onClick?: (event: MouseEvent) => void;
}

/** An icon by its name: a glyph of an icon font or a picture, as the caller's properties say. */
export const Icon: FunctionalComponent<IconProperties> = ({ name, kind, glyph, size, color, ...rest }) => {
  const length = size && realRem(size);
  if (glyph || kind === 'iconName') {
    return <tw-ionicon name={name} size={size} color={color} style={{ '--room': length ?? '' }} {...rest} />;
  }
  const source = kind === 'fullPath' ? name : iconPath(name);
  return <img src={source} alt="" style={length ? { width: length, height: length } : {}} {...rest} />;
};

/** The label of an icon whose meaning no text of the page tells, in the page's language. */
export const ownLabel = (spanish: string, english: string): string =>
  pageLanguage().startsWith('es') ? spanish : english;

/** The label of an icon that closes what it stands on. */
export const closingLabel = (): string => ownLabel('Cerrar', 'Close');

interface IconButtonProperties extends IconProperties {
  /** Tells those who don't see the icon what the tap does. */
  label: string;
  /** How it is drawn. Taps arrive all the same: what they do may have changed since. */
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
    aria-disabled={disabled === undefined ? undefined : String(disabled)}
    onClick={onClick}
  >
    <Icon {...icon} />
  </button>
);
