/** A record of which the back end may leave out any field. */
export type Sparse<Fields> = { [Field in keyof Fields]: Fields[Field] | null };

/** The same record once everything has been filled in. */
export type Whole<Fields> = { [Field in keyof Fields]: NonNullable<Fields[Field]> };

/** Those of the texts that are given. */
export function joined(separator: string, ...texts: (string | null | undefined)[]): string {
  return texts.filter(Boolean).join(separator);
}
