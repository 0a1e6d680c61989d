import { Injectable } from '@angular/core';
import { SharingHere } from './provide-device';

/** The sheet in which the user picks the app that gets a text. */
@Injectable({ providedIn: 'root', useFactory: () => new SharingHere() })
export abstract class Sharing {
  /** Gives the chosen app where the phone tells it; fails when nothing was shared. */
  abstract share(text: string, subject: string): Promise<string | undefined>;
}
