import {
  HTTP_INTERCEPTORS,
  HttpClient,
  provideHttpClient,
  withInterceptorsFromDi,
} from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ErrorInterceptor } from './error.interceptor';
import { FailureReactions } from './failure-reactions';
import { SessionToken } from './session-token';

let reactions: string[];
let lines: unknown[];

class NotedReactions extends FailureReactions {
  hideLoader = () => void reactions.push('hide loader');
  showOffline = () => void reactions.push('offline');
  showError = (code: string) => void reactions.push(`error "${code}"`);
  returnToSignIn = () => void reactions.push('sign in');
}

/** Posts a call, lets it fail and gives what its caller meets. */
function fail(url: string, status: number): { status: number } | undefined {
  let failure: { status: number } | undefined;
  TestBed.inject(HttpClient)
    .post(url, { password: 'Secreto1' }, { headers: { Authorization: 'Bearer t0k3n' } })
    .subscribe({ error: (error) => (failure = error) });
  const call = TestBed.inject(HttpTestingController).expectOne(url);
  if (status === 0) call.error(new ProgressEvent('error'));
  else call.flush({ token: 't0k3n' }, { status, statusText: 'Failed' });
  return failure;
}

beforeEach(() => {
  reactions = [];
  lines = [];
  vi.spyOn(console, 'log').mockImplementation((...args) => void lines.push(...args));
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(withInterceptorsFromDi()),
      provideHttpClientTesting(),
      { provide: HTTP_INTERCEPTORS, useClass: ErrorInterceptor, multi: true },
      { provide: FailureReactions, useClass: NotedReactions },
    ],
  });
});

afterEach(() => vi.restoreAllMocks());

it.each([
  [0, ['offline']],
  [1, ['error "1"']],
  [12, ['error "12"']],
  [13, ['error ""']],
  [401, []],
  [403, ['sign in']],
  [404, ['error ""']],
  [409, ['sign in']],
  [500, ['error "500"']],
  [502, ['error ""']],
  [599, ['error ""']],
  [801, ['error "801"']],
])(
  'a call that fails with %i hides the loader, then %j, and still fails for its caller',
  (status, expected) => {
    expect(fail('/tasks', status)).toMatchObject({ status });
    expect(reactions).toEqual(['hide loader', ...expected]);
  },
);

it.each(['/wsgateway/authEai?redirUrl=x', '/checkAppVersion', '/rest/checkNotificationsStatusHandler'])(
  'a failure of %s only hides the loader',
  (url) => {
    fail(url, 403);
    expect(reactions).toEqual(['hide loader']);
  },
);

it('a late refusal of an earlier session leaves the next one alone', () => {
  const session = TestBed.inject(SessionToken);
  session.value = 'first';
  TestBed.inject(HttpClient)
    .get('/tasks')
    .subscribe({ error: () => undefined });
  session.value = 'second';
  TestBed.inject(HttpTestingController)
    .expectOne('/tasks')
    .flush(null, { status: 403, statusText: 'Failed' });
  expect(reactions).toEqual(['hide loader']);
});

it('a failure before there is a loader reaches its caller as it was', () => {
  TestBed.inject(FailureReactions).hideLoader = () => {
    throw new Error('There is not a main loader component registered.');
  };
  expect(fail('assets/i18n/es.json', 500)).toMatchObject({ status: 500 });
  expect(reactions).toEqual(['error "500"']);
});

it('no password, token or signed address reaches the console', () => {
  for (const status of [0, 401, 500]) fail('/login?signature=s1gn3d', status);
  expect(lines).toContain('request');
  expect(JSON.stringify(lines)).not.toMatch(/Secreto1|t0k3n|s1gn3d/);
});
