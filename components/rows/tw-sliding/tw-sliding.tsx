import { Component, Element, h, Method, Prop, State } from '@stencil/core';
import { pan } from '../../core/gestures';

/** A row that a finger draws to the left, off the buttons which lie under its right edge. */
@Component({ tag: 'tw-sliding', styleUrl: 'tw-sliding.css', shadow: true })
export class TwSliding {
  /** What is larger than the row, such as its shadow, isn't cut off. */
  @Prop() isVisibleOnOverflow: boolean;
  /** The row follows no finger; a tap still closes it. */
  @Prop() noSliding: boolean;

  /** How far the content stands from its place, in pixels; never more than 0. */
  @State() messageDeltaX = 0;
  /** The content follows at once, without a transition. */
  @State() isMoving = false;

  @Element() private readonly host: HTMLTwSlidingElement;

  private buttons: HTMLElement;
  /** Where the content stood before the finger came. */
  private previousSliderDeltaX = 0;
  /** The finger that draws the row still has hold of it. */
  private isHeld = false;
  private isOpenForFocus = false;

  /** Closes the row. After an instant closing it closes without a transition until it has followed a finger again. */
  @Method()
  async closeSlider(instant?: boolean): Promise<void> {
    if (instant) this.isMoving = true;
    this.isHeld = false;
    this.rest(0);
  }

  private rest(place: number): void {
    this.messageDeltaX = this.previousSliderDeltaX = place;
  }

  private open(): void {
    this.rest(-this.buttons.offsetWidth);
  }

  private readonly drag = pan({
    start: () => {
      this.isMoving = this.isHeld = true;
      this.closeOthers();
    },
    move: (distance) => {
      if (this.isHeld) this.messageDeltaX = Math.min(0, this.previousSliderDeltaX + distance);
    },
    end: (distance) => {
      this.isMoving = false;
      if (this.isHeld && this.previousSliderDeltaX + distance < -this.buttons.offsetWidth / 2) this.open();
      else this.rest(0);
    },
  });

  /** The tap that follows closes the row, not the loss of the focus before it. */
  private readonly pressed = (): void => {
    this.isOpenForFocus = false;
    this.closeOthers();
  };

  private readonly closeOthers = (): void => {
    for (const row of this.host.parentElement?.querySelectorAll('tw-sliding') ?? []) {
      if (row !== this.host) void row.closeSlider();
    }
  };

  /** A tap on an open row closes it and does nothing else. */
  private readonly tapped = (event: MouseEvent): void => {
    if (this.messageDeltaX === 0) return;
    event.stopPropagation();
    this.rest(0);
  };

  /** Who comes by keyboard reaches the buttons of a closed row too: it is open as long as one of them has the focus. */
  private readonly buttonEntered = (): void => {
    if (this.messageDeltaX !== 0) return;
    this.isOpenForFocus = true;
    this.open();
  };

  private readonly buttonLeft = (): void => {
    if (this.isOpenForFocus) this.rest(0);
    this.isOpenForFocus = false;
  };

  render() {
    const isOpen = this.messageDeltaX !== 0;
    return (
      <div class={{ sliding: true, clipped: !this.isVisibleOnOverflow }}>
        <div
          class={{ content: true, open: isOpen, moving: this.isMoving }}
          style={{ transform: isOpen ? `translateX(${this.messageDeltaX}px)` : '' }}
          {...(this.noSliding ? {} : this.drag)}
          onMouseDown={this.pressed}
          onClick={this.tapped}
        >
          <slot name="slider" />
        </div>
        <div
          class={{ buttons: true, unreachable: this.noSliding && !isOpen }}
          onFocusin={this.buttonEntered}
          onFocusout={this.buttonLeft}
        >
          <div class="strip" ref={(element) => (this.buttons = element as HTMLElement)}>
            <slot name="buttons" />
          </div>
        </div>
      </div>
    );
  }
}
