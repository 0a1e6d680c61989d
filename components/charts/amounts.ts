import { sum } from '../core/sums';

/** To the cent; further digits are cut. */
const cut = (amount: number): number => Math.trunc(Number((amount * 100).toFixed(4))) / 100;

/** The sum of the amounts as they are written. */
export const total = (amounts: number[]): number => sum(amounts.map(cut));

const twoDigits = { useGrouping: 'always', minimumFractionDigits: 2 } as const;
const amountFormat = new Intl.NumberFormat('es', twoDigits);
const shortFormat = new Intl.NumberFormat('es', { ...twoDigits, trailingZeroDisplay: 'stripIfInteger' });

/** Writes "1.234,50", and a short amount without ",00". */
export function writeAmount(amount: number, { short = false } = {}): string {
  return (short ? shortFormat : amountFormat).format(cut(amount));
}

/** Puts a currency or another unit, where there is one, on the "left" of a value or else after it. */
export function withUnit(
  value: number | string,
  unit: string | undefined,
  position: string | undefined,
): string {
  if (!unit) return String(value);
  return position === 'left' ? `${unit}\u00a0${value}` : `${value}\u00a0${unit}`;
}

/** What a value axis writes at a tick: the value, or 2500 as "2.5k"; the 0 has neither a text nor a line. */
export function tickLabel(value: number | string, inThousands: boolean): string | undefined {
  if (!value) return undefined;
  return inThousands ? `${Number((Number(value) / 1000).toPrecision(12))}k` : String(value);
}
