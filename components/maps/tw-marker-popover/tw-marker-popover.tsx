import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/addresses';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';

/** A bubble above the middle of a map that says who or what is there. */
@Component({
  tag: 'tw-marker-popover',
  styleUrls: ['../bubble.css', 'tw-marker-popover.css'],
  shadow: true,
})
export class TwMarkerPopover {
  @Prop() topText = "I'm here!";
  @Prop() bottomText: string;
  /** A larger bubble, with several lines and a link in place of the icon. */
  @Prop() isTooltipMarker: boolean;
  @Prop() arrayBottomText: string[];
  @Prop() textLink: string;
  @Prop() iconName: string;
  @Prop() iconExtension = '.svg';
  @Prop() hideIcon = false;
  /** The icon is a glyph, which the larger bubble doesn't show. */
  @Prop() isIonicIcon = false;

  /** A tap on the icon or the link. */
  @Event() iconClick: EventEmitter<MouseEvent>;

  private readonly tapped = (event: MouseEvent): void => {
    this.iconClick.emit(event);
  };

  private picture(): string {
    const name = firstGiven(this.iconName, 'chevron-right-circle-white');
    return iconPath(name, this.iconExtension?.replace('.', ''));
  }

  private renderLines() {
    return [
      <div class="top-text">{this.topText}</div>,
      this.arrayBottomText?.map((text) => <div class="bottom-text">{text}</div>),
      given(this.textLink) && (
        <button type="button" class="link touch-target" onClick={this.tapped}>
          <span class="link-text">{this.textLink}</span>
          {!this.hideIcon && <img class="icon" src={this.picture()} alt="" />}
        </button>
      ),
    ];
  }

  private renderLabels() {
    const isGlyph = this.isIonicIcon;
    return [
      <div class="labels">
        <div class="top-text">{this.topText}</div>
        {given(this.bottomText) && <div class="bottom-text">{this.bottomText}</div>}
      </div>,
      !this.hideIcon && (!isGlyph || given(this.iconName)) && (
        <IconButton
          class="icon touch-target"
          name={isGlyph ? this.iconName : this.picture()}
          glyph={isGlyph}
          size="2.4rem"
          color="white"
          label={firstGiven(this.topText, this.bottomText)}
          onClick={this.tapped}
        />
      ),
    ];
  }

  render() {
    return (
      <div class={{ place: true, tooltip: this.isTooltipMarker }}>
        <div class="bubble">
          <div class={{ content: true, bare: this.hideIcon }}>
            {this.isTooltipMarker ? this.renderLines() : this.renderLabels()}
          </div>
        </div>
      </div>
    );
  }
}
