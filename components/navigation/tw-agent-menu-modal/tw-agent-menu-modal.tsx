import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { Icon } from '../../core/icon';
import { sheet } from '../../core/sheet';
import { namesOf, standsWithin, type AgentInfo, type MenuItemClick } from '../menus';

export interface AgentMenuItem {
  title: string;
  image: string;
  /** "iconName" for a glyph, "fullPath" for an address of its own, or else an icon's file. */
  imageType?: string;
}

export interface AgentMenu {
  agentInfo?: AgentInfo;
  agentMenuItems?: AgentMenuItem[];
  /** The menu takes all the room above the bar, not only what its content needs. */
  openWithFullHeight?: boolean;
}

/** The menu of the agent, which the bottom bar opens. */
@Component({
  tag: 'tw-agent-menu-modal',
  styleUrls: ['../../core/avatar.css', '../menus.css', 'tw-agent-menu-modal.css'],
  shadow: true,
})
export class TwAgentMenuModal extends Mixin(sheet) {
  /** Where the menu stands while it is open; the document's body unless given. */
  @Prop() targetElement: HTMLElement;
  @Prop() agentMenu: AgentMenu;

  @Event({ composed: false }) agentMenuItemClick: EventEmitter<MenuItemClick<AgentMenuItem>>;
  /** The user wants to leave the menu without a choice. */
  @Event({ bubbles: false, composed: false }) agentMenuLeave: EventEmitter<void>;

  override leave(): void {
    this.agentMenuLeave.emit();
  }

  private renderAgent(agent: AgentInfo) {
    const names = namesOf(agent);
    return (
      <div class="agent">
        <Avatar picture={agent.image} letters={names.map(([initial]) => initial).join('')} />
        <div class="agent-texts">
          <div class="full-name">{names.join(' ')}</div>
          <div class="description">{agent.description}</div>
        </div>
      </div>
    );
  }

  render() {
    const { agentInfo, agentMenuItems, openWithFullHeight } = this.agentMenu ?? {};
    return (
      <tw-modal
        ref={this.holdModal}
        targetElement={this.targetElement}
        class={{ 'full-height': !!openWithFullHeight, within: standsWithin(this.targetElement) }}
      >
        <div class="panel">
          <div class="content">
            {agentInfo && this.renderAgent(agentInfo)}
            {agentMenuItems?.map((item, index) => (
              <button
                type="button"
                class="item"
                onClick={(event) => this.agentMenuItemClick.emit({ event, item, index })}
              >
                <Icon
                  name={item.image}
                  kind={item.imageType}
                  size="3.2rem"
                  color="var(--tw-bottom-bar-agent-menu-item-icon-color)"
                />
                <span class="item-title">{item.title}</span>
              </button>
            ))}
          </div>
        </div>
      </tw-modal>
    );
  }
}
