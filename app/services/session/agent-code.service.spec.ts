import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { operation } from '../../http/back-end';
import { AgentCodeService } from './agent-code.service';

describe('AgentCodeService', () => {
  let service: AgentCodeService;
  const failed = vi.fn();

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    service = TestBed.inject(AgentCodeService);
    failed.mockClear();
  });

  function readProfile(codes: (string | null)[] | undefined, esAPC = false, tipo = 'AG'): void {
    service.getAgentCode().subscribe({ error: failed });
    const ambitos = codes?.map((codigoMediador) => ({ codigoCompanyia: 'Q', codigoMediador, esAPC }));
    TestBed.inject(HttpTestingController)
      .expectOne(operation('login/getAgentProfile'))
      .flush({ data: { perfil: { tipo }, ambitos, wpropi: '', wsocia: 'Marta Ruiz' } });
  }

  it.each([
    ['123', '00123'],
    ['01234', '01234'],
    ['123456', '123456'],
    ['', ''],
    [null, ''],
  ])('makes the first scope the current agent: %s becomes "%s"', (code, agentCode) => {
    readProfile([code, '99999']);
    expect(service.getCurrentAgentCod()).toBe(agentCode);
    expect(service.getCurrentAgentName()).toBe('Marta Ruiz');
  });

  it('finds the current scope whichever of the two codes lacks its zeros, and sends it as received', () => {
    readProfile(['05678', '123']);
    service.setAgentCode('00123');
    expect(service.getSelectedScope()?.mediatorCode).toBe('123');
    service.setAgentCode('5678');
    expect(service.getSelectedScope()?.mediatorCode).toBe('05678');
    service.setAgentCode('99999');
    expect(service.getSelectedScope()).toBeUndefined();
  });

  it.each([
    ['AG', '05678', ['01234', '05678'], 'Q05678'],
    ['CO', '01234', ['01234', '05678'], 'Q01234'],
    ['AG', '99999', ['01234', '05678'], ''],
    ['EM', '01234', [], ''],
  ])('as %s for %s, asks about clients for the scopes %j and as "%s"', (type, code, scopes, reference) => {
    readProfile(['01234', '05678'], false, type);
    service.setAgentCode(code);
    expect(service.getScopeList().map(({ mediatorCode }) => mediatorCode)).toEqual(scopes);
    expect(service.getReference()).toBe(reference);
  });

  it('keeps the chosen agent when the profile is read again', () => {
    readProfile(['01234', '05678']);
    service.setAgentCode('05678');
    readProfile(['01234'], true);
    expect(service.getCurrentAgentCod()).toBe('05678');
    expect(service.getScopes()).toHaveLength(1);
    expect(service.getCurrentIsAPC()).toBe(true);
  });

  it('has the scopes and the flag back that reading the profile again replaced', () => {
    readProfile(['01234'], true);
    readProfile(['01234', '05678']);
    service.getScopesByFilters({ codigoMediador: '99999' }).subscribe();
    TestBed.inject(HttpTestingController).expectOne(operation('login/getScopes')).flush({ ambitos: [] });
    service.undoProfile();
    expect(service.getSelectedScope()?.mediatorCode).toBe('01234');
    expect(service.getCurrentIsAPC()).toBe(true);
  });

  it('takes no user with two scopes for an APC agent', () => {
    readProfile(['01234', '05678'], true);
    expect(service.getCurrentIsAPC()).toBe(false);
  });

  it('fails without scopes to take an agent from', () => {
    readProfile(undefined);
    expect(failed).toHaveBeenCalledOnce();
  });
});
