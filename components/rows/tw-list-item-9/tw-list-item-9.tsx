import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';

/** An icon and white texts on a ground of the page's colour. The icon and the lower text answer a tap. */
@Component({
  tag: 'tw-list-item-9',
  styleUrls: ['../../core/row.css', 'tw-list-item-9.css'],
  shadow: true,
})
export class TwListItem9 {
  @Prop() componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() componentSubtitle: string;
  @Prop() icon: string;
  /** Any CSS colour. */
  @Prop() backgroundColor: string;
  @Prop() padding: boolean;

  @Event() onIconClick: EventEmitter<MouseEvent>;
  @Event() onSubtitleClick: EventEmitter<MouseEvent>;

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <Row padding={this.padding} background={this.backgroundColor}>
        <IconButton
          label={title}
          name={this.icon}
          size="4rem"
          onClick={(event) => this.onIconClick.emit(event)}
        />
        <div class="texts">
          <div class="title">{title}</div>
          {given(this.componentSubtitle) && (
            <button type="button" onClick={(event) => this.onSubtitleClick.emit(event)}>
              <span class="subtitle">{this.componentSubtitle}</span>
            </button>
          )}
        </div>
      </Row>
    );
  }
}
