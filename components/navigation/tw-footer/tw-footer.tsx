import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { sized } from '../../core/size';

/** Where the tapped thing stands in its list, from 0. */
interface Position {
  id: number;
}

/**
 * The foot of a web page: logo, links, social networks, app stores and the legal line. Large windows show the operational
 * links too, and everything side by side.
 */
@Component({ tag: 'tw-footer', styleUrl: 'tw-footer.css', shadow: true })
export class TwFooter extends Mixin(sized) {
  /** A picture's own address, like all pictures here. */
  @Prop() logoImage: string;
  @Prop() operationalLink: string[] = [];
  @Prop() footerLink: string[] = [];
  /** The arrow behind each of them in small windows. */
  @Prop() rightIcon: string;
  @Prop() socialText: string;
  @Prop() socialIcons: string[] = [];
  @Prop() appText: string;
  @Prop() appIcons: string[] = [];
  @Prop() companyInfo: string;
  @Prop() linksArea: string[] = [];

  @Event() linkLeftClicked: EventEmitter<Position>;
  @Event() linkRightClicked: EventEmitter<Position>;
  @Event() socialIconClick: EventEmitter<Position>;
  @Event() appIconClick: EventEmitter<Position>;
  @Event() lastRowClick: EventEmitter<Position>;
  @Event() companyLinkClick: EventEmitter<MouseEvent>;

  private renderLinks(
    name: string,
    texts: string[] | undefined,
    tapped: EventEmitter<Position>,
    icon?: string,
  ) {
    return (
      <div class={name}>
        {texts?.map((text, id) => (
          <button type="button" class="link" onClick={() => tapped.emit({ id })}>
            <span>{text}</span>
            {given(icon) && <img src={icon} alt="" />}
          </button>
        ))}
      </div>
    );
  }

  private renderPictures(
    name: string,
    heading: string | undefined,
    pictures: string[] | undefined,
    tapped: EventEmitter<Position>,
  ) {
    return [
      <p>{heading}</p>,
      <div class={name}>
        {pictures?.map((picture, id) => (
          <button type="button" aria-label={`${heading ?? ''} ${id + 1}`} onClick={() => tapped.emit({ id })}>
            <img src={picture} alt="" />
          </button>
        ))}
      </div>,
    ];
  }

  render() {
    const isLarge = this.isLarge();
    return (
      <footer class={{ large: isLarge }}>
        <div class="content">
          {given(this.logoImage) && <img class="logo" src={this.logoImage} alt="" />}
          <div class="areas">
            {isLarge && this.renderLinks('operational', this.operationalLink, this.linkLeftClicked)}
            {this.renderLinks(
              'support',
              this.footerLink,
              this.linkRightClicked,
              isLarge ? undefined : this.rightIcon,
            )}
            <div class="pictures">
              {this.renderPictures('social', this.socialText, this.socialIcons, this.socialIconClick)}
              {this.renderPictures('apps', this.appText, this.appIcons, this.appIconClick)}
            </div>
          </div>
        </div>
        <div class="legal">
          <div class="content">
            {given(this.companyInfo) && (
              <button
                type="button"
                class="link company"
                onClick={(event) => this.companyLinkClick.emit(event)}
              >
                {this.companyInfo}
              </button>
            )}
            {this.renderLinks('legal-links', this.linksArea, this.lastRowClick)}
          </div>
        </div>
      </footer>
    );
  }
}
