import { type HttpInterceptorFn, HttpResponse } from '@angular/common/http';
import { tap } from 'rxjs';

/** Leaves out what is null in a list of an answer: it costs its own line, not the screen. */
export const skipNulls: HttpInterceptorFn = (request, next) =>
  next(request).pipe(
    tap((event) => {
      if (event instanceof HttpResponse) clean(event.body);
    }),
  );

function clean(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value))
    for (let place = value.length - 1; place >= 0; place--) if (value[place] === null) value.splice(place, 1);
  Object.values(value).forEach(clean);
}
