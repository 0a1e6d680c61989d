/** The picture that covers the app until it is ready. */
export abstract class SplashScreen {
  abstract hide(): Promise<void>;
}
