import { Prop, type MixedInCtor } from '@stencil/core';

/** What a row with a red category and its swipe row take alike. */
export const redTitle = <Base extends MixedInCtor>(base: Base) => {
  class RedTitle extends base {
    /** Wins over the title. */
    @Prop() componentText: string;
    /** Stands in red above the title. */
    @Prop() category: string;
    @Prop() thirdText = '';
    @Prop() fourthText = '';
    /** The title is in the roman font instead of the medium one. */
    @Prop() fontRoman: boolean;
    @Prop() padding: boolean;

    @Prop() iconLeftActive: boolean;
    @Prop() icon: string;
    @Prop() rightIconActive: boolean;
    @Prop() icon1: string;
    /** `icon1` is a glyph, otherwise an icon's file. */
    @Prop() isIonicIcon = true;

    @Prop() badgeActive: boolean;
    @Prop() badgetitle: string;
    /** A colour of `tw-badge`. */
    @Prop({ mutable: true }) colorbadge = '';
    /** The badge's text is grey. */
    @Prop() backgroundBadgeWhite: boolean;
  }
  return RedTitle;
};
