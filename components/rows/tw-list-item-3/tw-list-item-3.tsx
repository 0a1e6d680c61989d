import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven } from '../../core/given';
import { Row } from '../../core/row';

/** A title with a short number at the end of its line, which answers a tap. */
@Component({
  tag: 'tw-list-item-3',
  styleUrls: ['../../core/row.css', 'tw-list-item-3.css'],
  shadow: true,
})
export class TwListItem3 {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Shows `number`, otherwise `line`. */
  @Prop() isActive: boolean;
  /** The row cuts it, here too. */
  @Prop({ mutable: true }) number: string;
  /** How many characters of the number remain; 0 for all. */
  @Prop() truncateTo = 5;
  @Prop() line = '-';
  /** Any CSS colour. */
  @Prop() backgroundColor: string;
  @Prop() padding: boolean;

  @Event() checkEvent: EventEmitter<MouseEvent>;

  componentWillRender(): void {
    if (this.truncateTo) this.number = this.number?.substring(0, this.truncateTo);
  }

  render() {
    return (
      <Row padding={this.padding} background={this.backgroundColor}>
        <div class="texts title">{firstGiven(this.componentText, this.componentTitle)}</div>
        <button type="button" class="number touch-target" onClick={(event) => this.checkEvent.emit(event)}>
          {this.isActive ? this.number : this.line}
        </button>
      </Row>
    );
  }
}
