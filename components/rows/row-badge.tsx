import { h, Prop, type MixedInCtor } from '@stencil/core';
import { firstGiven } from '../core/given';

/** The badge of a row. */
export const rowBadge = <Base extends MixedInCtor>(base: Base) => {
  class WithRowBadge extends base {
    @Prop() badgeActive: boolean;
    @Prop() badgetitle: string;
    @Prop() badgeBgColor = '';

    /** Its colour, unless the page names one, is the given one. */
    renderBadge(colour: string, rest: { widthVersion?: string; onClick?: (event: MouseEvent) => void } = {}) {
      return (
        this.badgeActive && (
          <tw-badge
            badgeText={this.badgetitle}
            backgroundColor={firstGiven(this.badgeBgColor, colour)}
            {...rest}
          />
        )
      );
    }
  }
  return WithRowBadge;
};
