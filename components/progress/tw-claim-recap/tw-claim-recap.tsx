import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { Stepper } from '../stepper';

/** The tag writes all but the picture anew, so that the steps up to the last reached one are active, and one current. */
export interface ClaimProgressStep {
  id?: number;
  /** It has been reached. */
  active?: boolean;
  current?: boolean;
  /** The address of the picture that stands at the step while it is current. */
  iconPath?: string;
}

/** Up to so many steps are drawn one by one. */
const mostDots = 8;

/** A claim at a glance: what it is about, what is to do, and how far it has come. */
@Component({ tag: 'tw-claim-recap', styleUrls: ['../stepper.css', 'tw-claim-recap.css'], shadow: true })
export class TwClaimRecap {
  /** This and the other paths are the pictures' own addresses. */
  @Prop() leftIconPath: string;
  @Prop() topText: string;
  @Prop() topIconPath: string;
  @Prop() titleText: string;
  @Prop() leftDateText: string;
  @Prop() dateText: string;
  @Prop() leftStepNameText: string;
  @Prop() stepNameText: string;
  @Prop() alertText: string;
  /** "red" or "green". */
  @Prop() alertTextBackgroundColor = 'green';
  @Prop() badgeText: string;
  @Prop() badgeColor = 'green';
  /** Shows the short form of a long progress, whatever the number of steps. */
  @Prop() enableLinearProgressBar: boolean;
  @Prop() enableAllCardCursorPointer: boolean;
  @Prop() linearProgressBarIconPath: string;
  @Prop() buttonText: string;
  /** The link stands in place of the button. */
  @Prop() bottomLinkText: string;
  @Prop() bottomLinkIcon: string;
  @Prop() progressBar: ClaimProgressStep[] = [];

  /** A tap anywhere but on the badge, after the event of what was hit. */
  @Event() emitCardClick: EventEmitter<MouseEvent>;
  @Event() emitBadgeClick: EventEmitter<MouseEvent>;
  @Event() emitLeftIconClick: EventEmitter<MouseEvent>;
  @Event() emitRightIconClick: EventEmitter<MouseEvent>;
  /** A tap on the picture of the current step. */
  @Event() emitCurrentDotIconClick: EventEmitter<MouseEvent>;
  @Event() emitButtonClick: EventEmitter<CustomEvent<MouseEvent>>;
  @Event() emitLinkClick: EventEmitter<CustomEvent<MouseEvent>>;

  private renderIcon(name: string, size: string, report: EventEmitter<MouseEvent>) {
    return (
      <IconButton
        class="icon touch-target"
        label={this.titleText}
        name={name}
        kind="fullPath"
        size={size}
        onClick={(event) => report.emit(event)}
      />
    );
  }

  private renderLine(label: string, value: string, name: string) {
    return (
      <div class="line">
        <span class={`left-${name}`}>{label}</span>
        <span class={name}>{value}</span>
      </div>
    );
  }

  private renderProgress() {
    const steps = this.progressBar ?? [];
    const current = markSteps(steps);
    const picture = (path: string | undefined) =>
      given(path) && this.renderIcon(path, '1.6rem', this.emitCurrentDotIconClick);
    const label = `${current + 1}/${steps.length}`;
    const isLong = steps.length > mostDots;
    return [
      steps.length > 0 && !isLong && (
        <Stepper
          label={label}
          steps={steps.map(({ active, current, iconPath }) => ({
            look: { done: active, current },
            content: current && picture(iconPath),
          }))}
        />
      ),
      (isLong || this.enableLinearProgressBar) && (
        <div class="linear" style={{ '--way': `${((current + 1) / steps.length) * 77 + 4}%` }}>
          <Stepper
            label={label}
            steps={[
              current > 0 && { look: { done: true } },
              { look: { done: true, current: true }, content: picture(this.linearProgressBarIconPath) },
              (current === 0 || current < steps.length - 1) && { look: {} },
            ].filter((step) => !!step)}
          />
        </div>
      ),
    ];
  }

  private renderFooter() {
    if (!given(this.buttonText) && !given(this.bottomLinkText)) return null;
    const reportLink = (event: CustomEvent<MouseEvent>) => this.emitLinkClick.emit(event);
    return [
      <tw-divider hrShow fullWidth />,
      <div class="footer">
        {given(this.buttonText) ? (
          <tw-primary-button
            text={this.buttonText}
            padding={false}
            big
            redButton
            onButtonClicked={(event) => this.emitButtonClick.emit(event)}
          />
        ) : (
          <tw-link-with-icon
            componentText={this.bottomLinkText}
            icon={this.bottomLinkIcon}
            padding={false}
            iconsize
            onCheckEvent={reportLink}
            onTextEvent={reportLink}
          />
        )}
      </div>,
    ];
  }

  render() {
    return (
      <div
        class={{ recap: true, pointer: this.enableAllCardCursorPointer }}
        onClick={takeTap(this.emitCardClick)}
      >
        <div class="main">
          {this.renderIcon(this.leftIconPath, '3.2rem', this.emitLeftIconClick)}
          <div class="content">
            <div class="head">
              <button type="button" class="titles">
                <span class="top">{this.topText}</span>
                <span class="title">{this.titleText}</span>
              </button>
              {this.renderIcon(this.topIconPath, '2.4rem', this.emitRightIconClick)}
            </div>
            <button
              type="button"
              class="badge"
              aria-label={this.badgeText}
              onClick={takeTap(this.emitBadgeClick)}
            >
              <tw-badge badgeText={this.badgeText} backgroundColor={this.badgeColor} />
            </button>
            {given(this.alertText) && (
              <div class={`alert ${this.alertTextBackgroundColor}`}>
                <span class="alert-text">{this.alertText}</span>
              </div>
            )}
            {this.renderLine(this.leftDateText, this.dateText, 'date')}
            {this.renderLine(this.leftStepNameText, this.stepNameText, 'step-name')}
            {this.renderProgress()}
          </div>
        </div>
        {this.renderFooter()}
      </div>
    );
  }
}

/** Writes how far the claim has come into its steps, and tells the current one. */
function markSteps(steps: ClaimProgressStep[]): number {
  const last = (flag: 'active' | 'current') => steps.findLastIndex((step) => step[flag]);
  const current = Math.max(0, last('current'));
  const reached = Math.max(current, last('active'));
  steps.forEach((step, id) => {
    Object.assign(step, { id, active: id <= reached, current: id === current });
  });
  return current;
}
