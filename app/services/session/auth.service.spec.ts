import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { operation } from '../../http/back-end';
import { AgentCodeService } from './agent-code.service';
import { AuthService } from './auth.service';
import { MediatorDataService } from './mediator-data.service';
import type { PermissionOperation } from './sign-in.records';

const profile = {
  data: { perfil: { tipo: 'AG' }, ambitos: [{ codigoMediador: '01234' }], wpropi: 'Marta Ruiz', wsocia: '' },
};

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

  it.each(['before', 'after'])('takes no right and no agent along that were answered %s its end', (when) => {
    const agentCodeService = TestBed.inject(AgentCodeService);
    const mediatorDataService = TestBed.inject(MediatorDataService);
    const state = () => [
      agentCodeService.getCurrentAgentCod(),
      agentCodeService.getUserType(),
      agentCodeService.getScopes(),
      mediatorDataService.getAccessFinancialPosition(),
    ];
    const none = state();

    signIn();
    agentCodeService.getAgentCode().subscribe();
    mediatorDataService
      .checkUserFuncionality({ funcionality: 'POSFIN' })
      .subscribe(({ userFuncionality }) => mediatorDataService.setAccessFinancialPosition(userFuncionality));
    const calls = [
      [backEnd.expectOne(operation('login/getAgentProfile')), profile],
      [backEnd.expectOne(operation('login/checkUserFuncionality')), { userFuncionality: true }],
    ] as const;
    const answerAll = () => calls.forEach(([call, body]) => call.cancelled || call.flush(body));

    if (when === 'before') {
      answerAll();
      expect(state()).toEqual(['01234', 'AG', profile.data.ambitos, true]);
    }
    service.clearToken();
    if (when === 'after') answerAll();
    expect(state()).toEqual(none);
  });
});
