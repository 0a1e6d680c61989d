import { Component, Event, h, Method, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { IconButton, iconPath } from '../../core/icon';
import type { Threshold, TimerInputs } from '../../timers/countdown';

/** The head of a policy: a title that is edited in its place, its data and, if asked for, the time left for something. */
@Component({
  tag: 'tw-contract-card-second-level',
  styleUrl: 'tw-contract-card-second-level.css',
  shadow: true,
})
export class TwContractCardSecondLevel {
  @Prop() padding: boolean;
  /** The line above the title. */
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the one before. */
  @Prop() componentText: string;
  @Prop() icon: string;
  @Prop() item1: string;
  @Prop() numberPolicy: string;
  @Prop() details1: string;
  @Prop() details2: string;
  @Prop() detailedContent1: string;
  @Prop() detailedContent2: string;
  @Prop() text1: string;
  @Prop() text2: string;
  @Prop() date1: string;
  @Prop() date2: string;
  /** Shows the icon that lets the title be edited. */
  @Prop() iconRight: boolean;
  @Prop() badgetitle: string;
  @Prop() colorbadge: string;
  @Prop() badgeActive: boolean;
  @Prop() colordate1: string;
  @Prop() colordate2: string;
  @Prop() exclamationIcon: string;
  /** The title. */
  @Prop({ mutable: true }) placeholder = '';
  /** The title that the page gives is cut to it, and never what the user types. */
  @Prop() maxlength: number;
  @Prop() formHasError = false;
  @Prop() timerInputs: TimerInputs;
  @Prop() isTimerPresent: boolean;

  @State() isTitleEditable = false;

  /** The title with each change. */
  @Event() update: EventEmitter<string>;
  /** The title when the user leaves it. */
  @Event() newTitle: EventEmitter<string>;
  /** A tap on the icon, or Enter in the title. */
  @Event() selectedIcon: EventEmitter<MouseEvent | KeyboardEvent>;
  @Event() selectedBadge: EventEmitter<MouseEvent>;
  @Event() selectedFirstDate: EventEmitter<MouseEvent>;
  @Event() selectedSecondDate: EventEmitter<MouseEvent>;
  @Event() timerThresholdUpdate: EventEmitter<Threshold>;

  private title: HTMLElement;
  private confirmedTitle = '';
  private isEntered = false;

  componentWillLoad(): void {
    this.takeTitle();
  }

  componentDidLoad(): void {
    this.write(this.placeholder);
  }

  /** Puts the caret at the title's end. */
  @Method()
  async focusOnContentEditable(): Promise<void> {
    const text = this.title.firstChild;
    if (!text) return;
    if (this.isTitleEditable) {
      // The page may ask for it in the very tap that opens the title, before that is drawn.
      this.title.contentEditable = 'plaintext-only';
      this.title.focus();
    }
    getSelection()?.collapse(text, text.textContent?.length);
  }

  /** What the user types comes back from the page, and stays as it is. */
  @Watch('placeholder')
  takeTitle(): void {
    const title = this.placeholder ?? '';
    if (title === this.title?.textContent) return;
    const cut = title.slice(0, this.maxlength ?? undefined);
    this.confirmedTitle = cut;
    if (cut !== title) {
      this.placeholder = cut;
      this.update.emit(cut);
    }
    if (this.title) this.write(cut);
  }

  /** By hand: the browser replaces the text that the tag has drawn while somebody edits it. */
  private write(title: string): void {
    if (this.title.textContent !== title) this.title.textContent = title;
  }

  private readonly edited = (): void => {
    // A line break that was dictated has no key to release.
    this.isEntered = false;
    this.update.emit(this.title.textContent ?? '');
  };

  private readonly beforeInput = (event: InputEvent): void => {
    if (event.inputType !== 'insertParagraph' && event.inputType !== 'insertLineBreak') return;
    event.preventDefault();
    this.isEntered = true;
  };

  private readonly keyReleased = (event: KeyboardEvent): void => {
    if (!this.isEntered) return;
    this.isEntered = false;
    this.write(given(this.title.textContent) ? this.placeholder : this.confirmedTitle);
    this.turnEditing(event);
  };

  private readonly left = (): void => {
    if (given(this.title.textContent)) this.confirmedTitle = this.title.textContent;
    else this.write(this.confirmedTitle);
    this.newTitle.emit(this.title.textContent ?? '');
  };

  private readonly turnEditing = (event: MouseEvent | KeyboardEvent): void => {
    this.isTitleEditable = !this.isTitleEditable;
    this.selectedIcon.emit(event);
  };

  private renderTitleRow(name: string) {
    return (
      <div class="title-row">
        <div
          class="textarea"
          role="textbox"
          aria-label={firstGiven(name, this.item1, this.numberPolicy, 'i')}
          aria-readonly={String(!this.isTitleEditable)}
          aria-invalid={String(!!this.formHasError)}
          contentEditable={this.isTitleEditable ? 'plaintext-only' : 'false'}
          ref={(title) => (this.title = title as HTMLElement)}
          onBeforeInput={this.beforeInput}
          onInput={this.edited}
          onKeyUp={this.keyReleased}
          onBlur={this.left}
        />
        {this.iconRight && (
          <IconButton
            class="edit touch-target"
            name={this.icon}
            size="2.4rem"
            label={firstGiven(name, this.placeholder, 'i')}
            onClick={this.turnEditing}
          />
        )}
        {this.badgeActive && (
          <button
            type="button"
            class="badge touch-target"
            onClick={(event) => this.selectedBadge.emit(event)}
          >
            <tw-badge
              badgeText={this.badgetitle}
              textLineHeight={given(this.exclamationIcon) ? '19px' : ''}
              badgeImage={iconPath(this.exclamationIcon)}
              widthVersion="normal"
              backgroundColor={this.colorbadge}
            />
          </button>
        )}
      </div>
    );
  }

  private renderDetails() {
    const { details1, details2, detailedContent1, detailedContent2 } = this;
    const pairs = [
      [details1, detailedContent1],
      [details2, detailedContent2],
    ];
    const hasValues = given(details1) && given(detailedContent1);
    if (!hasValues && (given(detailedContent1) || (!given(details1) && !given(details2)))) return null;
    return (
      <div class="block">
        {pairs.map(([label, value]) =>
          hasValues
            ? given(label) &&
              given(value) && (
                <div class="pair">
                  <span class="detail-text">{label}</span>
                  <span class="detail-content-text">{value}</span>
                </div>
              )
            : given(label) && <div class="detail-text">{label}</div>,
        )}
      </div>
    );
  }

  private renderDate(label: string, date: string, color: string, selected: EventEmitter<MouseEvent>) {
    return (
      (given(label) || given(date)) && (
        <div class="date">
          <span class="text-label">{label}</span>
          <button
            type="button"
            class="date-label"
            style={{ color }}
            onClick={(event) => selected.emit(event)}
          >
            {date}
          </button>
        </div>
      )
    );
  }

  render() {
    const name = firstGiven(this.componentText, this.componentTitle);
    return (
      <div title={noHoverText} class={{ policy: true, padding: this.padding }}>
        {given(name) && <div class="policy-name">{name}</div>}
        {this.renderTitleRow(name)}
        <div class="data">
          <div class="blocks">
            {given(this.item1) && given(this.numberPolicy) && (
              <div class="block number">
                <span class="policy-item">{this.item1}</span>
                <span class="policy-details">{this.numberPolicy}</span>
              </div>
            )}
            {this.renderDetails()}
            <div class="block dates">
              {this.renderDate(this.text1, this.date1, this.colordate1, this.selectedFirstDate)}
              {this.renderDate(this.text2, this.date2, this.colordate2, this.selectedSecondDate)}
            </div>
          </div>
          {this.isTimerPresent && (
            <div class="timer">
              {this.timerInputs && (
                <tw-timer-card
                  {...this.timerInputs}
                  areSecondsVisible={false}
                  onThresholdEvent={({ detail }) => this.timerThresholdUpdate.emit(detail.threshold)}
                />
              )}
            </div>
          )}
        </div>
      </div>
    );
  }
}
