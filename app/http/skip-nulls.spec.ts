import { HttpClient, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { skipNulls } from './skip-nulls';

it.each([
  [
    { tasks: [null, { notes: [null, 'Llamar', null], client: null }] },
    { tasks: [{ notes: ['Llamar'], client: null }] },
  ],
  [[null], []],
  [null, null],
  ['null', 'null'],
])('%j reaches the app as %j', (sent, received) => {
  TestBed.configureTestingModule({
    providers: [provideHttpClient(withInterceptors([skipNulls])), provideHttpClientTesting()],
  });
  let answer: unknown;
  TestBed.inject(HttpClient)
    .get('tasks')
    .subscribe((body) => (answer = body));
  TestBed.inject(HttpTestingController).expectOne('tasks').flush(sent);
  expect(answer).toEqual(received);
});
