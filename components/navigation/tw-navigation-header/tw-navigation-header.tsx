import { Component, Event, h, Listen, Prop, State, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { firstGiven, given } from '../../core/given';
import { closingLabel, Icon, IconButton, iconPath, ownLabel } from '../../core/icon';
import { onSize } from '../../core/size';

export interface NavigationHeaderTab {
  title: string;
  /** Written by the header, in the page's own records. */
  active?: boolean;
  /** Handed back when the tab is tapped, like `path`. */
  id?: unknown;
  path?: string;
  /** Called when the tab is tapped, before the event. */
  cta?: () => void;
}

interface NavigationHeaderLink {
  /** Shows the link. */
  active: boolean;
  text: string;
  /** A glyph. */
  icon: string;
}

interface TabSelection {
  id: unknown;
  index: number;
  path: string | undefined;
}

/** The bar at the top of a page. What stands in it depends on the kind of page, the window, and whether it is in an app. */
@Component({
  tag: 'tw-navigation-header',
  styleUrls: ['../../core/count.css', 'tw-navigation-header.css'],
  shadow: true,
})
export class TwNavigationHeader {
  /** A picture's own address, as of both menu icons. */
  @Prop() logo: string;
  /** Shown in wide windows. */
  @Prop({ mutable: true }) tabs: NavigationHeaderTab[] = [];
  /** The title of the page. */
  @Prop() mobileText = '';
  /** Stands below the title of a funnel. */
  @Prop() subText = '';
  /** The user's picture; a plain figure unless given. */
  @Prop() desktopMenuIconRight = '';
  @Prop() mobileMenuIconLeft: string;
  @Prop() iconRightPresent = false;
  /** Accepted and not used. */
  @Prop() sidemenuIconDarkBg = true;
  @Prop() textRight = '';
  @Prop() showIconLeft = true;
  @Prop() isPrimaryPage = false;
  @Prop() isHomepage = false;
  /** A primary page whose left icon leads back. */
  @Prop() isPrimaryWithBack = false;
  /** The page is a step of a process that can be cancelled. */
  @Prop() isFunnelHeader = false;
  /** Each tap on the icon turns it over, as it does `rightClicked`. */
  @Prop({ mutable: true }) leftClicked = false;
  @Prop({ mutable: true }) rightClicked = false;
  @Prop() showNotificationIcon = false;
  @Prop() notification = 0;
  @Prop() isSearchIconPresent = false;
  /** The page is shown in the phone app, not in a browser. */
  @Prop() isApp = false;
  /** A tap turns the user's picture into a close icon in the phone app too. */
  @Prop() forceChangeRightIcon = false;
  @Prop() linkWithIcon: NavigationHeaderLink;

  @State() isLarge = false;

  @Event() tabClicked: EventEmitter<TabSelection>;
  @Event() logoClicked: EventEmitter<MouseEvent>;
  @Event() leftMobileClicked: EventEmitter<MouseEvent>;
  @Event() rightMobileClicked: EventEmitter<MouseEvent>;
  @Event() notificationClicked: EventEmitter<MouseEvent>;
  @Event() searchIconClicked: EventEmitter<MouseEvent>;
  /** Its detail is the link's own event. */
  @Event() clickLinkIconEvent: EventEmitter<CustomEvent<MouseEvent>>;

  private activeTab?: Element | null;

  private readonly sizeOfTabs = onSize(() => {
    const tabs = this.activeTab?.parentElement;
    const tab = this.activeTab?.getBoundingClientRect();
    if (!tabs || !tab) return;
    // Not `scrollIntoView`, which would move the page too.
    const { left, right } = tabs.getBoundingClientRect();
    tabs.scrollLeft += Math.min(0, tab.left - left) || Math.max(0, tab.right - right);
  });

  /** A tab comes into sight when it becomes the active one, and again when there is more or less room. */
  private readonly holdActiveTab = (tab?: Element | null): void => {
    this.activeTab = tab;
    this.sizeOfTabs(tab?.parentElement);
  };

  connectedCallback(): void {
    this.holdActiveTab(this.activeTab);
    this.measure();
  }

  @Listen('resize', { target: 'window', passive: true })
  measure(): void {
    this.isLarge = window.innerWidth > 1024;
  }

  private readonly leftTapped = (event: MouseEvent): void => {
    this.leftMobileClicked.emit(event);
    this.leftClicked = !this.leftClicked;
  };

  private readonly rightTapped = (event: MouseEvent): void => {
    this.rightMobileClicked.emit(event);
    if (!this.isFunnelHeader) this.rightClicked = !this.rightClicked;
  };

  private readonly linkTapped = (event: CustomEvent<MouseEvent>): void => {
    this.clickLinkIconEvent.emit(event);
  };

  private choose(tapped: () => NavigationHeaderTab, index: number): void {
    const { id, path } = tapped();
    tapped().cta?.();
    this.tabClicked.emit({ id, index, path });
    // The page may have answered with copies.
    const chosen = tapped();
    for (const tab of this.tabs) tab.active = tab === chosen;
    this.tabs = [...this.tabs];
  }

  private renderLeftIcon() {
    const { isPrimaryPage, isPrimaryWithBack, leftClicked } = this;
    const isOffered = this.showIconLeft && (!isPrimaryPage || !this.isApp || isPrimaryWithBack);
    const isMenuOpen = leftClicked && isPrimaryPage;
    if (this.isLarge || !isOffered || !(isMenuOpen || given(this.mobileMenuIconLeft))) return null;
    const closes = isMenuOpen && !isPrimaryWithBack;
    return (
      <IconButton
        class={`cell left ${isMenuOpen && !this.isFunnelHeader ? 'col-clicked' : ''}`}
        label={
          closes ? closingLabel() : isPrimaryWithBack ? ownLabel('Volver', 'Back') : ownLabel('Menú', 'Menu')
        }
        name={closes ? iconPath('close') : this.mobileMenuIconLeft}
        kind="fullPath"
        onClick={this.leftTapped}
      />
    );
  }

  private renderCentre() {
    const { isLarge, isFunnelHeader, isPrimaryPage, isApp, iconRightPresent } = this;
    const isHomeWithText = this.isHomepage && given(this.textRight);
    const hasLogo = isLarge || (!isFunnelHeader && (isPrimaryPage || isHomeWithText));
    const hasText = isFunnelHeader || (!isLarge && !isPrimaryPage);
    const isCentred =
      !isLarge &&
      !isFunnelHeader &&
      !this.isPrimaryWithBack &&
      (!isApp || !isPrimaryPage || !this.showNotificationIcon);
    const hasLeftIcon = given(this.mobileMenuIconLeft);
    return (
      <div
        class={{
          centre: true,
          'logo-align': isCentred,
          'right-icon-only': isCentred && iconRightPresent && !hasLeftIcon,
          'left-icon-only': isCentred && !iconRightPresent && hasLeftIcon,
        }}
      >
        {hasLogo && given(this.logo) && (
          <IconButton
            class="logo"
            label={ownLabel('Inicio', 'Home')}
            name={this.logo}
            kind="fullPath"
            onClick={(event) => this.logoClicked.emit(event)}
          />
        )}
        {hasText && (
          <div class="texts">
            <div class="text">{this.mobileText}</div>
            {isFunnelHeader && <div class="sub-text">{this.subText}</div>}
          </div>
        )}
      </div>
    );
  }

  private renderTabs() {
    const now = current(() => this.tabs, 'title');
    return (
      <nav class="tabs">
        {this.tabs?.map((tab, index) => (
          <button
            type="button"
            class={{ tab: true, 'tab--active': !!tab.active }}
            aria-current={tab.active ? 'page' : undefined}
            ref={tab.active ? this.holdActiveTab : undefined}
            onClick={() => this.choose(() => now(tab), index)}
          >
            <span class="tab-text">{tab.title}</span>
          </button>
        ))}
      </nav>
    );
  }

  private renderAppIcons() {
    const label = ownLabel('Avisos', 'Notifications');
    return [
      this.isSearchIconPresent && (
        <IconButton
          class="cell"
          label={ownLabel('Buscar', 'Search')}
          name="ion-md-search"
          glyph
          size="27px"
          color="white"
          onClick={(event) => this.searchIconClicked.emit(event)}
        />
      ),
      this.showNotificationIcon && (
        <span class="bell">
          <IconButton
            class="cell"
            label={label}
            name="notifications"
            onClick={(event) => this.notificationClicked.emit(event)}
          />
          {this.notification > 0 && <span class="count">{this.notification}</span>}
        </span>
      ),
    ];
  }

  private renderRight() {
    const { isLarge, isFunnelHeader, isPrimaryPage, isApp, forceChangeRightIcon, rightClicked } = this;
    const hasText = given(this.textRight);
    const isWideFunnel = isLarge && isFunnelHeader;
    const turns = !isApp || forceChangeRightIcon;
    const hasAvatar = turns
      ? !isWideFunnel && (isPrimaryPage || isLarge || forceChangeRightIcon)
      : !hasText && !(isWideFunnel && isPrimaryPage);
    const showsText = hasText && (isWideFunnel || (!isPrimaryPage && !isLarge));
    // Keeps the title in the middle.
    if (!hasAvatar && !showsText) return <span class="cell" />;

    const standard = iconPath('person-outline', 'png');
    const avatar = firstGiven(this.desktopMenuIconRight, standard);
    const closes = turns && rightClicked && hasAvatar;
    const isClicked = turns && rightClicked && !isLarge && !isFunnelHeader && !hasText;
    return (
      <button
        type="button"
        class={{ 'cell right': true, 'col-clicked': isClicked }}
        aria-label={showsText ? undefined : closes ? closingLabel() : ownLabel('Mi perfil', 'My profile')}
        onClick={this.rightTapped}
      >
        {showsText && <span class="text-right">{this.textRight}</span>}
        {(hasAvatar || isWideFunnel) && (
          <Icon
            class={closes ? '' : avatar === standard ? 'standard' : 'round'}
            name={closes ? iconPath('close') : avatar}
            kind="fullPath"
          />
        )}
      </button>
    );
  }

  render() {
    const { isFunnelHeader, isPrimaryPage, isHomepage, linkWithIcon: link } = this;
    const isOpen = this.leftClicked && !isFunnelHeader;
    return (
      <header
        class={{
          'header-claim': isFunnelHeader,
          'header-classic': !isFunnelHeader,
          'header-class grid max-grid': isOpen,
        }}
      >
        <div class="line main">
          {this.renderLeftIcon()}
          {this.renderCentre()}
          {this.isLarge && !isFunnelHeader && this.renderTabs()}
          {this.isApp && (isPrimaryPage || isHomepage) && this.renderAppIcons()}
          {this.iconRightPresent && this.renderRight()}
        </div>
        {isPrimaryPage && !isHomepage && (
          <div class="lower">
            <h1 class="line title">{this.mobileText}</h1>
          </div>
        )}
        {link?.active && (
          <div class="lower">
            <div class="line">
              <tw-link-with-icon
                componentText={link.text}
                icon={link.icon}
                background={!isFunnelHeader}
                iconsize
                onCheckEvent={this.linkTapped}
                onTextEvent={this.linkTapped}
              />
            </div>
          </div>
        )}
      </header>
    );
  }
}
