import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { safeAddress } from '../../core/addresses';
import { firstGiven, given, noHoverText } from '../../core/given';
import { closingLabel, IconButton } from '../../core/icon';

/** A web address up to its second name: "https://www.example.org" of "https://www.example.org/tarifas". */
const shortForm = /[Hh]ttps?:\/\/www\.[A-Za-z\d]+(?:(?:%\d)+[A-Za-z\d]*)?\.[A-Za-z]{2,}/;

/** Where a link leads: its picture, title and address, with an icon to close it. The link opens beside the page. */
@Component({ tag: 'tw-preview-link', styleUrl: 'tw-preview-link.css', shadow: true })
export class TwPreviewLink {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() url: string;
  /** The picture's own address. */
  @Prop() img: string;
  /** "hide", or any other value to show it. */
  @Prop({ mutable: true }) previewAnimationStatus = 'hide';

  @Event() eventClosePreview: EventEmitter<true>;

  private readonly close = (): void => {
    this.previewAnimationStatus = 'hide';
    this.eventClosePreview.emit(true);
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const [address = ''] = shortForm.exec(this.url ?? '') ?? [];
    return (
      <div class={{ preview: true, hidden: this.previewAnimationStatus === 'hide' }} title={noHoverText}>
        {given(this.img) && <img src={this.img} alt="" />}
        <div class="texts">
          <div class="title">{title}</div>
          <a
            class="address"
            href={safeAddress(this.url)}
            target="_blank"
            rel="noopener"
            aria-label={firstGiven(address, this.url)}
          >
            {address}
          </a>
        </div>
        <IconButton
          class="close touch-target"
          name="ios-close-circle-outline"
          glyph
          size="25px"
          label={closingLabel()}
          onClick={this.close}
        />
      </div>
    );
  }
}
