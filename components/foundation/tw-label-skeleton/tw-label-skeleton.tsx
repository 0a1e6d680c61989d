import { Component, h } from '@stencil/core';

/** Shimmers in the place of a text while it loads; it fills the size that the page gives it. */
@Component({
  tag: 'tw-label-skeleton',
  styleUrls: ['../../core/skeleton.css', 'tw-label-skeleton.css'],
  shadow: true,
})
export class TwLabelSkeleton {
  render() {
    return <div class="skeleton" />;
  }
}
