import { Component, h, Host, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { Row } from '../../core/row';

/** One place of a ranking: its number, who holds it, and the score. */
@Component({
  tag: 'tw-list-item-small-numbered',
  styleUrls: ['../../core/row.css', 'tw-list-item-small-numbered.css'],
  shadow: true,
})
export class TwListItemSmallNumbered {
  @Prop() rankingNumber: number;
  @Prop() picture: string;
  @Prop() name: string;
  @Prop() icon: string;
  @Prop() iconTwo: string;
  @Prop() agentScore: number | string;
  @Prop() agentScoreUnit = 'PTS';
  /** Any CSS colour. */
  @Prop() background = '#FFFFFF';
  /** Another background, such as for the agent's own place. */
  @Prop() isHighlighted = false;
  /** Stays in sight at the edge of the list that it would leave. */
  @Prop() isSticky = false;
  /** The extension of `picture` and `iconTwo`. */
  @Prop() ext = '.svg';
  /** The extension of `icon`. */
  @Prop() extPng = '.png';
  @Prop() padding: boolean;

  private renderPicture(name: string, extension: string, size: string) {
    const path = iconPath(name, extension?.replace('.', ''));
    return given(name) && <Icon name={path} kind="fullPath" size={size} />;
  }

  render() {
    const score = given(this.agentScore) ? [this.agentScore, this.agentScoreUnit] : [];
    return (
      <Host class={{ sticky: this.isSticky }}>
        <Row
          padding={this.padding}
          background={this.isHighlighted ? 'var(--viruveri-check-54)' : this.background}
          title={null}
        >
          <span class="number">{this.rankingNumber}</span>
          {this.renderPicture(this.picture, this.ext, '3.2rem')}
          <span class="texts name">{this.name}</span>
          <span class="end">
            {this.renderPicture(this.icon, this.extPng, '2.4rem')}
            {this.renderPicture(this.iconTwo, this.ext, '2.4rem')}
            <span class="score">{score.filter(given).join(' ')}</span>
          </span>
        </Row>
      </Host>
    );
  }
}
