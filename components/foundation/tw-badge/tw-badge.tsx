import { Component, h, Prop } from '@stencil/core';
import { colourByName } from '../../core/colours';
import { given } from '../../core/given';
import { realRem } from '../../core/lengths';

/** A small pill with a text, a picture or both. */
@Component({ tag: 'tw-badge', styleUrl: 'tw-badge.css', shadow: true })
export class TwBadge {
  @Prop() badgeText: string;
  @Prop() textLineHeight: string;
  @Prop() isTextGrey = false;
  /** The picture's own address. */
  @Prop() badgeImage: string;
  /** "red", "green", "orange", "white", "transparent" or any CSS colour. */
  @Prop() backgroundColor: string;
  /** "auto", "normal" or "header": how wide the pill is at least. */
  @Prop() widthVersion = 'auto';
  @Prop() isEllipsisActive = false;

  render() {
    const isPale = this.backgroundColor === 'white' || this.backgroundColor === 'transparent';
    return (
      <div
        class={{
          'badge-container': true,
          'grey-border': isPale,
          normal: this.widthVersion === 'normal',
          header: this.widthVersion === 'header',
        }}
        style={{
          backgroundColor: colourByName(this.backgroundColor),
          lineHeight: this.textLineHeight && realRem(this.textLineHeight),
        }}
      >
        <div class="content">
          {given(this.badgeText) && (
            <span
              class={{
                'badge-text': true,
                'grey-text': isPale || this.isTextGrey,
                'with-ellipsis': this.isEllipsisActive,
              }}
            >
              {this.badgeText}
            </span>
          )}
          {given(this.badgeImage) && <img src={this.badgeImage} alt="" />}
        </div>
      </div>
    );
  }
}
