import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';

/** A coloured bubble above the middle of a map, to tap. */
@Component({ tag: 'tw-marker', styleUrls: ['../bubble.css', 'tw-marker.css'], shadow: true })
export class TwMarker {
  @Prop() text = "I'm here!";
  @Prop() secondText: string;
  /** An arrow behind the texts. */
  @Prop() iconMarker: boolean;
  /** A larger bubble near the map's upper edge, with several lines and a link. */
  @Prop() tooltipMarker: boolean;
  @Prop() textArray: string[];
  @Prop() textLink: string;
  /** A glyph. */
  @Prop() iconLink: string;
  @Prop() color = '#C5281C';

  /** A tap anywhere on the bubble, on its link too. */
  @Event() markerClicked: EventEmitter<MouseEvent>;
  /** A tap on the link: its own event. */
  @Event() linkChecked: EventEmitter<CustomEvent<MouseEvent>>;

  private readonly linkTapped = (event: CustomEvent<MouseEvent>): void => {
    this.linkChecked.emit(event);
  };

  private renderButton() {
    return [
      <div class="texts">
        <button type="button" class="text">
          {this.text}
        </button>
        {given(this.secondText) && <div class="second-text">{this.secondText}</div>}
      </div>,
      this.iconMarker && <tw-ionicon name="ios-arrow-dropright" size="17px" color="white" />,
    ];
  }

  private renderTooltip() {
    return [
      <button type="button" class="left-text">
        {this.text}
      </button>,
      this.textArray?.map((text) => <div class="second-left-text">{text}</div>),
      (given(this.textLink) || given(this.iconLink)) && (
        <tw-link-with-icon
          padding
          background
          iconsize
          componentText={this.textLink}
          icon={this.iconLink}
          onTextEvent={this.linkTapped}
          onCheckEvent={this.linkTapped}
        />
      ),
    ];
  }

  render() {
    return (
      <div class={{ place: true, tooltip: this.tooltipMarker }}>
        <div class="bubble" style={{ color: this.color }} onClick={(event) => this.markerClicked.emit(event)}>
          <div class="content">{this.tooltipMarker ? this.renderTooltip() : this.renderButton()}</div>
        </div>
      </div>
    );
  }
}
