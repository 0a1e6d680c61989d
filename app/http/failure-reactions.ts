/** What the user meets when a call fails. */
export abstract class FailureReactions {
  abstract hideLoader(): void;
  abstract showOffline(): void;
  /** `code` picks the message; the empty one stands for any failure without a message of its own. */
  abstract showError(code: string): void;
  abstract returnToSignIn(): void;
}
