import { Component, h, Mixin, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { sized } from '../../core/size';

export interface SectorLegendEntry {
  sectionTitle: string;
  /** Whole percent. */
  sectionPercentage: number;
  color: string | undefined;
}

export interface SectionDetail {
  detailTitle: string;
  detailValue: number | string;
}

export interface SectorGraphInfo {
  totalValue: number;
  totalValueDescription?: string;
  /** By the places of the legend. */
  sectionValueArray: number[];
}

/** What the colours of a `tw-sector-graph` stand for or, once a section is chosen, its figures. */
@Component({
  tag: 'tw-legend-sector-graph',
  styleUrls: ['../../core/measured.css', 'tw-legend-sector-graph.css'],
  shadow: true,
})
export class TwLegendSectorGraph extends Mixin(sized) {
  @Prop() legend: SectorLegendEntry[] = [];
  /** Lines stand between the rows, instead of between the columns. */
  @Prop() isDetailedConfig: boolean;
  @Prop() detailedLegend: SectionDetail[] = [];
  @Prop() sectionName: string;
  @Prop() dotColor: string;
  /** Shows the section's figures in place of all sections. */
  @Prop() showSectionClicked: boolean;
  @Prop() graphInfo: SectorGraphInfo;
  /** Small windows show the total, and each section's value. */
  @Prop() showTotal: boolean;

  private renderTotal() {
    const { totalValue, totalValueDescription } = this.graphInfo ?? {};
    return (
      !!totalValue && (
        <div class="total">
          <div class="total-number">{totalValue}</div>
          {given(totalValueDescription) && <div class="total-description">{totalValueDescription}</div>}
        </div>
      )
    );
  }

  private renderSections(withValues: boolean) {
    const isPlain = !withValues && !this.isDetailedConfig && !this.showTotal;
    return (
      <ul class={{ sections: true, plain: isPlain, pairs: withValues }}>
        {this.legend.map(({ sectionTitle, sectionPercentage, color }, index) => (
          <li>
            <div class="title-row">
              <span class="dot" style={{ backgroundColor: color }} />
              <span class="title">{sectionTitle}</span>
              {withValues && <span class="right-value">{this.graphInfo?.sectionValueArray?.[index]}</span>}
            </div>
            <div class="value">{sectionPercentage}%</div>
          </li>
        ))}
      </ul>
    );
  }

  private renderDetails() {
    return (
      <div>
        <div class="title-row">
          <span class="dot" style={{ backgroundColor: this.dotColor }} />
          <span class="section-title">{this.sectionName}</span>
        </div>
        <dl class="details">
          {this.detailedLegend.map(({ detailTitle, detailValue }) => (
            <div class="detail">
              <dt class="title">{detailTitle}</dt>
              <dd class="value">{detailValue}</dd>
            </div>
          ))}
        </dl>
      </div>
    );
  }

  render() {
    const withTotal = this.showTotal && !this.isLarge();
    return (
      <div class="legend" aria-live="polite">
        {withTotal && this.renderTotal()}
        {!this.showSectionClicked && this.legend?.length > 0 && this.renderSections(withTotal)}
        {this.showSectionClicked && this.detailedLegend?.length > 0 && this.renderDetails()}
      </div>
    );
  }
}
