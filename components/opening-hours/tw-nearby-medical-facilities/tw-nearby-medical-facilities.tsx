import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { Row } from '../../core/row';

/** A medical centre near the user, with what the policy covers there. */
@Component({
  tag: 'tw-nearby-medical-facilities',
  styleUrls: ['../../core/row.css', 'tw-nearby-medical-facilities.css'],
  shadow: true,
})
export class TwNearbyMedicalFacilities {
  @Prop() icon: string;
  @Prop() iconLeftActive: boolean;
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop() details1: string;
  /** Accepted, but not shown. */
  @Prop() details2: string;
  @Prop() details3: string;
  @Prop() padding: boolean;

  /** A tap on the icon or on the name. */
  @Event() selectedIcon: EventEmitter<MouseEvent>;

  private readonly select = (event: MouseEvent): void => {
    this.selectedIcon.emit(event);
  };

  render() {
    return (
      <Row
        padding={this.padding}
        background={this.padding ? 'var(--tw-nearby-medical-facilities-background-color)' : undefined}
        alignTop
      >
        {this.iconLeftActive && <Icon class="icon" name={this.icon} size="3.2rem" onClick={this.select} />}
        <div class="texts">
          <button type="button" onClick={this.select}>
            <span class="name">{firstGiven(this.componentText, this.componentTitle)}</span>
          </button>
          {given(this.subtitle) && <div class="policy">{this.subtitle}</div>}
          {given(this.details1) && <div class="detail-1">{this.details1}</div>}
          {given(this.details3) && <div class="detail-3">{this.details3}</div>}
        </div>
      </Row>
    );
  }
}
