import { Component, Element, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { Icon } from '../../core/icon';
import { sized } from '../../core/size';

const COUNTRY = 'de-DE';

/** The total of a quote and the button to accept it. In small windows the button comes with the first tap on the card. */
@Component({
  tag: 'tw-estimate-quote',
  styleUrls: ['../../core/measured.css', 'tw-estimate-quote.css'],
  shadow: true,
})
export class TwEstimateQuote extends Mixin(sized) {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  @Prop() iconLeft: string;
  @Prop() total: number;
  /** Its code. What is none stands behind the number as it is. */
  @Prop() currency = 'EUR';
  /** A language tag by whose habits the total is written. */
  @Prop() country = COUNTRY;
  /** The total stands in smaller letters. */
  @Prop() smallPurchase: boolean;
  @Prop() textButton: string;
  @Prop() disableButton: boolean;
  /** The button shows in small windows too. */
  @Prop({ mutable: true }) showButton: boolean;
  @Prop() padding: boolean;

  /** With the button's own event. */
  @Event() buttonClicked: EventEmitter<CustomEvent<MouseEvent>>;

  @Element() private readonly host: HTMLTwEstimateQuoteElement;

  private timer?: ReturnType<typeof setTimeout>;

  override disconnectedCallback(): void {
    super.disconnectedCallback();
    clearTimeout(this.timer);
  }

  private readonly reveal = (): void => {
    if (this.isLarge() || this.showButton) return;
    this.showButton = true;
    const below = (this.host.parentElement?.scrollHeight ?? 0) - this.host.offsetTop - this.host.offsetHeight;
    if (below > 72) return;
    this.timer = setTimeout(
      () => this.host.scrollIntoView({ behavior: 'smooth', block: 'end', inline: 'center' }),
      200,
    );
  };

  private readonly accepted = (event: CustomEvent<MouseEvent>): void => {
    this.showButton = true;
    this.buttonClicked.emit(event);
  };

  private writeTotal(): string {
    if (!given(this.total)) return '';
    const write = (country: string, options?: Intl.NumberFormatOptions) =>
      new Intl.NumberFormat(country, options).format(this.total);
    const country = isReadable(this.country) ? this.country : COUNTRY;
    try {
      return write(country, { style: 'currency', currency: this.currency });
    } catch {
      return `${write(country, { minimumFractionDigits: 2, maximumFractionDigits: 2 })}\u00a0${firstGiven(this.currency)}`;
    }
  }

  private renderLabels(title: string) {
    const isAlone = !given(title) || !given(this.subtitle);
    return (
      <div class={{ labels: true, alone: isAlone }}>
        <Icon name={this.iconLeft} size="3.2rem" />
        <div class="label-texts">
          {[title, this.subtitle].filter(given).map((text) => (
            <div class="label">{text}</div>
          ))}
        </div>
      </div>
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const total = this.writeTotal();
    const isLarge = this.isLarge();
    const button = given(this.textButton) && (
      <div class="button" hidden={!isLarge && !this.showButton}>
        <tw-primary-button
          big
          whiteButton
          disabled={this.disableButton}
          text={this.textButton}
          onButtonClicked={this.accepted}
        />
      </div>
    );
    return (
      <div
        class={{ quote: true, padding: this.padding, inviting: !isLarge && !this.showButton }}
        onClick={this.reveal}
      >
        <div class="content">
          {(given(title) || given(this.subtitle)) && this.renderLabels(title)}
          <button
            type="button"
            class={{ value: true, 'small-text': this.smallPurchase }}
            style={{ '--length': String(total.length || 1) }}
          >
            {total}
          </button>
          {isLarge && button}
          <div class="slot">
            <slot />
          </div>
          {!isLarge && button}
        </div>
      </div>
    );
  }
}

function isReadable(country: string | undefined): boolean {
  try {
    return Intl.getCanonicalLocales(country).length > 0;
  } catch {
    return false;
  }
}
