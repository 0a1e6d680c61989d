import { Component, h, Prop, State } from '@stencil/core';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';
import { onSize } from '../../core/size';
import { Ring } from '../ring';

/** A gauge from 0 to 100 on half a ring, with a heading above it and the meaning of its ends below. */
@Component({
  tag: 'tw-half-pie-chart',
  styleUrls: ['../../core/measured.css', '../ring.css', 'tw-half-pie-chart.css'],
  shadow: true,
})
export class TwHalfPieChart {
  @Prop() graphValue: number;
  @Prop() colorGraphPercentage: string;
  @Prop() descriptionTitle = '';
  /** Follows the title, in the gauge's colour. */
  @Prop() statusDescription = '';
  @Prop() bodyTitle: string;
  @Prop() lowerValueText: string;
  @Prop() higherValueText: string;
  @Prop() showCentralIcon: boolean;
  @Prop() centralIcon: string;

  /** In pixels. */
  @State() width = 0;

  private readonly measure = onSize((width) => (this.width = width));

  render() {
    const percentage = Math.max(0, Math.min(100, this.graphValue || 0));
    const color = this.colorGraphPercentage;
    return (
      <div class="gauge">
        <div class="heading">
          {this.descriptionTitle}{' '}
          <span class="status" style={{ color }}>
            {this.statusDescription}
          </span>
        </div>
        <div class="chart" ref={this.measure}>
          <Ring
            slices={[
              { size: percentage, color },
              { size: 100 - percentage, color: '#CCCCCC' },
            ]}
            width={this.width}
            // It grows with the square of the width.
            thickness={this.width ** 2 / 29_000}
            half
            shown={[[this.descriptionTitle, this.statusDescription, `${percentage}%`]]}
          />
          {this.showCentralIcon && given(this.centralIcon) && <Icon name={this.centralIcon} />}
        </div>
        <div class="bottom">
          <span class="lateral">{this.lowerValueText}</span>
          <span class="central">{this.bodyTitle}</span>
          <span class="lateral end">{this.higherValueText}</span>
        </div>
      </div>
    );
  }
}
