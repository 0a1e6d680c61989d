import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { given } from '../../core/given';
import { Icon, IconButton, iconPath } from '../../core/icon';
import { textScale } from '../../core/lengths';
import { takeTap } from '../../core/pass-on';
import { Row } from '../../core/row';
import { onSize } from '../../core/size';
import { rowFor, SwipeButton } from '../../core/swipe-button';
import { person } from '../person';

/** A button under the card. */
export interface CardSwipeButton {
  /** What the page is told at a tap; the button's place in the list unless given. */
  id?: string | number;
  /** Any CSS colour. */
  color: string;
  /** An icon's file. */
  icon: string;
}

/** One thing to do: whom it concerns, what it is, and a badge, a box or an icon at its end. */
@Component({
  tag: 'tw-to-do-card',
  styleUrls: [
    '../../core/measured.css',
    '../../core/row.css',
    '../../core/avatar.css',
    '../../core/check.css',
    '../../core/swipe-button.css',
    '../person.css',
    'tw-to-do-card.css',
  ],
  shadow: true,
})
export class TwToDoCard extends Mixin(person) {
  /** Shows the glyph `imgLabel` after the first subtitle. */
  @Prop() imageLabelFirstSubtitleActive: boolean;
  @Prop() secondSubtitleColor: string;

  /** What stands at the end: "badge", "checkActive" for a box, or "icon". */
  @Prop() topRightElement: string;
  /** It stands in the middle of the card's height instead of its top. */
  @Prop() rightElementVerticalCenter: boolean;
  @Prop() badgeTitle: string;
  /** A colour of `tw-badge`. */
  @Prop() colorBadge: string;
  /** An icon's name. */
  @Prop() iconBadge: string;
  @Prop({ mutable: true }) checked: boolean;
  @Prop() rightIcon = '';
  /** `rightIcon` is a glyph, otherwise an icon's file. */
  @Prop() isIonicIcon = true;

  /** At most three. */
  @Prop({ mutable: true }) buttonArray: CardSwipeButton[] = [];

  /** The title needs the second subtitle's room. */
  @State() firstTextToLine = false;

  /** A tap on the card, after the event of what was hit. */
  @Event() emitCardClick: EventEmitter<MouseEvent>;
  @Event() selectedBadge: EventEmitter<MouseEvent>;
  @Event() rightIconClick: EventEmitter<MouseEvent>;
  @Event() selectedCheck: EventEmitter<boolean>;
  /** A tap on one of the buttons. */
  @Event() selectedButton: EventEmitter<{ eventType: MouseEvent; button: string | number }>;

  private readonly title = onSize((_, height) => {
    this.firstTextToLine = Math.round(height / textScale()) > 22;
  });

  componentWillRender(): void {
    if (this.buttonArray?.length > 3) this.buttonArray = this.buttonArray.slice(0, 3);
  }

  private renderTexts() {
    return (
      <div class="texts">
        <button type="button">
          <span class="title" ref={this.title}>
            {this.textTitle}
          </span>
        </button>
        <div class="first">
          <span class="first-text">{this.firstSubtitle}</span>
          {this.imageLabelFirstSubtitleActive && this.renderLabel(this.firstSubtitle)}
        </div>
        {given(this.secondSubtitle) && !this.firstTextToLine && (
          <div class="second" style={{ color: this.secondSubtitleColor }}>
            {this.secondSubtitle}
          </div>
        )}
      </div>
    );
  }

  private renderRight() {
    switch (this.topRightElement) {
      case 'badge':
        return (
          <button type="button" class="touch-target" onClick={(event) => this.selectedBadge.emit(event)}>
            <tw-badge
              badgeText={this.badgeTitle}
              backgroundColor={this.colorBadge}
              badgeImage={iconPath(this.iconBadge)}
              isEllipsisActive
            />
          </button>
        );
      case 'checkActive':
        return (
          <Check
            id="1"
            label="Checkbox"
            checked={this.checked}
            onClick={(event) => event.stopPropagation()}
            onChange={(checked) => {
              this.checked = checked;
              this.selectedCheck.emit(checked);
            }}
          />
        );
      case 'icon':
        return (
          <IconButton
            class="touch-target"
            label={this.textTitle}
            name={this.rightIcon}
            glyph={this.isIonicIcon}
            size="2.4rem"
            onClick={(event) => this.rightIconClick.emit(event)}
          />
        );
    }
  }

  render() {
    const buttons = this.buttonArray ?? [];
    return (
      <tw-sliding
        class={{ narrow: buttons.length === 3 }}
        style={{ '--tw-sliding-row-background-color': buttons[0]?.color ?? '' }}
        isVisibleOnOverflow
        ref={rowFor([this.textTitle, this.firstSubtitle, this.secondSubtitle])}
      >
        <Row slot="slider" onClick={takeTap(this.emitCardClick)}>
          {this.renderPerson()}
          {this.renderTexts()}
          <div class={{ end: true, middle: this.rightElementVerticalCenter }}>{this.renderRight()}</div>
        </Row>
        {buttons.map(({ id, color, icon }, index) => (
          <SwipeButton
            color={color}
            onClick={(eventType) => this.selectedButton.emit({ eventType, button: id || index })}
          >
            <Icon name={icon} size="3.6rem" />
          </SwipeButton>
        ))}
      </tw-sliding>
    );
  }
}
