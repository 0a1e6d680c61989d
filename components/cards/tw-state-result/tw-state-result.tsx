import { Component, h, Prop } from '@stencil/core';
import { given } from '../../core/given';

/** How something ended: a large picture, a text and what follows from it. */
@Component({ tag: 'tw-state-result', styleUrl: 'tw-state-result.css', shadow: true })
export class TwStateResult {
  /** The picture's own address; `--imageSize` sets its size. */
  @Prop() resultIcon: string;
  @Prop() text: string;
  @Prop() subText: string;
  /** Any CSS colour, like `subTextColor`. */
  @Prop() textColor = '';
  @Prop() subTextColor = '';
  @Prop() isBackgroundTransparent = false;

  render() {
    return (
      <div class={{ result: true, transparent: this.isBackgroundTransparent }}>
        {given(this.resultIcon) && <img src={this.resultIcon} alt="" />}
        <div class="texts">
          <div class="text" style={{ color: this.textColor }}>
            {this.text}
          </div>
          <div class="sub-text" style={{ color: this.subTextColor }}>
            {this.subText}
          </div>
        </div>
      </div>
    );
  }
}
