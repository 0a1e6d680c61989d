import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { given, words } from '../../core/given';
import { iconPath } from '../../core/icon';

/** The look of the button. */
export interface FabIconSettings {
  /** The picture fills the button. */
  fullIcon: boolean;
  /** Any CSS colour. */
  color?: string;
}

/** One entry of the menu. */
export interface FabMenuItem {
  /** A picture's own address. */
  image: string;
  imageRound?: boolean;
  text: string;
  notificationNumber?: number;
}

/** A round button with the agent's picture that floats over the page and opens a menu. */
@Component({
  tag: 'tw-fab-button-2',
  styleUrls: ['../../core/count.css', 'tw-fab-button-2.css'],
  shadow: true,
})
export class TwFabButton2 {
  @Prop() iconSettings: FabIconSettings = { fullIcon: true };
  /** A picture's file with its extension. */
  @Prop() agentIcon: string;
  /** The picture is named by its own address, not by its file. */
  @Prop() isUrlIconExternal = false;
  @Prop() text: string;
  @Prop() text1: string;
  @Prop() text2: string;
  /** Accepted and not used. */
  @Prop() agentText: string;
  @Prop() notificationNumber: number;
  /** The number shows while the menu is closed. */
  @Prop() showNotification = false;
  @Prop() menuItemsArray: FabMenuItem[];
  /** The menu opens downwards. */
  @Prop() buttonBottom = false;
  /** The page is covered while the menu is open. */
  @Prop() showBackground = false;

  @State() isMenuOpen = false;

  /** Tells whether the menu was open before the tap. */
  @Event() fabButtonOnClick: EventEmitter<{ event: MouseEvent; isMenuOpen: boolean }>;
  @Event() listItemOnClick: EventEmitter<{ event: MouseEvent; itemIndex: number }>;

  private readonly toggle = (event: MouseEvent): void => {
    this.fabButtonOnClick.emit({ event, isMenuOpen: this.isMenuOpen });
    this.isMenuOpen = !this.isMenuOpen;
  };

  private choose(event: MouseEvent, itemIndex: number): void {
    if (!this.isMenuOpen) return;
    this.listItemOnClick.emit({ event, itemIndex });
    this.isMenuOpen = false;
  }

  /** Also heard for the phone's back key. */
  private readonly keyPressed = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape' || !this.isMenuOpen) return;
    event.preventDefault();
    event.stopPropagation();
    this.isMenuOpen = false;
  };

  private renderMenu() {
    return (
      <div class={{ menu: true, down: this.buttonBottom }}>
        <div class="agent">
          {given(this.text) && <p class="top-text">{this.text}</p>}
          {given(this.text1) && <p class="title-text">{this.text1}</p>}
          {given(this.text2) && <p class="subtitle-text">{this.text2}</p>}
        </div>
        {this.menuItemsArray?.map(({ image, imageRound, text, notificationNumber }, index) => (
          <button type="button" class="entry" onClick={(event) => this.choose(event, index)}>
            <img class={{ round: !!imageRound }} src={image} alt="" />
            <span class="entry-text">{text}</span>
            {!!notificationNumber && <span class="count">{notificationNumber}</span>}
          </button>
        ))}
      </div>
    );
  }

  render() {
    const { fullIcon, color } = this.iconSettings ?? { fullIcon: true };
    const hasCount = this.showNotification && !this.isMenuOpen;
    const label = words(this.text, this.text1, this.text2) || String(this.notificationNumber ?? '');
    const picture = this.isUrlIconExternal ? this.agentIcon : iconPath(this.agentIcon);
    return (
      <div class={{ backdrop: this.isMenuOpen && this.showBackground }}>
        <div class={{ place: true, 'with-count': this.showNotification }} onKeyDown={this.keyPressed}>
          {this.isMenuOpen && this.renderMenu()}
          <div class="circle" style={{ backgroundColor: color }}>
            {given(this.agentIcon) && (
              <button
                type="button"
                aria-label={label}
                aria-expanded={String(this.isMenuOpen)}
                onClick={this.toggle}
              >
                <img class={{ full: fullIcon }} src={picture} alt="" />
              </button>
            )}
          </div>
          {hasCount && (
            <button type="button" class="notification count" onClick={this.toggle}>
              {this.notificationNumber}
            </button>
          )}
        </div>
      </div>
    );
  }
}
