import { Component, Event, getElement, h, Prop, State, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/icon';

/** One option; the page recognises the chosen one by its `id`. */
export interface SmartMenuItem {
  id: unknown;
  icon: string;
  text: string;
}

const mostOptions = 6;

/** A round button above the page that opens a column of options. */
@Component({ tag: 'tw-smart-menu', styleUrl: 'tw-smart-menu.css', shadow: true })
export class TwSmartMenu {
  /** Only the first six are offered. */
  @Prop() smartMenuIcons: SmartMenuItem[] = [];
  /** What the button shows while the menu is closed. */
  @Prop() iconOpen: string;
  /** What it shows while the menu is open. */
  @Prop() iconClose: string;
  /** The picture is named like an icon, otherwise by its own address. */
  @Prop() isIconOpenAnAsset = true;
  @Prop() isIconCloseAnAsset = true;

  @State() isMenuOpen = false;

  @Event() smartMenuItemClicked: EventEmitter<SmartMenuItem>;

  private button: HTMLButtonElement;

  connectedCallback(): void {
    window.addEventListener('keydown', this.pressKey);
  }

  disconnectedCallback(): void {
    window.removeEventListener('keydown', this.pressKey);
  }

  /** While the menu is open, Escape closes it and Tab stays within it, unless something above it has the focus. */
  private readonly pressKey = (event: KeyboardEvent): void => {
    const host = getElement(this);
    const { activeElement, body } = document;
    if (!this.isMenuOpen || (activeElement !== host && activeElement !== body)) return;
    if (event.key === 'Escape') this.toggle();
    else if (event.key === 'Tab') this.moveFocus(host.shadowRoot!, event.shiftKey ? -1 : 1);
    else return;
    event.preventDefault();
  };

  private moveFocus(root: ShadowRoot, step: 1 | -1): void {
    const buttons = [...root.querySelectorAll('button')];
    const current = buttons.findIndex((button) => button === root.activeElement);
    buttons.at((current + step) % buttons.length)?.focus();
  }

  private readonly toggle = (): void => {
    this.isMenuOpen = !this.isMenuOpen;
  };

  private choose(option: SmartMenuItem, { detail: taps }: MouseEvent): void {
    if (!this.isMenuOpen) return;
    // A keyboard goes on from there.
    if (taps === 0) this.button.focus();
    this.smartMenuItemClicked.emit(option);
    this.isMenuOpen = false;
  }

  render() {
    const options = (this.smartMenuIcons ?? []).slice(0, mostOptions);
    const [picture, isAsset] = this.isMenuOpen
      ? [this.iconClose, this.isIconCloseAnAsset]
      : [this.iconOpen, this.isIconOpenAnAsset];
    return [
      this.isMenuOpen && <div class="backdrop" />,
      <div class={{ menu: true, open: this.isMenuOpen }}>
        {this.isMenuOpen && (
          <ul>
            {options.map((option) => (
              <li>
                <button type="button" class="option" onClick={(event) => this.choose(option, event)}>
                  <span class="label">{option.text}</span>
                  <span class="frame">
                    <img src={iconPath(option.icon)} alt="" />
                  </span>
                </button>
              </li>
            ))}
          </ul>
        )}
        <button
          type="button"
          class="toggle"
          ref={(button) => (this.button = button as HTMLButtonElement)}
          aria-label={options.map(({ text }) => text).join(', ')}
          aria-expanded={String(this.isMenuOpen)}
          onClick={this.toggle}
        >
          <img src={isAsset ? iconPath(picture) : picture} alt="" />
        </button>
      </div>,
    ];
  }
}
