/** What the user meets when a call fails. `sentAt` tells when it was sent, where the network may be at fault. */
export abstract class FailureReactions {
  abstract hideLoader(): void;
  abstract showOffline(sentAt: number): void;
  /** `code` picks the message; the empty one stands for any failure without a message of its own. */
  abstract showError(code: string, sentAt?: number): void;
  abstract returnToSignIn(): void;
}
