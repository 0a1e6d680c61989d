import { Component, h, Method, Mixin, Prop, State, Watch } from '@stencil/core';
import { given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { sized } from '../../core/size';

/** A band with a moving picture and a message while something loads. What lies behind it is blurred. */
@Component({ tag: 'tw-loader-2', styleUrl: 'tw-loader-2.css', shadow: true })
export class TwLoader2 extends Mixin(sized) {
  @Prop() text: string;
  /** The name of the moving picture, a GIF. */
  @Prop() gifIcon: string;
  @Prop() isActive = false;
  /** The band has a translucent background. */
  @Prop() backgroundOpacity = true;

  @State() showLoader = false;

  componentWillLoad(): void {
    this.applyActive();
  }

  @Watch('isActive')
  applyActive(): void {
    this.showLoader = this.isActive;
  }

  @Method()
  async create(): Promise<void> {
    this.showLoader = true;
  }

  @Method()
  async dismiss(): Promise<void> {
    this.showLoader = false;
  }

  render() {
    if (!this.showLoader) return null;
    return (
      <div class={{ panel: true, 'with-background': this.backgroundOpacity }} role="status">
        <img src={iconPath(this.gifIcon, 'gif')} alt="" />
        {given(this.text) && <span class={this.isLarge() ? 'big' : 'small'}>{this.text}</span>}
      </div>
    );
  }
}
