/** The whole number that the stores want to see grow with every version: 1003000 for "1.3.0". */
export function buildNumber(version: string): number {
  const parts = /^(\d{1,3})\.(\d{1,3})\.(\d{1,3})$/.exec(version);
  if (!parts) throw new Error(`The stores take three numbers below 1000 as a version, not "${version}".`);
  return parts.slice(1).reduce((total, part) => total * 1000 + Number(part), 0);
}
