import { DeviceError } from './device-error';

export interface NativeRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: string | null;
}

/** An answer as it came; `body` is parsed when the answer says that it is JSON, and text otherwise. */
export interface NativeAnswer {
  url: string;
  status: number;
  headers: Record<string, string>;
  body: unknown;
}

/** `code` is the HTTP status, or 599 when nothing was answered. */
export class NativeHttpError extends DeviceError {
  override readonly name = 'NativeHttpError';
  readonly answer: NativeAnswer | null;

  constructor(answer: NativeAnswer | null, cause?: unknown) {
    super(answer?.status ?? 599, `The request was answered with ${answer?.status ?? 'nothing'}`, cause);
    this.answer = answer;
  }
}

/** The phone's own HTTP channel, which no cross-origin rule binds. */
export abstract class NativeHttp {
  abstract isAvailable(): boolean;
  /** Any status outside 200 to 299 fails with a `NativeHttpError`. */
  abstract request(request: NativeRequest): Promise<NativeAnswer>;
}
