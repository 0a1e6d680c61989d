import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { Row } from '../../core/row';

/** A grey box with a heading, a description and an icon to act on. */
@Component({ tag: 'tw-grey-card', styleUrls: ['../../core/row.css', 'tw-grey-card.css'], shadow: true })
export class TwGreyCard {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() description: string;
  @Prop() iconRightActive: boolean;
  @Prop() icon: string;
  /** The icon is a glyph, otherwise a picture. */
  @Prop() ionicIcon: boolean;
  @Prop() padding: boolean;

  @Event() selectedIcon: EventEmitter<MouseEvent>;

  render() {
    const heading = firstGiven(this.componentText, this.componentTitle);
    const description = <div class="description">{this.description}</div>;
    return (
      <Row alignTop class={{ 'shape-grey': true, 'shape-padding': this.padding }}>
        <div class="texts">{given(heading) ? <div class="title">{heading}</div> : description}</div>
        {this.iconRightActive && (
          <IconButton
            class="touch-target"
            name={this.icon}
            glyph={this.ionicIcon}
            size={this.ionicIcon ? '24px' : '2.4rem'}
            color="#6e6f71"
            label={firstGiven(heading, this.description)}
            onClick={(event) => this.selectedIcon.emit(event)}
          />
        )}
        {given(heading) && description}
      </Row>
    );
  }
}
