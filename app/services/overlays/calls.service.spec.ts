import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import { FailureReactions } from '../../http/failure-reactions';
import { CallsService } from './calls.service';
import { LoadingService } from './loading.service';

// A failed call has released the loader and, unless it was a 401, told the user.
it.each([
  ['answered', of('yes'), 'yes', 1, 0],
  ['that failed', throwError(() => new HttpErrorResponse({ status: 500 })), undefined, 0, 0],
  ['not allowed', throwError(() => new HttpErrorResponse({ status: 401 })), undefined, 0, 1],
  ['whose answer cannot be read', throwError(() => new TypeError()), undefined, 1, 1],
])('a call %s releases the loader once, and is told once', async (_, call, answer, hides, errors) => {
  const loader = { show: vi.fn(), hide: vi.fn() };
  const showError = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: LoadingService, useValue: loader },
      { provide: FailureReactions, useValue: { showError } },
    ],
  });
  expect(await TestBed.inject(CallsService).waitFor(call)).toBe(answer);
  expect([loader.show, loader.hide, showError].map(({ mock }) => mock.calls.length)).toEqual([
    1,
    hides,
    errors,
  ]);
});
