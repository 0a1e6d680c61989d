import { Injectable } from '@angular/core';
import { debounceTime, defer, fromEvent, map, merge, of } from 'rxjs';
import type { Observable } from 'rxjs';

/** The window's inner width, in pixels. */
@Injectable({ providedIn: 'root' })
export class WindowSizeService {
  /** The width now, then after each change. */
  readonly element$ = merge(
    defer(() => of(this.dispatchWindowWidth())),
    this.widthAfter('resize'),
  );
  readonly load$ = this.widthAfter('load');
  readonly orientation$ = this.widthAfter('orientationchange');

  dispatchWindowWidth(): number {
    return window.innerWidth;
  }

  private widthAfter(event: string): Observable<number> {
    return fromEvent(window, event).pipe(
      debounceTime(0),
      map(() => this.dispatchWindowWidth()),
    );
  }
}
