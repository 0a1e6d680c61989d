/**
 * Tells after each interval how many of them have gone by since it last did: several, once the phone has slept. It goes by
 * the time of day, since all other clocks sleep with the phone. Returns what stops it.
 */
export function clock(interval: number, tell: (intervals: number) => void): () => void {
  const start = Date.now();
  let told = 0;
  let timer: ReturnType<typeof setTimeout>;
  const check = (): void => {
    const gone = Date.now() - start;
    timer = setTimeout(check, Math.min(1000, interval - (gone % interval)));
    const passed = Math.floor(gone / interval);
    const news = passed - told;
    if (news <= 0) return;
    told = passed;
    tell(news);
  };
  check();
  return () => clearTimeout(timer);
}
