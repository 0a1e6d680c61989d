import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { operation } from '../http/back-end';
import { AuthService } from './auth.service';
import type { PermissionOperation } from './sign-in.records';

describe('AuthService', () => {
  let service: AuthService;
  let backEnd: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    service = TestBed.inject(AuthService);
    backEnd = TestBed.inject(HttpTestingController);
  });

  function signIn(): void {
    service.login({ user: 'agt0001', password: 'Agente2026' }).subscribe();
    backEnd.expectOne(operation('login/login')).flush({ sesion: 'token-1' });
  }

  function answer(code: PermissionOperation, permission: string): void {
    service.operationAllowed({ userCode: 'agt0001', operation: code }).subscribe();
    const call = backEnd.expectOne(operation('login/operationAllowed'));
    expect(call.request.body).toEqual({ userCode: 'AGT0001', operation: code });
    call.flush({ data: { permission } });
  }

  it('keeps the token and the user code in upper case', () => {
    signIn();
    expect([service.token, service.userCod, service.userLabel]).toEqual(['token-1', 'AGT0001', '(AGT0001)']);
  });

  it('keeps each permission by itself', () => {
    answer('X8FCANO', 'true');
    expect(service.hasX8FCANOPermission()).toBe(true);
    expect(service.hasCLI00018Permission()).toBe(false);
    expect(service.hasX8KROBINPermission()).toBe(false);

    service.setCLI00018Permission(true);
    answer('X8KAPDOW', 'false');
    expect(service.hasCLI00018Permission()).toBe(true);
    answer('CLI00018', 'false');
    expect(service.hasCLI00018Permission()).toBe(false);
  });

  it('leaves nothing of a session to the next user', () => {
    const ended = vi.fn();
    signIn();
    answer('X8FCANO', 'true');
    service.onLogout().subscribe(ended);
    service.operationAllowed({ userCode: 'agt0001', operation: 'X8KROBIN' }).subscribe();
    service.clearToken();

    expect(ended).toHaveBeenCalledOnce();
    expect(service.token).toBeNull();
    expect(backEnd.expectOne(operation('login/operationAllowed')).cancelled).toBe(true);
    expect(service.hasX8FCANOPermission()).toBe(false);
    service.getDocumentToken().subscribe();
    const { body } = backEnd.expectOne(operation('login/getDocumentToken')).request;
    expect(JSON.stringify(body)).not.toContain('Agente2026');
  });
});
