export interface Clock {
  start(): void;
  stop(): void;
}

/**
 * Tells after each interval how many of them have gone by since it last did: several, once the phone has slept, or when
 * the clock was stopped for a while. It goes by the time of day, since all other clocks sleep with the phone.
 */
export function clock(interval: number, tell: (intervals: number) => void): Clock {
  const begin = Date.now();
  let told = 0;
  let timer: ReturnType<typeof setTimeout>;
  const start = (): void => {
    const gone = Date.now() - begin;
    timer = setTimeout(start, Math.min(1000, interval - (gone % interval)));
    const passed = Math.floor(gone / interval);
    const news = passed - told;
    if (news <= 0) return;
    told = passed;
    tell(news);
  };
  return { start, stop: () => clearTimeout(timer) };
}
