export interface CountdownTime {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export interface RemainingTime extends CountdownTime {
  daysLabel: string;
  hoursLabel: string;
  minutesLabel: string;
  secondsLabel: string;
}

/** What other tags pass on to the countdown that they hold. */
export interface TimerInputs {
  remainingTime: RemainingTime;
  orangeThreshold: CountdownTime;
  redThreshold: CountdownTime;
  isDivided: boolean;
  componentText: string;
}

export type Threshold = 'normal' | 'orange' | 'red' | 'empty';

/** In seconds; a time that is missing is over. */
export const total = (time?: CountdownTime): number =>
  time ? ((time.days * 24 + time.hours) * 60 + time.minutes) * 60 + time.seconds : 0;
