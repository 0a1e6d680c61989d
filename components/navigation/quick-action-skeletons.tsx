import { h } from '@stencil/core';

/** Stands in the place of the actions while they load. */
export const ActionSkeletons = () => (
  <div class="action-skeletons">
    {[1, 2, 3].map(() => (
      <div class="action-skeleton">
        <tw-avatar-skeleton />
        <tw-label-skeleton />
      </div>
    ))}
  </div>
);

/** Stands in the place of the agents while they load. */
export const AgentSkeleton = () => (
  <div class="agent-skeleton">
    <tw-avatar-skeleton />
    <div class="agent-lines">
      <tw-label-skeleton />
      <tw-label-skeleton />
    </div>
  </div>
);
