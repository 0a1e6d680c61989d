import { inject, Injectable } from '@angular/core';
import { AuthService } from '../session/auth.service';

/**
 * Names a record that one screen gives another, and knows its type. Declare it beside that type:
 * `export const CARD_LIST = new HandOverKey<CardListModel>();`
 */
export class HandOverKey<T> {
  declare readonly record: T;
}

/**
 * Records on their way from one screen to another; a route can only carry texts.
 * They live in memory, so that a screen which can't do without one is guarded by `handedOver`.
 */
@Injectable({ providedIn: 'root' })
export class HandOverService {
  private readonly records = new Map<HandOverKey<unknown>, unknown>();

  constructor() {
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.records.clear());
  }

  give<T>(key: HandOverKey<T>, record: T): void {
    this.records.set(key, record);
  }

  /** Undefined when nothing was given since the app started. */
  get<T>(key: HandOverKey<T>): T | undefined {
    return this.records.get(key) as T | undefined;
  }
}
