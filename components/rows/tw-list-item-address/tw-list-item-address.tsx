import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { Row } from '../../core/row';

/** A title over the lines of an address, with up to two icons that say below what they do. */
@Component({
  tag: 'tw-list-item-address',
  styleUrls: ['../../core/row.css', 'tw-list-item-address.css'],
  shadow: true,
})
export class TwListItemAddress {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() text1: string;
  @Prop() text2: string;
  @Prop() text3: string;
  /** Each line below the title may take two. */
  @Prop() moreLineSubtitle: boolean;
  @Prop() icon: string;
  @Prop() textIcon1: string;
  @Prop() icon1: string;
  @Prop() textIcon2: string;
  @Prop() padding: boolean;

  @Event() selectedFirstIcon: EventEmitter<MouseEvent>;
  @Event() selectedSecondIcon: EventEmitter<MouseEvent>;

  private renderAction(icon: string, text: string, raises: EventEmitter<MouseEvent>) {
    return (
      given(icon) && (
        <button
          type="button"
          class="action touch-target"
          aria-label={firstGiven(text, this.componentText, this.componentTitle)}
          onClick={(event) => raises.emit(event)}
        >
          <Icon name={icon} size="2.4rem" />
          <span class="caption">{text}</span>
        </button>
      )
    );
  }

  render() {
    return (
      <Row padding={this.padding} alignTop>
        <div class="title">{firstGiven(this.componentText, this.componentTitle)}</div>
        <div class={{ texts: true, roomy: this.moreLineSubtitle }}>
          {[this.text1, this.text2, this.text3].filter(given).map((text) => (
            <div class="line">{text}</div>
          ))}
        </div>
        {this.renderAction(this.icon, this.textIcon1, this.selectedFirstIcon)}
        {this.renderAction(this.icon1, this.textIcon2, this.selectedSecondIcon)}
      </Row>
    );
  }
}
