import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { cssPicture } from '../../core/addresses';
import { Avatar } from '../../core/avatar';
import { given, words } from '../../core/given';

/** A customer's picture and name over a background. */
@Component({
  tag: 'tw-customer-header',
  styleUrls: ['../../core/avatar.css', 'tw-customer-header.css'],
  shadow: true,
})
export class TwCustomerHeader {
  /** The picture's own address, like `backgroundImage`. */
  @Prop() imagePath = '';
  @Prop() customerName = '';
  @Prop() customerSurname = '';
  @Prop() backgroundImage = '';

  @Event() imageClick: EventEmitter<MouseEvent>;

  render() {
    return (
      <div
        class={{ header: true, 'with-picture': given(this.backgroundImage) }}
        style={{ '--picture': cssPicture(this.backgroundImage) }}
      >
        <Avatar
          picture={this.imagePath}
          label={words(this.customerName, this.customerSurname)}
          onClick={(event) => this.imageClick.emit(event)}
        />
        <div class="names">
          <span class="name">{this.customerName}</span>
          <span class="name">{this.customerSurname}</span>
        </div>
      </div>
    );
  }
}
