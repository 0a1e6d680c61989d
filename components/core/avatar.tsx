import { h, type FunctionalComponent } from '@stencil/core';
import { given } from './given';
import { Icon } from './icon';

/**
 * A person or a thing in a circle: a picture, else a glyph, else letters as they are given. `core/avatar.css` makes it
 * 4.8 rem wide; a tag that wants another size or colour says so in its own style.
 */
export const Avatar: FunctionalComponent<{
  /** The picture's own address. */
  picture?: string;
  glyph?: string;
  letters?: string;
  class?: string;
  onClick?: (event: MouseEvent) => void;
  /** Whom a tap concerns, for those who don't see it. */
  label?: string;
}> = ({ picture, glyph, letters, class: classes = '', onClick, label }) => {
  const content = given(picture) ? (
    <img src={picture} alt="" />
  ) : given(glyph) ? (
    <Icon name={glyph} glyph />
  ) : (
    letters
  );
  const shared = { class: `avatar ${classes}`, onClick };
  return onClick ? (
    <button type="button" aria-label={label} {...shared}>
      {content}
    </button>
  ) : (
    <span {...shared}>{content}</span>
  );
};
