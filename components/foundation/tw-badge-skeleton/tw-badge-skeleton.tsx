import { Component, h } from '@stencil/core';

/** Shimmers in the place of a badge while it loads; it fills the size that the page gives it. */
@Component({
  tag: 'tw-badge-skeleton',
  styleUrls: ['../../core/skeleton.css', 'tw-badge-skeleton.css'],
  shadow: true,
})
export class TwBadgeSkeleton {
  render() {
    return <div class="skeleton" />;
  }
}
