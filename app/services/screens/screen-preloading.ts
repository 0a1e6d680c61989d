import { inject, Injectable } from '@angular/core';
import type { PreloadingStrategy, Route } from '@angular/router';
import { catchError, concatMap, EMPTY, from, type Observable, Subject } from 'rxjs';
import { whenIdle } from '../../framework/when-idle';
import { FirstScreen } from '../../framework/first-screen';
import { AuthService } from '../session/auth.service';

/** The screens between sign-in and the day's tasks, each of which names the next. */
const wayToTheTasks = ['agent-code', 'landing', 'main', 'home', 'tasks'];

/** Loads the way to the day's tasks while the user signs in, and all other screens after that. */
@Injectable({ providedIn: 'root' })
export class ScreenPreloading implements PreloadingStrategy {
  private readonly firstScreen = inject(FirstScreen);
  private readonly authService = inject(AuthService);
  private readonly others = new Subject<() => Observable<unknown>>();

  constructor() {
    // One at a time: the calls of the screen in use come first.
    this.others.pipe(concatMap(quietly)).subscribe();
  }

  preload({ path }: Route, load: () => Observable<unknown>): Observable<unknown> {
    if (path && wayToTheTasks.includes(path))
      return from(this.firstScreen.drawn.then(whenIdle)).pipe(concatMap(() => quietly(load)));
    if (this.authService.token) this.others.next(load);
    return EMPTY;
  }
}

/** A screen that can't be loaded now is asked for again when it is opened. */
function quietly(load: () => Observable<unknown>): Observable<unknown> {
  return load().pipe(catchError(() => EMPTY));
}
