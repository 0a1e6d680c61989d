import {
  FetchBackend,
  type HttpBackend,
  HttpErrorResponse,
  type HttpEvent,
  HttpHeaders,
  type HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { defer, type Observable, switchMap } from 'rxjs';
import { DevicePlatform, type NativeAnswer, NativeHttp, NativeHttpError } from '../device';

/** Sends requests to web URLs through the phone's own channel where it has one, and all others as a web page does. */
@Injectable()
export class NativeBackend implements HttpBackend {
  private readonly platform = inject(DevicePlatform);
  private readonly native = inject(NativeHttp);
  private readonly web = inject(FetchBackend);

  handle(request: HttpRequest<unknown>): Observable<HttpEvent<unknown>> {
    return defer(() => this.platform.ready()).pipe(
      switchMap(() =>
        this.native.isAvailable() && isForNativeChannel(request)
          ? this.send(request)
          : this.web.handle(request),
      ),
    );
  }

  private async send(request: HttpRequest<unknown>): Promise<HttpResponse<unknown>> {
    const answer = await this.native
      .request({
        url: request.urlWithParams,
        method: request.method,
        headers: headersOf(request),
        body: request.serializeBody() as string | null,
      })
      .catch((error: unknown) => {
        throw failureOf(request, error);
      });
    const { url, status } = answer;
    const headers = new HttpHeaders(answer.headers);
    try {
      return new HttpResponse({ body: bodyOf(request, answer), headers, status, url });
    } catch (error) {
      throw new HttpErrorResponse({ error: { error, text: answer.body }, headers, status, url });
    }
  }
}

/** The native channel carries texts only. */
function isForNativeChannel(request: HttpRequest<unknown>): boolean {
  const body = request.serializeBody();
  return (
    /^https?:\/\//i.test(request.url) &&
    (request.responseType === 'json' || request.responseType === 'text') &&
    (body === null || typeof body === 'string')
  );
}

function headersOf(request: HttpRequest<unknown>): Record<string, string> {
  const headers: Record<string, string> = { Accept: 'application/json, text/plain, */*' };
  // Without a type, the native channel would leave the body out.
  const type = request.detectContentTypeHeader();
  if (type && !request.headers.has('Content-Type')) headers['Content-Type'] = type;
  for (const name of request.headers.keys()) headers[name] = request.headers.getAll(name)!.join(',');
  return headers;
}

/** The channel has already parsed what was declared as JSON, and gives a text where that failed. */
function bodyOf(request: HttpRequest<unknown>, { body }: NativeAnswer): unknown {
  if (request.responseType === 'text') return typeof body === 'string' ? body : JSON.stringify(body);
  if (body === '') return null;
  return typeof body === 'string' ? JSON.parse(body) : body;
}

function failureOf(request: HttpRequest<unknown>, failure: unknown): HttpErrorResponse {
  const answer = failure instanceof NativeHttpError ? failure.answer : null;
  if (!answer) return new HttpErrorResponse({ error: failure, status: 599, url: request.urlWithParams });
  let error = answer.body;
  try {
    error = bodyOf(request, answer);
  } catch {
    // A failure may well be told in plain text.
  }
  return new HttpErrorResponse({
    error,
    headers: new HttpHeaders(answer.headers),
    status: answer.status,
    url: answer.url,
  });
}
