import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { TextLink, type ClickableTextPart, type LinkTap } from '../../core/linked-text';
import { EndIcon, Row } from '../../core/row';

/** A headline with lines below it, of which some are links, or with one small line above it. */
@Component({
  tag: 'tw-list-item-4',
  styleUrls: ['../../core/row.css', 'tw-list-item-4.css'],
  shadow: true,
})
export class TwListItem4 {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Shows the lines of `arrayText`. */
  @Prop() subtitle: boolean;
  @Prop() arrayText: ClickableTextPart[];
  /** Makes the small line and the others red. */
  @Prop() subtitleRed: boolean;
  /** Shows `overline` and `titleInverse` in place of the title and its lines. */
  @Prop() inverseTitles: boolean;
  @Prop() overline = '';
  @Prop() titleInverse: string;
  /** Shows the picture `icon`, which `imgLeftBig` makes larger. */
  @Prop() imgLeftBigActive: boolean;
  @Prop() imgLeftBig = false;
  @Prop() icon: string;
  /** Shows `icon1` as a picture. */
  @Prop() imgRight: boolean;
  /** Shows `icon1` as a glyph. */
  @Prop() iconRight: boolean;
  @Prop() icon1: string;
  @Prop() padding: boolean;

  /** A tap on a picture, the glyph or a link, which opens all the same. */
  @Event() checkEvent: EventEmitter<MouseEvent | LinkTap>;

  private readonly tapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  private readonly renderLine = (item: ClickableTextPart) => {
    const { text, clickableActive, url } = item;
    return (
      <div class="line">
        {clickableActive ? (
          <TextLink url={url} onClick={(event) => this.checkEvent.emit({ event, item, alt: text })}>
            <span style={{ color: this.subtitleRed ? 'red' : undefined }}>{text}</span>
          </TextLink>
        ) : (
          text
        )}
      </div>
    );
  };

  private renderTexts(title: string) {
    return (
      <div class={{ texts: true, red: this.subtitleRed }}>
        {this.inverseTitles && given(this.overline) && <div class="overline">{this.overline}</div>}
        <div class="title">{title}</div>
        {!this.inverseTitles && this.subtitle && this.arrayText?.map(this.renderLine)}
      </div>
    );
  }

  render() {
    const title = this.inverseTitles
      ? this.titleInverse
      : firstGiven(this.componentText, this.componentTitle);
    return (
      <Row padding={this.padding}>
        {this.imgLeftBigActive && (
          <IconButton
            class="touch-target"
            label={title}
            name={this.icon}
            size={this.imgLeftBig ? '4.8rem' : '3.2rem'}
            onClick={this.tapped}
          />
        )}
        {this.renderTexts(title)}
        {this.imgRight && <EndIcon label={title} name={this.icon1} onClick={this.tapped} />}
        {this.iconRight && <EndIcon label={title} name={this.icon1} glyph onClick={this.tapped} />}
      </Row>
    );
  }
}
