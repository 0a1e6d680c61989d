/** What a tag hands on to another that it places: its values of all properties that both of them have. */
export function sharedProperties(from: object, tag: string): Record<string, unknown> {
  const names = Object.keys(customElements.get(tag)?.prototype ?? {}).filter((name) => name in from);
  return Object.fromEntries(names.map((name) => [name, from[name as keyof typeof from]]));
}
