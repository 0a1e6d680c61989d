import { Component, h, Prop, State } from '@stencil/core';
import { BreakpointService, type SizeClass, type Subscription } from '../../core/breakpoints';
import { testPlatform } from '../../core/platform';

/** Shows its content only in windows of certain sizes and, if asked, only on one kind of platform. */
@Component({ tag: 'tw-responsive', styleUrl: 'tw-responsive.css', shadow: true })
export class TwResponsive {
  @Prop() breakpoints: SizeClass[];
  /** "mobile" or "browser"; read once, when the tag is drawn for the first time. */
  @Prop() platform: string;

  @State() currentBreakpoint: SizeClass;

  private isOnPlatform = true;
  private sizes?: Subscription;

  connectedCallback(): void {
    this.sizes = new BreakpointService().resizeDispatcher().subscribe(([size]) => {
      this.currentBreakpoint = size;
    });
  }

  disconnectedCallback(): void {
    this.sizes?.unsubscribe();
  }

  componentWillLoad(): void {
    const restricted = this.platform === 'mobile' || this.platform === 'browser';
    this.isOnPlatform = !restricted || testPlatform(this.platform);
  }

  render() {
    return this.isOnPlatform && this.breakpoints?.includes(this.currentBreakpoint) && <slot />;
  }
}
