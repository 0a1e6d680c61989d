import { Component, h, Prop } from '@stencil/core';

/** One share of a whole, such as a fund: what it is, its percentage and its value. */
@Component({ tag: 'tw-static-items', styleUrl: 'tw-static-items.css', shadow: true })
export class TwStaticItems {
  @Prop() padding: boolean;
  /** The dot's. */
  @Prop() color: string;
  @Prop() componentTitle: string;
  @Prop() firstSubtitle: string;
  /** The percentage follows it. */
  @Prop() secondSubtitle: string;
  @Prop() percentage: string;
  @Prop() percentageColor: string;
  @Prop() valueFund: string;
  /** What the value is, under it. */
  @Prop() valueFundString: string;

  render() {
    return (
      <div class={{ share: true, padding: this.padding }}>
        <span class="dot" style={{ backgroundColor: this.color }} />
        <div class="content">
          <div class="texts">
            <div class="title">{this.componentTitle}</div>
            <div class="first-subtitle">{this.firstSubtitle}</div>
            <div class="second-subtitle">
              <span>{this.secondSubtitle}</span>
              <span class="percentage" style={{ color: this.percentageColor }}>
                {this.percentage}
              </span>
            </div>
          </div>
          <div class="amount">
            <div class="value">{this.valueFund}</div>
            <div class="caption">{this.valueFundString}</div>
          </div>
        </div>
      </div>
    );
  }
}
