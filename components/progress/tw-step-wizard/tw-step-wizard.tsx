import { Component, h, Prop } from '@stencil/core';
import { Stepper, wizardColour } from '../stepper';

export interface StepWizardStep {
  active?: boolean;
  bigDot?: boolean;
  hasTopText?: boolean;
  topText?: string;
  hasBottomText?: boolean;
  bottomText?: string;
}

/** The steps of a guided flow as a row of points, each with a text above and below it where it has one. */
@Component({ tag: 'tw-step-wizard', styleUrls: ['../stepper.css', 'tw-step-wizard.css'], shadow: true })
export class TwStepWizard {
  @Prop() steps: StepWizardStep[] = [];
  @Prop() padding: boolean;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;

  render() {
    const steps = this.steps ?? [];
    const current = steps.findLastIndex(({ active }) => active);
    const renderText = (text: string | undefined, active: boolean | undefined) => (
      <div class={{ text: true, active: !!active }}>{text}</div>
    );
    return (
      <div class={{ padding: this.padding }} style={{ backgroundColor: wizardColour(this.colorBg) }}>
        <Stepper
          label={`${current + 1}/${steps.length}`}
          steps={steps.map(({ active, bigDot }, index) => ({
            look: { done: active, big: bigDot, current: index === current },
          }))}
          above={steps.map(({ active, hasTopText, topText }) => hasTopText && renderText(topText, active))}
          below={steps.map(
            ({ active, hasBottomText, bottomText }) => hasBottomText && renderText(bottomText, active),
          )}
        />
      </div>
    );
  }
}
