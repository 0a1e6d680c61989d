import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { cssPicture } from '../../core/addresses';
import { badgeColour } from '../../core/colours';
import { firstGiven, given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { passOn } from '../../core/pass-on';
import { sized } from '../../core/size';
import { running, SlideArrows } from '../../core/slides';
import type { QuickActionAgent, QuickActionCta } from '../tw-quick-action-bar/tw-quick-action-bar';

export interface HeroHeaderBadge {
  /** Whether a beacon is active stands there without it. */
  badgeTitle?: string;
  /** "red", "green", "orange", "transparent" or "white". */
  badgeBgColor?: string;
  beaconActive?: boolean;
  /** A picture's own address, like all pictures here. */
  badgeIcon?: string;
}

export interface HeroHeaderAction {
  icon: string;
  alt: string;
  label: string;
  showIcon: boolean;
  notification: boolean;
}

/** One slide; the page gets it back whole, with whatever else it holds. */
export interface HeroHeaderAgent extends HeroHeaderBadge {
  urlImage?: string;
  /** In place of a missing picture. */
  agentInitials?: string;
  name: string;
  surname?: string;
  text?: string;
  isTextUnderlined?: boolean;
  /** The agent has one badge, told by the fields above. */
  badge?: boolean;
  multipleBadge?: HeroHeaderBadge[];
  agentIcons: HeroHeaderAction[];
  /** Written by the tag, in the page's own record: the agent is the one shown. */
  selected?: boolean;
}

/** The head of a page: agents to swipe through, each with what can be asked of them. */
@Component({
  tag: 'tw-hero-header',
  styleUrls: ['../../core/columns.css', 'tw-hero-header.css'],
  shadow: true,
})
export class TwHeroHeader extends Mixin(sized) {
  @Prop() agentsImage: HeroHeaderAgent[] = [];
  @Prop() backgroundImage = '';
  @Prop() isSubtitleSmall: boolean;
  @Prop() startIndex: number;
  /** A `tw-quick-action-bar` hangs over the lower edge, in place of the agents' own actions. */
  @Prop() isCtaConfiguration: boolean;
  @Prop() ctas: QuickActionCta[] = [];
  @Prop() agents: QuickActionAgent[] = [];

  /** The agent that the carousel shows. */
  @State() shown?: number;

  @Event() agentClick: EventEmitter<HeroHeaderAgent | HeroHeaderAction>;
  /** A tap on a badge. */
  @Event() cardClick: EventEmitter<MouseEvent>;
  @Event() clickedCta: EventEmitter<number | string>;
  @Event() clickedAgent: EventEmitter<number | string>;

  private readonly follow = running((carousel) => {
    carousel.on('slideChange', () => (this.shown = carousel.activeIndex));
    // Comes only when the user has moved it, not the page.
    carousel.on('slideChangeTransitionStart', () => {
      this.select();
      const agent = this.agentsImage[this.current()];
      if (agent) this.agentClick.emit(agent);
    });
  });

  componentWillRender(): void {
    this.select();
  }

  private current(): number {
    return this.shown ?? (this.agentsImage?.[this.startIndex] ? this.startIndex : 0);
  }

  private select(): void {
    this.agentsImage?.forEach((agent, index) => (agent.selected = index === this.current()));
  }

  private renderBadge(badge: HeroHeaderBadge, ownIcon = '') {
    const title = firstGiven(badge.badgeTitle, badge.beaconActive ? 'Beacon Active' : 'Beacon Inactive');
    const colour = badge.badgeBgColor ?? '';
    return (
      <button type="button" onClick={(event) => this.cardClick.emit(event)}>
        <tw-badge
          class={{ 'black-text': colour === 'white' }}
          badgeText={title}
          badgeImage={firstGiven(badge.badgeIcon, ownIcon)}
          backgroundColor={badgeColour(colour)}
        />
      </button>
    );
  }

  private renderBadges(agent: HeroHeaderAgent) {
    if (agent.multipleBadge?.length) return agent.multipleBadge.map((badge) => this.renderBadge(badge));
    return agent.badge && this.renderBadge(agent, iconPath('g25-exclamation-mark-rounded-pos-w'));
  }

  private renderAgent(agent: HeroHeaderAgent) {
    const { urlImage, agentInitials, name, surname, text } = agent;
    return (
      <div class="agent" onClick={() => this.agentClick.emit(agent)}>
        {given(urlImage) && <img class="picture" src={urlImage} alt="" />}
        {!given(urlImage) && given(agentInitials) && <span class="picture initials">{agentInitials}</span>}
        <div class="texts">
          <button type="button" class="name">
            <span class="own-lines">{name}</span>
          </button>
          {given(surname) && <span class="surname">{surname}</span>}
          {given(text) && <span class={{ text: true, underlined: !!agent.isTextUnderlined }}>{text}</span>}
          <div class="badges">{this.renderBadges(agent)}</div>
        </div>
      </div>
    );
  }

  private renderActions(actions: HeroHeaderAction[]) {
    return (
      <div class="actions columns">
        {actions.map((action) => (
          <div class="action">
            {action.showIcon && (
              <button type="button" class="action-icon" onClick={() => this.agentClick.emit(action)}>
                <img src={action.icon} alt={firstGiven(action.alt, action.label)} />
                {action.notification && <span class="dot" />}
              </button>
            )}
            <span class="action-text">{action.label}</span>
          </div>
        ))}
      </div>
    );
  }

  render() {
    const agents = this.agentsImage ?? [];
    const hasBar = this.isCtaConfiguration && this.ctas?.length > 0;
    return (
      <header
        class={{ single: agents.length === 1, small: this.isSubtitleSmall, short: this.isCtaConfiguration }}
        style={{ backgroundImage: cssPicture(this.backgroundImage) }}
      >
        <tw-swiper slidesNumber={agents.length} startingSlide={this.startIndex} ref={this.follow}>
          {agents.map((agent, index) => (
            <div class="slide" slot={`slides-${index}`}>
              {this.renderAgent(agent)}
              {!this.isCtaConfiguration &&
                agent.agentIcons?.length > 0 &&
                this.renderActions(agent.agentIcons)}
            </div>
          ))}
          <SlideArrows
            icons={['ios-arrow-dropleft', 'ios-arrow-dropright']}
            size="min(3.938rem, 12cqi)"
            color="white"
          />
        </tw-swiper>
        {hasBar && (
          <div class="quick-actions">
            <tw-quick-action-bar
              ctas={this.ctas}
              agents={this.agents}
              onClickedCta={passOn(this.clickedCta)}
              onClickedAgent={passOn(this.clickedAgent)}
            />
          </div>
        )}
      </header>
    );
  }
}
