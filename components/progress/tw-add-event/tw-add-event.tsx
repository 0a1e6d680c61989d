import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';

/** Continues a vertical line of events, and offers to add one. */
@Component({ tag: 'tw-add-event', styleUrl: 'tw-add-event.css', shadow: true })
export class TwAddEvent {
  @Prop() topText: string;
  /** A glyph's name. */
  @Prop() iconLink: string;
  @Prop() textLink: string;
  @Prop() padding: boolean;

  /** A tap on the link's icon, with the link's own event. */
  @Event() iconEvent: EventEmitter<CustomEvent<MouseEvent>>;
  /** The same for its text. */
  @Event() textEvent: EventEmitter<CustomEvent<MouseEvent>>;

  render() {
    return (
      <div class={{ box: true, padding: this.padding }}>
        <div class="line" />
        <div class="content">
          <div class="top">{this.topText}</div>
          <tw-link-with-icon
            componentText={this.textLink}
            icon={this.iconLink}
            iconsize
            padding={false}
            background={false}
            onCheckEvent={(event) => this.iconEvent.emit(event)}
            onTextEvent={(event) => this.textEvent.emit(event)}
          />
        </div>
      </div>
    );
  }
}
