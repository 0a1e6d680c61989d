import { Component, h, Mixin, Prop } from '@stencil/core';
import { safeMarkup } from '../../core/markup';
import { sized } from '../../core/size';
import { currentStep, Stepper, type StepperStep } from '../stepper';

/** The steps of a process, of which the current one has its text. In small windows it shows three of them. */
@Component({ tag: 'tw-progress-bar-3', styleUrls: ['../stepper.css', 'tw-progress-bar-3.css'], shadow: true })
export class TwProgressBar3 extends Mixin(sized) {
  @Prop() steps: StepperStep[];
  @Prop() hideLabel = false;
  /** Leaves the counter, such as "2/5", out of the label. */
  @Prop() hideCounter = false;

  render() {
    const steps = this.steps ?? [];
    const active = currentStep(steps);
    if (active < 0) return null;
    const lastDone = steps.findLastIndex(({ status }) => status === 'compiled');
    const counter = `${active + 1}/${steps.length}`;
    const isCut = this.sizeClass === 'S' && steps.length > 3;
    const first = isCut ? Math.max(0, Math.min(active - 1, steps.length - 3)) : 0;
    const end = isCut ? first + 3 : steps.length;
    const dots = steps.map((_, index) => ({
      look: {
        done: index <= Math.max(active, lastDone),
        big: index === active,
        current: index === active,
        next: index === active + 1,
      },
    }));
    const label = !this.hideLabel && (
      <div class="label">
        {!this.hideCounter && `${counter} `}
        <span class="markup" innerHTML={safeMarkup(steps[active].text)} />
      </div>
    );
    return (
      <div
        class={{
          process: true,
          'more-before': first > 0,
          'more-after': end < steps.length,
          'more-done': lastDone >= active + 2,
        }}
      >
        <Stepper
          label={counter}
          steps={dots.slice(first, end)}
          below={steps.map((_, index) => index === active && label).slice(first, end)}
        />
      </div>
    );
  }
}
