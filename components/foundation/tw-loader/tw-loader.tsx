import { Component, h, Mixin, Prop, Watch } from '@stencil/core';
import { iconPath } from '../../core/icon';
import { sheet } from '../../core/sheet';

/** Covers the page with a moving picture and a caption while something loads. */
@Component({ tag: 'tw-loader', styleUrl: 'tw-loader.css', shadow: true })
export class TwLoader extends Mixin(sheet) {
  @Prop() text: string;
  /** The name of the moving picture, a GIF. */
  @Prop() gifIcon: string;
  @Prop() isActive = false;
  /** Where the loader stands while it is shown; the document's body unless given. */
  @Prop() modalTarget: HTMLElement;

  componentDidLoad(): void {
    void this.applyActive();
  }

  @Watch('isActive')
  applyActive(): Promise<void> {
    return this.isActive ? this.create() : this.dismiss();
  }

  render() {
    return (
      <tw-modal ref={this.holdModal} targetElement={this.modalTarget}>
        <div class="custom-loading-class-container" role="status">
          <img class="custom-loading-class-gif" src={iconPath(this.gifIcon, 'gif')} alt="" />
          <span class="custom-loading-class-text">{this.text}</span>
        </div>
      </tw-modal>
    );
  }
}
