import type { Sparse } from '../sparse';
import type { LabelValue } from './tasks.records';

/** An entry without a label is called by its code; one without a code can't be chosen. */
export function readCodeList(list: readonly Sparse<LabelValue>[] | null | undefined): LabelValue[] {
  return (list ?? []).flatMap(({ label, value }) => (value == null ? [] : { label: label || value, value }));
}
