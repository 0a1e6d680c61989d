import { Component, forceUpdate, h, Listen, Prop } from '@stencil/core';
import { given } from '../../core/given';
import type { DoughnutSlice } from '../../charts/tw-doughnut-graph/tw-doughnut-graph';

/** A trip at a glance: how it divides into its parts, how long it took, and three figures. */
@Component({ tag: 'tw-summary-details', styleUrl: 'tw-summary-details.css', shadow: true })
export class TwSummaryDetails {
  @Prop() canvasData: DoughnutSlice[];
  /** In pixels, like the width, which the ring takes more or less of as the window has room. */
  @Prop() heightCanvas: number;
  @Prop() widthCanvas: number;
  /** Hours, minutes and seconds, such as "0:45:00". */
  @Prop() timeSpentOnTravel: string;
  @Prop() timeSubtitle: string;
  /** This and the other icons are the pictures' own addresses. */
  @Prop() icon1 = '';
  @Prop() icon2 = '';
  @Prop() icon3 = '';
  @Prop() textFirstIcon: string;
  @Prop() textSecondIcon: string;
  @Prop() textThirdIcon: string;

  @Listen('resize', { target: 'window', passive: true })
  followWindow(): void {
    forceUpdate(this);
  }

  private ringWidth(): number | undefined {
    if (!given(this.widthCanvas)) return undefined;
    if (window.innerWidth > 991) return this.widthCanvas + 10;
    return window.innerWidth < 430 ? this.widthCanvas / 2 : undefined;
  }

  render() {
    const time = this.timeSpentOnTravel?.split(':').map((part) => part.padStart(2, '0'));
    const figures = [
      [this.icon1, this.textFirstIcon, '#e3d066'],
      [this.icon2, this.textSecondIcon, '#85a5b6'],
      [this.icon3, this.textThirdIcon, '#ababab'],
    ];
    return (
      <div class="details">
        <tw-doughnut-graph
          small
          dataToSet={this.canvasData}
          heightCanvas={this.heightCanvas}
          widthCanvas={this.ringWidth()}
          // The drawing leaves room beside its ring, which the texts need on a phone.
          style={{ maxWidth: `max(20%, ${this.heightCanvas ?? 72}px)` }}
        />
        <div class="travel">
          <div class="time">{time?.join(':')}</div>
          <div class="subtitle">{this.timeSubtitle}</div>
        </div>
        <div class="figures">
          {figures.map(([icon, text, backgroundColor]) => (
            <div class="figure">
              <img src={icon} alt="" style={{ backgroundColor }} />
              <div class="caption">{text}</div>
            </div>
          ))}
        </div>
      </div>
    );
  }
}
