import { h, type FunctionalComponent } from '@stencil/core';
import { drawnButton } from '../core/drawn-button';
import { textScale } from '../core/lengths';
import { sum } from '../core/sums';
import { chartName, type Shown } from './texts';

export interface Slice {
  size: number;
  color: string | undefined;
  /** Names the slice where it can be chosen. */
  title?: string;
  /** The address of a picture on it. */
  icon?: string;
}

/** In whole percent, and 0 where there is nothing to divide. */
export const percentage = (value: number, total: number): number =>
  Math.max(0, Math.min(100, Math.round((100 * value) / total))) || 0;

/** Half a fingertip, in pixels. */
const REACH = 12;

/** How far the chosen slice stands out. */
const STEP = 6;

const canvas = document.createElement('canvas').getContext('2d');

/** How large a text is written in pixels to fill a width, and at most as high as that. */
function fittingSize(text: string, width: number, height: number): number {
  if (!canvas) return height;
  canvas.font = "30px 'Helvetica-Neue-55-Roman', 'Helvetica Neue', Roboto, Arial, sans-serif";
  return Math.min(height, Math.floor((30 * width) / (canvas.measureText(text).width || 1)));
}

interface RingProperties {
  slices: Slice[];
  /** From the outer edge to the other one, in pixels, like all lengths here. */
  width: number;
  thickness: number;
  /** The ring is open at the bottom, and fills its place, also on paper. */
  half?: boolean;
  /** The room between two slices. */
  gap?: number;
  /** What the ring tells, for those who don't see it. */
  shown: Shown[];
  /** Stands in the hole, as wide as this share of it, or wider where it couldn't be read. */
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
  shown,
  text,
  chosen,
  onChoose,
}) => {
  const middle = width / 2;
  const radius = Math.max(0, middle - thickness / 2);
  // Lengths along the ring are in percent of the whole circle, so that another width moves none of them.
  const pixel = 100 / (2 * Math.PI * radius || 1);
  const sizes = slices.map(({ size }) => Math.max(0, Number(size) || 0));
  const total = sum(sizes);
  let end = 0;
  const arcs = slices.map((slice, index) => {
    const start = end;
    const length = total > 0 ? ((half ? 50 : 100) * sizes[index]) / total : 0;
    end += length;
    return { ...slice, length, middle: start + length / 2 };
  });

  // A finger reaches a slice that is narrower than itself.
  const tapped = ({ clientX, clientY, currentTarget }: MouseEvent): void => {
    const box = (currentTarget as Element).getBoundingClientRect();
    const [x, y] = [clientX - box.left - middle, clientY - box.top - middle];
    const distance = Math.hypot(x, y);
    if (distance < middle - thickness || distance > middle + STEP) return;
    const place = (100 * (Math.atan2(x, -y) / (2 * Math.PI)) + 100) % 100;
    const reach = REACH * pixel;
    const near = arcs
      .map((arc, index) => {
        const apart = Math.abs(place - arc.middle);
        return { index, length: arc.length, apart: Math.min(apart, 100 - apart) };
      })
      .filter(({ length, apart }) => length > 0 && apart <= Math.max(length / 2, reach))
      .sort((one, other) => one.apart - other.apart);
    const hit = near.find(({ length }) => length < 2 * reach) ?? near[0];
    if (hit) onChoose?.(hit.index);
  };

  const hole = 2 * (middle - thickness);
  const textSize = ({ content, share }: { content: string; share: number }): number => {
    const readable = Math.min(11 * textScale(), fittingSize(content, 0.9 * hole, hole));
    return Math.max(readable, fittingSize(content, share * hole, hole));
  };
  const size = half ? '100%' : String(width);
  return (
    <svg
      class="ring"
      width={size}
      height={size}
      viewBox={`0 0 ${width} ${half ? middle : width}`}
      role={onChoose ? 'group' : 'img'}
      aria-label={chartName(shown)}
      onClick={onChoose && tapped}
    >
      {arcs.map((arc, index) => {
        const isChosen = index === chosen;
        const drawn = arc.length - Math.min(gap * pixel, arc.length / 2);
        const choose = () => onChoose?.(index);
        return (
          <circle
            cx={String(middle)}
            cy={String(middle)}
            r={String(radius)}
            pathLength="100"
            class="slice"
            style={{
              stroke: arc.color,
              strokeWidth: `${thickness}px`,
              strokeDasharray: `${drawn}px 100px`,
              strokeDashoffset: `${drawn / 2 - arc.middle}px`,
              rotate: half ? '180deg' : '-90deg',
              scale: isChosen ? String(1 + STEP / middle) : '1',
              transformOrigin: `${middle}px ${middle}px`,
            }}
            {...(onChoose && drawnButton(arc.title, isChosen, choose))}
            // A screen reader's tap has no place.
            onClick={({ detail }) => detail === 0 && choose()}
          />
        );
      })}
      {arcs.map(({ icon, middle: place, length: size }) => {
        if (!icon || size === 0) return null;
        const angle = (2 * Math.PI * place) / 100;
        const [x, y] = [middle + radius * Math.sin(angle), middle - radius * Math.cos(angle)];
        return <image href={icon} x={String(x - 10)} y={String(y - 10)} width="20" height="20" />;
      })}
      {text?.content && (
        <text x={String(middle)} y={String(middle)} style={{ fontSize: `${textSize(text)}px` }}>
          {text.content}
        </text>
      )}
    </svg>
  );
};
