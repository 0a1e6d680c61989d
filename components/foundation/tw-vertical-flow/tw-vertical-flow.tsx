import { Component, Event, h, Listen, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { breakpoints, type SizeClass, type Subscription } from '../../core/breakpoints';
import { StepStatus } from '../../core/enumerations';
import { firstGiven, given, noHoverText } from '../../core/given';
import { IconButton, iconPath } from '../../core/icon';
import { textScale } from '../../core/lengths';
import { onSize } from '../../core/size';

/** One step; the tag works on copies of them. */
export interface ClaimTrackingItem {
  label?: string;
  date?: string;
  description?: string;
  text?: string;
  id?: string | number;
  /** A `StepStatus`. */
  status?: number;
  /** A long text may be opened with a link. */
  readMore?: boolean;
  readMoreString?: string;
  readLessString?: string;
  button?: StepButton;
  /** The text is long enough for the link. */
  readMoreVisible?: boolean;
  /** The text is open. */
  readTapped?: boolean;
}

interface StepButton {
  id: string;
  label: string;
  icon: string;
}

const statusClasses: Record<number, string> = {
  [StepStatus.Blocked]: 'blocked',
  [StepStatus.Progress]: 'progress',
  [StepStatus.Completed]: 'completed',
};

/** What a text of the usual size may take in pixels before it gets the link that opens it. */
const shortText = 48;

/** A timeline: its steps as points on a line that tells how far each has come, below an optional header. */
@Component({ tag: 'tw-vertical-flow', styleUrl: 'tw-vertical-flow.css', shadow: true })
export class TwVerticalFlow {
  @Prop() claimTracking: ClaimTrackingItem[];
  @Prop() padding: boolean;
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over `firstTitle`. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop() titleBlack = false;
  @Prop() iconLeftActive: boolean;
  @Prop() iconRightActive: boolean;
  /** A glyph's name. */
  @Prop() iconRight: string;
  @Prop() iconLeft: string;
  @Prop() linkText: string;
  /** A glyph's name. */
  @Prop() linkIcon: string;
  @Prop() overlineSubtitle: string;
  /** A short list is a card on small windows too. */
  @Prop() cardActive: boolean;
  @Prop() badgetitle: string;
  @Prop() colorbadge: string;
  @Prop() iconBadge = '';
  @Prop() linkWithIconActive: boolean;
  @Prop() badgeActive: boolean;
  /** Accepted and not used. */
  @Prop() backgroundBadgeWhite: boolean;
  @Prop() notificationText = '';
  @Prop() isNotificationPositive = true;
  @Prop() fixedListBackgroundColor: string;
  /** Never a card. */
  @Prop() lockFullWidth: boolean;
  /** The steps' texts keep their line breaks. */
  @Prop() allowEscapeForText: boolean;

  /** Never set. */
  @State() iconAdjust: boolean;
  @State() componentSize: SizeClass;
  /** The height last measured. */
  @State() compare: number;
  @State() claimTrackingSortedArray: ClaimTrackingItem[] = [];

  @Event() onSelectIconLeft: EventEmitter<MouseEvent>;
  @Event() onSelectIconRight: EventEmitter<MouseEvent>;
  @Event() selectedBadge: EventEmitter<MouseEvent>;
  /** A tap on a step's link, or on the one at the end. */
  @Event() checkEvent: EventEmitter<{ id: string; label: string; index: number } | CustomEvent<MouseEvent>>;

  private readonly texts: (HTMLElement | undefined)[] = [];
  private subscription?: Subscription;
  private timer?: ReturnType<typeof setTimeout>;
  /** The steps may be drawn long before they are shown. */
  private readonly shown = onSize(() => this.onResize());

  connectedCallback(): void {
    this.subscription = breakpoints.resize$.subscribe(([size]) => (this.componentSize = size));
    this.measureSoon();
  }

  disconnectedCallback(): void {
    this.subscription?.unsubscribe();
    clearTimeout(this.timer);
  }

  componentWillLoad(): void {
    this.copySteps();
  }

  componentDidLoad(): void {
    this.measureSoon();
  }

  @Watch('claimTracking')
  stepsChanged(): void {
    this.copySteps();
    this.measureSoon();
  }

  @Listen('resize', { target: 'window', passive: true })
  onResize(): void {
    this.claimTrackingSortedArray = this.claimTrackingSortedArray.map((step, index) => {
      const height = this.texts[index]?.scrollHeight;
      // Without a text, or hidden.
      if (!height) return step;
      this.compare = height;
      return { ...step, readMoreVisible: !!step.readMore && this.compare > shortText * textScale() };
    });
  }

  private copySteps(): void {
    this.claimTrackingSortedArray = (this.claimTracking ?? []).map((step) => ({ ...step }));
  }

  /** The page's fonts need a moment until the texts have their final height. */
  private measureSoon(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.onResize(), 250);
  }

  private toggleText(toggled: number): void {
    this.claimTrackingSortedArray = this.claimTrackingSortedArray.map((step, index) =>
      index === toggled ? { ...step, readTapped: !step.readTapped } : step,
    );
  }

  private renderHeader(title: string, hasRightIcon: boolean) {
    return [
      <div class="header">
        {this.iconLeftActive && (
          <IconButton
            class="icon-left touch-target"
            name={this.iconLeft}
            label={title}
            onClick={(event) => this.onSelectIconLeft.emit(event)}
          />
        )}
        <div class={{ title: true, black: this.titleBlack }}>{title}</div>
        {hasRightIcon && (
          <IconButton
            class="icon-right touch-target"
            name={this.iconRight}
            glyph
            size="24px"
            label={title}
            onClick={(event) => this.onSelectIconRight.emit(event)}
          />
        )}
      </div>,
      (given(this.overlineSubtitle) || given(this.subtitle)) && (
        <div class={{ subtitles: true, shifted: this.iconLeftActive }}>
          {given(this.overlineSubtitle) && <div class="overline">{this.overlineSubtitle}</div>}
          {given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>}
        </div>
      ),
    ];
  }

  private renderBadge() {
    const hasImage = given(this.iconBadge);
    return (
      <div class="badge-row">
        <button type="button" class="badge" onClick={(event) => this.selectedBadge.emit(event)}>
          <tw-badge
            badgeText={this.badgetitle}
            badgeImage={hasImage ? iconPath(this.iconBadge) : undefined}
            backgroundColor={this.colorbadge}
            textLineHeight={hasImage ? '1.7rem' : '1.4rem'}
          />
        </button>
      </div>
    );
  }

  private renderText(step: ClaimTrackingItem, index: number) {
    return [
      <p
        id={given(step.id) ? `text-${step.id}` : undefined}
        class={{
          text: true,
          long: !!step.readMoreVisible,
          open: !!step.readMoreVisible && !!step.readTapped,
          'with-breaks': this.allowEscapeForText,
        }}
        ref={(element) => (this.texts[index] = element)}
      >
        {step.text}
      </p>,
      step.readMore && step.readMoreVisible && (
        <button
          type="button"
          class="more touch-target"
          aria-expanded={String(!!step.readTapped)}
          onClick={() => this.toggleText(index)}
        >
          {step.readTapped ? firstGiven(step.readLessString, 'less') : step.readMoreString}
        </button>
      ),
    ];
  }

  private renderStepLink({ id, label, icon }: StepButton, index: number) {
    const report = () => this.checkEvent.emit({ id, label, index });
    return this.renderLink(label, icon, report);
  }

  private renderLink(text: string, icon: string, report: (event: CustomEvent<MouseEvent>) => void) {
    return (
      <tw-link-with-icon
        componentText={text}
        icon={icon}
        iconsize
        padding={false}
        background={false}
        onCheckEvent={report}
        onTextEvent={report}
      />
    );
  }

  private renderStep(step: ClaimTrackingItem, index: number) {
    return (
      <li
        class={`step ${statusClasses[step.status ?? StepStatus.Blocked]}`}
        style={{ background: this.fixedListBackgroundColor }}
      >
        <div class="marker">
          <div class="point" />
          {index < this.claimTrackingSortedArray.length - 1 && <div class="line" />}
        </div>
        <div class="content">
          {given(step.label) && <div class="label">{step.label}</div>}
          {(given(step.description) || given(step.date)) && (
            <div class="date">
              {step.description} {step.date}
            </div>
          )}
          {given(step.text) && this.renderText(step, index)}
          {step.button && this.renderStepLink(step.button, index)}
        </div>
      </li>
    );
  }

  render() {
    const isSmall = this.componentSize === 'S' || this.componentSize === 'M';
    const isShort = !!this.claimTracking && this.claimTracking.length <= 2 && !this.lockFullWidth;
    const hasRightIcon = !!this.iconRightActive && isSmall;
    const title = firstGiven(this.componentText, this.firstTitle);
    const hasBand = given(this.notificationText);
    return (
      <div
        title={noHoverText}
        class={{
          flow: true,
          padded: this.padding,
          'with-right-icon': hasRightIcon,
          card: isShort && (!isSmall || !!this.cardActive),
        }}
      >
        {given(title) && this.renderHeader(title, hasRightIcon)}
        {this.badgeActive && this.renderBadge()}
        {hasBand && (
          <div
            class={{ notification: true, negative: !this.isNotificationPositive }}
            style={{ background: this.fixedListBackgroundColor }}
          >
            <div class="notification-text">{this.notificationText}</div>
          </div>
        )}
        <ol class={{ first: !given(title) && !this.badgeActive && !hasBand }} ref={this.shown}>
          {this.claimTrackingSortedArray.map((step, index) => this.renderStep(step, index))}
        </ol>
        {this.linkWithIconActive && (
          <div class="link-row">
            {this.renderLink(this.linkText, this.linkIcon, (event) => this.checkEvent.emit(event))}
          </div>
        )}
      </div>
    );
  }
}
