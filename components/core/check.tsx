import { h, type FunctionalComponent } from '@stencil/core';

/**
 * A box, a radio or a switch, with the browser's behaviour and the library's look; `core/check.css` names its colours.
 * Its name is that of a `<label>` with its id or, where the tap on the text means something else, `label`.
 */
export const Check: FunctionalComponent<{
  type?: 'checkbox' | 'radio' | 'switch';
  checked: boolean | undefined;
  disabled?: boolean;
  /** The page misses a choice here. */
  invalid?: boolean;
  id?: string;
  /** Radios of one name exclude each other. */
  name?: string;
  label?: string;
  class?: string;
  /** Comes after the tap has reached everything around the box; `onClick` comes before. */
  onChange?: (checked: boolean) => void;
  onClick?: (event: MouseEvent) => void;
  onBlur?: (event: FocusEvent) => void;
}> = ({ type = 'checkbox', checked, invalid, label, class: classes = '', onChange, ...rest }) => (
  <input
    type={type === 'radio' ? type : 'checkbox'}
    role={type === 'switch' ? type : undefined}
    class={`check ${type} touch-target ${classes}`}
    aria-label={label}
    aria-invalid={invalid ? 'true' : undefined}
    onChange={({ target }) => onChange?.((target as HTMLInputElement).checked)}
    // At every draw: the browser keeps a tick that the page has taken back before the tag was drawn anew.
    ref={(box) => box && (box.checked = !!checked)}
    {...rest}
  />
);
