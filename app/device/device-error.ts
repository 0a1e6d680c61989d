/** What went wrong, where no number is agreed for it. */
export type DeviceFailure =
  'CANCELLED' | 'CERTIFICATE_INVALID' | 'CONNECTION_FAILED' | 'NO_SCREEN_LOCK' | 'UNAVAILABLE' | 'FAILED';

/** The failure of any device facility; `code` tells callers what to do about it. */
export class DeviceError extends Error {
  override readonly name: string = 'DeviceError';
  readonly code: number | DeviceFailure;

  constructor(code: number | DeviceFailure, message: string, cause?: unknown) {
    super(message, { cause });
    this.code = code;
  }
}
