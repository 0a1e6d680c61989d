import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';
import { Row } from '../../core/row';

/** A tile with a short text, and a picture that answers a tap of its own. */
@Component({
  tag: 'tw-recap-dashboard',
  styleUrls: ['../../core/row.css', 'tw-recap-dashboard.css'],
  shadow: true,
})
export class TwRecapDashboard {
  @Prop() bodyDescriptionText: string;
  /** The picture's own address. */
  @Prop() imgLeft = '';
  @Prop() imgLeftActive: boolean;

  @Event() selectedImage: EventEmitter<MouseEvent>;
  /** A tap anywhere but on the picture. */
  @Event() cardClick: EventEmitter<MouseEvent>;

  render() {
    return (
      <Row onClick={(event) => this.cardClick.emit(event)}>
        {this.imgLeftActive && given(this.imgLeft) && (
          <IconButton
            class="picture"
            label={this.bodyDescriptionText}
            name={this.imgLeft}
            kind="fullPath"
            onClick={takeTap(this.selectedImage)}
          />
        )}
        <div class="texts">
          <button type="button">
            <span class="text">{this.bodyDescriptionText}</span>
          </button>
        </div>
      </Row>
    );
  }
}
