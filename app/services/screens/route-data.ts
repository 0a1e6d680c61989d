import { inject } from '@angular/core';
import { NavigationEnd, NavigationError, Router } from '@angular/router';
import { filter, map, type Observable, startWith } from 'rxjs';

/**
 * What the data of the active route says under `key`, now and after each navigation, also one that failed; a route without
 * it says nothing.
 */
export function routeData<T>(key: string): Observable<T> {
  const router = inject(Router);
  return router.events.pipe(
    filter((event) => event instanceof NavigationEnd || event instanceof NavigationError),
    startWith(null),
    map(() => {
      let route = router.routerState.snapshot.root;
      while (route.firstChild) route = route.firstChild;
      return route.data[key] as T | undefined;
    }),
    filter((value) => value !== undefined),
  );
}
