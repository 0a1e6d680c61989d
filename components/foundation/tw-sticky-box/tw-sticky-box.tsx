import { Component, Element, Event, h, Method, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { closingLabel, IconButton } from '../../core/icon';

interface Visibility {
  hideNotification: boolean;
}

/** A short message that floats above the page and goes away by itself. */
@Component({ tag: 'tw-sticky-box', styleUrl: 'tw-sticky-box.css', shadow: true })
export class TwStickyBox {
  @Prop() text: string;
  /** The picture of the close icon. */
  @Prop() icon: string;
  @Prop() padding: boolean;
  /** Good news; otherwise the box is pink. */
  @Prop() green: boolean;
  @Prop() closeIcon: boolean;
  /** How long the message stays, in milliseconds. */
  @Prop() timer: number;
  /** The message goes away after that time, also when nobody called `present`. */
  @Prop() timerOn: boolean;
  @Prop() top: string;
  @Prop() bottom: string;
  @Prop() hideNotification = false;

  @Event() presentEvent: EventEmitter<Visibility>;
  @Event() hideEvent: EventEmitter<Visibility>;

  /** The tag changes its properties there, like the page. */
  @Element() private readonly host: HTMLTwStickyBoxElement;

  private hideTimer?: ReturnType<typeof setTimeout>;

  connectedCallback(): void {
    // The box was moved while its message was shown.
    if (this.hideTimer !== undefined) this.hideLater();
  }

  disconnectedCallback(): void {
    clearTimeout(this.hideTimer);
  }

  componentWillLoad(): void {
    if (!this.hideNotification) this.presentEvent.emit({ hideNotification: false });
  }

  componentDidRender(): void {
    if (this.hideNotification) this.cancelHiding();
    else if (this.timerOn) this.hideLater();
  }

  /** Shows the message, or a new one, for the time of the timer. */
  @Method()
  async present(text?: string): Promise<void> {
    this.presentEvent.emit({ hideNotification: false });
    if (given(text)) this.host.text = text;
    this.host.hideNotification = false;
    this.hideLater();
  }

  private hideLater(): void {
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(this.hide, this.timer);
  }

  private cancelHiding(): void {
    clearTimeout(this.hideTimer);
    this.hideTimer = undefined;
  }

  private readonly hide = (): void => {
    if (this.hideNotification) return;
    this.cancelHiding();
    this.hideEvent.emit({ hideNotification: true });
    this.host.hideNotification = true;
  };

  render() {
    return (
      <div class="place" style={{ top: this.top, bottom: this.bottom }}>
        {!this.hideNotification && (
          <div class={{ padding: this.padding }}>
            <div class={{ box: true, green: this.green }}>
              <div class="message" role="alert">
                <span class="text">{this.text}</span>
              </div>
              {this.closeIcon && (
                <IconButton
                  class="close touch-target"
                  name={this.icon}
                  label={closingLabel()}
                  onClick={this.hide}
                />
              )}
            </div>
          </div>
        )}
      </div>
    );
  }
}
