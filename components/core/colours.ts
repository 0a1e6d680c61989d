const named: Record<string, string | undefined> = { red: '#F1644A', green: '#7ED321', orange: '#FF9F00' };

/** The colour of a badge or a mark: one of the look's own by name, or any CSS colour. */
export function colourByName(colour: string | undefined): string | undefined {
  return named[colour ?? ''] ?? colour;
}

/** The colour of a figure that the page marks as good or bad, by the names "green" and "red" only. */
export function markColour(name: string | undefined): string | undefined {
  return name === 'green' || name === 'red' ? named[name] : undefined;
}

/** The ground of a badge that a page names by one of five words; any other name gives it none. */
export function badgeColour(name: string | undefined): string {
  return { ...named, transparent: 'transparent', white: '#FFFFFF' }[name ?? ''] ?? '';
}
