import { h, type FunctionalComponent } from '@stencil/core';
import { cssPicture, iconPath } from '../core/addresses';
import { ownLabel } from '../core/icon';

interface ThumbProperties {
  slot?: 'slider' | 'second-slider';
  class?: string;
  min: number;
  max: number;
  step?: number;
  value: number;
  /** What the slider sets, and the value as it is read out. */
  label: string;
  text?: string;
  /** A square thumb with an icon, otherwise a round one. */
  icon?: string;
  onPick: (value: number) => void;
}

/** A slider's thumb. Fingers reach the line behind it; keyboards and screen readers set the field's value. */
export const Thumb: FunctionalComponent<ThumbProperties> = ({
  slot = 'slider',
  class: classes = '',
  value,
  label,
  text,
  icon,
  onPick,
  ...range
}) => (
  <input
    type="range"
    slot={slot}
    class={`slider-thumb ${classes}`}
    style={{ backgroundImage: cssPicture(iconPath(icon)) }}
    aria-label={label}
    aria-valuetext={text}
    onInput={({ target }) => onPick((target as HTMLInputElement).valueAsNumber)}
    {...range}
    value={value}
  />
);

interface SliderProperties extends ThumbProperties {
  /** Of the thumb, in percent. It follows from the tag's value, so the line moves no thumb by itself. */
  place: number;
  onPress: (place: number) => void;
  onDrag: (place: number) => void;
  onRelease?: (place: number) => void;
}

/** A line with one thumb. */
export const Slider: FunctionalComponent<SliderProperties> = ({
  place,
  onPress,
  onDrag,
  onRelease,
  ...thumb
}) => (
  <tw-sliding-range
    enableManualSlider
    initialPosition={place}
    onLineTouched={({ detail }) => onPress(detail.clickedPercentage)}
    onSliderMoved={({ detail }) => onDrag(detail.slidedPercentage)}
    onSliderReleased={({ detail }) => onRelease?.(detail.slidedPercentage)}
  >
    <div slot="backline" class="slider-line" />
    <div slot="frontline" class="slider-line filled" />
    <Thumb {...thumb} />
  </tw-sliding-range>
);

/** What stands under the ends of a line. */
export const Ends: FunctionalComponent<{ left: string; right: string }> = ({ left, right }) => (
  <div class="slider-ends">
    <span>{left}</span>
    <span>{right}</span>
  </div>
);

/** What buttons with a minus and a plus do, in the page's language. */
export const stepLabels = (): [less: string, more: string] => [
  ownLabel('Menos', 'Less'),
  ownLabel('Más', 'More'),
];
