import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';

export interface RecommendationLabels {
  firstLabel?: string;
  secondLabel?: string;
  thirdLabel?: string;
}

/** What is recommended, up to three reasons, and a button to follow it. */
@Component({ tag: 'tw-recommendation-card', styleUrl: 'tw-recommendation-card.css', shadow: true })
export class TwRecommendationCard {
  @Prop() text: string;
  @Prop() subtitle: string;
  @Prop() icon: string;
  @Prop() buttonText: string;
  @Prop() contentLabel: RecommendationLabels;
  @Prop() padding: boolean;

  @Event() buttonClicked: EventEmitter<MouseEvent>;

  render() {
    const { firstLabel, secondLabel, thirdLabel } = this.contentLabel ?? {};
    return (
      <div class={{ recommendation: true, padding: this.padding }}>
        <Icon name={this.icon} size="3.2rem" />
        <div class="texts">
          <div class="text">{this.text}</div>
          <div class="subtitle">{this.subtitle}</div>
          <ul>
            {[firstLabel, secondLabel, thirdLabel].filter(given).map((label) => (
              <li>
                <span class="content-label">{label}</span>
              </li>
            ))}
          </ul>
          <button type="button" onClick={(event) => this.buttonClicked.emit(event)}>
            {this.buttonText}
          </button>
        </div>
      </div>
    );
  }
}
