import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven } from '../../core/given';
import { helpTip } from '../../core/help-tip';
import { EndIcon, Row } from '../../core/row';

/** A title with what needs attention beside it, an icon and help. */
@Component({
  tag: 'tw-list-item-2',
  styleUrls: ['../../core/row.css', 'tw-list-item-2.css'],
  shadow: true,
})
export class TwListItem2 extends Mixin(helpTip) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Shows `alerttext`. */
  @Prop() isActive: boolean;
  @Prop() alerttext: string;
  @Prop() iconActive: boolean;
  @Prop() icon: string;
  @Prop() tooltipActive: boolean;
  @Prop() padding: boolean;

  /** A tap on a text or the icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  render() {
    return (
      <Row padding={this.padding} title={null}>
        <div class="texts">
          <button type="button" class="title touch-target" onClick={this.tapped}>
            {firstGiven(this.componentText, this.componentTitle)}
          </button>
        </div>
        {this.isActive && (
          <div class="texts alert touch-target" onClick={this.tapped}>
            {this.alerttext}
          </div>
        )}
        {this.iconActive && <EndIcon name={this.icon} onClick={this.tapped} />}
        {this.tooltipActive && this.renderHelpTip()}
      </Row>
    );
  }
}
