import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { badgeColour } from '../../core/colours';
import { given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { sized } from '../../core/size';
import { total, type Threshold, type TimerInputs } from '../countdown';

/** An offer or an appointment as a paper ticket, with the time that is left for it and what can be done. */
@Component({ tag: 'tw-ticket', styleUrl: 'tw-ticket.css', shadow: true })
export class TwTicket extends Mixin(sized) {
  @Prop() topText: string;
  @Prop() componentText: string;
  @Prop() badgeText: string;
  /** "red", "green", "orange", "transparent" or "white". */
  @Prop() badgeColor: string;
  /** An icon's file with its extension, like all icons here. */
  @Prop() leftIcon: string;
  /** Shown in small windows only. */
  @Prop() rightIcon: string;
  @Prop() timerInputs: TimerInputs;
  @Prop() leftLabel: string;
  @Prop() leftDate: string;
  @Prop() leftSubtitle: string;
  @Prop() rightLabel: string;
  @Prop() rightDate: string;
  @Prop() rightSubtitle: string;
  @Prop() firstAction: string;
  @Prop() firstActionIcon: string;
  @Prop() secondAction: string;
  @Prop() secondActionIcon: string;
  /** Otherwise small windows show the actions as a `tw-quick-action-bar`. */
  @Prop() areActionsButtons = true;
  /** A third action, for large windows. */
  @Prop() seeDetailsText: string;
  /** Takes the actions away, despite its name. */
  @Prop() isButtonAreaPresent = false;
  @Prop() autoCountdown = true;

  /** The countdown has reached its end. */
  @State() isOver = false;

  /** A tap anywhere but on an action. */
  @Event({ composed: false }) cardEvent: EventEmitter<MouseEvent>;
  @Event({ composed: false }) actionEvent: EventEmitter<MouseEvent>;

  @Watch('timerInputs')
  startAgain(): void {
    this.isOver = false;
  }

  private readonly thresholdReached = ({ detail }: CustomEvent<{ threshold: Threshold }>): void => {
    this.isOver = detail.threshold === 'empty';
  };

  private renderMain(isLarge: boolean) {
    const hasTimer = total(this.timerInputs?.remainingTime) > 0 && !this.isOver;
    return (
      <div class="part main">
        <div class="head">
          <Icon name={this.leftIcon} size="3.2rem" />
          <div class="texts">
            <div class="top-text">{this.topText}</div>
            <button type="button" class="title">
              {this.componentText}
            </button>
          </div>
          {!isLarge && <Icon name={this.rightIcon} size="2.4rem" />}
        </div>
        <tw-badge
          badgeText={this.badgeText}
          widthVersion="normal"
          backgroundColor={badgeColour(this.badgeColor)}
        />
        <div hidden={!hasTimer && !isLarge}>
          <tw-timer-card
            {...this.timerInputs}
            areSecondsVisible={false}
            autoCountdown={this.autoCountdown}
            onThresholdEvent={this.thresholdReached}
          />
        </div>
      </div>
    );
  }

  private renderData(label: string, date: string, subtitle: string) {
    return (
      <div class="data-column">
        <div class="first">{label}</div>
        <div class="second">{date}</div>
        <div class="third">{subtitle}</div>
      </div>
    );
  }

  private renderQuickActions() {
    const ctas = [
      { id: 0, icon: iconPath(this.firstActionIcon), text: this.firstAction },
      { id: 1, icon: iconPath(this.secondActionIcon), text: this.secondAction },
    ].filter(({ text }) => given(text));
    return (
      <div class="part quick-actions">
        <tw-quick-action-bar ctas={ctas} onCheckEvent={({ detail }) => this.actionEvent.emit(detail)} />
      </div>
    );
  }

  private renderActions(isLarge: boolean) {
    if (!this.areActionsButtons && !isLarge) return this.renderQuickActions();
    return (
      <div class="part actions">
        {given(this.firstAction) && (
          <tw-primary-button big redButton text={this.firstAction} onClick={takeTap(this.actionEvent)} />
        )}
        {isLarge && given(this.seeDetailsText) && (
          <tw-primary-button
            big
            outlineButton
            text={this.seeDetailsText}
            onClick={takeTap(this.actionEvent)}
          />
        )}
        {given(this.secondAction) && (
          <tw-link-with-icon
            componentText={this.secondAction}
            icon="tw-i-arrow-dropright-circle"
            iconsize
            background={false}
            padding={false}
            alignLink="center"
            onClick={takeTap(this.actionEvent)}
          />
        )}
      </div>
    );
  }

  render() {
    const isLarge = this.isLarge();
    return (
      <div class="ticket" onClick={(event) => this.cardEvent.emit(event)}>
        {this.renderMain(isLarge)}
        <div class="perforation" />
        <div class="part data">
          {this.renderData(this.leftLabel, this.leftDate, this.leftSubtitle)}
          {this.renderData(this.rightLabel, this.rightDate, this.rightSubtitle)}
        </div>
        {!this.isButtonAreaPresent && [<div class="perforation" />, this.renderActions(isLarge)]}
      </div>
    );
  }
}
