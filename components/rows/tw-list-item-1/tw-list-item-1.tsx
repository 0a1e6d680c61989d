import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { EndIcon, Row } from '../../core/row';

/** A title and a note on one line, between a picture and an icon. */
@Component({
  tag: 'tw-list-item-1',
  styleUrls: ['../../core/row.css', 'tw-list-item-1.css'],
  shadow: true,
})
export class TwListItem1 {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop() iconLeft = '';
  @Prop() icon: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;
  @Prop() padding: boolean;

  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  render() {
    return (
      <Row padding={this.padding} title={null}>
        {given(this.iconLeft) && <Icon name={this.iconLeft} size="3.2rem" onClick={this.tapped} />}
        <div class="texts">
          <button type="button" class="touch-target" onClick={this.tapped}>
            <span class="title">
              {firstGiven(this.componentText, this.componentTitle)}
              {given(this.subtitle) && <span class="subtitle"> {this.subtitle}</span>}
            </span>
          </button>
        </div>
        {given(this.icon) && <EndIcon name={this.icon} glyph={this.isIonicIcon} onClick={this.tapped} />}
      </Row>
    );
  }
}
