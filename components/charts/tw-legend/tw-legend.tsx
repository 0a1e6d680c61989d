import { Component, h, Prop } from '@stencil/core';
import { given } from '../../core/given';

export interface LegendItem {
  color: string;
  value: number | string;
  textTitle: string;
  textSubtitle?: string;
}

/** What the colours of a chart stand for, each with its value. */
@Component({ tag: 'tw-legend', styleUrl: 'tw-legend.css', shadow: true })
export class TwLegend {
  @Prop() legendItems: LegendItem[] = [];
  /** 2 puts two entries side by side, where there is room. */
  @Prop() columnNumber = 1;

  render() {
    return (
      <div class={`columns-${this.columnNumber}`}>
        <ul>
          {this.legendItems?.map(({ color, value, textTitle, textSubtitle }) => (
            <li>
              <span class="dot" style={{ backgroundColor: color }} />
              <span class="value">{value}</span>
              <span class="texts">
                <span class="title">{textTitle}</span>
                {given(textSubtitle) && <span class="subtitle">{textSubtitle}</span>}
              </span>
            </li>
          ))}
        </ul>
      </div>
    );
  }
}
