import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { closingLabel, IconButton } from '../../core/icon';

/** Something new on the home screen, until the user closes it for good. */
@Component({ tag: 'tw-homescreen-card', styleUrl: 'tw-homescreen-card.css', shadow: true })
export class TwHomescreenCard {
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop({ attribute: 'title' }) componentTitle: string;
  @Prop() titleDescription: string;
  @Prop() description: string;
  /** The glyph that closes the card. */
  @Prop() icon1: string;
  /** The name of the picture. */
  @Prop() icon2: string;
  /** A glyph. */
  @Prop() iconFooter: string;
  @Prop() footerTitle: string;
  @Prop() padding: boolean;

  @State() isClosed = false;

  @Event() remove: EventEmitter<void>;
  /** A tap on the picture. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() checkEventFooter: EventEmitter<MouseEvent>;

  private readonly close = (): void => {
    if (this.isClosed) return;
    this.remove.emit();
    this.isClosed = true;
  };

  render() {
    if (this.isClosed) return <div />;
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <section title={noHoverText} class={{ padding: this.padding }}>
        <header>
          <span class="title">{title}</span>
          <IconButton
            class="touch-target"
            name={this.icon1}
            glyph
            color="#6F7072"
            size="2.2rem"
            label={closingLabel()}
            onClick={this.close}
          />
        </header>
        <div class="content">
          <IconButton
            class="picture"
            name={this.icon2}
            size="4.8rem"
            label={firstGiven(this.titleDescription, title)}
            onClick={(event) => this.checkEvent.emit(event)}
          />
          <div class="texts">
            {given(this.titleDescription) && <div class="title-description">{this.titleDescription}</div>}
            {given(this.description) && <div class="description">{this.description}</div>}
          </div>
        </div>
        <button type="button" class="footer" onClick={(event) => this.checkEventFooter.emit(event)}>
          <tw-ionicon name={this.iconFooter} color="#6e6f71" size="2.2rem" />
          <span class="footer-title">{this.footerTitle}</span>
        </button>
      </section>
    );
  }
}
