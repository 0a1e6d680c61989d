import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { given } from '../../core/given';
import { IconButton, iconPath, ownLabel } from '../../core/icon';

const noPicture = 'upload-pic@1,5x';

/** A person's picture over a coloured circle with the name, which can be changed there, an icon and a link. */
@Component({
  tag: 'tw-circular-profile',
  styleUrls: ['../../core/avatar.css', 'tw-circular-profile.css'],
  shadow: true,
})
export class TwCircularProfile {
  /** The picture's own address. */
  @Prop() imgProfile = noPicture;
  @Prop() valueInput = '';
  @Prop() placeholder = '';
  /** The text of the link. */
  @Prop() link = '';
  /** The icon's file; it is shown with its text only. */
  @Prop() icon = '';
  @Prop() textIcon = '';
  /** Any CSS background, for the circle. */
  @Prop() backgroundColor = '';
  @Prop() inputDiasable = false;

  @Event() eventImgProfile: EventEmitter<MouseEvent>;
  @Event() eventInputText: EventEmitter<string>;
  @Event() eventIcon: EventEmitter<MouseEvent>;
  @Event() eventlink: EventEmitter<MouseEvent>;

  render() {
    const hasIcon = given(this.textIcon);
    return (
      <div class="profile">
        <Avatar
          picture={this.imgProfile === noPicture ? iconPath(noPicture) : this.imgProfile}
          label={ownLabel('Foto', 'Picture')}
          onClick={(event) => this.eventImgProfile.emit(event)}
        />
        <div class="circle" style={{ background: this.backgroundColor }}>
          <input
            class={`name ${hasIcon ? 'input-name-complete' : 'input-only-name'}`}
            type="text"
            value={this.valueInput ?? ''}
            placeholder={this.placeholder}
            aria-label={given(this.placeholder) ? undefined : ownLabel('Nombre', 'Name')}
            disabled={this.inputDiasable}
            onInput={({ target }) => this.eventInputText.emit((target as HTMLInputElement).value)}
          />
          {hasIcon && (
            <IconButton
              class="icon touch-target"
              name={this.icon}
              size="2.8rem"
              label={this.textIcon}
              onClick={(event) => this.eventIcon.emit(event)}
            />
          )}
          {hasIcon && <span class="icon-text">{this.textIcon}</span>}
          {given(this.link) && (
            <button
              type="button"
              class={`link touch-target ${hasIcon ? 'link-complete' : 'link-only-name'}`}
              onClick={(event) => this.eventlink.emit(event)}
            >
              {this.link}
            </button>
          )}
        </div>
      </div>
    );
  }
}
