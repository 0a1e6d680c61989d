import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { formControl } from '../../core/form-control';
import { firstGiven, given, noHoverText } from '../../core/given';
import { IconButton, iconPath } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { Row } from '../../core/row';

/** One item of a negotiation, to tick or to open the page's options for. */
@Component({
  tag: 'tw-negotiation-recap',
  styleUrls: ['../../core/row.css', '../../core/check.css', 'tw-negotiation-recap.css'],
  shadow: true,
})
export class TwNegotiationRecap extends Mixin(formControl) {
  @Prop() textTitle = '';
  @Prop() firstTitleSubtitle = '';
  @Prop() textDescription = '';
  @Prop() firstTextDescriptionSubtitle = '';
  /** Shows a badge, above the texts. */
  @Prop() badgeActive: boolean;
  @Prop() badgeTitle: string;
  /** A colour of `tw-badge`. */
  @Prop() colorBadge: string;
  @Prop() iconBadge: string;
  /** A box to tick in place of the icon. */
  @Prop() isIconCheckbox: boolean;
  @Prop({ mutable: true }) checked: boolean;
  /** The box can't be ticked. */
  @Prop() disabled = false;
  /** Beside a badge the icon is this glyph, unless `isRightIconPresent` hides it. */
  @Prop() topRightIcon = 'ios-more';
  @Prop() isRightIconPresent = true;
  /** Draws a card around it. */
  @Prop() cardActive = true;
  @Prop() enableAllCardCursorPointer: boolean;

  @Event() booleanCheck: EventEmitter<boolean>;
  @Event({ eventName: 'twClick' }) click: EventEmitter<boolean>;
  /** A tap on the icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() selectedBadge: EventEmitter<MouseEvent>;
  /** A tap anywhere but on the badge, after the events of what was hit. */
  @Event() emitCardClick: EventEmitter<MouseEvent>;

  private readonly ticked = (): void => {
    this.checked = !this.checked;
    this.changed();
    this.booleanCheck.emit(this.checked);
    this.onEvent(ControlEventKind.CLICK, this.checked);
  };

  private renderBadge() {
    return (
      <button type="button" class="badge" onClick={takeTap(this.selectedBadge)}>
        <tw-badge
          badgeText={this.badgeTitle}
          backgroundColor={this.colorBadge}
          badgeImage={iconPath(this.iconBadge)}
        />
      </button>
    );
  }

  private renderControl() {
    const label = firstGiven(this.textTitle, this.textDescription, this.badgeTitle);
    if (this.isIconCheckbox) {
      return (
        <Check
          class="control"
          label={label}
          checked={this.checked}
          disabled={this.disabled}
          onClick={this.ticked}
        />
      );
    }
    const glyph = this.badgeActive ? this.isRightIconPresent && this.topRightIcon : 'ios-more';
    return (
      glyph && (
        <IconButton
          class="control touch-target"
          label={label}
          name={glyph}
          glyph
          color="grey"
          onClick={(event) => this.checkEvent.emit(event)}
        />
      )
    );
  }

  private renderTitles() {
    return (
      (given(this.textTitle) || given(this.firstTitleSubtitle)) && (
        <div class={{ texts: true, whole: this.badgeActive }}>
          <button type="button">
            {given(this.textTitle) && <span class="title">{this.textTitle}</span>}
            {given(this.firstTitleSubtitle) && <span class="first-subtitle">{this.firstTitleSubtitle}</span>}
          </button>
        </div>
      )
    );
  }

  private renderDescriptions() {
    const subtitle = this.firstTextDescriptionSubtitle;
    return (
      (given(this.textDescription) || given(subtitle)) && (
        <div class="texts whole">
          {given(this.textDescription) && <div class="description-text">{this.textDescription}</div>}
          {given(subtitle) && <div class="subtitle-description">{subtitle}</div>}
        </div>
      )
    );
  }

  render() {
    return (
      <div
        class={{
          'main-recap-container': true,
          'card-active': this.cardActive,
          margin: this.cardActive,
          cursor: this.enableAllCardCursorPointer,
        }}
        title={noHoverText}
      >
        <Row onClick={takeTap(this.emitCardClick)}>
          {this.badgeActive && [this.renderBadge(), this.renderControl()]}
          {this.renderTitles()}
          {!this.badgeActive && this.renderControl()}
          {this.renderDescriptions()}
        </Row>
      </div>
    );
  }
}
