import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { Ends, Slider } from '../slider';

const last = 10;
const segments = Array.from({ length: last + 1 }, (_, segment) => segment);

/** A mark from 0 to 10, on a line whose thumb jumps from one number to the next. */
@Component({ tag: 'tw-slider', styleUrls: ['../slider.css', 'tw-slider.css'], shadow: true })
export class TwSlider {
  @Prop() padding: boolean;
  @Prop() initialValue = 0;
  @Prop() leftLabel: string;
  @Prop() rightLabel: string;

  /** What the user has chosen; before that, the mark follows from `initialValue`. */
  @State() selectedSegment?: number;

  @Event() update: EventEmitter<number>;

  private readonly select = (segment: number): void => {
    if (segment === (this.selectedSegment ?? this.initialValue)) return;
    this.selectedSegment = segment;
    this.update.emit(segment);
  };

  private readonly selectAt = (place: number): void => this.select(Math.round((place * last) / 100));

  render() {
    const selected = this.selectedSegment ?? this.initialValue;
    return (
      <div class={{ slider: true, padding: this.padding }}>
        <div class="segments" aria-hidden="true">
          {segments.map((segment) => (
            <span class={{ segment: true, selected: segment === selected && segment > 0 }}>{segment}</span>
          ))}
        </div>
        <Slider
          place={(100 * selected) / last}
          min={0}
          max={last}
          value={selected}
          label={[this.leftLabel ?? 0, this.rightLabel ?? last].join(' - ')}
          onPress={this.selectAt}
          onDrag={this.selectAt}
          onPick={this.select}
        />
        <Ends left={this.leftLabel} right={this.rightLabel} />
      </div>
    );
  }
}
