import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { given } from '../../core/given';
import { IconButton, iconPath } from '../../core/icon';
import { sized } from '../../core/size';

/** One of the periods or views to choose from. */
export interface TimeSegment {
  /** The text, or the file of the picture in its place, with its extension. */
  title: string;
  subtitle?: string;
  selected?: boolean;
  isIcon?: boolean;
}

/** Two to four periods side by side, of which a tap selects one, and an icon beside them. */
@Component({ tag: 'tw-calendar-picker', styleUrl: 'tw-calendar-picker.css', shadow: true })
export class TwCalendarPicker extends Mixin(sized) {
  /** A tap marks the page's own records. */
  @Prop({ mutable: true }) timeArray: TimeSegment[];
  @Prop() icon: string;
  @Prop() iconActive: boolean;
  @Prop() padding: boolean;

  @Event() change: EventEmitter<string>;
  @Event() iconSelect: EventEmitter<MouseEvent>;

  /** A longer list that comes later is shown whole. */
  componentWillLoad(): void {
    if (this.timeArray?.length > 4) this.timeArray = this.timeArray.slice(0, 4);
  }

  private select(tapped: TimeSegment): void {
    for (const segment of this.timeArray) segment.selected = segment === tapped;
    this.timeArray = [...this.timeArray];
    this.change.emit(tapped.title);
  }

  private renderSegment(segment: TimeSegment) {
    const { title, subtitle, selected, isIcon } = segment;
    const now = current(() => this.timeArray, 'title');
    return (
      <button
        type="button"
        class={{ segment: true, selected: !!selected }}
        aria-pressed={String(!!selected)}
        onClick={() => this.select(now(segment))}
      >
        {isIcon ? (
          <img src={iconPath(title)} alt={title.replace(/\.\w+$/, '')} />
        ) : (
          <span class="title">{title}</span>
        )}
        {!isIcon && given(subtitle) && <span class="subtitle">{subtitle}</span>}
      </button>
    );
  }

  render() {
    const segments = this.timeArray ?? [];
    return (
      <slot>
        {segments.length > 1 && (
          <div
            class={{
              line: true,
              padding: this.padding,
              'with-icon': this.iconActive,
              'ext-size': this.sizeClass === 'XL',
            }}
          >
            <div class="segments">{segments.map((segment) => this.renderSegment(segment))}</div>
            {this.iconActive && (
              <IconButton
                class="touch-target"
                name={this.icon}
                size="2.4rem"
                label={this.icon}
                onClick={(event) => this.iconSelect.emit(event)}
              />
            )}
          </div>
        )}
      </slot>
    );
  }
}
