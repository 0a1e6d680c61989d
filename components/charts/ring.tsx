import { h, type FunctionalComponent } from '@stencil/core';
import { drawnButton } from '../core/drawn-button';
import { sum } from '../core/sums';

export interface Slice {
  size: number;
  color: string | undefined;
  /** Names the slice where it can be chosen. */
  title?: string;
  /** The address of a picture on it. */
  icon?: string;
}

/** In whole percent, and 0 where there is nothing to divide. */
export const percentage = (value: number, total: number): number => Math.round((100 * value) / total) || 0;

/** Half a fingertip, in pixels. */
const REACH = 12;

const canvas = document.createElement('canvas').getContext('2d');

/** How large a text is written in pixels to fill a width, and at most as high as that. */
export function fittingSize(text: string, width: number, height: number): number {
  if (!canvas) return height;
  canvas.font = "30px 'Helvetica-Neue-55-Roman', 'Helvetica Neue', Roboto, Arial, sans-serif";
  return Math.min(height, Math.floor((30 * width) / (canvas.measureText(text).width || 1)));
}

interface RingProperties {
  slices: Slice[];
  /** From the outer edge to the other one, in pixels, like all lengths here. */
  width: number;
  thickness: number;
  /** The ring is open at the bottom. */
  half?: boolean;
  /** The room between two slices. */
  gap?: number;
  /** Tells those who don't see it what it shows. */
  label: string;
  /** Stands in the hole, as wide as this share of it. */
  text?: { content: string; share: number };
  chosen?: number;
  onChoose?: (index: number) => void;
}

/** Slices of a whole in a ring, clockwise from the top, or from the left end of half a ring; `ring.css` moves them. */
export const Ring: FunctionalComponent<RingProperties> = ({
  slices,
  width,
  thickness,
  half,
  gap = 0,
  label,
  text,
  chosen,
  onChoose,
}) => {
  const middle = width / 2;
  const radius = Math.max(0, middle - thickness / 2);
  const length = (half ? 1 : 2) * Math.PI * radius;
  const total = sum(slices.map(({ size }) => size));
  let end = 0;
  const arcs = slices.map((slice) => {
    const start = end;
    end += total > 0 ? (length * slice.size) / total : 0;
    return { ...slice, start, length: end - start, middle: (start + end) / 2 };
  });

  // A finger reaches a slice that is narrower than itself.
  const tapped = ({ clientX, clientY, currentTarget }: MouseEvent): void => {
    const { left, top } = (currentTarget as Element).getBoundingClientRect();
    const [x, y] = [clientX - left - middle, clientY - top - middle];
    const distance = Math.hypot(x, y);
    if (distance < middle - thickness || distance > middle + REACH) return;
    const place = ((Math.atan2(x, -y) / (2 * Math.PI) + 1) % 1) * length;
    const near = arcs
      .map((arc, index) => {
        const apart = Math.abs(place - arc.middle);
        return { index, length: arc.length, apart: Math.min(apart, length - apart) };
      })
      .filter(({ length, apart }) => length > 0 && apart <= Math.max(length / 2, REACH))
      .sort((one, other) => one.length - other.length);
    if (near[0]) onChoose?.(near[0].index);
  };

  const textWidth = 2 * (middle - thickness) * (text?.share ?? 1);
  return (
    <svg
      class="ring"
      width={String(width)}
      height={String(half ? middle : width)}
      role={onChoose ? 'group' : 'img'}
      aria-label={label}
      onClick={onChoose && tapped}
    >
      {arcs.map((arc, index) => {
        const isChosen = index === chosen;
        const drawn = Math.max(0, arc.length - gap);
        const button = onChoose && drawnButton(arc.title, isChosen, () => onChoose(index));
        return (
          <circle
            cx={String(middle)}
            cy={String(middle)}
            r={String(radius)}
            class={{ slice: true, chosen: isChosen }}
            style={{
              stroke: arc.color,
              strokeWidth: `${thickness}px`,
              strokeDasharray: `${drawn}px ${2 * Math.PI * radius}px`,
              strokeDashoffset: `${-arc.start - gap / 2}px`,
              rotate: half ? '180deg' : '-90deg',
              transformOrigin: `${middle}px ${middle}px`,
            }}
            {...button}
          />
        );
      })}
      {arcs.map(({ icon, middle: place, length: size }) => {
        if (!icon || size === 0) return null;
        const angle = (2 * Math.PI * place) / length;
        const [x, y] = [middle + radius * Math.sin(angle), middle - radius * Math.cos(angle)];
        return <image href={icon} x={String(x - 10)} y={String(y - 10)} width="20" height="20" />;
      })}
      {text?.content && (
        <text
          x={String(middle)}
          y={String(middle)}
          style={{ fontSize: `${fittingSize(text.content, textWidth, 2 * (middle - thickness))}px` }}
        >
          {text.content}
        </text>
      )}
    </svg>
  );
};
