import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { iconPath, ownLabel } from '../../core/icon';
import { sized } from '../../core/size';
import { article } from '../article';

/** An article in a row. In small windows a tap anywhere opens it, in large ones only its link. */
@Component({ tag: 'tw-article-card-small', styleUrl: 'tw-article-card-small.css', shadow: true })
export class TwArticleCardSmall extends Mixin(article, sized) {
  /** Stands in place of the link, and marks the article. */
  @Prop() showRightIcon: boolean;
  @Prop() markedIcon = iconPath('g58-favourite-full');
  @Prop() noMarkedIcon = iconPath('g58-favourite');

  /** With the link's own event in large windows. */
  @Event() clickEvent: EventEmitter<MouseEvent | CustomEvent<MouseEvent>>;
  @Event() eventIcon1: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;

  private readonly tapped = (event: MouseEvent): void => {
    if (!this.isLarge()) this.clickEvent.emit(event);
  };

  private readonly mark = (event: MouseEvent): void => {
    this.isMarked = !this.isMarked;
    this.eventIcon1.emit({ event, isMarked: this.isMarked });
  };

  render() {
    const isLarge = this.isLarge();
    return (
      <div class={{ article: true, padding: this.padding }} onClick={this.tapped}>
        <img class="picture" src={this.imageCard} alt="" />
        <div class="texts">
          <div class="first-line">
            <span class="text-left">{this.textLeft}</span>
            <span class="text-right">{this.writeDate()}</span>
          </div>
          <div class="second-line">
            {isLarge ? (
              <span class="text">{this.text}</span>
            ) : (
              <button type="button" class="text">
                <span class="own-lines">{this.text}</span>
              </button>
            )}
            {this.showRightIcon && (
              <button
                type="button"
                class="favourite touch-target"
                aria-label={ownLabel('Guardar', 'Save')}
                aria-pressed={String(!!this.isMarked)}
                onClick={this.mark}
              >
                <img src={this.isMarked ? this.markedIcon : this.noMarkedIcon} alt="" />
              </button>
            )}
          </div>
          {!this.showRightIcon &&
            isLarge &&
            given(this.textLink) &&
            this.renderLink((event) => this.clickEvent.emit(event))}
        </div>
      </div>
    );
  }
}
