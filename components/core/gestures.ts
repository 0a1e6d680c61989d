/**
 * Handlers to spread on the element that takes the gesture: `<div {...this.drag}>`. Make them once, as a field of the
 * tag. They know nothing of the tag's life, so there is nothing to stop, and a tag that is moved in the page keeps them.
 */
interface Gesture {
  /** What stays with the browser: `core/base.css` has the rules. */
  'data-touch': 'pan-x' | 'pan-y' | 'none' | 'hold';
  onPointerDown(event: PointerEvent): void;
  onPointerMove(event: PointerEvent): void;
  onPointerUp(event: PointerEvent): void;
  onPointerCancel(event: PointerEvent): void;
  onTouchMove(event: TouchEvent): void;
  onClickCapture(event: MouseEvent): void;
  onContextMenu(event: MouseEvent): void;
  onDragStart(event: DragEvent): void;
}

/** How far a finger strays in a tap, in pixels. */
const slack = 10;

/** One finger, or the mouse with its button held, from when it comes down; distances are in pixels. */
interface Touch {
  down: PointerEvent;
  x: number;
  y: number;
  isOver?: boolean;
  /** It is more than a tap: the click that may follow is none. */
  isTaken?: boolean;
  /** It moves in a way that isn't left to the browser. */
  isOurs?: boolean;
}

interface Steps {
  down?(touch: Touch): void;
  move?(touch: Touch, event: PointerEvent): void;
  /** The finger has left, or the browser has taken it over, for instance to scroll. */
  up(touch: Touch, wasLifted: boolean): void;
  /** The browser takes it for a tap: not one that only ends a scrolling, for instance. */
  tap?(touch: Touch): void;
}

function gesture(browserKeeps: Gesture['data-touch'], { down, move, up, tap }: Steps): Gesture {
  let last: Touch | undefined;
  const touchOf = ({ pointerId }: PointerEvent): Touch | undefined =>
    last && !last.isOver && last.down.pointerId === pointerId ? last : undefined;
  const end = (event: PointerEvent): void => {
    const touch = touchOf(event);
    if (!touch) return;
    touch.isOver = true;
    up(touch, event.type === 'pointerup');
  };
  return {
    'data-touch': browserKeeps,
    onPointerDown(event) {
      if (!event.isPrimary || event.button !== 0) return;
      last = { down: event, x: 0, y: 0 };
      down?.(last);
    },
    onPointerMove(event) {
      const touch = touchOf(event);
      if (!touch) return;
      // A mouse that was let go elsewhere comes back.
      if (event.pointerType === 'mouse' && event.buttons === 0) {
        end(event);
        return;
      }
      // A cancelled pointer tells no place, so the last one is kept.
      touch.x = event.clientX - touch.down.clientX;
      touch.y = event.clientY - touch.down.clientY;
      move?.(touch, event);
    },
    onPointerUp: end,
    onPointerCancel: end,
    onTouchMove(event) {
      if (!last?.isTaken) return;
      const isSideways = Math.abs(last.x) >= Math.abs(last.y);
      last.isOurs ??= { 'pan-x': !isSideways, 'pan-y': isSideways, none: true, hold: false }[browserKeeps];
      // Or the browser takes a flick for the start of a scroll, and for a second the next tap only for its end.
      if (last.isOurs && event.cancelable) event.preventDefault();
    },
    onClickCapture(event) {
      // Keyboards and scripts click without a touch, and count as zero clicks.
      if (!last || event.detail === 0) return;
      if (!last.isTaken) {
        tap?.(last);
        return;
      }
      event.preventDefault();
      event.stopPropagation();
    },
    onContextMenu(event) {
      // What a resting finger would open covers the element, and takes the finger away.
      if (last && !last.isOver && last.down.pointerType !== 'mouse') event.preventDefault();
    },
    onDragStart: (event) => event.preventDefault(),
  };
}

/**
 * Follows a finger that moves sideways; one that moves up or down scrolls the page. Each step is told how far the finger
 * is from where it came down.
 */
export function pan(steps: {
  /**
   * For an element that answers the touch itself, as a thumb does. It is told at once under a mouse; a finger may be about
   * to scroll the page, and counts only when it moves sideways or has tapped.
   */
  press?(down: PointerEvent): void;
  /** With the event by which the finger came down. */
  start?(down: PointerEvent): void;
  move(distance: number): void;
  end(distance: number): void;
}): Gesture {
  const isMouse = ({ down }: Touch): boolean => down.pointerType === 'mouse';
  let lastX: number;
  return gesture('pan-y', {
    down(touch) {
      if (!isMouse(touch) || !steps.press) return;
      // Or a quick one leaves the thumb before it is taken for a drag. What it has hit still gets its click.
      (touch.down.composedPath()[0] as Element).setPointerCapture(touch.down.pointerId);
      steps.press(touch.down);
    },
    move(touch, event) {
      if (!touch.isTaken) {
        if (Math.abs(touch.x) < slack || Math.abs(touch.x) < Math.abs(touch.y)) return;
        touch.isTaken = true;
        (event.currentTarget as Element).setPointerCapture(event.pointerId);
        if (!isMouse(touch)) steps.press?.(touch.down);
        steps.start?.(touch.down);
      } else if (touch.x === lastX) return;
      lastX = touch.x;
      steps.move(touch.x);
    },
    up(touch) {
      if (touch.isTaken) steps.end(touch.x);
    },
    tap(touch) {
      if (!isMouse(touch)) steps.press?.(touch.down);
    },
  });
}

/** From here on a movement is a swipe. */
const swipeLength = 30;

/** Tells once into which of the given directions a finger has swiped; in all others it scrolls the page. */
export function swipe(to: Partial<Record<'left' | 'right' | 'up' | 'down', () => void>>): Gesture {
  const isSideways = !!(to.left || to.right);
  const isUpright = !!(to.up || to.down);
  return gesture(isSideways && isUpright ? 'none' : isSideways ? 'pan-y' : 'pan-x', {
    move(touch, event) {
      if (touch.isTaken || Math.hypot(touch.x, touch.y) < slack) return;
      touch.isTaken = true;
      (event.currentTarget as Element).setPointerCapture(event.pointerId);
    },
    up({ x, y }, wasLifted) {
      if (!wasLifted || Math.hypot(x, y) < swipeLength) return;
      if (Math.abs(x) > Math.abs(y)) (x < 0 ? to.left : to.right)?.();
      else (y < 0 ? to.up : to.down)?.();
    },
  });
}

/** Tells when a finger has rested for a while, in milliseconds. The tap that ends with it does nothing. */
export function press(pressed: (event: PointerEvent) => void, time = 500): Gesture {
  let timer: ReturnType<typeof setTimeout>;
  return gesture('hold', {
    down(touch) {
      const element = touch.down.currentTarget as Element;
      timer = setTimeout(() => {
        if (!element.isConnected) return;
        touch.isTaken = true;
        pressed(touch.down);
      }, time);
    },
    move({ x, y }) {
      if (Math.hypot(x, y) >= slack) clearTimeout(timer);
    },
    up: () => clearTimeout(timer),
  });
}
