import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { clock, type Clock } from '../clock';

/** Minutes left on a wheel, whose ring and pin turn once a minute. */
@Component({ tag: 'tw-timer', styleUrl: 'tw-timer.css', shadow: true })
export class TwTimer {
  static readonly DEFAULT_UPDATE_INTERVAL_MS = 60_000;

  /** "small" shrinks the wheel. */
  @Prop() size = 'big';
  /** Counted down by the wheel. */
  @Prop({ mutable: true }) count = 10;
  /** The time of one count, in milliseconds; read when the countdown starts. */
  @Prop({ attribute: 'countdowneach' }) updateInterval = TwTimer.DEFAULT_UPDATE_INTERVAL_MS;

  /** The time is over; the wheel never turns again. */
  @State() isBlocked = false;

  /** Comes before the last count goes. */
  @Event() finish: EventEmitter<void>;

  private clock?: Clock;

  connectedCallback(): void {
    if (this.isBlocked) return;
    const interval = this.updateInterval || TwTimer.DEFAULT_UPDATE_INTERVAL_MS;
    this.clock ??= clock(interval, (counts) => this.goOn(counts));
    this.clock.start();
  }

  disconnectedCallback(): void {
    this.clock?.stop();
  }

  private goOn(counts: number): void {
    if (this.count > counts) {
      this.count -= counts;
      return;
    }
    this.clock?.stop();
    this.count = Math.min(1, this.count);
    this.finish.emit();
    this.count = 0;
    this.isBlocked = true;
  }

  render() {
    const circle = { cx: '150', cy: '150', r: '142', fill: 'none' };
    return (
      <div class={{ face: true, 'border-size': true, small: this.size === 'small', blocked: this.isBlocked }}>
        <svg id="timer-wheel" viewBox="0 0 300 300" aria-hidden="true">
          <circle class="timer-wheel-bg" stroke="#B7B7B8" stroke-width="2" {...circle} />
          <circle class="timer-wheel-animation" stroke="#C5281C" stroke-width="2" {...circle} />
          <circle class="timer-wheel-animation2" stroke="#B7B7B8" stroke-width="3" {...circle} />
        </svg>
        {!this.isBlocked && <div class="pin" />}
        <div class="text" role="timer">
          <strong>{this.count}</strong>
          <span>min</span>
        </div>
      </div>
    );
  }
}
