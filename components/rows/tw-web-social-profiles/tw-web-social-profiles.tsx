import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';

export interface SocialProfileLink {
  showIcon: boolean;
  /** The picture's own address. */
  icon: string;
  urlAddress: string;
}

/** Social networks as round pictures; a tap reports the address to open. */
@Component({ tag: 'tw-web-social-profiles', styleUrl: 'tw-web-social-profiles.css', shadow: true })
export class TwWebSocialProfiles {
  @Prop() titleComponent: string;
  /** Only the first six can show, hidden ones included. */
  @Prop() socialIcons: SocialProfileLink[];
  @Prop() padding: boolean;

  @Event() checkEvent: EventEmitter<string>;

  render() {
    const shown = this.socialIcons?.slice(0, 6).filter(({ showIcon }) => showIcon) ?? [];
    return (
      <div class="profiles">
        <div class={{ title: true, padding: this.padding }}>{this.titleComponent}</div>
        {shown.length > 0 && (
          <div class="networks">
            {shown.map(({ icon, urlAddress }) => (
              <button type="button" aria-label={urlAddress} onClick={() => this.checkEvent.emit(urlAddress)}>
                <img src={icon} alt="" />
              </button>
            ))}
          </div>
        )}
      </div>
    );
  }
}
