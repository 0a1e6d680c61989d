import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { closingLabel, Icon, IconButton } from '../../core/icon';

/** A tile of a menu: a plain one, a locked one, one that stands for a group of tiles, or a wide one with news. */
@Component({ tag: 'tw-multiple-card', styleUrl: 'tw-multiple-card.css', shadow: true })
export class TwMultipleCard {
  /** "single", "single-blocked", "multiple" or "news". */
  @Prop() cardType = 'single';
  @Prop() componentTitle: string;
  @Prop() componentSubtitle: string;
  @Prop() subtitleColor: string;
  @Prop() imageSrc: string;
  /** "fullPath" for an address of its own, or else an icon's file. */
  @Prop() imageType = 'imageName';
  /** A small badge at the picture. */
  @Prop() additionalIcon: string;
  /** "iconName" for a glyph, "fullPath", or else an icon's file. */
  @Prop() additionalIconType = 'imageName';
  @Prop() additionalIconColor = '#666666';
  @Prop() padding = false;

  /** A tap anywhere but on the close icon. */
  @Event({ composed: false }) cardClick: EventEmitter<MouseEvent>;
  @Event({ composed: false }) deleteNewsCardClick: EventEmitter<void>;

  private readonly close = (event: MouseEvent): void => {
    event.stopPropagation();
    this.deleteNewsCardClick.emit();
  };

  private renderBadge() {
    const isBlocked = this.cardType === 'single-blocked';
    const [name, kind] = isBlocked
      ? ['tw-i-locked', 'iconName']
      : [this.additionalIcon, this.additionalIconType];
    const size = kind === 'iconName' ? '1.7rem' : '1.6rem';
    return (
      given(name) && (
        <Icon class="badge" name={name} kind={kind} size={size} color={this.additionalIconColor} />
      )
    );
  }

  render() {
    const isNews = this.cardType === 'news';
    const isBlocked = this.cardType === 'single-blocked';
    return (
      <div
        class={{
          'multiple-card-container': true,
          padding: this.padding,
          blocked: isBlocked,
          multiple: this.cardType === 'multiple',
          news: isNews,
        }}
        onClick={isBlocked ? undefined : (event) => this.cardClick.emit(event)}
      >
        <div class="picture">
          {given(this.imageSrc) && (
            <Icon
              name={this.imageSrc}
              kind={this.imageType === 'fullPath' ? 'fullPath' : 'imageName'}
              size="3.2rem"
            />
          )}
          {!isNews && this.renderBadge()}
        </div>
        <div class="texts">
          <button type="button" disabled={isBlocked}>
            <span class="title">{this.componentTitle}</span>
          </button>
          {given(this.componentSubtitle) && (
            <div class="subtitle" style={{ color: this.subtitleColor }}>
              {this.componentSubtitle}
            </div>
          )}
        </div>
        {isNews && (
          <IconButton
            class="touch-target"
            label={closingLabel()}
            name="ios-close"
            glyph
            size="3rem"
            color="var(--tw-multiple-card-news-card-remove-icon-color)"
            onClick={this.close}
          />
        )}
      </div>
    );
  }
}
