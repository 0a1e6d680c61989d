import { Component, Element, Event, h, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { clock, type Clock } from '../clock';
import { total, type CountdownTime, type RemainingTime, type Threshold } from '../countdown';

/** The time left until a deadline, counted down every second. Its colour turns as the end comes near. */
@Component({
  tag: 'tw-timer-card',
  styleUrls: ['../../core/measured.css', 'tw-timer-card.css'],
  shadow: true,
})
export class TwTimerCard {
  @Element() host: HTMLElement;

  @Prop() remainingTime: RemainingTime;
  /** At this time the card turns orange. */
  @Prop() orangeThreshold: CountdownTime;
  /** At this time the card turns red. */
  @Prop() redThreshold: CountdownTime;
  @Prop() areSecondsVisible = false;
  @Prop() componentText = 'Time remaining:';
  /** Each number has a box of its own. */
  @Prop() isDivided = false;
  @Prop() autoCountdown = true;

  /** Since the page gave the time, in seconds. */
  @State() passed = 0;

  /** The countdown has reached another threshold. */
  @Event() thresholdEvent: EventEmitter<{ threshold: Threshold }>;

  private reported: Threshold = 'normal';
  private clock?: Clock;

  connectedCallback(): void {
    if (!this.autoCountdown || this.left() === 0) return;
    this.clock ??= clock(1000, (seconds) => this.count(seconds));
    this.clock.start();
  }

  disconnectedCallback(): void {
    this.clock?.stop();
  }

  @Watch('remainingTime')
  startAgain(): void {
    this.passed = 0;
    this.run();
  }

  @Watch('autoCountdown')
  run(): void {
    this.clock?.stop();
    this.clock = undefined;
    if (this.host.isConnected) this.connectedCallback();
  }

  private left(): number {
    return Math.max(0, total(this.remainingTime) - this.passed);
  }

  private threshold(): Threshold {
    const left = this.left();
    if (left === 0) return 'empty';
    if (left <= total(this.redThreshold)) return 'red';
    return left <= total(this.orangeThreshold) ? 'orange' : 'normal';
  }

  private count(seconds: number): void {
    this.passed += seconds;
    const threshold = this.threshold();
    if (threshold === 'empty') this.clock?.stop();
    if (threshold === this.reported) return;
    this.reported = threshold;
    this.thresholdEvent.emit({ threshold });
  }

  render() {
    const left = this.left();
    const { daysLabel, hoursLabel, minutesLabel, secondsLabel } = this.remainingTime ?? {};
    const columns = [
      [Math.floor(left / 86_400), daysLabel],
      [Math.floor(left / 3600) % 24, hoursLabel],
      [Math.floor(left / 60) % 60, minutesLabel],
      ...(this.areSecondsVisible ? [[left % 60, secondsLabel]] : []),
    ];
    return (
      <div class="room">
        <div
          class={{ countdown: true, [`${this.threshold()}-threshold`]: true, 'is-divided': this.isDivided }}
        >
          {given(this.componentText) && <div class="title">{this.componentText}</div>}
          <div class={{ columns: true, 'with-seconds': this.areSecondsVisible }} role="timer">
            {columns.map(([number, label]) => (
              <div class="column">
                <div class="number">{number}</div>
                <div class="label">{label}</div>
              </div>
            ))}
          </div>
        </div>
      </div>
    );
  }
}
