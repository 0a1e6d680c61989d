import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { words } from '../../core/given';

/** One stage; the page gets it back whole, with whatever else it holds. The texts come as they are shown. */
export interface FunnelStage {
  value: number;
  titleText: string;
  bodyText: string;
  bodyPercentageText: string;
  percentageColor: string;
  descriptionText: string;
}

/** The sections' widths, in pixels where there is room for 160. */
const TOP_WIDTH = 156;
const BOTTOM_WIDTH = 40;
const HEIGHT = 96;

/** Stages from the largest to the smallest, each with its texts beside it. */
@Component({ tag: 'tw-funnel-graph', styleUrl: 'tw-funnel-graph.css', shadow: true })
export class TwFunnelGraph {
  @Prop() showLegend = true;
  /** The tag sorts this very list. */
  @Prop() legendData: FunnelStage[] = [];
  /** The colour of the largest stage first. */
  @Prop() colorPattern: string[] = [];

  /** A tap on a section. */
  @Event() chartClick: EventEmitter<FunnelStage>;

  componentWillRender(): void {
    this.legendData?.sort((one, other) => (other.value ?? 0) - (one.value ?? 0));
  }

  private widths(): number[] {
    const values = this.legendData.map(({ value }) => value ?? 0);
    const [largest = 0, smallest = 0] = [values[0], values.at(-1)];
    const share = (value: number) => (largest === smallest ? 1 : (value - smallest) / (largest - smallest));
    return values.map((value) => BOTTOM_WIDTH + (TOP_WIDTH - BOTTOM_WIDTH) * share(value));
  }

  private renderSections() {
    const widths = this.widths();
    return (
      <div class="sections">
        {this.legendData.map((stage, index) => {
          const width = widths[index] ?? 0;
          // Each narrows towards the next one; the right side stays straight.
          const slope = width - (widths[index + 1] ?? width);
          return (
            <button
              type="button"
              aria-label={words(stage.titleText, stage.bodyText, stage.bodyPercentageText)}
              style={{
                width: `${width / 1.6}%`,
                backgroundColor: this.colorPattern?.[index],
                clipPath: `polygon(0 0, 100% 0, 100% 100%, ${(100 * slope) / width}% 100%)`,
              }}
              onClick={() => this.chartClick.emit(stage)}
            />
          );
        })}
      </div>
    );
  }

  private renderLegend() {
    return (
      <ul class="legend">
        {this.legendData.map((stage) => (
          <li>
            <div class="top-text">{stage.titleText}</div>
            <div class="middle">
              <span class="mid-text">{stage.bodyText}</span>
              <span class="percentage" style={{ color: stage.percentageColor }}>
                {stage.bodyPercentageText}
              </span>
            </div>
            <div class="bottom-text">{stage.descriptionText}</div>
          </li>
        ))}
      </ul>
    );
  }

  render() {
    if (!this.legendData?.length) return null;
    return (
      <div class="funnel" style={{ '--stage': `${HEIGHT}px` }}>
        {this.renderSections()}
        {this.showLegend && this.renderLegend()}
      </div>
    );
  }
}
