import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';

/** Heads a screen about a person: a picture, a glyph or initials, a name and what else is to know at once. */
@Component({
  tag: 'tw-contact-card',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-contact-card.css'],
  shadow: true,
})
export class TwContactCard {
  /** "image", "icon" or "initial"; any other value draws none. */
  @Prop() avatarType = 'image';
  /** The picture's own address, like `imgNotify`. */
  @Prop() imgLeft: string;
  /** A glyph, like `imgLabel`. */
  @Prop() iconLeft: string;
  @Prop() initial: string;
  /** Shows a small picture at the avatar's edge. */
  @Prop() imgNotifyActive: boolean;
  @Prop() imgNotify: string;
  /** The line above the name, with an icon after it. */
  @Prop() topText: string;
  @Prop() imgLabel: string;
  @Prop() textTitle: string;
  @Prop() firstSubtitle: string;
  @Prop() secondSubtitle: string;
  @Prop() thirdSubtitle: string;

  /** A tap on one of the pictures. */
  @Event() selectedImage: EventEmitter<MouseEvent>;
  /** A tap on one of the glyphs. */
  @Event() selectedIcon: EventEmitter<MouseEvent>;
  @Event() selectedInitial: EventEmitter<MouseEvent>;

  private readonly imageTapped = (event: MouseEvent): void => {
    this.selectedImage.emit(event);
  };

  private readonly iconTapped = (event: MouseEvent): void => {
    this.selectedIcon.emit(event);
  };

  private renderAvatar() {
    const label = this.textTitle;
    switch (this.avatarType) {
      case 'image':
        return <Avatar picture={this.imgLeft} label={label} onClick={this.imageTapped} />;
      case 'icon':
        return (
          <IconButton
            class="icon"
            name={this.iconLeft}
            glyph
            size="54px"
            label={label}
            onClick={this.iconTapped}
          />
        );
      case 'initial':
        return (
          <Avatar
            class="initial"
            letters={this.initial}
            onClick={(event) => this.selectedInitial.emit(event)}
          />
        );
    }
    return null;
  }

  render() {
    return (
      <Row>
        <div class="person">
          {this.renderAvatar()}
          {this.imgNotifyActive && (
            <Avatar
              class="notice touch-target"
              picture={this.imgNotify}
              label={this.textTitle}
              onClick={this.imageTapped}
            />
          )}
        </div>
        <div class="texts">
          <div class="top">
            <span class="top-text">{this.topText}</span>
            {given(this.imgLabel) && (
              <IconButton
                class="touch-target"
                name={this.imgLabel}
                glyph
                size="16px"
                label={this.topText}
                onClick={this.iconTapped}
              />
            )}
          </div>
          <div class="title">{this.textTitle}</div>
          {given(this.firstSubtitle) && <div class="first">{this.firstSubtitle}</div>}
          {given(this.secondSubtitle) && <div class="second">{this.secondSubtitle}</div>}
          {given(this.thirdSubtitle) && <div class="third">{this.thirdSubtitle}</div>}
        </div>
      </Row>
    );
  }
}
