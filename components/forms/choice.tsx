import { Event, h, Prop, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { ControlEventKind } from '../core/control-events';
import { HelpTip } from '../core/help-tip';

/** What all boxes and radios of this family share; stands before `formControl`. Their look is in `choice.css`. */
export const choiceControl = <Base extends MixedInCtor>(base: Base) => {
  class ChoiceControl extends base {
    @Prop() disabled = false;
    @Prop() tooltipText: string;
    /** The page shows the help itself: a tap opens nothing and raises `iconClick`. */
    @Prop() onlyEmitEventOnTooltipClick = false;
    declare changed: () => void;
    declare onEvent: (kind: ControlEventKind, detail?: unknown) => void;

    /** What is chosen after the user's choice. */
    @Event({ eventName: 'twClick' }) click: EventEmitter<unknown>;
    @Event({ eventName: 'twBlur' }) blur: EventEmitter<void>;
    @Event() iconClick: EventEmitter<MouseEvent>;

    /** For the blur of each box or radio. */
    leave(): void {
      this.changed();
      this.onEvent(ControlEventKind.BLUR);
    }
  }
  return ChoiceControl;
};

/** The help icon beside such a control, like `helpTip` but for the event `iconClick`; stands before `choiceControl`. */
export const choiceTooltip = <Base extends MixedInCtor>(base: Base) => {
  class ChoiceTooltip extends base {
    /** Shown while the tooltip is open. */
    @Prop() iconOne: string;
    /** Shown while it is closed. */
    @Prop() iconTwo: string;
    declare tooltipText: string;
    declare onlyEmitEventOnTooltipClick: boolean;
    declare iconClick: EventEmitter<MouseEvent>;

    @Event() tooltipClick: EventEmitter<MouseEvent>;

    renderTooltip(text = this.tooltipText, onlyReports = this.onlyEmitEventOnTooltipClick) {
      return (
        <HelpTip
          text={text}
          iconOne={this.iconOne}
          iconTwo={this.iconTwo}
          onlyReports={onlyReports}
          tooltipClick={this.tooltipClick}
          iconTap={this.iconClick}
        />
      );
    }
  }
  return ChoiceTooltip;
};
