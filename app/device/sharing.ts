/** The sheet in which the user picks the app that gets a text. */
export abstract class Sharing {
  /** Gives the chosen app where the phone tells it; fails when nothing was shared. */
  abstract share(text: string, subject: string): Promise<string | undefined>;
}
