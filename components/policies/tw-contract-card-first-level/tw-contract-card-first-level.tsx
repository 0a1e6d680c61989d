import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { HelpTip } from '../../core/help-tip';
import { IconButton, iconPath } from '../../core/icon';
import { takeTap } from '../../core/pass-on';

/** One action of a large card. Where both are active, large windows show the link and small ones the button. */
export interface CtaButton {
  linkWithIcon?: { active: boolean; text: string; icon: string };
  primaryButton?: { active: boolean; text: string; disabled?: boolean };
}

export interface CtaConfiguration {
  /** The tag cuts them down to two. */
  buttons?: CtaButton[];
}

type Tap = CustomEvent<MouseEvent>;

/** A policy in a list: what it is, how it stands and what can be done with it. */
@Component({
  tag: 'tw-contract-card-first-level',
  styleUrls: ['../../core/measured.css', 'tw-contract-card-first-level.css'],
  shadow: true,
})
export class TwContractCardFirstLevel {
  /** The actions of a large card. */
  @Prop() ctaConfiguration: CtaConfiguration = {};
  @Prop() isLarge = false;
  /** The policy is not in force yet: it is pale and has no details. */
  @Prop() isGhost = false;
  /** The card casts a shadow. */
  @Prop() borderPresence = true;
  /** A tooltip stands in place of the arrow. */
  @Prop() isTooltipPresent = false;
  @Prop() tooltipText: string;
  @Prop() padding: boolean;
  @Prop() margin = true;
  /** Otherwise the card has no actions. */
  @Prop() cardActive = true;
  @Prop() icon: string;
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() numberPolicy: string;
  /** The glyph of the arrow; the tooltip shows with it only. */
  @Prop() iconRight: string;
  @Prop() badgeActive: boolean;
  @Prop() badgetitle: string;
  @Prop() colorbadge: string;
  @Prop() iconBadge: string;
  @Prop() notificationText: string;
  @Prop() isNotificationPositive = true;
  @Prop() text: string;
  @Prop() details: string;
  @Prop() text1: string;
  @Prop() date1: string;
  @Prop() text2: string;
  @Prop() date2: string;
  /** A small card has one action. */
  @Prop() quickAction: boolean;
  @Prop() quickActionTitle: string;
  /** The quick action is a link, otherwise a button. */
  @Prop() isActionLinkWithIcon: boolean;
  @Prop() quickActionIcon: string;
  /** Shown while the tooltip is open. */
  @Prop() iconOne: string;
  /** Shown while it is closed. */
  @Prop() iconTwo: string;
  /** The page shows the help itself: a tap opens nothing and raises `iconTap`. */
  @Prop() onlyEmitEventOnTooltipClick = false;

  @Event() selectedIcon: EventEmitter<MouseEvent>;
  @Event() selectedArrow: EventEmitter<MouseEvent>;
  @Event() selectedBadge: EventEmitter<MouseEvent>;
  /** A tap on the tooltip. */
  @Event() onTap: EventEmitter<MouseEvent>;
  @Event() iconTap: EventEmitter<MouseEvent>;
  /** A tap on the rest of the card, but not on its actions. */
  @Event() cardEvent: EventEmitter<MouseEvent>;
  /** With the own event of the button or link, as the next one. */
  @Event() selectedQuickAction: EventEmitter<Tap>;
  @Event() selectedLinkWithIcon: EventEmitter<Tap>;
  @Event() selectedPrimary: EventEmitter<MouseEvent>;

  componentWillRender(): void {
    const { buttons } = this.ctaConfiguration ?? {};
    if (buttons && buttons.length > 2) this.ctaConfiguration.buttons = buttons.slice(0, 2);
  }

  private renderRight(title: string) {
    if (!given(this.iconRight)) return null;
    if (!this.isTooltipPresent) {
      return (
        <IconButton
          class="arrow touch-target"
          name={this.iconRight}
          glyph
          color="var(--grey-10)"
          label={title}
          onClick={takeTap(this.selectedArrow)}
        />
      );
    }
    return (
      <HelpTip
        text={this.tooltipText}
        iconOne={this.iconOne}
        iconTwo={this.iconTwo}
        onlyReports={this.onlyEmitEventOnTooltipClick}
        tooltipClick={this.onTap}
        iconTap={this.iconTap}
      />
    );
  }

