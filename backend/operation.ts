import type { State } from './state.ts';

export interface Call {
  state: State;
  /** The address under which the caller reached this server, without a trailing slash. */
  host: string;
}

export interface Operation {
  readonly needsSession: boolean;
  readonly example: object;
  answer(request: never, call: Call): unknown;
}

type Answering<Request, Answer> = (request: Request, call: Call) => Answer;

/**
 * An operation of the back end. The example is a valid request: whatever it holds, every request must carry,
 * so fields that may be left out are left out of it.
 */
export function operation<Request extends object, Answer>(
  example: Request,
  answer: Answering<Request, Answer>,
): Operation {
  return { needsSession: true, example, answer };
}

/** An operation that also answers callers who haven't signed in. */
export function publicOperation<Request extends object, Answer>(
  example: Request,
  answer: Answering<Request, Answer>,
): Operation {
  return { needsSession: false, example, answer };
}

/** The back end says no: the status is either an ordinary one or the business's own code. */
export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** What keeps a request from being like the example, or nothing. */
export function faultOf(example: unknown, value: unknown, name = 'The request'): string | undefined {
  if (value === undefined) return `${name} is missing.`;
  if (Array.isArray(example)) {
    if (!Array.isArray(value)) return `${name} must be a list.`;
    if (example.length === 0) return undefined;
    return firstFault(value.map((item, index) => faultOf(example[0], item, `${name}[${index}]`)));
  }
  if (typeof example === 'object' && example !== null) {
    if (typeof value !== 'object' || value === null || Array.isArray(value))
      return `${name} must be an object.`;
    const fields = value as Record<string, unknown>;
    return firstFault(Object.entries(example).map(([field, part]) => faultOf(part, fields[field], field)));
  }
  if (typeof value === 'object' && value !== null) return `${name} must be a single value.`;
  if (typeof example === 'number' && value !== null && typeof value !== 'number') {
    return `${name} must be a number.`;
  }
  return undefined;
}

function firstFault(faults: (string | undefined)[]): string | undefined {
  return faults.find((fault) => fault !== undefined);
}
