/** The sum without the noise of fractions: three times 33.3 is 99.9. A page's amounts may be texts. */
export const sum = (values: number[]): number =>
  Number(values.reduce((total, value) => total + (Number(value) || 0), 0).toPrecision(12));
