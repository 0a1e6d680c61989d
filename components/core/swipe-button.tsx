import { h, type FunctionalComponent } from '@stencil/core';
import { given } from './given';

/** One of the buttons under a `tw-sliding`: its icon above its text. `core/swipe-button.css` makes it 7.2 rem wide. */
export const SwipeButton: FunctionalComponent<{
  /** Any CSS colour; the text gets one that can be read on it. */
  color?: string;
  text?: string;
  onClick: (event: MouseEvent) => void;
}> = ({ color, text, onClick }, icon) => (
  <button
    type="button"
    slot="buttons"
    class="swipe-button"
    title={given(text) ? undefined : 'Button'}
    style={{ '--swipe-button-color': color ?? '' }}
    onClick={onClick}
  >
    {icon}
    {given(text) && <span class="swipe-text">{text}</span>}
  </button>
);

const entries = new WeakMap<Element, string>();

/**
 * The `ref` of a `tw-sliding`, with what it shows: the texts or the record. An open row closes as soon as the page gives it
 * another entry, for which its buttons would act from then on.
 */
export const rowFor =
  (shown: object) =>
  (row?: HTMLTwSlidingElement): void => {
    if (!row) return;
    const entry = Object.values(shown).join('\n');
    if (entries.has(row) && entries.get(row) !== entry) {
      void row.closeSlider(true);
      row.querySelector<HTMLElement>('[slot="buttons"]:focus')?.blur();
    }
    entries.set(row, entry);
  };
