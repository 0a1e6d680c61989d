import { Component, h } from '@stencil/core';

/** Shimmers in the place of a person's picture while it loads; it fills the size that the page gives it. */
@Component({
  tag: 'tw-avatar-skeleton',
  styleUrls: ['../../core/skeleton.css', 'tw-avatar-skeleton.css'],
  shadow: true,
})
export class TwAvatarSkeleton {
  render() {
    return <div class="skeleton" />;
  }
}
