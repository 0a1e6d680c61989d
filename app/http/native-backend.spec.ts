import {
  HttpBackend,
  HttpClient,
  type HttpErrorResponse,
  provideHttpClient,
  FetchBackend,
} from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import {
  DevicePlatform,
  type NativeAnswer,
  NativeHttp,
  NativeHttpError,
  type NativeRequest,
} from '../device';
import { NativeBackend } from './native-backend';

const answer = (body: unknown, status = 200, type = 'application/json'): NativeAnswer => ({
  url: 'https://host/rest',
  status,
  headers: { 'Content-Type': type, 'X-Token': 'abc' },
  body,
});

function setUp(request: (request: NativeRequest) => Promise<NativeAnswer>, isAvailable = true) {
  const web = vi.fn(() => of());
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      { provide: HttpBackend, useClass: NativeBackend },
      { provide: FetchBackend, useValue: { handle: web } },
      { provide: DevicePlatform, useValue: { ready: async () => undefined } },
      { provide: NativeHttp, useValue: { isAvailable: () => isAvailable, request } },
    ],
  });
  return { http: TestBed.inject(HttpClient), web };
}

it('posts JSON through the native channel and gives the whole answer', async () => {
  const request = vi.fn(async () => answer({ status: 'ok' }));
  const { http, web } = setUp(request);
  const response = await firstValueFrom(http.post('https://host/rest', { id: 1 }, { observe: 'response' }));
  expect(response.body).toEqual({ status: 'ok' });
  expect(response.headers.get('x-token')).toBe('abc');
  expect(request).toHaveBeenCalledWith({
    url: 'https://host/rest',
    method: 'POST',
    headers: expect.objectContaining({ 'Content-Type': 'application/json' }),
    body: '{"id":1}',
  });
  expect(web).not.toHaveBeenCalled();
});

it.each([
  ['the app’s own files', 'assets/i18n/es.json', true],
  ['everything where there is no native channel', 'https://host/rest', false],
])('leaves %s to the web view', async (_, url, isAvailable) => {
  const request = vi.fn();
  const { http, web } = setUp(request, isAvailable);
  await firstValueFrom(http.get(url), { defaultValue: null });
  expect(web).toHaveBeenCalledOnce();
  expect(request).not.toHaveBeenCalled();
});

it.each([
  ['text that was declared as JSON', answer({ a: 1 }), 'text', '{"a":1}'],
  ['JSON that was declared as text', answer('{"a":1}', 200, 'text/plain'), 'json', { a: 1 }],
  ['an empty answer', answer(''), 'json', null],
] as const)('reads %s as the caller asked', async (_, given, responseType, expected) => {
  const { http } = setUp(async () => given);
  expect(
    await firstValueFrom(http.get('https://host/rest', { responseType: responseType as 'json' })),
  ).toEqual(expected);
});

it.each([
  ['a refused request', new NativeHttpError(answer({ message: 'no' }, 403)), 403, { message: 'no' }],
  [
    'a failure told in plain text',
    new NativeHttpError(answer('Bad gateway', 502, 'text/html')),
    502,
    'Bad gateway',
  ],
  ['no answer at all', new NativeHttpError(null), 599, expect.any(NativeHttpError)],
])('fails with the status of %s', async (_, failure, status, error) => {
  const { http } = setUp(() => Promise.reject(failure));
  const failed = (await firstValueFrom(http.get('https://host/rest')).catch((e) => e)) as HttpErrorResponse;
  expect(failed).toMatchObject({ name: 'HttpErrorResponse', status });
  expect(failed.error).toEqual(error);
});

it('fails when the answer is not the JSON that it was declared as', async () => {
  const { http } = setUp(async () => answer('{"tasks": [{'));
  await expect(firstValueFrom(http.get('https://host/rest'))).rejects.toMatchObject({ status: 200 });
});

it('gives nothing to a caller who left', async () => {
  let finish!: (answer: NativeAnswer) => void;
  const { http } = setUp(() => new Promise((resolve) => (finish = resolve)));
  const received = vi.fn();
  const subscription = http.get('https://host/rest').subscribe(received);
  await new Promise((resolve) => setTimeout(resolve));
  subscription.unsubscribe();
  finish(answer({}));
  await new Promise((resolve) => setTimeout(resolve));
  expect(received).not.toHaveBeenCalled();
});
