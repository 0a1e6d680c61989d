import { Component, h, Prop } from '@stencil/core';
import { firstGiven, given } from '../../core/given';

/** A thin bar that shows how much is done, with room for a label at each corner. */
@Component({ tag: 'tw-progress-bar', styleUrl: 'tw-progress-bar.css', shadow: true })
export class TwProgressBar {
  @Prop() padding: boolean;
  @Prop() topLeftLabel: string;
  @Prop() topLeftLabelColor: string;
  @Prop() topRightLabel: string;
  @Prop() topRightLabelColor: string;
  @Prop() bottomLeftLabel: string;
  @Prop() bottomLeftLabelColor: string;
  @Prop() bottomRightLabel: string;
  @Prop() bottomRightLabelColor: string;
  /** In percent. */
  @Prop() progressBar: number;
  @Prop() progressBarColor: string;
  @Prop() backgroundColor: string;

  render() {
    const share = Math.max(0, Math.min(100, this.progressBar || 0));
    return (
      <div class={{ box: true, padding: this.padding }} style={{ backgroundColor: this.backgroundColor }}>
        <div class="labels top">
          <span style={{ color: this.topLeftLabelColor }}>{this.topLeftLabel}</span>
          <span style={{ color: this.topRightLabelColor }}>{this.topRightLabel}</span>
        </div>
        <div
          class="track"
          role="progressbar"
          aria-label={firstGiven(this.topLeftLabel, this.bottomLeftLabel)}
          aria-valuenow={share}
        >
          <div class="fill" style={{ width: `${share}%`, backgroundColor: this.progressBarColor }} />
        </div>
        {(given(this.bottomLeftLabel) || given(this.bottomRightLabel)) && (
          <div class="labels bottom">
            <span style={{ color: this.bottomLeftLabelColor }}>{this.bottomLeftLabel}</span>
            <span style={{ color: this.bottomRightLabelColor }}>{this.bottomRightLabel}</span>
          </div>
        )}
      </div>
    );
  }
}
