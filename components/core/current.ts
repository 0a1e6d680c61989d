/**
 * For taps on the records of a list. A page may hand over copies of them just before a tap, for instance because that tap
 * leaves a field, and then what is tapped still shows the old ones. So take this while you draw, and ask it at the tap
 * which record is meant by now: the one in the same place with the same text, or else the drawn one.
 */
export function current<Item>(
  list: () => readonly Item[] | null | undefined,
  text: keyof Item,
): (drawn: Item) => Item {
  const drawnList = list() ?? [];
  return (drawn) => {
    const items = list() ?? [];
    // In a shorter list, the place of one that is gone may be taken by another with the same text.
    if (items.includes(drawn) || items.length < drawnList.length) return drawn;
    const copy = items[drawnList.indexOf(drawn)];
    return copy && copy[text] === drawn[text] ? copy : drawn;
  };
}

/**
 * Tells the page of a record that the user deletes, and then takes it out of the list. The page may have done so itself by
 * then, with the next one in its place now: only a list with the same texts throughout is still the old one, or a copy.
 */
export function takeOut<Item extends object>(list: () => Item[], place: number, tell: () => void): void {
  const texts = (): string => list().flatMap(Object.values).join('');
  const [item, before] = [list()[place], texts()];
  tell();
  const left = texts() === before ? place : list().indexOf(item);
  if (left >= 0) list().splice(left, 1);
}
