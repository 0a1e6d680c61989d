import { Component, Event, forceUpdate, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { firstGiven, given, noHoverText } from '../../core/given';
import { closingLabel, Icon, IconButton, iconPath } from '../../core/icon';
import { linkedCard } from '../../core/linked-card';
import { takeTap } from '../../core/pass-on';

/** What chooses the card; the tag writes `checked` into the page's own record. */
export interface SelectableCardCheckbox {
  /** "checkbox" or "radio". */
  type: string;
  checked: boolean;
  disabled?: boolean;
  id?: string;
}

const discColours: Record<string, string> = {
  purple: '#B6ABC9',
  blue: '#7C98B1',
  yellow: '#F4E07C',
  'light-blue': '#72CDB9',
  aqua: '#7CB1AF',
  orange: '#FF9F00',
  red: '#F1644A',
  green: '#7ED321',
};

/** A card with a picture, a few texts and a link: to tick, or, in a carousel, to close. */
@Component({
  tag: 'tw-selectable-card',
  styleUrls: ['../../core/check.css', 'tw-selectable-card.css'],
  shadow: true,
})
export class TwSelectableCard extends Mixin(linkedCard) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  /** One line under the subtitle. */
  @Prop() subtitle2: string;
  /** The name of the picture, or its address. */
  @Prop() image = '';
  /** A picture's own address; wins over `image`. */
  @Prop() urlImage = '';
  /** The picture stands in a coloured disc, and the card can be closed. */
  @Prop() isCarouselCard: boolean;
  /** One of `discColours`. */
  @Prop() leftIconColor: string;
  /** A carousel's card has white texts on a colour. */
  @Prop() coloredBackground: boolean;
  /** The subtitle has a third line. */
  @Prop() isThreelineConfiguration = false;
  @Prop() checkbox: SelectableCardCheckbox;
  /** The card casts a shadow. */
  @Prop() cardActive: boolean;
  @Prop() badgeTitle: string;
  /** The badge is shown. */
  @Prop() status: boolean;
  /** The name of a small picture in the badge. */
  @Prop() exclamationIcon: string;
  @Prop() hideCloseIcon: boolean;

  @Event({ composed: false }) closeEvent: EventEmitter<MouseEvent>;
  @Event({ composed: false }) checkboxEvent: EventEmitter<{ event: MouseEvent; checked: boolean }>;
  @Event({ eventName: 'twClick' }) click: EventEmitter<boolean>;

  private choose(event: MouseEvent): void {
    const checked = this.checkbox.type === 'radio' || !this.checkbox.checked;
    this.checkbox.checked = checked;
    forceUpdate(this);
    this.checkboxEvent.emit({ event, checked });
    this.click.emit(checked);
  }

  /** How many lines the subtitle may have, and the part whose `max-height` limits it too. */
  private subtitleSize(): [lines: number | 'none', part: string] {
    if (!this.isCarouselCard) {
      if (this.checkbox) return [1, 'subtitle-checkbox-dimension'];
      return this.isThreelineConfiguration
        ? [3, 'hero-subtitle-three-dimension']
        : [2, 'subtitle-normal-dimension'];
    }
    if (given(this.subtitle2)) {
      return [this.isThreelineConfiguration ? 'none' : 2, 'hero-subtitle-normal-dimension'];
    }
    return given(this.linkText) ? [3, 'hero-subtitle-link'] : [5, 'hero-subtitle-no-link'];
  }

  private renderPicture() {
    const picture = <Icon name={firstGiven(this.urlImage, this.image)} class="picture" />;
    if (!this.isCarouselCard) return picture;
    const backgroundColor = discColours[this.leftIconColor] ?? discColours.purple;
    return (
      <span class="disc" style={this.coloredBackground ? {} : { backgroundColor }}>
        {picture}
      </span>
    );
  }

  private renderControl({ type, checked, disabled, id }: SelectableCardCheckbox, label: string) {
    return (
      <span class="control" onClick={(event) => event.stopPropagation()}>
        {(type === 'checkbox' || type === 'radio') && (
          <Check
            type={type}
            checked={checked}
            disabled={disabled}
            id={id}
            label={label}
            onClick={(event) => this.choose(event)}
          />
        )}
      </span>
    );
  }

  render() {
    const { checkbox, isCarouselCard } = this;
    const title = firstGiven(this.componentText, this.componentTitle);
    const isColoured = isCarouselCard && this.coloredBackground;
    const [lines, part] = this.subtitleSize();
    return (
      <div
        class={{
          box: true,
          carousel: isCarouselCard,
          coloured: isColoured,
          selectable: !!checkbox,
          checked: !!checkbox?.checked,
          shadow: this.cardActive,
        }}
        title={noHoverText}
        onClick={this.cardTapped}
      >
        {!(checkbox && isCarouselCard) && this.renderPicture()}
        {checkbox && this.renderControl(checkbox, title)}
        <div class="texts">
          <button type="button" class="title">
            <span class="own-lines">{title}</span>
          </button>
          <div
            class="subtitle"
            style={{
              '-webkit-line-clamp': String(lines),
              'max-height': `var(--tw-selectable-card-${part}-max-height)`,
            }}
          >
            {this.subtitle}
          </div>
          {given(this.subtitle2) && <div class="second-subtitle">{this.subtitle2}</div>}
          {given(this.linkText) && <div class="link">{this.renderLink(isColoured ? 'white' : '')}</div>}
        </div>
        {isCarouselCard && !checkbox && !this.hideCloseIcon && (
          <IconButton
            class="close touch-target"
            name="ion-ios-close-circle-outline"
            glyph
            size="2.9rem"
            color={isColoured ? '#FFFFFF' : '#6f7072'}
            label={closingLabel()}
            onClick={takeTap(this.closeEvent)}
          />
        )}
        {!checkbox &&
          this.status &&
          this.renderBadge(this.badgeTitle, {
            badgeImage: iconPath(this.exclamationIcon),
            widthVersion: 'header',
          })}
      </div>
    );
  }
}
