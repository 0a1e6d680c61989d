import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { arriving } from '../../core/arriving';
import { takeTap } from '../../core/pass-on';
import { sized } from '../../core/size';
import { SlideArrows } from '../../core/slides';
import { ActionSkeletons, AgentSkeleton } from '../quick-action-skeletons';

type Id = number | string;

/** One action. */
export interface QuickActionCta {
  /** Handed back when the action is tapped. */
  id: Id;
  /** A picture's own address, like the agent's. */
  icon: string;
  text: string;
}

/** Somebody who can help. */
export interface QuickActionAgent {
  id: Id;
  image: string;
  name: string;
  surname: string;
}

/** A card with a few things to do at once and, in large windows, the agents who can help. */
@Component({
  tag: 'tw-quick-action-bar',
  styleUrls: [
    '../../core/arriving.css',
    '../../core/columns.css',
    '../quick-action-skeletons.css',
    'tw-quick-action-bar.css',
  ],
  shadow: true,
})
export class TwQuickActionBar extends Mixin(arriving, sized) {
  @Prop() ctas: QuickActionCta[] = [];
  @Prop() agents: QuickActionAgent[] = [];
  /** The actions shimmer while they load. */
  @Prop() isCtaAnimationPresent = false;
  /** The agents shimmer while they load. */
  @Prop() isAgentAnimationPresent = false;
  @Prop() enableAllCardCursorPointer: boolean;
  @Prop() enableLabelCursorPointer: boolean;

  @Event() clickedCta: EventEmitter<Id>;
  @Event() clickedAgent: EventEmitter<Id>;
  /** Any tap on the card. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private renderActions() {
    return (
      <div class={{ 'actions columns ruled': true, 'label-pointer': this.enableLabelCursorPointer }}>
        {this.ctas.map(({ id, icon, text }) => (
          <button type="button" class="action" onClick={() => this.clickedCta.emit(id)}>
            <img src={icon} alt="" />
            <span class="label">{text}</span>
          </button>
        ))}
      </div>
    );
  }

  private renderAgents() {
    return (
      <div class="agents">
        <tw-swiper slidesNumber={this.agents.length}>
          {this.agents.map(({ id, image, name, surname }, index) => (
            <button
              slot={`slides-${index}`}
              type="button"
              class="agent"
              onClick={() => this.clickedAgent.emit(id)}
            >
              <img src={image} alt="" />
              <span>
                <span class="name">{name}</span>
                <span class="surname">{surname}</span>
              </span>
            </button>
          ))}
          <SlideArrows icons={['ios-arrow-back', 'ios-arrow-forward']} size="2.5rem" />
        </tw-swiper>
      </div>
    );
  }

  render() {
    const hasActions = this.ctas?.length > 0;
    const hasAgents = this.isLarge() && this.agents?.length > 0;
    const waitsForAgents = this.isLarge() && this.isAgentAnimationPresent;
    return (
      <div class={{ box: true, pointer: this.enableAllCardCursorPointer }} onClick={takeTap(this.checkEvent)}>
        {this.renderArriving(
          'for-actions',
          hasActions && this.renderActions(),
          this.isCtaAnimationPresent && <ActionSkeletons />,
        )}
        {(hasAgents || (this.isLazy && waitsForAgents)) &&
          this.renderArriving(
            'for-agents',
            hasAgents && this.renderAgents(),
            waitsForAgents && <AgentSkeleton />,
          )}
      </div>
    );
  }
}
