import { Component, h, Prop } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { Icon } from '../../core/icon';
import { Bar } from '../bar';

/** How far a target is reached, in a low row. */
@Component({
  tag: 'tw-performance-progress-bar-2',
  styleUrls: ['../bar.css', 'tw-performance-progress-bar-2.css'],
  shadow: true,
})
export class TwPerformanceProgressBar2 {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** A picture's name. */
  @Prop() icon: string;
  /** A CSS width. */
  @Prop() progressBarValue = '0%';
  @Prop() progressBarColor: string;
  @Prop() percentageLabel: string;
  @Prop() padding = false;

  render() {
    const color = this.progressBarColor;
    return (
      <div class={{ box: true, padding: this.padding }} title={noHoverText}>
        {given(this.icon) && <Icon name={this.icon} size="2.4rem" />}
        <div class="main">
          <div class="head">
            <span class="title">{firstGiven(this.componentText, this.componentTitle)}</span>
            {given(this.percentageLabel) && (
              <span class="percentage" style={{ color }}>
                {this.percentageLabel}
              </span>
            )}
          </div>
          <Bar parts={[{ color, value: firstGiven(this.progressBarValue, '0%') }]} />
        </div>
      </div>
    );
  }
}
