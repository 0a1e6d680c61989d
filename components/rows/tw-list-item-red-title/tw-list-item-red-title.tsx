import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';
import { redTitle } from '../red-title';

/** A row for one thing of a category: the category in red above its title, then up to two lines and a note. */
@Component({
  tag: 'tw-list-item-red-title',
  styleUrls: ['../../core/row.css', 'tw-list-item-red-title.css'],
  shadow: true,
})
export class TwListItemRedTitle extends Mixin(redTitle) {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** A note in a box of its own. */
  @Prop() notificationText: string;
  @Prop() boxColorNotification: string;
  @Prop() notificationTextColor: string;
  /** Accepted and not used. */
  @Prop() isClickable: boolean;

  @Event({ composed: false }) itemClick: EventEmitter<MouseEvent>;
  /** Follows each `itemClick`. */
  @Event({ composed: false }) checkEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    event.stopPropagation();
    this.itemClick.emit(event);
    this.checkEvent.emit(event);
  };

  /** Pages may read the colour that a badge without one gets. */
  componentWillRender(): void {
    if (!given(this.colorbadge)) this.colorbadge = 'green';
  }

  render() {
    const { thirdText, fourthText, notificationText } = this;
    return (
      <Row
        padding={this.padding}
        alignTop={[thirdText, fourthText, notificationText].some(given)}
        onClick={this.tapped}
      >
        {this.iconLeftActive && <Icon name={this.icon} size="3.2rem" />}
        <div class="texts">
          <div class="category">{this.category}</div>
          <button type="button" class={{ title: true, roman: this.fontRoman }}>
            {firstGiven(this.componentText, this.firstTitle)}
          </button>
          {given(thirdText) && <div class="third">{thirdText}</div>}
          {given(fourthText) && <div class="fourth">{fourthText}</div>}
          {given(notificationText) && (
            <div class="box" style={{ backgroundColor: this.boxColorNotification }}>
              <div class="note" style={{ color: this.notificationTextColor }}>
                {notificationText}
              </div>
            </div>
          )}
        </div>
        {this.badgeActive && (
          <tw-badge
            badgeText={this.badgetitle}
            backgroundColor={this.colorbadge}
            isTextGrey={this.backgroundBadgeWhite}
          />
        )}
        {this.rightIconActive && (
          <EndIcon name={this.icon1} glyph={this.isIonicIcon} color="var(--viruveri-check-1)" />
        )}
      </Row>
    );
  }
}
