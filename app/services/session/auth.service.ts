import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, Subject, takeUntil, tap } from 'rxjs';
import { operation } from '../../http/back-end';
import { SessionToken } from '../../http/session-token';
import type {
  DocumentTokenResponse,
  LoginRequest,
  LoginResponse,
  PermissionOperation,
  PermissionRequest,
  PermissionResponse,
} from './sign-in.records';

type Credentials = Pick<LoginRequest, 'user' | 'password'>;

/** Who is signed in and what the user may do. All of it is kept in memory only. */
@Injectable({ providedIn: 'root' })
export class AuthService {
  private readonly http = inject(HttpClient);
  private readonly sessionToken = inject(SessionToken);

  private readonly user = signal('');
  /** As typed; the document token is asked for with them. */
  private credentials: Partial<Credentials> = {};
  /** The back end's answers: the text "true" allows. */
  private readonly permissions = signal<Partial<Record<PermissionOperation, string>>>({});
  private readonly sessionStarts = new Subject<void>();
  private readonly sessionEnds = new Subject<void>();
  private signedInAt = -Infinity;

  get token(): string | null {
    return this.sessionToken.value;
  }

  /** In upper case. */
  get userCod(): string {
    return this.user();
  }

  /** The user code as the labels of analytics events carry it. */
  get userLabel(): string {
    return `(${this.userCod})`;
  }

  login(credentials: Credentials): Observable<LoginResponse> {
    // Who was led back before another screen had opened is still signed in.
    if (this.token !== null) this.clearToken();
    this.credentials = credentials;
    return this.http.post<LoginResponse>(operation('login/login'), { company: 'Q', ...credentials }).pipe(
      tap(({ sesion }) => {
        this.sessionToken.value = sesion ?? null;
        this.user.set(credentials.user.toUpperCase());
        this.signedInAt = Date.now();
        this.sessionStarts.next();
      }),
    );
  }

  /** Ends the session: nothing of it is left for the next user. */
  clearToken(): void {
    // First of all: what still waits to be sent needs the token.
    this.sessionEnds.next();
    this.sessionToken.value = null;
    this.credentials = {};
    this.permissions.set({});
  }

  /** Whether the latest sign-in was within the last minute. */
  hasJustSignedIn(): boolean {
    return Date.now() - this.signedInAt < 60_000;
  }

  onLogin(): Observable<void> {
    return this.sessionStarts.asObservable();
  }

  onLogout(): Observable<void> {
    return this.sessionEnds.asObservable();
  }

  getDocumentToken(): Observable<string> {
    const { user, password } = this.credentials;
    return this.http
      .post<DocumentTokenResponse>(operation('login/getDocumentToken'), {
        reqId: user,
        reqData: { authControllerId: 'UPLDAP', password },
      })
      .pipe(map(({ resData }) => resData.statusToken));
  }

  operationAllowed({ userCode, operation: code }: PermissionRequest): Observable<PermissionResponse> {
    return this.http
      .post<PermissionResponse>(operation('login/operationAllowed'), {
        userCode: userCode.toUpperCase(),
        operation: code,
      })
      .pipe(
        // A late answer must not become a permission of the next user.
        takeUntil(this.sessionEnds),
        tap(({ data }) => this.keep(code, data.permission)),
      );
  }

  /** The answer as received; true until it is known. */
  hasX8KAPDOWPermission(): string | true {
    return this.permissions().X8KAPDOW ?? true;
  }

  hasCLI00018Permission(): boolean {
    return this.permissions().CLI00018 === 'true';
  }

  hasX8KROBINPermission(): boolean {
    return this.permissions().X8KROBIN === 'true';
  }

  hasX8FCANOPermission(): boolean {
    return this.permissions().X8FCANO === 'true';
  }

  setCLI00018Permission(isAllowed: boolean): void {
    this.keep('CLI00018', String(isAllowed));
  }

  private keep(code: PermissionOperation, permission: string): void {
    this.permissions.update((known) => ({ ...known, [code]: permission }));
  }
}
