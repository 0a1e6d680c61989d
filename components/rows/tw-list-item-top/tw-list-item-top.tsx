import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { helpTip } from '../../core/help-tip';
import { EndIcon, Row } from '../../core/row';
import { rowBadge } from '../row-badge';

/** The head of a list: a title with a badge, an icon and help, and a line below it. */
@Component({
  tag: 'tw-list-item-top',
  styleUrls: ['../../core/row.css', 'tw-list-item-top.css'],
  shadow: true,
})
export class TwListItemTop extends Mixin(rowBadge, helpTip) {
  @Prop({ attribute: 'title' }) firstTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() small: boolean;
  @Prop() subtitle = '';
  @Prop() iconActive: boolean;
  /** Gives way to `iconOne`. */
  @Prop() icon: string;
  @Prop() tooltipActive: boolean;
  @Prop() padding: boolean;

  /** A tap on the title, the badge or the icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  render() {
    const title = firstGiven(this.componentText, this.firstTitle);
    return (
      <Row padding={this.padding} class={{ top: true, 'with-subtitle': given(this.subtitle) }}>
        <div class="texts">
          <Row>
            <div class="texts">
              <button type="button" class="touch-target" onClick={this.tapped}>
                <span class={this.small ? 'title small' : 'title'}>{title}</span>
              </button>
            </div>
            {this.renderBadge('green', { widthVersion: 'normal', onClick: this.tapped })}
            {this.iconActive && (
              <EndIcon label={title} name={firstGiven(this.iconOne, this.icon)} onClick={this.tapped} />
            )}
            {this.tooltipActive && this.renderHelpTip()}
          </Row>
          {given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>}
        </div>
      </Row>
    );
  }
}
