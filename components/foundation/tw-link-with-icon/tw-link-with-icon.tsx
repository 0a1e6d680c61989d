import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, noHoverText } from '../../core/given';
import { Icon } from '../../core/icon';

/** An icon and a short text that lead somewhere; each reports its own tap. */
@Component({ tag: 'tw-link-with-icon', styleUrl: 'tw-link-with-icon.css', shadow: true })
export class TwLinkWithIcon {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() icon: string;
  /** The link stands on a colour. */
  @Prop() background: boolean;
  /** Large icon and text. */
  @Prop() iconsize: boolean;
  @Prop() padding: boolean;
  /** "left", "center" or "right". */
  @Prop() alignLink: string;
  @Prop() colorText: string;
  @Prop() colorIcon: string;
  /** The icon is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;

  /** A tap on the icon. */
  @Event({ composed: false }) checkEvent: EventEmitter<MouseEvent>;
  @Event({ composed: false }) textEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <div
        title={noHoverText}
        class={{
          link: true,
          padding: this.padding,
          large: this.iconsize,
          'on-colour': this.background,
          center: this.alignLink === 'center',
          right: this.alignLink === 'right',
        }}
      >
        <span
          class={{ 'icon touch-target': true, picture: !this.isIonicIcon }}
          onClick={(event) => this.checkEvent.emit(event)}
        >
          <Icon
            name={this.icon}
            glyph={this.isIonicIcon}
            size={this.iconsize ? '2.4rem' : '1.3rem'}
            color={this.colorIcon}
          />
        </span>
        <button type="button" class="text touch-target" onClick={(event) => this.textEvent.emit(event)}>
          <span class="lines" style={{ color: this.colorText }}>
            {firstGiven(this.componentText, this.firstTitle)}
          </span>
        </button>
      </div>
    );
  }
}
