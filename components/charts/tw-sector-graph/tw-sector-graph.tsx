import { Component, Event, h, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { words } from '../../core/given';
import { sum } from '../../core/sums';
import { percentage, Ring } from '../ring';
import type { SectionDetail } from '../tw-legend-sector-graph/tw-legend-sector-graph';

export interface SectorSection {
  sectionTitle: string;
  /** The section's value, despite its name. */
  sectionPercentage: number;
  /** The address of a picture on the slice. */
  icon?: string;
  /** Shown in the legend while the section is chosen. */
  detailsLegend?: SectionDetail[];
}

export interface SectorSlice {
  dataset: SectorSection;
  color: string | undefined;
}

export interface SectorSelection {
  value: SectorSlice;
  /** Its place among the slices as they are drawn. */
  index: number;
  /** Whether the tap has chosen the slice, or let it go. */
  isActive: boolean;
}

const WIDTH = 158;
const THICKNESS = 40;

/** Sections of a whole in a ring, with their legend. A tap on one shows its figures. */
@Component({ tag: 'tw-sector-graph', styleUrls: ['../ring.css', 'tw-sector-graph.css'], shadow: true })
export class TwSectorGraph {
  @Prop() padding: boolean;
  @Prop() dataSet: SectorSection[] = [];
  /** By the places of the sections. */
  @Prop() colors: string[] = [];
  /** The id of the drawing. */
  @Prop() chartId = '';
  @Prop() legendVisible: boolean;
  /** Slices can be chosen. */
  @Prop() showDetails: boolean;
  /** Largest first. */
  @Prop() isDataSorted = true;
  @Prop() isDetailedConfig: boolean;
  @Prop() showTotal: boolean;
  @Prop() totalValueDescription: string;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- pages rely on an attribute for it
  @Prop() initialCentralValue: any;

  @State() chosen?: SectorSection;

  @Event() dataClick: EventEmitter<SectorSelection>;

  /** New data may bring the chosen section to another place, or end the choice by not bringing it at all. */
  @Watch('dataSet')
  follow(sections: SectorSection[] | undefined, old: SectorSection[] | undefined): void {
    const { chosen } = this;
    if (!chosen || sections?.includes(chosen)) return;
    const inPlace = sections?.[old?.indexOf(chosen) ?? -1];
    this.chosen = [inPlace, ...(sections ?? [])].find((one) => one?.sectionTitle === chosen.sectionTitle);
  }

  private slices(): SectorSlice[] {
    const slices = (this.dataSet ?? []).map((dataset, place) => ({ dataset, color: this.colors?.[place] }));
    if (!this.isDataSorted) return slices;
    return slices.sort(
      (one, other) => (other.dataset.sectionPercentage ?? 0) - (one.dataset.sectionPercentage ?? 0),
    );
  }

  private choose(value: SectorSlice, index: number): void {
    const isActive = value.dataset !== this.chosen;
    this.chosen = isActive ? value.dataset : undefined;
    this.dataClick.emit({ value, index, isActive });
  }

  render() {
    const slices = this.slices();
    const values = slices.map(({ dataset }) => dataset.sectionPercentage);
    const total = sum(values);
    const section = this.showDetails ? this.chosen : undefined;
    const chosen = slices.findIndex(({ dataset }) => dataset === section);
    // 0 counts as none.
    const central = this.initialCentralValue || '';
    const isShort = typeof central === 'number' ? central < 10 : String(central).length === 1;
    const legend = slices.map(({ dataset, color }, index) => ({
      sectionTitle: dataset.sectionTitle,
      sectionPercentage: percentage(values[index] ?? 0, total),
      color,
    }));
    const shown = legend.map((entry) => [entry.sectionTitle, `${entry.sectionPercentage}%`]);
    return (
      <div class={{ graph: true, padding: this.padding }}>
        <div class={{ chart: true, tappable: this.showDetails }} id={this.chartId}>
          <Ring
            slices={slices.map(({ dataset, color }, index) => ({
              size: dataset.sectionPercentage,
              title: words(...(shown[index] ?? [])),
              icon: dataset.icon,
              color,
            }))}
            width={WIDTH}
            thickness={THICKNESS}
            gap={this.isDetailedConfig ? 2 : 0}
            shown={shown}
            text={{ content: String(central), share: isShort ? 0.25 : 0.5 }}
            chosen={chosen}
            onChoose={this.showDetails ? (index) => this.choose(slices[index]!, index) : undefined}
          />
        </div>
        {this.legendVisible && (
          <tw-legend-sector-graph
            legend={legend}
            detailedLegend={section?.detailsLegend ?? []}
            isDetailedConfig={this.isDetailedConfig}
            sectionName={section?.sectionTitle}
            dotColor={slices[chosen]?.color}
            showSectionClicked={!!section?.detailsLegend?.length}
            showTotal={this.showTotal}
            graphInfo={{
              totalValue: total,
              totalValueDescription: this.totalValueDescription,
              sectionValueArray: values,
            }}
          />
        )}
      </div>
    );
  }
}
