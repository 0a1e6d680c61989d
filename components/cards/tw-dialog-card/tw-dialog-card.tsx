import { Component, h, Prop } from '@stencil/core';

export interface DialogCardSection {
  titleUp: string;
  texts: string[];
}

/** A box of lists, each under its heading. */
@Component({ tag: 'tw-dialog-card', styleUrl: 'tw-dialog-card.css', shadow: true })
export class TwDialogCard {
  @Prop() dialogCardList: DialogCardSection[];
  /** Otherwise it is grey. */
  @Prop() isBackgroundWhite: boolean;
  @Prop() padding: boolean;

  render() {
    return (
      <div class={{ 'shape-padding': this.padding }}>
        <div class={{ box: true, white: this.isBackgroundWhite }}>
          {this.dialogCardList?.map(({ titleUp, texts }) => [
            <div class="title">{titleUp}</div>,
            <ul>
              {texts?.map((text) => (
                <li>{text}</li>
              ))}
            </ul>,
          ])}
        </div>
      </div>
    );
  }
}
