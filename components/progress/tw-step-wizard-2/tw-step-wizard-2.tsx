import { Component, h, Prop } from '@stencil/core';
import { Stepper, wizardColour } from '../stepper';

export interface StepWizard2Step {
  active?: boolean;
  /** Shows the text. */
  statustext?: boolean;
  text?: string;
}

/** The steps of a guided flow as points on a thick bar, each with a text below it where it has one. */
@Component({ tag: 'tw-step-wizard-2', styleUrls: ['../stepper.css', 'tw-step-wizard-2.css'], shadow: true })
export class TwStepWizard2 {
  @Prop() steps: StepWizard2Step[] = [];
  @Prop() padding: boolean;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;

  render() {
    const steps = this.steps ?? [];
    const current = steps.findLastIndex(({ active }) => active);
    return (
      <div class={{ padding: this.padding }} style={{ backgroundColor: wizardColour(this.colorBg) }}>
        <Stepper
          label={`${current + 1}/${steps.length}`}
          steps={steps.map(({ active }, index) => ({
            look: { done: active, current: index === current, passed: active && steps[index + 1]?.active },
          }))}
          below={steps.map(
            ({ statustext, text }, index) =>
              statustext && <div class={{ text: true, last: index === steps.length - 1 }}>{text}</div>,
          )}
        />
      </div>
    );
  }
}
