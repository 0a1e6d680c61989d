import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { helpTip } from '../../core/help-tip';
import { IconButton } from '../../core/icon';
import { EndIcon, Row, rowColour } from '../../core/row';

/** Two or three figures side by side, each below its title. Icons and help stand beside two only. */
@Component({
  tag: 'tw-list-item-multiple-lines',
  styleUrls: ['../../core/measured.css', '../../core/row.css', 'tw-list-item-multiple-lines.css'],
  shadow: true,
})
export class TwListItemMultipleLines extends Mixin(helpTip) {
  /** Shows the first column, as `columnTwo` and `columnThree` show the others. */
  @Prop() columnOne: boolean;
  @Prop() titlefirstColumn: string;
  /** The first column's figure. */
  @Prop() contribution: string;
  @Prop() subtitleFirstColumn: string;
  @Prop() firstColumnTitleColor: string;
  @Prop() firstColumnContributionColor: string;
  @Prop() firstColumnSubtitleColor: string;

  @Prop() columnTwo: boolean;
  @Prop() titleSecondColumn: string;
  /** The second column's figure. */
  @Prop() date: string;
  @Prop() subtitleSecondColumn: string;
  @Prop() secondColumnTitleColor: string;
  @Prop() secondColumnContributionColor: string;
  @Prop() secondColumnSubtitleColor: string;

  @Prop() columnThree: boolean;
  @Prop() titleThirdColumn: string;
  /** The third column's figure, despite its name. */
  @Prop() contributionSecondColumn: string;
  @Prop() subtitleThirdColumn: string;
  @Prop() thirdColumnTitleColor: string;
  @Prop() thirdColumnContributionColor: string;
  @Prop() thirdColumnSubtitleColor: string;

  @Prop() isTextSmaller: boolean;
  /** "transparent", "grey" or white. */
  @Prop() colorBg: string;
  @Prop() padding: boolean;
  /** Shows `iconTop1` and `iconTop2` above the titles. */
  @Prop() iconTop: boolean;
  @Prop() iconTop1: string;
  @Prop() iconTop2: string;
  @Prop() iconActive: boolean;
  @Prop() icon: string;
  /** The icon at the end is a glyph, otherwise a picture. */
  @Prop() isIonicIcon = true;
  @Prop() tooltipActive: boolean;

  /** A tap on an icon. */
  @Event() checkEvent: EventEmitter<MouseEvent>;

  private readonly iconTapped = (event: MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  private renderColumn(texts: string[], colours: string[], icon?: string) {
    const [title = '', figure, subtitle] = texts;
    const [titleColour, figureColour, subtitleColour] = colours;
    return (
      <div class="column">
        {this.iconTop && !this.columnThree && given(icon) && (
          <IconButton
            class="touch-target"
            label={title}
            name={icon}
            size="2.4rem"
            onClick={this.iconTapped}
          />
        )}
        <div class="title" style={{ color: titleColour }}>
          {title}
        </div>
        <div class={{ figure: true, smaller: this.isTextSmaller }} style={{ color: figureColour }}>
          {figure}
        </div>
        {given(subtitle) && (
          <div class="subtitle" style={{ color: subtitleColour }}>
            {subtitle}
          </div>
        )}
      </div>
    );
  }

  render() {
    return (
      <Row padding={this.padding} background={rowColour(this.colorBg)} title={null}>
        <div class="texts">
          {this.columnOne &&
            this.renderColumn(
              [this.titlefirstColumn, this.contribution, this.subtitleFirstColumn],
              [this.firstColumnTitleColor, this.firstColumnContributionColor, this.firstColumnSubtitleColor],
              this.iconTop1,
            )}
          {this.columnTwo &&
            this.renderColumn(
              [this.titleSecondColumn, this.date, this.subtitleSecondColumn],
              [
                this.secondColumnTitleColor,
                this.secondColumnContributionColor,
                this.secondColumnSubtitleColor,
              ],
              this.iconTop2,
            )}
          {this.columnThree &&
            this.renderColumn(
              [this.titleThirdColumn, this.contributionSecondColumn, this.subtitleThirdColumn],
              [this.thirdColumnTitleColor, this.thirdColumnContributionColor, this.thirdColumnSubtitleColor],
            )}
        </div>
        {this.iconActive && !this.columnThree && (
          <EndIcon
            label={firstGiven(this.titlefirstColumn, this.titleSecondColumn)}
            name={this.icon}
            glyph={this.isIonicIcon}
            onClick={this.iconTapped}
          />
        )}
        {this.tooltipActive && !this.columnThree && this.renderHelpTip()}
      </Row>
    );
  }
}
