import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Avatar } from '../../core/avatar';
import { firstGiven, given } from '../../core/given';
import { Icon, iconPath } from '../../core/icon';

/** What a tap on the mark reports. */
export interface MarkTap {
  event: MouseEvent;
  isMarked: boolean;
}

/** A person's large picture with two lines under it, and an icon that marks the person. */
@Component({ tag: 'tw-profile', styleUrls: ['../../core/avatar.css', 'tw-profile.css'], shadow: true })
export class TwProfile {
  @Prop() padding: boolean;
  /** Shows the mark. */
  @Prop() showIcon: boolean;
  /** Shows `text` under the mark. */
  @Prop() showText: boolean;
  @Prop() showText2: boolean;
  /** The picture's name, as those of the mark below. */
  @Prop() icon1 = '';
  @Prop() text: string;
  @Prop() text1: string;
  @Prop() text2: string;
  @Prop({ mutable: true }) isMarked: boolean;
  /** Without both of them the mark is a star. */
  @Prop() markedIcon: string;
  @Prop() noMarkedIcon: string;

  @Event() eventIcon1: EventEmitter<MarkTap>;
  @Event() eventText2: EventEmitter<MouseEvent>;

  private readonly mark = (event: MouseEvent): void => {
    this.isMarked = !this.isMarked;
    this.eventIcon1.emit({ event, isMarked: this.isMarked });
  };

  private renderMark() {
    const [marked, unmarked] =
      given(this.markedIcon) && given(this.noMarkedIcon)
        ? [this.markedIcon, this.noMarkedIcon]
        : ['highlighted-y copy 2', 'highlighted'];
    return (
      <button
        type="button"
        class="mark touch-target"
        aria-label={firstGiven(this.text, this.text1)}
        aria-pressed={String(!!this.isMarked)}
        onClick={this.mark}
      >
        <Icon name={this.isMarked ? marked : unmarked} size="2.4rem" />
      </button>
    );
  }

  render() {
    return (
      <div class={{ profile: true, 'shape-padding': this.padding }}>
        <Avatar picture={iconPath(this.icon1)} />
        <div class="corner">
          {this.showIcon && this.renderMark()}
          {this.showText && <span class="text">{this.text}</span>}
        </div>
        <div class="text1">{this.text1}</div>
        {this.showText2 && (
          <button type="button" class="text2 touch-target" onClick={(event) => this.eventText2.emit(event)}>
            <span class="lines">{this.text2}</span>
          </button>
        )}
      </div>
    );
  }
}
