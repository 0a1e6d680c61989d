import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { markColour } from '../../core/colours';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';
import { Row } from '../../core/row';

/** Several texts between two pictures, with a large figure. */
@Component({
  tag: 'tw-multiple-text-with-illustration',
  styleUrls: ['../../core/row.css', 'tw-multiple-text-with-illustration.css'],
  shadow: true,
})
export class TwMultipleTextWithIllustration {
  /** The picture's own address, as that of `rightImage`. */
  @Prop() leftImage: string;
  @Prop() topText: string;
  @Prop() subtitle: string;
  @Prop() description: string;
  /** What `data` is. */
  @Prop() dataText: string;
  @Prop() data: string;
  /** The figure. */
  @Prop() pointLabel: string;
  /** "red" or "green". */
  @Prop() pointLabelColor: string;
  @Prop() rightImage: string;

  /** A tap anywhere. */
  @Event({ composed: false }) itemEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <Row alignTop onClick={(event) => this.itemEvent.emit(event)}>
        {given(this.leftImage) && <Icon class="left" name={this.leftImage} kind="fullPath" size="3.2rem" />}
        <div class="texts">
          <button type="button">
            <span class="top-text">{this.topText}</span>
            <span class="subtitle">{this.subtitle}</span>
          </button>
          <div class="description">{this.description}</div>
          <div>
            <span class="data-text">{this.dataText}</span> <span class="data">{this.data}</span>
          </div>
        </div>
        <div class="end">
          <span class="point-label" style={{ color: markColour(this.pointLabelColor) }}>
            {this.pointLabel}
          </span>
          {given(this.rightImage) && <Icon name={this.rightImage} kind="fullPath" size="24px" />}
        </div>
      </Row>
    );
  }
}
