import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { Icon } from '../../core/icon';
import { Bar } from '../bar';

/** How far a target is reached: a thick bar with up to two small ones. A tap opens and closes the figures below it. */
@Component({
  tag: 'tw-performance-progress-bar',
  styleUrls: ['../bar.css', 'tw-performance-progress-bar.css'],
  shadow: true,
})
export class TwPerformanceProgressBar {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** A picture's name. */
  @Prop() icon: string;
  @Prop() missingValue: string;
  /** This and the other bars' values are CSS widths, such as "70%". */
  @Prop() progressBarValue: string;
  @Prop() progressBarColor: string;
  @Prop() firstExtraBarValue: string;
  @Prop() secondExtraBarValue: string;
  /** The thin bar's, which stands in place of the figures. */
  @Prop() smallProgressBarValue: string;
  @Prop() smallProgressBarColor: string;
  @Prop() currentValue: string;
  @Prop() maxValue: string;
  /** The figures are closed at first. */
  @Prop() hasArrow = false;
  /** Without an arrow, a tap does nothing. */
  @Prop() isAnimationBlocked = false;
  @Prop() padding = false;

  /** The figures are open. */
  @State() showBottomLabel: boolean;

  /** "open" or "closed", as the figures are now. */
  @Event() arrowClick: EventEmitter<string>;

  componentWillLoad(): void {
    this.showBottomLabel = !this.hasArrow;
  }

  private readonly toggle = (): void => {
    this.showBottomLabel = !this.showBottomLabel;
    this.arrowClick.emit(this.showBottomLabel ? 'open' : 'closed');
  };

  private renderBar(value: string, color = this.progressBarColor, name = '') {
    return <Bar class={name} parts={[{ color, value: firstGiven(value, '0%') }]} />;
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const isOpen = this.showBottomLabel;
    const canToggle = this.hasArrow || !this.isAnimationBlocked;
    return (
      <div
        class={{ box: true, padding: this.padding, tappable: canToggle }}
        title={noHoverText}
        onClick={canToggle ? this.toggle : undefined}
      >
        <div class="main">
          <div class="head">
            {given(this.icon) && <Icon name={this.icon} size="2.4rem" />}
            {canToggle ? (
              <button type="button" class="title" aria-expanded={String(isOpen)}>
                {title}
              </button>
            ) : (
              <span class="title">{title}</span>
            )}
            <span class="figure">{this.missingValue}</span>
          </div>
          <div class="bars">
            {this.renderBar(this.progressBarValue)}
            {[this.firstExtraBarValue, this.secondExtraBarValue]
              .filter(given)
              .map((value) => this.renderBar(value, undefined, 'extra'))}
          </div>
          <div class="detail">
            {isOpen
              ? [this.currentValue, this.maxValue].map((value) => <span class="figure">{value}</span>)
              : this.renderBar(this.smallProgressBarValue, this.smallProgressBarColor || undefined, 'thin')}
          </div>
        </div>
        {this.hasArrow && <Icon name={isOpen ? 'ios-arrow-up' : 'ios-arrow-down'} glyph size="24px" />}
      </div>
    );
  }
}
