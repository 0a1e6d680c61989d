import { h, type FunctionalComponent } from '@stencil/core';

/**
 * A stop on a vertical line, which leads on to the next one: its point, or a picture in place of it, with its texts
 * beside. Stops stand in a list.
 */
export const Stop: FunctionalComponent<{
  /** The runtime has made one text of it when it arrives here. */
  class?: string | Record<string, boolean>;
  /** The picture's address. */
  picture?: string;
}> = ({ class: classes, picture }, texts) => (
  <li class={`stop ${classes ?? ''}`}>
    <div class="rail">
      {picture === undefined ? <span class="point" /> : <img class="point" src={picture} alt="" />}
    </div>
    <div class="texts">{texts}</div>
  </li>
);
