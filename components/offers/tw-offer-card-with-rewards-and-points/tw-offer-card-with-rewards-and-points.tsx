import { Component, h, Mixin, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { linkedCard } from '../../core/linked-card';

/** An offer with what it rewards, how long it holds and how many points it brings. */
@Component({
  tag: 'tw-offer-card-with-rewards-and-points',
  styleUrls: ['../../core/measured.css', 'tw-offer-card-with-rewards-and-points.css'],
  shadow: true,
})
export class TwOfferCardWithRewardsAndPoints extends Mixin(linkedCard) {
  /** A picture's own address, like that of the points. */
  @Prop() leftImage: string;
  @Prop() isBadgeActive: boolean;
  @Prop() badgeText: string;
  @Prop() topText: string;
  @Prop() componentText: string;
  @Prop() rewardText: string;
  @Prop() description: string;
  /** As it is shown. */
  @Prop() expirationDate: string;
  @Prop() pointLabel: string;
  @Prop() pointImage: string;
  @Prop() isLinkPresent: boolean;
  @Prop() isBoxShadowOnHoverPresent: boolean;

  private renderText(name: string, text: string | undefined) {
    return given(text) && <div class={name}>{text}</div>;
  }

  render() {
    return (
      <div class={{ offer: true, 'hover-shadow': this.isBoxShadowOnHoverPresent }} onClick={this.cardTapped}>
        <img class="picture" src={this.leftImage} alt="" />
        {this.isBadgeActive && this.renderBadge(this.badgeText)}
        <div class="texts">
          {this.renderText('top-text', this.topText)}
          {given(this.componentText) && (
            <button type="button" class="title">
              {this.componentText}
            </button>
          )}
          {this.renderText('reward-text', this.rewardText)}
          <div class="bottom">
            <div class="details">
              {this.renderText('description', this.description)}
              {this.renderText('expiration-date', this.expirationDate)}
            </div>
            {given(this.pointLabel) && (
              <div class="points">
                <span class="points-label">{this.pointLabel}</span>
                <img src={this.pointImage} alt="" />
              </div>
            )}
          </div>
          {this.isLinkPresent && this.renderLink()}
        </div>
      </div>
    );
  }
}
