/** One call that the app posted, as it arrived. */
export interface PostedCall {
  /** The path without its first slash, such as "com_.../rest/portalapc/login/login". */
  operation: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
}

/** What an operation answers in place of its own answer. */
export interface ChosenAnswer {
  /** 200 when a body is given; left out with the body, the operation answers by itself. */
  status?: number;
  body?: unknown;
  /** Milliseconds to wait before anything is answered. */
  delay?: number;
  /** Close the connection without an answer. */
  drop?: boolean;
  /** How many calls it holds for: one when left out. */
  times?: number;
}

/** Whether a path is that of an operation, which may be named by the end of its path alone, such as "login/login". */
export function isOperation(path: string, name: string): boolean {
  return `/${path}`.endsWith(`/${name}`);
}

/** Watches and steers a running back end from a test or a demonstration on the same machine. */
export class BackendControl {
  private readonly url: string;

  constructor(url: string) {
    this.url = url;
  }

  /** The calls posted since the last reset, oldest first; those of one operation when it is named. */
  async posted(operation?: string): Promise<PostedCall[]> {
    const calls = (await this.send('posted')) as PostedCall[];
    return operation ? calls.filter((call) => isOperation(call.operation, operation)) : calls;
  }

  /** Chooses what the next calls of an operation are answered. Answers chosen earlier come first. */
  async answer(operation: string, answer: ChosenAnswer): Promise<void> {
    await this.send('answer', { operation, ...answer });
  }

  /** Back to the sample data: changes, posted calls and chosen answers are forgotten. */
  async reset(): Promise<void> {
    await this.send('reset');
  }

  private async send(action: string, body: object = {}): Promise<unknown> {
    const response = await fetch(new URL(`/_control/${action}`, this.url), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    const answer = (await response.json()) as unknown;
    if (!response.ok) throw new Error(`The back end refused "${action}": ${JSON.stringify(answer)}`);
    return answer;
  }
}
