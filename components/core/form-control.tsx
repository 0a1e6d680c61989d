import { Event, h, Method, Prop, State, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { ControlEventKind } from './control-events';
import { given } from './given';
import { HelpTip } from './help-tip';

/** What every form control answers about itself. Call `changed` at its first change or blur. */
export const formControl = <Base extends MixedInCtor>(base: Base) => {
  class FormControl extends base {
    dirty = false;

    changed(): void {
      this.dirty = true;
    }

    /** Whether the user has changed or left the control. */
    @Method()
    async isDirty(): Promise<boolean> {
      return this.dirty;
    }

    /** Whether the user has neither changed nor left the control. */
    @Method()
    async isPristine(): Promise<boolean> {
      return !this.dirty;
    }

    /** Raises one of the control's events, by the name of the field that holds its emitter. */
    onEvent(kind: ControlEventKind, detail?: unknown): void {
      const emitters = this as unknown as Partial<Record<ControlEventKind, EventEmitter<unknown>>>;
      if (!this.holdsBack?.(kind)) emitters[kind]?.emit(detail);
    }

    holdsBack?(kind: ControlEventKind): boolean;
  }
  return FormControl;
};

/**
 * Stands before `formControl` in a control with a text field. Pass the field's focus to `entered` and its blur to `left`; a
 * control that raises more kinds of event than these five declares them itself.
 */
export const textControl = <Base extends MixedInCtor>(base: Base) => {
  class TextControl extends base {
    /** Holds the events back until the user has left the field once. */
    @Prop() enableBlurFlag = false;
    @State() blurFlag = false;
    touched = false;
    declare changed: () => void;
    declare onEvent: (kind: ControlEventKind, detail?: unknown) => void;

    @Event({ eventName: 'twInput' }) input: EventEmitter<string>;
    @Event({ eventName: 'twBlur' }) blur: EventEmitter<unknown>;
    @Event({ eventName: 'twKeyDown' }) keyDown: EventEmitter<string>;
    @Event({ eventName: 'twKeyUp' }) keyUp: EventEmitter<string>;
    @Event({ eventName: 'twKeyPress' }) keyPress: EventEmitter<string>;

    /** Whether the field has ever had the focus. */
    @Method()
    async isTouched(): Promise<boolean> {
      return this.touched;
    }

    entered(): void {
      this.touched = true;
    }

    /** At the start of a field Safari tells of the delete key alone; all browsers are to tell what it is about to do. */
    tellDeletion(event: KeyboardEvent): void {
      const field = event.target as HTMLInputElement;
      if (event.key !== 'Backspace' || field.selectionEnd) return;
      event.preventDefault();
      field.dispatchEvent(
        new InputEvent('beforeinput', { inputType: 'deleteContentBackward', cancelable: true }),
      );
    }

    left(detail?: unknown): void {
      this.changed();
      this.onEvent(ControlEventKind.BLUR, detail);
      this.blurFlag = true;
    }

    holdsBack(kind: ControlEventKind): boolean {
      const passes = kind === ControlEventKind.BLUR || kind === ControlEventKind.CHANGE;
      return this.enableBlurFlag && !this.blurFlag && !passes;
    }
  }
  return TextControl;
};

/** The messages that the page found for a control, and the help text under it. */
export const messages = <Base extends MixedInCtor>(base: Base) => {
  class Messages extends base {
    /** Message texts by a key of the page's choosing; a map keeps them in the order in which they were put in. */
    @Prop({ mutable: true }) validatorsErrors: Record<string, string> | Map<string, string> = {};
    @Prop() instructionText = '';

    messageTexts(): string[] {
      const messages = this.validatorsErrors ?? {};
      return [...(messages instanceof Map ? messages.values() : Object.values(messages))];
    }

    hasMessages(): boolean {
      return this.messageTexts().length > 0;
    }

    renderMessages() {
      return (
        <div role="alert">
          <ul>
            {this.messageTexts().map((message) => (
              <li>{message}</li>
            ))}
          </ul>
        </div>
      );
    }

    renderInstruction(classes: string | Record<string, boolean>) {
      return given(this.instructionText) && <p class={classes}>{this.instructionText}</p>;
    }
  }
  return Messages;
};

/** The tooltip beside a control's label. */
export const labelTooltip = <Base extends MixedInCtor>(base: Base) => {
  class LabelTooltip extends base {
    @Prop() isTooltipPresent: boolean;
    @Prop() tooltipText = '';
    /** Shown while the tooltip is closed, despite its name. */
    @Prop() iconTooltipOpened: string;
    /** Shown while the tooltip is open. */
    @Prop() iconTooltipClosed: string;
    /** The page shows the help itself: a tap opens nothing and raises `iconTap`. */
    @Prop() onlyEmitEventOnTooltipClick = false;

    @Event() tooltipClick: EventEmitter<MouseEvent>;
    @Event() iconTap: EventEmitter<MouseEvent>;

    renderTooltip(classes: string) {
      return (
        this.isTooltipPresent && (
          <HelpTip
            class={classes}
            text={this.tooltipText}
            iconOne={this.iconTooltipClosed}
            iconTwo={this.iconTooltipOpened}
            onlyReports={this.onlyEmitEventOnTooltipClick}
            tooltipClick={this.tooltipClick}
            iconTap={this.iconTap}
          />
        )
      );
    }
  }
  return LabelTooltip;
};
