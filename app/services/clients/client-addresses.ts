import type { Params } from '@angular/router';

/*
 * The addresses of the screens about a client, with their reader. An address can't hold an empty part: "null" stands for
 * the identifier that a client doesn't have, and what is read is empty then.
 */

type Identifier = number | string | null;

export function clientProfileRoute(client: { customerId: Identifier; potentialId: Identifier }): string[] {
  const written = (id: Identifier) => String(id || 'null');
  return ['/main/client-profile', written(client.customerId), written(client.potentialId)];
}

/** One more part opens a note: its identifier, or "new". */
export function clientNotesRoute(client: Parameters<typeof clientProfileRoute>[0]): string[] {
  return [...clientProfileRoute(client), 'notes'];
}

export function readClientRoute(params: Params): { customerId: string; potentialId: string } {
  const given = (id: string | undefined) => (id && id !== 'null' ? id : '');
  return { customerId: given(params['customerId']), potentialId: given(params['potentialId']) };
}
