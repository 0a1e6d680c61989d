import { Component, h } from '@stencil/core';

/** Shimmers in the place of a `tw-selectable-card` while it loads. */
@Component({
  tag: 'tw-selectable-card-skeleton',
  styleUrl: 'tw-selectable-card-skeleton.css',
  shadow: true,
})
export class TwSelectableCardSkeleton {
  render() {
    return (
      <div class="box">
        <tw-label-skeleton class="picture" />
        <div class="texts">
          <tw-label-skeleton class="title" />
          <tw-label-skeleton class="subtitle" />
          <div class="link">
            <tw-avatar-skeleton />
            <tw-label-skeleton />
          </div>
        </div>
      </div>
    );
  }
}
