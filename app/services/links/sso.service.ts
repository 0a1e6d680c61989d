import { HttpClient, type HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import {
  catchError,
  exhaustMap,
  filter,
  finalize,
  from,
  ignoreElements,
  interval,
  map,
  merge,
  type Observable,
  of,
  race,
  Subject,
  Subscription,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import { AndroidPermissions, DevicePlatform, Files, InAppBrowser, OtherApps } from '../../device';
import { environment } from '../../framework/environment';
import { forCompany, operation } from '../../http/back-end';
import { AuthService } from '../session/auth.service';
import { DialogService } from '../overlays/dialog.service';
import { downloadName } from './download-name';
import type { SignedLinkRequest, SignedLinkResponse } from './links.records';
import { LoadingService } from '../overlays/loading.service';

/** The gateway forgets a sign-on after three hours. */
const REFRESH_AFTER_MS = 10_500_000;

/** A link to a document names it after one of these. */
const DOCUMENT_IN_LINK = /\b(?:contentId=|documentId=|viewDocument.refDocument=)(.{0,27})/;

/** Signs the user on to the insurer's web tools, and opens those tools and their documents. */
@Injectable({ providedIn: 'root' })
export class SsoService {
  private readonly http = inject(HttpClient);
  private readonly authService = inject(AuthService);
  private readonly loadingService = inject(LoadingService);
  private readonly dialogService = inject(DialogService);
  private readonly platform = inject(DevicePlatform);
  private readonly browser = inject(InAppBrowser);
  private readonly otherApps = inject(OtherApps);
  private readonly permissions = inject(AndroidPermissions);
  private readonly files = inject(Files);

  private readonly results = new Subject<boolean>();
  /** Keeps the user signed on for the length of a session. */
  private refreshes = Subscription.EMPTY;
  /** The latest sign-on; ending it closes its window. */
  private signOn = Subscription.EMPTY;

  /** Signs on now, and again some time after each success until `stop` yields. */
  setUp(token: string, stop: Observable<unknown>): void {
    this.refreshes.unsubscribe();
    this.refreshes = this.results
      .pipe(
        filter((isDone) => isDone),
        switchMap(() => timer(REFRESH_AFTER_MS)),
        takeUntil(stop),
        finalize(() => this.signOn.unsubscribe()),
      )
      .subscribe(() => this.refreshSSO(token));
    this.getSsoToken(token);
  }

  refreshSSO(token: string): void {
    this.getSsoToken(token);
  }

  /** One silent sign-on: a script shows the token to the gateway in a hidden window of the host. */
  getSsoToken(token: string): void {
    this.signOn.unsubscribe();
    logStep('silent sso starts -> before getting injectable code');
    this.signOn = this.http
      .get('assets/injectableCode.js', { responseType: 'text' })
      .pipe(
        tap(() => logStep('after getting injectable code')),
        switchMap((script) => this.runInHiddenWindow(fillIn(script, token))),
      )
      .subscribe({
        next: (isDone) => this.results.next(isDone),
        error: () => logStep('silent sso could not start'),
      });
  }

  /** Whether a silent sign-on succeeded, each time one ends. */
  hasSsoToken(): Observable<boolean> {
    return this.results.asObservable();
  }

  /** Opens a link once the sign-on under way has ended, but keeps the user waiting for half a second at most. */
  openWithToken(url: string, isDirect = false, fileName?: string): void {
    // A second tap would open the link twice, or what lay behind a menu that the first one closed.
    this.loadingService.show();
    race(this.results, timer(500))
      .pipe(
        take(1),
        finalize(() => this.loadingService.hide()),
      )
      .subscribe(() => this.open(url, isDirect, fileName));
  }

  /** Opens a document. Where it will be downloaded, the user is told so first. */
  async openDocument(url: string, name = ''): Promise<void> {
    if (!this.platform.is('ios')) await this.dialogService.downloadFile();
    this.openWithToken(url, false, name.replace(/\s/g, '_'));
  }

  /** Opens a link in the system browser, signed by the back end unless `isDirect`; Android downloads documents. */
  open(url: string, isDirect = false, fileName?: string): void {
    console.log('entra');
    const documentId = DOCUMENT_IN_LINK.exec(url)?.[1];
    if (documentId !== undefined && !this.platform.is('ios')) {
      console.log(' ENTRA EN LA DESCARGA ');
      void this.getPermission(url, fileName || documentId);
    } else if (isDirect) {
      this.loadingService.hide();
      void this.openUrl(url);
    } else {
      this.loadingService.show();
      this.buildUrlWithToken({ url, token: this.authService.token ?? '' })
        .pipe(
          map(({ urlWithToken }) => urlWithToken),
          finalize(() => this.loadingService.hide()),
        )
        .subscribe({
          next: (signed) => void this.openUrl(signed),
          error: ({ status }: HttpErrorResponse) => {
            void this.dialogService.openUrlError();
            console.error('Build Url With Token Error: ', status);
          },
        });
    }
  }

  async openUrl(url: string): Promise<void> {
    if (isWebAddress(url)) await this.otherApps.launch(url).catch(() => this.dialogService.openUrlError());
    else void this.dialogService.openUrlError();
  }

  buildUrlWithToken(request: SignedLinkRequest): Observable<SignedLinkResponse> {
    return this.http.post<SignedLinkResponse>(operation('login/buildUrlWithToken'), request, forCompany);
  }

  /** Downloads a document if the user lets the app write files. */
  async getPermission(url: string, name: string): Promise<void> {
    const isHeld = await this.permissions.check('storage');
    console.log(' STATUS PERMISO ', isHeld);
    if (isHeld || (await this.permissions.request('storage'))) await this.downloadFile(url, name);
    else this.loadingService.hide();
  }

  /** Saves a document in the Download folder and shows it. */
  async downloadFile(url: string, name: string): Promise<void> {
    const safeName = downloadName(name);
    let file: string;
    try {
      if (!isWebAddress(url)) throw new Error('Only web addresses are downloaded');
      file = await this.files.download(url, safeName);
      console.log('Resolve : ', file);
    } catch (error) {
      console.error('Err----', error);
      return;
    } finally {
      this.loadingService.hide();
    }
    await this.files.open(file, typeOf(safeName)).then(
      () => console.log('File is opened'),
      (error) => console.error('Error opening file', error),
    );
  }

  private runInHiddenWindow(script: string): Observable<boolean> {
    logStep('before first load');
    const page = this.browser.open(environment.host);
    const stillLoading = interval(5000).subscribe(() => console.log('still loading'));
    page.loadError.subscribe(({ message }) => console.error('loaderror', message));
    return page.loadStop.pipe(
      tap(() => console.log('loadstop event')),
      // Only the first load runs the script, which then loads the page again.
      exhaustMap(() => {
        logStep('before executing sso code');
        return merge(from(page.executeScript(script)).pipe(ignoreElements()), page.loadStart);
      }),
      tap(() => {
        stillLoading.unsubscribe();
        logStep('silent sso ends -> ');
      }),
      map(() => true),
      catchError((error) => {
        console.error('error on rejected', error);
        return of(false);
      }),
      finalize(() => {
        stillLoading.unsubscribe();
        page.close();
      }),
    );
  }
}

function isWebAddress(url: string): boolean {
  return /^https?:\/\//i.test(url);
}

/** Steps and times only: a console line must never hold the token. */
function logStep(step: string): void {
  console.log(step, new Date().toLocaleTimeString());
}

/** Puts host and token into the texts of the script, where nothing in them can end the text. */
function fillIn(script: string, token: string): string {
  const insideText = (value: string) => JSON.stringify(value).slice(1, -1).replaceAll("'", '\\u0027');
  return script
    .replaceAll('%SERVER%', () => insideText(environment.host))
    .replaceAll('%AUTH_TOKEN%', () => insideText(token));
}

function typeOf(name: string): string {
  if (/.(jpg|jpeg|png)$/.test(name)) return 'image/jpeg';
  if (/.gif$/.test(name)) return 'image/gif';
  if (/.doc$/.test(name)) return 'application/msword';
  return 'application/pdf';
}
