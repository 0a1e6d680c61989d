export abstract class StatusBar {
  /** `color` as "#rrggbb"; the texts in the bar become white. */
  abstract setColor(color: string): Promise<void>;
}
