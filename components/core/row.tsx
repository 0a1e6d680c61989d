import { h, type FunctionalComponent } from '@stencil/core';
import { noHoverText } from './given';
import { Icon, IconButton } from './icon';

/** The background that many rows name by their `colorBg`. */
export function rowColour(name: string | undefined): string {
  return name === 'transparent' ? name : name === 'grey' ? '#f0f0f0' : '#fff';
}

/**
 * What stands side by side in a list's row: its child with the class "texts" takes the room that the others leave. Where
 * a tap anywhere in the row means something, one of its texts is a `button` without a handler, for keyboards.
 */
export const Row: FunctionalComponent<{
  /** The standard space around the content. */
  padding?: boolean;
  /** Any CSS colour. */
  background?: string;
  /** The content stands at the row's top instead of its middle. */
  alignTop?: boolean;
  /** The runtime has made one text of it when it arrives here. */
  class?: string | Record<string, boolean>;
  slot?: string;
  /** Null lets the browser show the host's own title over the row. */
  title?: null;
  onClick?: (event: MouseEvent) => void;
}> = ({ padding, background, alignTop, class: classes, slot, title = noHoverText, onClick }, cells) => (
  <div
    class={{
      'list-row': true,
      padding: !!padding,
      'align-top': !!alignTop,
      tappable: !!onClick,
      [`${classes ?? ''}`]: true,
    }}
    slot={slot}
    title={title ?? undefined}
    style={{ backgroundColor: background }}
    onClick={onClick}
  >
    {cells}
  </div>
);

/** The icon at a row's end. With a `label` it is a button of its own. */
export const EndIcon: FunctionalComponent<{
  name: string | undefined;
  /** The name is a glyph of an icon font, otherwise a picture's. */
  glyph?: boolean;
  /** "fullPath" when the picture's name is its own address. */
  kind?: 'fullPath';
  /** The picture's. */
  size?: string;
  color?: string;
  label?: string;
  onClick?: (event: MouseEvent) => void;
}> = ({ label, size = '2.4rem', color = 'rgba(21, 24, 26, 0.6)', ...rest }) => {
  const icon = { size: rest.glyph ? '29.54px' : size, color, ...rest };
  return label === undefined ? (
    <Icon {...icon} />
  ) : (
    <IconButton class="touch-target" label={label} {...icon} />
  );
};
