/** Whether an app version such as "1.9.0" is older than the oldest one that may sign in. */
export function isOlder(version: string, minimum: string): boolean {
  const [major, minor, patch] = numbersOf(version);
  const [minMajor, minMinor, minPatch] = numbersOf(minimum);
  if (major !== minMajor) return major < minMajor;
  if (minor !== minMinor) return minor < minMinor;
  return patch < minPatch;
}

/** A part that is missing or no number is NaN, which is never lower. */
function numbersOf(version: string): number[] {
  return version.split('.').map((part) => parseInt(part, 10));
}
