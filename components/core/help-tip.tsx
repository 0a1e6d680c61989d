import { Event, h, Prop, type EventEmitter, type FunctionalComponent, type MixedInCtor } from '@stencil/core';

interface Raises {
  emit(tap: MouseEvent): unknown;
}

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

/** A help icon whose icons and text keep the names that they have in `tw-tooltip`; when it shows is the tag's own matter. */
export const helpTip = <Base extends MixedInCtor>(base: Base) => {
  class WithHelpTip extends base {
    @Prop() tooltipText: string;
    /** Shown while the text is open. */
    @Prop() iconOne: string;
    /** Shown while it is closed. */
    @Prop() iconTwo: string;
    /** The page shows the help itself: a tap opens nothing and raises `iconTap`. */
    @Prop() onlyEmitEventOnTooltipClick = false;

    @Event() tooltipClick: EventEmitter<MouseEvent>;
    @Event() iconTap: EventEmitter<MouseEvent>;

    renderHelpTip() {
      return (
        <HelpTip
          text={this.tooltipText}
          iconOne={this.iconOne}
          iconTwo={this.iconTwo}
          onlyReports={this.onlyEmitEventOnTooltipClick}
          tooltipClick={this.tooltipClick}
          iconTap={this.iconTap}
        />
      );
    }
  }
  return WithHelpTip;
};
