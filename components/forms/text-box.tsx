import { h, type FunctionalComponent } from '@stencil/core';
import type { JSXBase } from '@stencil/core/internal';
import { given } from '../core/given';

type TextArea = JSXBase.TextareaHTMLAttributes<HTMLTextAreaElement>;

/** A text of several lines and, with a limit, how many letters still fit; `text-box.css` is its look. */
export const TextBox: FunctionalComponent<TextArea & { counted: string }> = ({
  counted,
  maxLength,
  ...box
}) => (
  <div class="text-box">
    <textarea id="box" rows={5} maxLength={maxLength} {...box} />
    {given(maxLength) && <div class="counter">{maxLength - counted.length}</div>}
  </div>
);

/** What the limit leaves of a text that the page gives. */
export const fitted = (text: string | undefined, maxLength: number | undefined): string =>
  (text ?? '').slice(0, maxLength ?? undefined).trim();
