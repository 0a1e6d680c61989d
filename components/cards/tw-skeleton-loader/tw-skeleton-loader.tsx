import { Component, h, Prop } from '@stencil/core';

/** Shimmers in the place of a policy or a claim while its detail loads. */
@Component({
  tag: 'tw-skeleton-loader',
  styleUrls: ['../../core/skeleton.css', 'tw-skeleton-loader.css'],
  shadow: true,
})
export class TwSkeletonLoader {
  /** "policy", "claim", or any other value for a short card. */
  @Prop() detailType = '';
  @Prop() padding: boolean;

  private renderDetail() {
    switch (this.detailType) {
      case 'policy':
        return [<tw-label-skeleton class="bar" />, <tw-label-skeleton class="big bar" />];
      case 'claim':
        return [
          <tw-label-skeleton class="big bar" />,
          <div class="steps">
            {[1, 2, 3, 4].map(() => (
              <span class="step" />
            ))}
          </div>,
        ];
      default:
        return <tw-label-skeleton class="bar" />;
    }
  }

  render() {
    return (
      <div class={{ loader: true, 'row-with-padding': this.padding }}>
        <tw-avatar-skeleton />
        <div class="texts">
          <tw-label-skeleton class="title" />
          <tw-badge-skeleton />
          {this.renderDetail()}
        </div>
      </div>
    );
  }
}
