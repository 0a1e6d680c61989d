const colors: Partial<Record<string, string>> = {
  PT: 'platinum',
  AU: 'gold',
  AG: 'silver',
  BR: 'bronze',
  CU: 'copper',
};

/** The colour class of a client's rating; empty for a code outside the table. */
export function ratingColor(code: string | null): string {
  return colors[code ?? ''] ?? '';
}
