import { Component, h, Prop } from '@stencil/core';
import { given } from '../../core/given';
import { Bar } from '../bar';

/** A bar that shows how much is done, with up to three short texts below it. */
@Component({ tag: 'tw-completion-bar', styleUrls: ['../bar.css', 'tw-completion-bar.css'], shadow: true })
export class TwCompletionBar {
  /** In percent. */
  @Prop() barValue: number;
  @Prop() barColor: string;
  @Prop() belowTextsActive = false;
  @Prop() textLeft: string;
  @Prop() textCentral: string;
  /** Takes a colour of its own once all is done. */
  @Prop() textRight: string;
  @Prop() padding = false;

  render() {
    const texts = [
      { place: 'left', text: this.textLeft },
      { place: 'central', text: this.textCentral },
      { place: 'right', text: this.textRight },
    ].filter(({ text }) => given(text));
    return (
      <div class={{ padding: this.padding }}>
        <Bar parts={[{ color: this.barColor, value: this.barValue }]} label={`${this.barValue ?? 0}%`} />
        {this.belowTextsActive && (
          <div class={{ texts: true, 'at-ends': texts.length === 2 && given(this.textCentral) }}>
            {texts.map(({ place, text }) => (
              <span
                class={{
                  [place]: true,
                  below: given(this.barValue) && this.barValue < 100,
                  full: this.barValue === 100,
                }}
              >
                {text}
              </span>
            ))}
          </div>
        )}
      </div>
    );
  }
}
