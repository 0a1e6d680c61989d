import { Component, Event, getElement, h, Method, Prop, State, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { takeOut } from '../../core/current';
import { given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { passOn } from '../../core/pass-on';
import { whenGone } from '../../core/sheet';
import { cardsBehind, namesOf, type MenuItemClick, type MoreMenuCard } from '../menus';
import type { AgentMenu, AgentMenuItem } from '../tw-agent-menu-modal/tw-agent-menu-modal';
import type {
  MenuCardClick,
  MenuNavigation,
  MoreMenu,
  MoreMenuListItem,
} from '../tw-more-menu-modal/tw-more-menu-modal';

export interface BarButton {
  /** "normal" unless given, "agent" or "more": the last two open a menu. */
  buttonType?: string;
  image?: string;
  /** "iconName", "fullPath", "initials" for letters on the agent's button, or else an icon's file. */
  imageType?: string;
  /** Replaces the picture while the button is highlighted. */
  selectedImage?: string;
  selectedImageType?: string;
  label?: string;
}

interface BarButtonSelection {
  /** The highlighted button; none when a menu was closed before any other button was tapped. */
  index: number | undefined;
  barButton: BarButton | undefined;
}

type Menu = 'agent' | 'more';

const isMenu = (type: string | undefined): type is Menu => type === 'agent' || type === 'more';

/** The buttons at the foot of a page, with a menu for the agent and one for what has no button of its own. */
@Component({
  tag: 'tw-bottom-bar',
  styleUrls: ['../../core/avatar.css', 'tw-bottom-bar.css'],
  shadow: true,
})
export class TwBottomBar {
  @Prop() barButtons: BarButton[];
  @Prop() agentMenu: AgentMenu;
  /** The bar takes out the news that the user closes. */
  @Prop({ mutable: true }) moreMenu: MoreMenu;
  /** "white" or "red". */
  @Prop() colorTheme = 'white';
  /** Where the menus stand while they are open: "body", "parent", or an element of the page. */
  @Prop() modalTargetElement: string | HTMLElement = 'body';

  @State() selectedButtonIndex?: number;
  @State() openMenus: Menu[] = [];

  @Event() barButtonSelected: EventEmitter<BarButtonSelection>;
  @Event() agentModalStatusChange: EventEmitter<{ open: boolean }>;
  @Event() agentMenuItemClick: EventEmitter<MenuItemClick<AgentMenuItem>>;
  @Event() moreModalStatusChange: EventEmitter<{ open: boolean }>;
  @Event() moreMenuCardItemClick: EventEmitter<MenuCardClick>;
  /** The card's place among those that were shown. */
  @Event() moreMenuNewsCardDeleteClick: EventEmitter<number>;
  @Event() moreMenuNavigationChange: EventEmitter<MenuNavigation>;
  @Event() moreMenuListItemClick: EventEmitter<MenuItemClick<MoreMenuListItem>>;

  private agentSheet: HTMLTwAgentMenuModalElement;
  private moreSheet: HTMLTwMoreMenuModalElement;
  private lastNormalButton?: number;
  /** The card whose own cards the "more" menu shows, as that menu tells. */
  private shownCard = -1;

  private readonly page = whenGone(() => this.closeMenus());

  /** Does what a tap on the button does. */
  @Method()
  async selectButton(index: number, emitEvent: boolean): Promise<void> {
    this.choose(index, emitEvent);
  }

  @Method()
  async changeAgentModalOpenStatus(open: boolean, emitEvent: boolean): Promise<void> {
    this.turn('agent', open, emitEvent);
  }

  /** The card is one of the first level, whose own cards are shown at once. */
  @Method()
  async changeMoreModalOpenStatus(open: boolean, cardIndex = -1, emitEvent = false): Promise<void> {
    this.turn('more', open, emitEvent);
    if (open) this.showCard(cardIndex);
  }

  private choose(index: number, emitEvent: boolean): void {
    const button = this.barButtons?.[index];
    const type = button?.buttonType;
    this.selectedButtonIndex = index;
    if (!button) {
      this.lastNormalButton = -1;
    } else if (!given(type) || type === 'normal') {
      this.lastNormalButton = index;
      this.closeMenus();
    } else if (isMenu(type)) {
      const isOpening = !this.openMenus.includes(type);
      this.turn(type, isOpening, true);
      if (isOpening && type === 'more') this.showCard(-1);
      this.turn(type === 'agent' ? 'more' : 'agent', false, true);
      this.selectedButtonIndex = isOpening ? index : this.lastNormalButton;
    }
    if (!emitEvent) return;
    const selected = this.selectedButtonIndex;
    this.barButtonSelected.emit({ index: selected, barButton: this.barButtons?.[selected ?? -1] });
  }

  private closeMenus(): void {
    this.turn('agent', false, true);
    this.turn('more', false, true);
  }

  private turn(menu: Menu, open: boolean, emitEvent: boolean): void {
    if (this.openMenus.includes(menu) === open) return;
    const sheet = menu === 'agent' ? this.agentSheet : this.moreSheet;
    if (open) {
      this.openMenus = [...this.openMenus, menu];
      this.selectedButtonIndex = this.barButtons?.findIndex(({ buttonType }) => buttonType === menu);
      void sheet.create();
    } else {
      this.openMenus = this.openMenus.filter((other) => other !== menu);
      this.selectedButtonIndex = this.lastNormalButton;
      void sheet.dismiss();
    }
    const status = menu === 'agent' ? this.agentModalStatusChange : this.moreModalStatusChange;
    if (emitEvent) status.emit({ open });
  }

  private showCard(index: number): void {
    this.shownCard = index;
    void this.moreSheet.selectCard(index);
  }

  private readonly navigated = (event: CustomEvent<MenuNavigation>): void => {
    const { detail } = event;
    if (detail.navigationDirection === 'forward') {
      const isFirstLevel = !cardsBehind(this.moreMenu.cardItems?.[this.shownCard]);
      if (isFirstLevel) this.shownCard = detail.index;
    } else {
      this.shownCard = -1;
      if (detail.fromLevelDepth === 0) this.turn('more', false, true);
    }
    passOn(this.moreMenuNavigationChange)(event);
  };

  private readonly removeNews = (event: CustomEvent<number>): void => {
    const shown = (): MoreMenuCard[] => {
      const { cardItems = [] } = this.moreMenu;
      return cardsBehind(cardItems[this.shownCard]) ?? cardItems;
    };
    takeOut(shown, event.detail, () => passOn(this.moreMenuNewsCardDeleteClick)(event));
    this.moreMenu = { ...this.moreMenu };
  };

  private menuTarget(): HTMLElement | undefined {
    const target = this.modalTargetElement;
    if (target !== 'parent') return target instanceof HTMLElement ? target : undefined;
    const host = getElement(this);
    const root = host.getRootNode();
    return (root instanceof ShadowRoot ? root.host : host).parentElement ?? undefined;
  }

  private readonly renderButton = (button: BarButton, index: number) => {
    const { buttonType, label } = button;
    const isSelected = index === this.selectedButtonIndex;
    const [image, kind] =
      isSelected && given(button.selectedImage)
        ? [button.selectedImage, button.selectedImageType]
        : [button.image, button.imageType];
    const shared = {
      type: 'button',
      'aria-expanded': isMenu(buttonType) ? String(this.openMenus.includes(buttonType)) : undefined,
      onClick: () => this.choose(index, true),
    } as const;
    if (buttonType !== 'agent') {
      return (
        <button
          class={{ button: true, selected: isSelected }}
          aria-current={isSelected && !isMenu(buttonType) ? 'page' : undefined}
          {...shared}
        >
          {given(image) && <Icon name={image} kind={kind} size="min(2.4rem, 50cqi)" />}
          {given(label) && <span class="label">{label}</span>}
        </button>
      );
    }
    const letters = kind === 'initials' ? [...(image ?? '')].slice(0, 2).join('') : '';
    const isPicture = kind !== 'initials' && kind !== 'iconName';
    return (
      <button
        class={{ 'button agent': true, selected: isSelected }}
        aria-label={[letters, ...namesOf(this.agentMenu?.agentInfo)].join(' ').trim() || label}
        {...shared}
      >
        <Avatar
          class={`agent-image-container ${isSelected ? 'selected' : ''} ${isPicture ? 'internal-circle' : ''}`}
          picture={isPicture ? (kind === 'fullPath' ? image : iconPath(image)) : undefined}
          glyph={kind === 'iconName' ? image : undefined}
          letters={letters}
        />
      </button>
    );
  };

  render() {
    const target = this.menuTarget();
    return [
      <nav
        class={{
          bar: true,
          'red-theme': this.colorTheme === 'red',
          'agent-menu-open': this.openMenus.includes('agent'),
        }}
        ref={this.page}
      >
        {this.barButtons?.map(this.renderButton)}
      </nav>,
      <div>
        <tw-agent-menu-modal
          ref={(sheet) => (this.agentSheet = sheet as HTMLTwAgentMenuModalElement)}
          targetElement={target}
          agentMenu={this.agentMenu}
          onAgentMenuItemClick={passOn(this.agentMenuItemClick)}
          onAgentMenuLeave={() => this.turn('agent', false, true)}
        />
      </div>,
      <div>
        <tw-more-menu-modal
          ref={(sheet) => (this.moreSheet = sheet as HTMLTwMoreMenuModalElement)}
          targetElement={target}
          moreMenu={this.moreMenu}
          asOneAgentButton={!!this.barButtons?.some(({ buttonType }) => buttonType === 'agent')}
          onCardItemClick={passOn(this.moreMenuCardItemClick)}
          onNewsCardDeleteClick={this.removeNews}
          onNavigationChange={this.navigated}
          onListItemClick={passOn(this.moreMenuListItemClick)}
        />
      </div>,
    ];
  }
}
