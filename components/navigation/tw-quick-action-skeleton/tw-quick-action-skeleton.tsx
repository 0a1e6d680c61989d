import { Component, h, Mixin } from '@stencil/core';
import { sized } from '../../core/size';
import { ActionSkeletons, AgentSkeleton } from '../quick-action-skeletons';

/** Shimmers in the place of a `tw-quick-action-bar` while the page loads. */
@Component({
  tag: 'tw-quick-action-skeleton',
  styleUrls: ['../quick-action-skeletons.css', 'tw-quick-action-skeleton.css'],
  shadow: true,
})
export class TwQuickActionSkeleton extends Mixin(sized) {
  render() {
    return (
      <div class="box">
        <ActionSkeletons />
        {this.isLarge() && <AgentSkeleton />}
      </div>
    );
  }
}
