import { Component, Event, h, Method, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { firstGiven, given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';
import { EndIcon, Row, rowColour } from '../../core/row';
import { rowBadge } from '../row-badge';
import type { NameBox } from '../tw-list-item-black-title-2/tw-list-item-black-title-2';

/** A value below its grey name, which can be edited in place. A tap anywhere on the row is reported. */
@Component({
  tag: 'tw-list-item-grey-title-1',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', 'tw-list-item-grey-title-1.css'],
  shadow: true,
})
export class TwListItemGreyTitle1 extends Mixin(rowBadge) {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** The grey line above the title. */
  @Prop() subtitle: string;
  /** A note beside the subtitle. */
  @Prop() verificationText = '';
  @Prop() isTextVerified = true;
  @Prop() isTitleEditable = false;
  /** The field's type; "password" hides a title that can't be edited too. */
  @Prop() inputType = 'text';
  @Prop() formHasError = false;
  /** What the user made of the title. */
  @Prop({ mutable: true }) ngModelVar = '';

  @Prop() iconLeftActive: boolean;
  @Prop() icon: string;
  /** The picture at the end, and the large one in place of `leftImgBigSize`. */
  @Prop() icon2: string;
  /** The large picture's own address. */
  @Prop() leftImgBigSize = '';
  @Prop() leftIcon: string;
  @Prop() rightIcon: string;
  /** The addresses `leftIcon` and `rightIcon` stand in for the names. */
  @Prop() isIconWithOutPath: boolean;
  @Prop() imageBigSize: boolean;
  /** A larger picture, in a higher row that doesn't fill a large window. */
  @Prop() isLeftIconBig = false;
  @Prop() isNameBox: boolean;
  /** The row cuts its texts to one capital letter each. */
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  @Prop() iconRightActive: boolean;
  /** The icon at the end is the glyph `icon1`. */
  @Prop() ionicIcon: boolean;
  @Prop() icon1: string;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;
  @Prop() padding: boolean;
  @Prop() isLoyaltyConfiguration = false;

  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() titleUpdated: EventEmitter<string>;
  @Event() update: EventEmitter<string>;
  /** The user has left the field. */
  @Event() newTitle: EventEmitter<string>;

  private field?: HTMLInputElement;

  @Method()
  async focusOnContentEditable(): Promise<void> {
    this.field?.focus();
  }

  /** Replaces what stands in the field, and nothing else. */
  @Method()
  async updateEditableTextValue(text: string): Promise<void> {
    if (this.field) this.field.value = text;
  }

  private readonly edited = ({ target }: InputEvent): void => {
    const { value } = target as HTMLInputElement;
    this.titleUpdated.emit(value);
    this.ngModelVar = value;
    this.update.emit(value);
  };

  private renderInitials() {
    const box = this.nameBox ?? {};
    const capital = (text: string | undefined) => [...(text ?? '')][0]?.toUpperCase() ?? '';
    const letters = { firstLetter: capital(box.firstLetter), secondLetter: capital(box.secondLetter) };
    if (!Object.isFrozen(box)) Object.assign(box, letters);
    return <Avatar class={box.isBoxRed ? 'red' : ''} letters={letters.firstLetter + letters.secondLetter} />;
  }

  private renderLeft() {
    if (this.imageBigSize && this.isIconWithOutPath) return null;
    if (this.imageBigSize) {
      const picture = firstGiven(this.leftImgBigSize, iconPath(this.icon2));
      return <Icon class="large" name={picture} kind="fullPath" size="4.8rem" />;
    }
    if (this.isNameBox) return this.renderInitials();
    if (!this.isIconWithOutPath) return <Icon name={this.icon} size="3.2rem" />;
    return <Icon name={this.leftIcon} kind="fullPath" size={this.isLeftIconBig ? '5.6rem' : '3.2rem'} />;
  }

  private renderTitle(title: string) {
    if (this.isTitleEditable) {
      return (
        <input
          class="title"
          type={this.inputType}
          value={title}
          aria-label={this.subtitle}
          aria-invalid={String(!!this.formHasError)}
          ref={(field) => (this.field = field)}
          onInput={this.edited}
          onBlur={({ target }) => this.newTitle.emit((target as HTMLInputElement).value)}
        />
      );
    }
    return (
      <button type="button">
        <span class="title">{this.inputType === 'password' ? '•'.repeat(title.length) : title}</span>
      </button>
    );
  }

  private renderRight() {
    const picture = firstGiven(this.isIconWithOutPath ? this.rightIcon : '', iconPath(this.icon2));
    return <EndIcon name={this.ionicIcon ? this.icon1 : picture} glyph={this.ionicIcon} kind="fullPath" />;
  }

  render() {
    return (
      <Row
        padding={this.padding}
        background={rowColour(this.colorBg)}
        alignTop={this.isLeftIconBig}
        class={{ big: this.isLeftIconBig, loyalty: this.isLoyaltyConfiguration }}
        onClick={(event) => this.checkEvent.emit(event)}
      >
        {this.iconLeftActive && this.renderLeft()}
        <div class="texts">
          <div class="upper-line">
            <span class="subtitle">{this.subtitle}</span>
            {given(this.verificationText) && (
              <span class={this.isTextVerified ? 'note verified' : 'note'}>{this.verificationText}</span>
            )}
          </div>
          {this.renderTitle(firstGiven(this.componentText, this.firstTitle))}
        </div>
        {this.renderBadge('green')}
        {this.iconRightActive && this.renderRight()}
      </Row>
    );
  }
}
