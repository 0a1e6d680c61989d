import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { iconPath, ownLabel } from '../../core/icon';
import { opened } from '../../core/outside';

/** A round button at the edge of the screen that opens three ways to get in touch. */
@Component({ tag: 'tw-fab-button', styleUrl: 'tw-fab-button.css', shadow: true })
export class TwFabButton {
  /** A picture's own address; a person stands there without it. */
  @Prop() imagePath = '';
  /** The name of an icon, like `chat` and `info`. */
  @Prop() telephone: string;
  @Prop() chat: string;
  @Prop() info: string;
  @Prop() presence = false;
  @Prop() colorDot: string;

  @State() isMenuOpen = false;

  /** Its target tells the ways apart: it is the picture that was tapped. */
  @Event({ composed: false }) redirect: EventEmitter<MouseEvent>;

  private readonly holdMenu = opened(() => (this.isMenuOpen = false));

  private readonly toggle = (): void => {
    this.isMenuOpen = !this.isMenuOpen;
  };

  private readonly choose = (event: MouseEvent): void => {
    if (!this.isMenuOpen) return;
    this.redirect.emit(event);
    this.isMenuOpen = false;
  };

  private renderWay(icon: string | undefined, label: string) {
    return given(icon) && <input type="image" src={iconPath(icon)} alt={label} onClick={this.choose} />;
  }

  render() {
    return (
      <div class="place">
        {this.isMenuOpen && (
          <div class="menu" ref={this.holdMenu}>
            {this.renderWay(this.telephone, ownLabel('Teléfono', 'Telephone'))}
            {this.renderWay(this.chat, 'Chat')}
            {this.renderWay(this.info, ownLabel('Información', 'Information'))}
          </div>
        )}
        <button
          type="button"
          class="round"
          aria-label={ownLabel('Contacto', 'Contact')}
          aria-expanded={String(this.isMenuOpen)}
          onClick={this.toggle}
        >
          {given(this.imagePath) ? (
            <img src={this.imagePath} alt="" />
          ) : (
            <tw-ionicon name="person" color="var(--tw-fab-button-icon-color)" size="2.4rem" />
          )}
          {this.presence && <span class="dot" style={{ backgroundColor: this.colorDot }} />}
        </button>
      </div>
    );
  }
}
