import { autoUpdate, computePosition, detectOverflow, getOverflowAncestors } from '@floating-ui/dom';
import type { SideObject } from '@floating-ui/dom';
import { opened, type Ref } from './outside';

export type Place = 'below' | 'above';

interface PopUp {
  close(): void;
  /** Told where the pop-up has its place, and nothing once it is closed. Draw it invisible until it has one. */
  placed(place?: Place): void;
  /** The side on which the page wants it, whatever the room there. */
  side?(): Place | undefined;
  /** What the device's own bars take of the window, in pixels. */
  safeArea?(): Partial<SideObject>;
}

type PopUpRef = Ref & {
  /** For a tap in a pop-up whose page may have been scrolled since it opened: turns it where it has room now. */
  turn(): void;
};

/** A pop-up cut lower than this is out of reach. */
const leastRoom = 64;
const air = 8;

/**
 * A `ref` for a pop-up. Draw it in the element that it belongs to and never covers, `position: absolute`. Its place is
 * below that element, or above where only there is room. When there is none, the page scrolls as far as it helps, and the
 * stylesheet cuts the pop-up to `--room`. `--shift` is how far it has to move sideways to be in sight, and `--breadth` how
 * wide it can be there.
 */
export function popUp({ close, placed, side, safeArea }: PopUp): PopUpRef {
  const hold = opened(close);
  let shown: HTMLElement | null | undefined;
  let place: Place | undefined;
  let stop: (() => void) | undefined;

  const put = async (element: HTMLElement, owner: HTMLElement): Promise<void> => {
    element.style.removeProperty('--room');
    element.style.removeProperty('--shift');
    // What it shows is still on its way.
    if (!element.offsetHeight) return;

    const wanted = side?.();
    let room = await roomAround(owner, element, safeArea?.());
    element.style.setProperty('--breadth', `${room.left + owner.offsetWidth + room.right - 2 * air}px`);
    const height = element.offsetHeight + parseFloat(getComputedStyle(element).marginTop);
    // Opened by the page, beyond the window's edge.
    const isInSight = Math.min(room.top, room.bottom) > -owner.offsetHeight;
    if (!isInSight) return place ? undefined : placed((place = wanted ?? 'below'));
    const fits = (wanted !== 'above' && height <= room.bottom) || (wanted !== 'below' && height <= room.top);
    if (!fits) {
      const missing =
        wanted === 'above'
          ? Math.max(room.top - height, -room.bottom)
          : Math.min(height - room.bottom, room.top);
      scrollerOf(owner)?.scrollBy({ top: missing, behavior: 'instant' });
      room = await roomAround(owner, element, safeArea?.());
    }
    if (element !== shown) return;
    const fitsAbove = height <= room.top;
    const isBelow = height <= room.bottom || (!fitsAbove && room.bottom >= Math.min(leastRoom, room.top));
    // Once above it stays there while it can: a list that gets shorter under the user's typing must not jump.
    const next = wanted ?? (isBelow && !(place === 'above' && fitsAbove) ? 'below' : 'above');
    const taken = next === 'below' ? room.bottom : room.top;
    const [field, box] = [owner.getBoundingClientRect(), element.getBoundingClientRect()];
    const fromStart = field.left - room.left + air - box.left;
    const fromEnd = field.right + room.right - air - box.right;
    element.style.setProperty('--room', `${height > taken ? taken - air : taken}px`);
    element.style.setProperty('--shift', `${Math.max(fromStart, Math.min(0, fromEnd))}px`);
    if (next !== place) placed((place = next));
  };

  /** Runs when the owner is drawn, gets another size, or comes and goes together with the tag. */
  const observer = new ResizeObserver(([entry]) => {
    stop?.();
    stop = undefined;
    const owner = entry?.target as HTMLElement;
    const element = shown;
    if (!element || !owner.isConnected) return;
    stop = autoUpdate(owner, element, () => put(element, owner), {
      ancestorScroll: false,
      layoutShift: false,
    });
  });

  const ref: Ref = (element) => {
    hold(element);
    if (element === shown) return;
    shown = element;
    observer.disconnect();
    stop?.();
    stop = undefined;
    if (place) placed((place = undefined));
    if (element?.parentElement) observer.observe(element.parentElement);
  };
  return Object.assign(ref, {
    turn() {
      if (place !== 'below' || !shown?.parentElement) return;
      // Not for nothing: to find a place takes long where the list is long.
      if (shown.getBoundingClientRect().bottom > window.innerHeight) void put(shown, shown.parentElement);
    },
  });
}

/** How far one can see beyond each side of the owner: up to the window's edge, the keyboard, or the end of what scrolls. */
async function roomAround(
  owner: Element,
  element: HTMLElement,
  padding?: Partial<SideObject>,
): Promise<SideObject> {
  let beyond: SideObject = { top: 0, right: 0, bottom: 0, left: 0 };
  await computePosition(owner, element, {
    middleware: [
      {
        name: 'room',
        async fn(state) {
          beyond = await detectOverflow(state, { elementContext: 'reference', padding });
          return {};
        },
      },
    ],
  });
  return { top: -beyond.top, right: -beyond.right, bottom: -beyond.bottom, left: -beyond.left };
}

/** What hides its overflow could be scrolled too, but never back by the user. */
const scrollerOf = (element: Element): Element | Window | undefined =>
  getOverflowAncestors(element).find(
    (ancestor): ancestor is Element | Window =>
      ancestor instanceof Window ||
      (ancestor instanceof Element && /auto|scroll/.test(getComputedStyle(ancestor).overflowY)),
  );
