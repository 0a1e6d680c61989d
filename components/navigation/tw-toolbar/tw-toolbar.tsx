import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { firstGiven, noHoverText } from '../../core/given';

/** The frame of a page: a bar with the menu, and the page below its title. The bar shows the title once it is scrolled away. */
@Component({ tag: 'tw-toolbar', styleUrl: 'tw-toolbar.css', shadow: true })
export class TwToolbar {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Stands in place of the title. */
  @Prop() componentText: string;
  @Prop() description = 'Description';
  /** How high the title's block is, in pixels. */
  @Prop() divDimension = 60;
  /** The bar has a `tw-fab-button`, which gets the properties below. */
  @Prop() fabButton = false;
  @Prop() imagePath = '';
  @Prop() presence = false;
  @Prop() colorDot: string;
  @Prop() telephone = 'g12-phone-r';
  @Prop() chat = 'g01-ask-question-r';
  @Prop() info = 'g54-info-outline-r';

  @State() opacityHeader = 0;

  /** Its detail is the button's own event. */
  @Event() redirect: EventEmitter<CustomEvent<MouseEvent>>;
  @Event() buttonMenu: EventEmitter<MouseEvent>;

  private readonly scrolled = ({ target }: Event): void => {
    const top = (target as Element).scrollTop;
    const step = top / this.divDimension / 6.25;
    if (top === 0) this.opacityHeader = 0;
    else if (top > this.divDimension) this.opacityHeader += this.opacityHeader <= 1 ? step : 0;
    else if (this.opacityHeader >= 0) this.opacityHeader -= step;
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class="frame" title={noHoverText}>
        <div class="bar">
          <button type="button" class="menu-row" onClick={(event) => this.buttonMenu.emit(event)}>
            <tw-ionicon name="menu" size="27px" color="#ffffff" />
            <span class="bar-title" style={{ opacity: String(this.opacityHeader) }}>
              {title}
            </span>
          </button>
          {this.fabButton && (
            <tw-fab-button
              presence={this.presence}
              colorDot={this.colorDot}
              telephone={this.telephone}
              chat={this.chat}
              info={this.info}
              imagePath={this.imagePath}
              onRedirect={(event) => this.redirect.emit(event)}
            />
          )}
        </div>
        <div class="scroll" onScroll={this.scrolled}>
          <div class="title-block" style={{ minHeight: `${this.divDimension}px` }}>
            <h1 class="title">{title}</h1>
            <p class="description">{this.description}</p>
          </div>
          <slot />
        </div>
      </div>
    );
  }
}
