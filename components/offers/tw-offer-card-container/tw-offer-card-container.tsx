import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';

export interface ReadMoreClickDetail {
  event: MouseEvent;
  /** What the tap has done. */
  action: 'open' | 'close';
}

/** The coloured head of an offer and, where the page gives it more to tell, a bar that opens that. */
@Component({ tag: 'tw-offer-card-container', styleUrl: 'tw-offer-card-container.css', shadow: true })
export class TwOfferCardContainer {
  /** "basic", or "complex" with what the page puts into the tag. */
  @Prop() type: string;
  @Prop() padding: boolean;
  @Prop() shadowPresence: boolean;
  @Prop({ mutable: true }) isOpen: boolean;
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() rightText: string;
  @Prop() description: string;
  /** A glyph, like the two of the bar. */
  @Prop() icon: string;
  @Prop() closedText: string;
  @Prop() openedText: string;
  @Prop() iconClosed: string;
  @Prop() iconOpened: string;

  /** A tap on the head, but not on its icon. */
  @Event() cardClick: EventEmitter<MouseEvent>;
  @Event() iconClick: EventEmitter<MouseEvent>;
  @Event() readMoreClick: EventEmitter<ReadMoreClickDetail>;

  private readonly toggle = (event: MouseEvent): void => {
    this.isOpen = !this.isOpen;
    this.readMoreClick.emit({ event, action: this.isOpen ? 'open' : 'close' });
  };

  private renderHead() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class="head" onClick={(event) => this.cardClick.emit(event)}>
        <button type="button" class="title">
          <span class="own-lines">{title}</span>
        </button>
        {(given(this.rightText) || given(this.description)) && (
          <div class="right">
            <div class="right-text">{this.rightText}</div>
            <div class="description">{this.description}</div>
          </div>
        )}
        <IconButton
          class="icon touch-target"
          name={this.icon}
          glyph
          color="var(--color-icon, #FFFFFF)"
          size="32px"
          label={title}
          onClick={takeTap(this.iconClick)}
        />
      </div>
    );
  }

  private renderMore() {
    const look = this.isOpen ? 'opened' : 'closed';
    return [
      <div class={{ more: true, open: this.isOpen }}>
        <div class="content">
          <slot />
        </div>
      </div>,
      <button type="button" class={`bar ${look}`} aria-expanded={String(!!this.isOpen)} onClick={this.toggle}>
        <tw-ionicon
          name={this.isOpen ? this.iconOpened : this.iconClosed}
          color={`var(--color-icon-${look}, #FFFFFF)`}
          size="24px"
        />
        <span class="bar-text">{this.isOpen ? this.openedText : this.closedText}</span>
      </button>,
    ];
  }

  render() {
    const isComplex = this.type === 'complex';
    return (
      <div class={{ offer: true, padding: this.padding, complex: isComplex, shadow: this.shadowPresence }}>
        {(isComplex || this.type === 'basic') && this.renderHead()}
        {isComplex && this.renderMore()}
      </div>
    );
  }
}
