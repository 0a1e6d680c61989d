/**
 * The key (on newer phones a swipe from the edge) that leads back on every Android phone. The app hears it as the
 * document's event "backbutton", which Ionic offers to whatever is open, by priority.
 */
export abstract class BackKey {
  /** Puts the app into the background, as the key does where nothing is left to go back to. */
  abstract leaveApp(): Promise<void>;
}
