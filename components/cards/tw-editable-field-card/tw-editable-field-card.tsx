import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton, ownLabel } from '../../core/icon';
import { Row } from '../../core/row';

/** One or two questions with their answers under a title, and an icon to change them. */
@Component({
  tag: 'tw-editable-field-card',
  styleUrls: ['../../core/row.css', 'tw-editable-field-card.css'],
  shadow: true,
})
export class TwEditableFieldCard {
  @Prop() cardTitle: string;
  /** The first question, and its answer. */
  @Prop() cardSubtitle: string;
  @Prop() cardText: string;
  @Prop() cardSubtitle2: string;
  @Prop() cardText2: string;
  @Prop() icon: string;
  @Prop() padding: boolean;

  /** A tap on the icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <Row class={{ 'shape-padding': this.padding }}>
        <div class="texts title">{this.cardTitle}</div>
        <IconButton
          class="touch-target"
          name={firstGiven(this.icon, 'f09-edit-r')}
          size="2.4rem"
          label={ownLabel('Cambiar', 'Change')}
          onClick={(event) => this.checkEvent.emit(event)}
        />
        <div class="pairs">
          <div class="subtitle">{this.cardSubtitle}</div>
          <div class="text">{this.cardText}</div>
          {given(this.cardSubtitle2) && <div class="subtitle">{this.cardSubtitle2}</div>}
          {given(this.cardText2) && <div class="text">{this.cardText2}</div>}
        </div>
      </Row>
    );
  }
}
