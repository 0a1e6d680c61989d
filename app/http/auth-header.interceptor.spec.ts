import {
  HTTP_INTERCEPTORS,
  HttpClient,
  provideHttpClient,
  withInterceptorsFromDi,
} from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { environment } from '../framework/environment';
import { AuthHeaderInterceptor } from './auth-header.interceptor';
import { SessionToken } from './session-token';

beforeEach(() => {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(withInterceptorsFromDi()),
      provideHttpClientTesting(),
      { provide: HTTP_INTERCEPTORS, useClass: AuthHeaderInterceptor, multi: true },
    ],
  });
});

function authorizationOf(url: string, token: string | null): string | null {
  TestBed.inject(SessionToken).value = token;
  TestBed.inject(HttpClient)
    .get(url, { params: { showLoader: true, page: 2 } })
    .subscribe();
  const { request } = TestBed.inject(HttpTestingController).expectOne((call) => call.url === url);
  expect(request.params.toString()).toBe('page=2');
  return request.headers.get('Authorization');
}

it.each([
  ['portalapc/task', true],
  [`${environment.host}portalapc/task`, true],
  [`${environment.notificationsHost}rest/manage`, true],
  [`${environment.host}/wsgateway/authEai?redirUrl=x`, false],
  ['https://maps.example/geocode', false],
  ['//maps.example/geocode', false],
  [`https://maps.example/?from=${environment.host}`, false],
  [environment.host.replace(/:\d+\/$/, '.maps.example/'), false],
])('the token goes to %s: %s', (url, isSigned) => {
  expect(authorizationOf(url, 'abc')).toBe(isSigned ? 'Bearer abc' : null);
});

it.each([null, 'null'])('without a session no token is sent: %o', (token) => {
  expect(authorizationOf('portalapc/task', token)).toBeNull();
});

it('a desktop browser refuses the sign-on script without asking for it', () => {
  let failure: unknown;
  TestBed.inject(HttpClient)
    .get('assets/injectableCode.js', { responseType: 'text' })
    .subscribe({ error: (error) => (failure = error) });
  TestBed.inject(HttpTestingController).expectNone(() => true);
  expect(failure).toBe('');
});
