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
export function total(time?: Partial<CountdownTime>): number {
  const { days = 0, hours = 0, minutes = 0, seconds = 0 } = time ?? {};
  return ((days * 24 + hours) * 60 + minutes) * 60 + seconds;
}
