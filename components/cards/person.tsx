import { Event, h, Prop, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { Avatar } from '../core/avatar';
import { firstGiven } from '../core/given';
import { IconButton } from '../core/icon';

/** Whom a card is about, and what else the cards for a person share; `person.css` is the look of `renderPerson`. */
export const person = <Base extends MixedInCtor>(base: Base) => {
  class WithPerson extends base {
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
    @Prop() textTitle: string;
    @Prop() firstSubtitle: string;
    @Prop() secondSubtitle: string;
    /** Stands after one of the texts. */
    @Prop() imgLabel: string;

    /** A tap on one of the pictures. */
    @Event() selectedImage: EventEmitter<MouseEvent>;
    /** A tap on one of the glyphs. */
    @Event() selectedIcon: EventEmitter<MouseEvent>;
    @Event() selectedInitial: EventEmitter<MouseEvent>;

    renderPerson() {
      const label = this.textTitle;
      const { raises, ...avatar } =
        {
          image: { raises: this.selectedImage, picture: this.imgLeft, label },
          icon: { raises: this.selectedIcon, glyph: this.iconLeft, label },
          initial: { raises: this.selectedInitial, letters: this.initial },
        }[this.avatarType] ?? {};
      return (
        <div class="person">
          {raises && <Avatar class={this.avatarType} {...avatar} onClick={(event) => raises.emit(event)} />}
          {this.imgNotifyActive && (
            <Avatar
              class="notice touch-target"
              picture={this.imgNotify}
              label={label}
              onClick={(event) => this.selectedImage.emit(event)}
            />
          )}
        </div>
      );
    }

    /** The glyph `imgLabel`, after a text. */
    renderLabel(text: string) {
      return (
        <IconButton
          class="touch-target"
          name={this.imgLabel}
          glyph
          size="16px"
          label={firstGiven(text, this.textTitle)}
          onClick={(event) => this.selectedIcon.emit(event)}
        />
      );
    }
  }
  return WithPerson;
};
