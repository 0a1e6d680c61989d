import { Injectable } from '@angular/core';

/** Holds the latest data of the user. */
@Injectable({ providedIn: 'root' })
export class UserDataService {
  private userData: object = {};

  loadUserData({ data }: { data: object }): void {
    this.userData = data;
  }

  getUserData(): object {
    return this.userData;
  }
}
