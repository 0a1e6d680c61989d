import { h, type EventEmitter, type FunctionalComponent } from '@stencil/core';

type Raises = Pick<EventEmitter<MouseEvent>, 'emit'>;

/** A help icon: a tap opens a short text, the next one closes it. */
export const HelpTip: FunctionalComponent<{
  text: string | undefined;
  /** The icon's name while the text is open. */
  iconOne: string | undefined;
  /** The icon's name while it is closed. */
  iconTwo: string | undefined;
  /** The page shows the help itself: a tap opens nothing and raises `iconTap` instead of `tooltipClick`. */
  onlyReports: boolean;
  tooltipClick: Raises;
  iconTap: Raises;
  class?: string;
}> = ({ text, iconOne, iconTwo, onlyReports, tooltipClick, iconTap, class: classes }) => (
  <tw-tooltip
    class={classes}
    tooltipText={text}
    iconOne={iconOne}
    iconTwo={iconTwo}
    onlyEmitClickEvent={onlyReports}
    onClick={(event: MouseEvent) => (onlyReports ? iconTap : tooltipClick).emit(event)}
  />
);
