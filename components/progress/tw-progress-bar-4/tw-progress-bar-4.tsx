import { Component, h, Host, Prop } from '@stencil/core';
import { words } from '../../core/given';
import { safeMarkup } from '../../core/markup';
import { currentStep, Stepper, type StepperStep } from '../stepper';

/** The steps of a process, each with its texts, and how far it has come on its way to the next one. */
@Component({ tag: 'tw-progress-bar-4', styleUrls: ['../stepper.css', 'tw-progress-bar-4.css'], shadow: true })
export class TwProgressBar4 {
  @Prop() steps: StepperStep[];
  @Prop() hideLabel = false;

  render() {
    const steps = this.steps ?? [];
    const active = currentStep(steps);
    if (active < 0) return null;
    const texts = (name: 'topText' | 'bottomText') =>
      steps.map(
        (step, index) =>
          !this.hideLabel && (
            <div
              class={{ 'text markup': true, reached: index <= active }}
              innerHTML={safeMarkup(step[name])}
            />
          ),
      );
    return (
      <Host style={{ '--longest': String(longestWord(steps)) }}>
        <Stepper
          label={`${active + 1}/${steps.length}`}
          steps={steps.map(({ progress }, index) => ({
            look: { done: index <= active, current: index === active, next: index === active + 1 },
            filled: index === active + 1 ? (progress ?? 0) : undefined,
          }))}
          above={texts('topText')}
          below={texts('bottomText')}
        />
      </Host>
    );
  }
}

/** In letters, without markup. */
function longestWord(steps: StepperStep[]): number {
  const texts = steps.map(({ topText, bottomText }) => words(topText, bottomText).replace(/<[^>]*>/g, ' '));
  return Math.max(...texts.flatMap((text) => text.split(/\s/)).map(({ length }) => length));
}
