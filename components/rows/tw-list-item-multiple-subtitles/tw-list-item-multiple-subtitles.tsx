import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';
import { rowBadge } from '../row-badge';

/** A headline with a badge and icons, and up to three lines below it. All but the headline answers a tap. */
@Component({
  tag: 'tw-list-item-multiple-subtitles',
  styleUrls: ['../../core/row.css', 'tw-list-item-multiple-subtitles.css'],
  shadow: true,
})
export class TwListItemMultipleSubtitles extends Mixin(rowBadge) {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() secondtitle: string;
  @Prop() subtitle: string;
  @Prop() date: string;
  @Prop() iconLeftActive: boolean;
  @Prop() iconLeft: string;
  /** Makes a badge without a colour green instead of white. */
  @Prop() badgeStatus: boolean;
  @Prop() iconActive: boolean;
  @Prop() icon: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;
  /** Also keeps all lines but the subtitle to one each. */
  @Prop() padding: boolean;

  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  render() {
    return (
      <Row padding={this.padding} class={{ compact: this.padding }} alignTop>
        {this.iconLeftActive && <Icon name={this.iconLeft} size="3.2rem" onClick={this.tapped} />}
        <div class="texts">
          <Row class="head">
            <div class="texts headline">{firstGiven(this.componentText, this.firstTitle)}</div>
            {this.renderBadge(this.badgeStatus ? 'green' : 'white', { onClick: this.tapped })}
            {this.iconActive && (
              <EndIcon name={this.icon} glyph={this.isIonicIcon} size="3.2rem" onClick={this.tapped} />
            )}
          </Row>
          {[this.secondtitle, this.subtitle, this.date].some(given) && (
            <button type="button" onClick={this.tapped}>
              {given(this.secondtitle) && <span class="second-title">{this.secondtitle}</span>}
              {given(this.subtitle) && <span class="subtitle">{this.subtitle}</span>}
              {given(this.date) && <span class="date">{this.date}</span>}
            </button>
          )}
        </div>
      </Row>
    );
  }
}
