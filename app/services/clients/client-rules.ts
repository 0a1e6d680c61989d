/** Whether a client's person type is that of a company or another body. */
export function isLegalPerson(personType: string | number | null): boolean {
  return [1, 3, 4].includes(Number(personType));
}

/** How likely a client recommends the company, by the score from 0 to 10; nothing for any other figure. */
export function npsBand(
  score: number | '' | null | undefined,
): 'DETRACTOR' | 'NEUTRAL' | 'PROMOTER' | undefined {
  const value = score === '' ? -1 : (score ?? -1);
  if (value < 0 || value >= 11) return undefined;
  if (value < 7) return 'DETRACTOR';
  return value < 9 ? 'NEUTRAL' : 'PROMOTER';
}
