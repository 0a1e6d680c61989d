import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { cssPicture } from '../../core/addresses';
import { firstGiven, given } from '../../core/given';

/** A need and its solution over a picture. Under a pointer the card tells more; where there is none, its link always shows. */
@Component({ tag: 'tw-needs-solution-card', styleUrl: 'tw-needs-solution-card.css', shadow: true })
export class TwNeedsSolutionCard {
  /** A picture's own address, like that of the icon. */
  @Prop() image: string;
  @Prop() headerIcon: string;
  @Prop() headerText: string;
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  /** Under a pointer. */
  @Prop() titleHover: string;
  @Prop() description: string;
  /** Under a pointer. */
  @Prop() descriptionHover: string;
  /** For the page; not used here. */
  @Prop() cardId: number;
  @Prop() linkText: string;
  @Prop() linkIcon: string;
  @Prop() colorText: string;
  @Prop() colorIcon: string;
  @Prop() hideLinkWithIcon = false;

  /** A tap on the link, with the link's own event. */
  @Event() linkEvent: EventEmitter<CustomEvent<MouseEvent>>;

  private readonly linkTapped = (event: CustomEvent<MouseEvent>): void => {
    this.linkEvent.emit(event);
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class="need" style={{ backgroundImage: cssPicture(this.image) }}>
        <div class="shade" />
        <div class="header">
          <img src={this.headerIcon} alt="" />
          <span class="header-title">{this.headerText}</span>
        </div>
        <div class="bottom">
          <div class="at-rest">
            <div class="title">{title}</div>
            <div class="description">{this.description}</div>
          </div>
          <div class="under-pointer" aria-hidden="true">
            <div class="title">{firstGiven(this.titleHover, title)}</div>
            <div class={{ description: true, short: given(this.descriptionHover) }}>
              {firstGiven(this.descriptionHover, this.description)}
            </div>
          </div>
          {!this.hideLinkWithIcon && (
            <tw-link-with-icon
              padding={false}
              background={false}
              iconsize
              componentText={this.linkText}
              icon={this.linkIcon}
              colorIcon={this.colorIcon}
              colorText={this.colorText}
              onCheckEvent={this.linkTapped}
              onTextEvent={this.linkTapped}
            />
          )}
        </div>
      </div>
    );
  }
}
