import { Component, h, Method, Mixin, Prop, State } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { linkedCard } from '../../core/linked-card';
import { onSize, sized } from '../../core/size';

/** An offer with a picture, a few texts and a link. As a teaser it has a coloured band in place of the picture. */
@Component({
  tag: 'tw-offer-card-with-action',
  styleUrls: ['../../core/measured.css', 'tw-offer-card-with-action.css'],
  shadow: true,
})
export class TwOfferCardWithAction extends Mixin(linkedCard, sized) {
  /** "classic" or "teaser". */
  @Prop() type = 'classic';
  @Prop() topText: string;
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Stands in large letters, and gives the card another layout. */
  @Prop() rewardText: string;
  /** The description of a classic card. */
  @Prop() subtitle: string;
  /** One line under the description. */
  @Prop() subtitle2: string;
  /** The name of the picture. */
  @Prop() image = '';
  @Prop() badgeTitle: string;
  /** A classic card casts a shadow. */
  @Prop() cardActive: boolean;
  @Prop() padding: boolean;
  @Prop() topTitle: string;
  @Prop() topSubtitle: string;
  /** The teaser's band shows the picture. */
  @Prop() isRightIconPresent: boolean;
  @Prop() bodyTitle: string;
  @Prop() bodyDescriptionText: string;
  @Prop() isBoxShadowOnHoverPresent: boolean;
  /** With `areWidthAndHeightAuto`, false gives the description as many lines as have room. */
  @Prop() isEllipsisPresent = true;
  /** The card has no size of its own. */
  @Prop() areWidthAndHeightAuto: boolean;

  /** For the description, in pixels. */
  @State() room = 0;

  private label?: HTMLElement;
  private readonly measure = onSize((_, height) => (this.room = height));

  /** Gives the description its usual lines until the card changes its size. */
  @Method()
  async updateSize(): Promise<void> {
    this.room = 0;
  }

  /** Whole lines only, and one at least. */
  private lines(): number | undefined {
    if (!this.label || !this.room) return undefined;
    const lineHeight = parseFloat(getComputedStyle(this.label).lineHeight);
    return Math.max(1, Math.floor((this.room + 1) / lineHeight)) || undefined;
  }

  private renderBand() {
    return (
      <div class="band">
        <div class="band-texts">
          <div class="top-title">{this.topTitle}</div>
          <div class="top-subtitle">{this.topSubtitle}</div>
        </div>
        {this.isRightIconPresent && <Icon name={this.image} />}
      </div>
    );
  }

  private renderDescription(text: string) {
    const lines = this.lines();
    const isFree = this.areWidthAndHeightAuto && !this.isEllipsisPresent;
    return [
      <div class="description" ref={this.measure}>
        <div
          class="label"
          style={lines ? { '-webkit-line-clamp': String(lines) } : {}}
          ref={(label) => (this.label = label)}
        >
          {text}
        </div>
        {/* Gives the box the height of all lines that the text may have: from it those with room are counted. */}
        <div class={{ 'label whole': true, free: isFree }} aria-hidden="true">
          {text}
        </div>
      </div>,
      given(this.subtitle2) && <div class="expiration">{this.subtitle2}</div>,
    ];
  }

  render() {
    const isClassic = this.type === 'classic';
    const isTeaser = this.type === 'teaser';
    const title = isClassic
      ? firstGiven(this.componentText, this.componentTitle)
      : isTeaser && firstGiven(this.bodyTitle);
    const description = isClassic
      ? firstGiven(this.subtitle)
      : isTeaser && firstGiven(this.bodyDescriptionText);
    return (
      <div
        class={{
          offer: true,
          classic: isClassic,
          teaser: !isClassic,
          reward: given(this.rewardText),
          padding: this.padding,
          shadow: this.cardActive,
          auto: this.areWidthAndHeightAuto,
          'hover-shadow': this.isBoxShadowOnHoverPresent,
        }}
        onClick={this.cardTapped}
      >
        {isClassic ? (
          <div class="first-row">
            <Icon name={this.image} />
            {this.renderBadge(this.badgeTitle)}
          </div>
        ) : (
          this.renderBand()
        )}
        <div class="texts">
          {given(this.topText) && <div class="top-text">{this.topText}</div>}
          {title && (
            <button type="button" class="title">
              <span class="own-lines">{title}</span>
            </button>
          )}
          {given(this.rewardText) && <div class="reward-text">{this.rewardText}</div>}
          {description && this.renderDescription(description)}
          <div class="link">{this.renderLink()}</div>
        </div>
      </div>
    );
  }
}
