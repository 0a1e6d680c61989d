import { Component, h, Mixin, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { Row } from '../../core/row';
import { person } from '../person';

/** Heads a screen about a person: a picture, a glyph or initials, a name and what else is to know at once. */
@Component({
  tag: 'tw-contact-card',
  styleUrls: ['../../core/row.css', '../../core/avatar.css', '../person.css', 'tw-contact-card.css'],
  shadow: true,
})
export class TwContactCard extends Mixin(person) {
  /** The line above the name, with the glyph `imgLabel` after it. */
  @Prop() topText: string;
  @Prop() thirdSubtitle: string;

  render() {
    return (
      <Row>
        {this.renderPerson()}
        <div class="texts">
          <div class="top">
            <span class="top-text">{this.topText}</span>
            {given(this.imgLabel) && this.renderLabel(this.topText)}
          </div>
          <div class="title">{this.textTitle}</div>
          {given(this.firstSubtitle) && <div class="first">{this.firstSubtitle}</div>}
          {given(this.secondSubtitle) && <div class="second">{this.secondSubtitle}</div>}
          {given(this.thirdSubtitle) && <div class="third">{this.thirdSubtitle}</div>}
        </div>
      </Row>
    );
  }
}
