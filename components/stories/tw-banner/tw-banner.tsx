import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { sized } from '../../core/size';

/** A wide invitation: a text with a field and a button or, beside a picture, a text with a quieter button. */
@Component({ tag: 'tw-banner', styleUrl: 'tw-banner.css', shadow: true })
export class TwBanner extends Mixin(sized) {
  @Prop() componentText: string;
  @Prop() description: string;
  /** A picture's own address. With it, the properties below for a picture count, otherwise the others. */
  @Prop() leftImage: string;
  /** Without a picture. */
  @Prop() buttonText: string;
  /** Names the field, which shows with it; without a picture. What is typed comes as the field's own events. */
  @Prop() inputText: string;
  @Prop() inputPlaceholder: string;
  /** With a picture. */
  @Prop() rightDescription: string;
  /** With a picture. */
  @Prop() transparentButtonText: string;

  @Event() buttonClicked: EventEmitter<MouseEvent>;

  private readonly act = (event: MouseEvent): void => {
    this.buttonClicked.emit(event);
  };

  private renderTexts() {
    return (
      <div class="texts">
        {given(this.componentText) && <div class="title">{this.componentText}</div>}
        {given(this.description) && <div class="description">{this.description}</div>}
      </div>
    );
  }

  private renderBesidePicture() {
    const isLarge = this.isLarge();
    return (
      <div class="banner pictured">
        <img src={this.leftImage} alt="" />
        {this.renderTexts()}
        <div class="right">
          {given(this.rightDescription) && <div class="right-description">{this.rightDescription}</div>}
          {given(this.transparentButtonText) && (
            <tw-primary-button
              big
              padding={false}
              text={this.transparentButtonText}
              backgroundButton={isLarge}
              whiteButton={!isLarge}
              onClick={this.act}
            />
          )}
        </div>
      </div>
    );
  }

  render() {
    if (given(this.leftImage)) return this.renderBesidePicture();
    return (
      <div class="banner">
        {this.renderTexts()}
        {given(this.inputText) && (
          <tw-input label={this.inputText} placeholder={this.inputPlaceholder} padding={false} isBackground />
        )}
        {given(this.buttonText) && (
          <tw-primary-button big whiteButton padding={false} text={this.buttonText} onClick={this.act} />
        )}
      </div>
    );
  }
}
