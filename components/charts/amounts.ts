import { given } from '../core/given';
import { sum } from '../core/sums';

/** To the cent; further digits are cut. */
const cut = (amount: number): number => Math.trunc(Number((amount * 100).toFixed(4))) / 100;

/** The sum of the amounts as they are written. */
export const total = (amounts: number[]): number => sum(amounts.map(cut));

const twoDigits = { useGrouping: 'always', minimumFractionDigits: 2 } as const;
const amountFormat = new Intl.NumberFormat('es', twoDigits);
const shortFormat = new Intl.NumberFormat('es', { ...twoDigits, trailingZeroDisplay: 'stripIfInteger' });

/** Writes "1.234,50", and a short amount without ",00"; nothing for one that is missing. */
export function writeAmount(amount: number | null | undefined, { short = false } = {}): string {
  if (!given(amount)) return '';
  return (short ? shortFormat : amountFormat).format(cut(amount));
}

/** Puts a currency or another unit, where there is one, on the "left" of a value or else after it. No value has none. */
export function withUnit(
  value: number | string | null | undefined,
  unit: string | undefined,
  position: string | undefined,
): string {
  if (!given(value)) return '';
  if (!unit) return String(value);
  return position === 'left' ? `${unit}\u00a0${value}` : `${value}\u00a0${unit}`;
}

/** What a value axis writes at a tick: the value, or 2500 as "2.5k"; the 0 has neither a text nor a line. */
export function tickLabel(value: number | string, inThousands: boolean): string | undefined {
  if (!value) return undefined;
  const [divisor, end] = inThousands ? [1000, 'k'] : [1, ''];
  // Without the noise of fractions.
  return `${Number((Number(value) / divisor).toPrecision(12))}${end}`;
}
