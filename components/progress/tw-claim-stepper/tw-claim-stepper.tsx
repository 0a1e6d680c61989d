import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { TextLink } from '../../core/linked-text';
import { Stop } from '../rail';

export type ClaimStepStatus = 'completed' | 'current' | 'rejected' | 'suspended' | 'uncompleted';

export interface ClaimStepData {
  date?: string;
  text?: string;
}

export interface ClaimDescriptionPart {
  text: string;
  clickable?: boolean;
}

export interface ClaimStepperSubstep {
  claimData?: ClaimStepData;
  claimDescriptionText?: string;
}

export interface ClaimStepperItem {
  status: ClaimStepStatus;
  titleClaimText: string;
  /** A picture's name, for the claim's current state. */
  icon?: string;
  claimData?: ClaimStepData;
  claimDescriptionText?: string | ClaimDescriptionPart[];
  substeps?: ClaimStepperSubstep[];
  hasAlternativeColors?: boolean;
}

/** Where a claim stands: such a step has its picture in place of a point. */
const standing = ['current', 'rejected', 'suspended'];
const isReached = ({ status }: ClaimStepperItem): boolean =>
  status === 'completed' || standing.includes(status);

/** The history of a claim on a vertical line. The steps behind it may be folded; a tap on a title unfolds them. */
@Component({ tag: 'tw-claim-stepper', styleUrls: ['../rail.css', 'tw-claim-stepper.css'], shadow: true })
export class TwClaimStepper {
  /** The oldest one first. */
  @Prop() claims: ClaimStepperItem[] = [];
  /** The newest step is on top. */
  @Prop() isOrderFromBottomToTop = true;
  /** Folds the steps up to the last completed one: "also-first", or "not-first" to keep the first in sight. */
  @Prop({ mutable: true }) stepsHidden: string | null;
  /** What stands for the folded steps. */
  @Prop() showHiddenText = 'Show previous steps';

  @Event() descriptionTextClicked: EventEmitter<{ event: MouseEvent; text: string }>;

  private readonly unfold = (): void => {
    this.stepsHidden = null;
  };

  private fold(link: ClaimStepperItem): ClaimStepperItem[] {
    const claims = this.claims ?? [];
    const last = claims.findLastIndex(({ status }) => status === 'completed');
    if (this.stepsHidden === 'also-first' && last >= 0) return [link, ...claims.slice(last + 1)];
    if (this.stepsHidden !== 'not-first' || !claims[0]) return [...claims];
    return [claims[0], link, ...claims.slice(Math.max(last, 0) + 1)];
  }

  private renderDescription(description: ClaimStepperItem['claimDescriptionText']) {
    if (!Array.isArray(description)) return description;
    return description.map(({ text, clickable }) =>
      clickable ? (
        <TextLink onClick={(event) => this.descriptionTextClicked.emit({ event, text })}>{text}</TextLink>
      ) : (
        <span>{text}</span>
      ),
    );
  }

  private renderDetails({ claimData, claimDescriptionText }: Partial<ClaimStepperItem>, kind: string) {
    const { date, text } = claimData ?? {};
    return (
      <div class={`details ${kind}`}>
        {(given(date) || given(text)) && (
          <div class="data">
            {given(date) && <span class="date">{date}</span>}
            {given(text) && <span class="note">{text}</span>}
          </div>
        )}
        {!!claimDescriptionText?.length && (
          <div class="description">{this.renderDescription(claimDescriptionText)}</div>
        )}
      </div>
    );
  }

  render() {
    const link: ClaimStepperItem = { titleClaimText: this.showHiddenText, status: 'completed' };
    const steps = this.fold(link);
    if (this.isOrderFromBottomToTop) steps.reverse();
    return (
      <ol>
        {steps.map((step, index) => {
          const { status, titleClaimText, icon, substeps, hasAlternativeColors } = step;
          const next = steps[index + 1] ?? step;
          const ends = [step, next];
          return (
            <Stop
              class={{
                [status]: true,
                standing: standing.includes(status),
                alternative: !!hasAlternativeColors,
                travelled: isReached(this.isOrderFromBottomToTop ? step : next),
                folded: ends.includes(link) && ends.includes(this.claims[0]),
              }}
              picture={standing.includes(status) ? iconPath(icon) : undefined}
            >
              {step === link ? (
                <button type="button" class="title link touch-target" onClick={this.unfold}>
                  {titleClaimText}
                </button>
              ) : (
                <div class="title" onClick={this.unfold}>
                  {titleClaimText}
                </div>
              )}
              {this.renderDetails(step, 'own')}
              {substeps?.map((substep) => this.renderDetails(substep, 'substep'))}
            </Stop>
          );
        })}
      </ol>
    );
  }
}
