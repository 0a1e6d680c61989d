import type { Observable } from 'rxjs';

/** A notification as it was sent. */
export interface PushPayload {
  title: string;
  message: string;
  additionalData?: {
    taskid?: string;
    codTypeTask?: string;
    titleBackground?: string;
    messageBackground?: string;
  };
}

/** A kind of notifications that the user can silence by itself. */
export interface PushChannel {
  id: string;
  description: string;
  /** From 1, in the list only, to 5, which shows over everything. */
  importance: 1 | 2 | 3 | 4 | 5;
}

/** The notifications that senders push to this phone. */
export abstract class Push {
  /** The identifier that senders know this phone by: once for each `start` that succeeds. */
  abstract readonly registration: Observable<string>;
  /** Arrived while the app is open, or tapped in the phone's list. */
  abstract readonly notification: Observable<PushPayload>;
  /** A `start` that got no identifier. */
  abstract readonly error: Observable<unknown>;
  /** Asks the user for the permission where needed and registers the phone; `registration` or `error` follows. */
  abstract start(): Promise<void>;
  /** The phone gets no more notifications until the next `start`. */
  abstract stop(): Promise<void>;
  abstract hasPermission(): Promise<boolean>;
  /** Only Android has channels. */
  abstract createChannel(channel: PushChannel): Promise<void>;
}
