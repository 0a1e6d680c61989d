import { h, type FunctionalComponent } from '@stencil/core';
import { ownLabel } from '../core/icon';

/** Dots under a carousel, each of which leads to its place; `bullets.css` names their colours. */
export const Bullets: FunctionalComponent<{
  count: number;
  active: number;
  onTap: (index: number, event: MouseEvent) => void;
}> = ({ count, active, onTap }) => (
  <div class="bullets">
    {Array.from({ length: count }, (_, index) => (
      <button
        type="button"
        class={{ bullet: true, active: index === active }}
        aria-label={ownLabel(`${index + 1} de ${count}`, `${index + 1} of ${count}`)}
        aria-current={index === active ? 'true' : undefined}
        onClick={(event) => onTap(index, event)}
      />
    ))}
  </div>
);