  private renderHead() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class="head">
        <IconButton
          class="icon"
          name={this.icon}
          size="3.2rem"
          label={firstGiven(title, this.numberPolicy)}
          onClick={takeTap(this.selectedIcon)}
        />
        <div class="names">
          {given(this.numberPolicy) && <div class="policy-detail">{this.numberPolicy}</div>}
          {given(title) && (
            <button type="button" class="title">
              <span class="own-lines">{title}</span>
            </button>
          )}
        </div>
        {this.renderRight(title)}
      </div>
    );
  }

  private renderDetails() {
    const lines = [
      [this.text, this.details],
      [this.text1, this.date1],
      [given(this.text2) ? `${this.text2} ` : '', this.date2],
    ];
    return lines.map(
      (parts, index) =>
        parts.some(given) && <div class={{ line: true, first: index === 0 }}>{parts.filter(given)}</div>,
    );
  }

  private renderBody() {
    return (
      <div class="body">
        {this.badgeActive && !this.isGhost && (
          <button type="button" class="badge touch-target" onClick={takeTap(this.selectedBadge)}>
            <tw-badge
              backgroundColor={this.colorbadge}
              badgeText={this.badgetitle}
              badgeImage={iconPath(this.iconBadge)}
            />
          </button>
        )}
        {given(this.notificationText) && (
          <div class={{ notification: true, negative: !this.isNotificationPositive }}>
            <span class="notification-text">{this.notificationText}</span>
          </div>
        )}
        {!this.isGhost && <div class="details">{this.renderDetails()}</div>}
      </div>
    );
  }

  private renderQuickAction() {
    const emit = (event: Tap): void => {
      this.selectedQuickAction.emit(event);
    };
    return (
      <div class={{ foot: true, 'for-link': this.isActionLinkWithIcon }}>
        {this.isActionLinkWithIcon ? (
          <tw-link-with-icon
            componentText={this.quickActionTitle}
            icon={this.quickActionIcon}
            padding={false}
            background={false}
            iconsize
            onCheckEvent={emit}
            onTextEvent={emit}
          />
        ) : (
          <tw-primary-button text={this.quickActionTitle} padding big redButton onButtonClicked={emit} />
        )}
      </div>
    );
  }

  private renderPrimary({ primaryButton }: CtaButton, size: { medium?: boolean; big?: boolean }) {
    return (
      primaryButton?.active && (
        <tw-primary-button
          text={primaryButton.text}
          padding
          redButton
          {...size}
          disabled={primaryButton.disabled}
          onButtonClicked={({ detail }) => this.selectedPrimary.emit(detail)}
        />
      )
    );
  }

  private renderActions(buttons: CtaButton[]) {
    return (
      <div class="foot actions">
        <tw-responsive breakpoints={['L', 'XL']}>
          <div class="columns">
            {buttons.map((button) => (
              <div class="column">
                {button.linkWithIcon?.active ? (
                  <tw-link-with-icon
                    componentText={button.linkWithIcon.text}
                    icon={button.linkWithIcon.icon}
                    padding={false}
                    background={false}
                    iconsize
                    onCheckEvent={(event) => this.selectedLinkWithIcon.emit(event)}
                    onTextEvent={(event) => this.selectedQuickAction.emit(event)}
                  />
                ) : (
                  this.renderPrimary(button, { medium: true })
                )}
              </div>
            ))}
          </div>
        </tw-responsive>
        <tw-responsive class="rows" breakpoints={['S', 'M']}>
          {buttons.map((button) => this.renderPrimary(button, { big: true }))}
        </tw-responsive>
      </div>
    );
  }

  render() {
    const buttons = this.ctaConfiguration?.buttons ?? [];
    const hasQuickAction = !this.isLarge && this.quickAction && given(this.quickActionTitle);
    return (
      <div
        title={noHoverText}
        class={{
          'card-style': true,
          active: this.cardActive,
          'is-large': this.isLarge,
          'no-card': !this.cardActive,
          margin: this.margin,
          'no-shadow': !this.borderPresence,
          ghost: this.isGhost,
          padded: this.padding,
        }}
      >
        <div class="main" onClick={(event) => this.cardEvent.emit(event)}>
          {this.renderHead()}
          {this.renderBody()}
        </div>
        {this.cardActive && hasQuickAction && this.renderQuickAction()}
        {this.cardActive && this.isLarge && buttons.length > 0 && this.renderActions(buttons)}
      </div>
    );
  }
}
