import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { testPlatform } from '../../core/platform';

/** The button for what a screen is there for. */
@Component({ tag: 'tw-primary-button', styleUrl: 'tw-primary-button.css', shadow: true })
export class TwPrimaryButton {
  @Prop() text = 'Action Button';
  @Prop() disabled = false;
  /** With `big`, false takes away the space at the sides. */
  @Prop() padding: boolean;
  @Prop() big = false;
  @Prop() medium = false;
  @Prop() small = false;
  @Prop() outlineButton = false;
  @Prop() redButton = false;
  @Prop() whiteButton = false;
  @Prop() backgroundButton = false;

  /** Whether a pointer over the button may change its look: on phones that look would stay after a tap. */
  @State() isMouseHover = false;

  @Event({ composed: false }) buttonClicked: EventEmitter<MouseEvent>;

  componentDidRender(): void {
    this.isMouseHover = !testPlatform('ios') && !testPlatform('android');
  }

  render() {
    const { big, medium, small, padding, disabled } = this;
    const isColoured = big || medium || small || padding || disabled;
    return (
      <div class={{ box: true, spaced: big && padding !== false }}>
        <button
          type="button"
          disabled={disabled}
          class={{
            big,
            medium,
            small,
            red: isColoured && this.redButton,
            white: isColoured && this.whiteButton,
            outline: isColoured && this.outlineButton,
            background: isColoured && this.backgroundButton,
            hover: this.isMouseHover && !disabled,
          }}
          onClick={(event) => this.buttonClicked.emit(event)}
        >
          <span class="text">{this.text}</span>
        </button>
      </div>
    );
  }
}
