import { HTTP_INTERCEPTORS, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { mapToCanActivate, provideRouter, Router } from '@angular/router';
import { provideDevice } from '../device';
import { SteerableDevice } from '../device/browser/steerable-device';
import { environment } from '../framework/environment';
import { operation } from '../http/back-end';
import { ErrorInterceptor } from '../http/error.interceptor';
import { FailureReactions } from '../http/failure-reactions';
import { AgentCodeService } from '../services/session/agent-code.service';
import { AuthService } from '../services/session/auth.service';
import { DataStorageService } from '../services/phone/data-storage.service';
import { DialogService } from '../services/overlays/dialog.service';
import { FailureReactionsService } from '../services/overlays/failure-reactions.service';
import { HandOverKey, HandOverService } from '../services/screens/hand-over.service';
import { LoadingService } from '../services/overlays/loading.service';
import { AgentCodeGuard } from './agent-code.guard';
import { handedOver } from './handed-over.guard';
import { LandingGuard } from './landing.guard';
import { ScheduleInfoGuard } from './schedule-info.guard';

@Component({ template: '' })
class AnyPage {}

const CARDS = new HandOverKey<string[]>();

describe('Route guards', () => {
  let router: Router;
  let device: SteerableDevice;
  const loader = { show: vi.fn(), hide: vi.fn() };

  beforeEach(() => {
    localStorage.clear();
    Object.assign(window, { device: undefined });
    loader.show.mockClear();
    loader.hide.mockClear();
    const open = ['login', 'main', 'main/settings', 'main/home/schedule-info'].map((path) => ({
      path,
      component: AnyPage,
    }));
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(withInterceptorsFromDi()),
        provideHttpClientTesting(),
        provideDevice(),
        provideRouter([
          ...open,
          { path: 'agent-code', component: AnyPage, canActivate: mapToCanActivate([AgentCodeGuard]) },
          { path: 'landing', component: AnyPage, canActivate: mapToCanActivate([LandingGuard]) },
          {
            path: 'main/home/schedule',
            component: AnyPage,
            canActivate: mapToCanActivate([ScheduleInfoGuard]),
          },
          { path: 'main/card-list', component: AnyPage, canActivate: [handedOver(CARDS)] },
        ]),
        { provide: HTTP_INTERCEPTORS, useClass: ErrorInterceptor, multi: true },
        { provide: FailureReactions, useClass: FailureReactionsService },
        { provide: DialogService, useValue: { genericError: vi.fn(), agentCodeMissing: vi.fn() } },
        { provide: LoadingService, useValue: loader },
      ],
    });
    router = TestBed.inject(Router);
    device = TestBed.inject(SteerableDevice);
  });

  afterEach(() => vi.useRealTimers());

  describe('of the agent-code screen', () => {
    /** Goes to the screen while the back end answers with `data`, or fails, and tells where the user ends up. */
    async function choose(from: string, data: object | number): Promise<string> {
      await router.navigateByUrl(from);
      void router.navigateByUrl('/agent-code');
      const backEnd = TestBed.inject(HttpTestingController);
      const profile = await vi.waitFor(() => backEnd.expectOne(operation('login/getAgentProfile')));
      profile.flush({ data }, typeof data === 'number' ? { status: data, statusText: 'Error' } : {});
      // The failure may have two answers: the guard's own, and then that of the session's end.
      await new Promise((resolve) => setTimeout(resolve, 10));
      await vi.waitFor(() => expect(router.currentNavigation()).toBeNull());
      expect(loader.hide.mock.calls.length).toBeGreaterThanOrEqual(loader.show.mock.calls.length);
      return router.url;
    }

    const profile = (tipo: string, scopes: number) => ({
      perfil: { tipo },
      ambitos: Array.from({ length: scopes }, (_, index) => ({ codigoMediador: `${index + 1}` })),
    });

    it.each([
      ['AG', 2, '/agent-code', true],
      ['AG', 1, '/landing', true],
      ['AG', 0, '/landing', true],
      ['EM', 1, '/agent-code', false],
      ['EI', 1, '/agent-code', true],
      ['CO', 2, '/landing', true],
    ])('%s with %i scopes goes from sign-in to %s', async (type, scopes, url, mayEditContacts) => {
      expect(await choose('/login', profile(type, scopes))).toBe(url);
      expect(TestBed.inject(AgentCodeService).getEditable()).toBe(url === '/agent-code');
      expect(TestBed.inject(AgentCodeService).getIsSettingsPage()).toBe(false);
      expect(TestBed.inject(AuthService).hasCLI00018Permission()).toBe(mayEditContacts);
      expect(device.tracked).toEqual([['Selección de mediador', 'Tipo de Agente', `${type} ()`]]);
    });

    it.each([
      ['/login', 500, '/login'],
      ['/login?origen=correo', profile('AG', 1), '/landing'],
      ['/login', { ambitos: [{ codigoMediador: '1' }] }, '/login'],
      ['/login', { perfil: { tipo: 'AG' } }, '/login'],
      ['/main/settings', 500, '/main'],
      ['/main/settings', 403, '/login'],
      ['/main/settings', profile('AG', 1), '/agent-code'],
    ])('from %s with the profile %o to %s', async (from, data, url) => {
      expect(await choose(from, data)).toBe(url);
    });
  });

  describe('of the landing screen', () => {
    /** Where an attempt to open the landing screen ends on that day. */
    async function land(day: string): Promise<string> {
      vi.setSystemTime(new Date(`${day}T09:00`));
      await router.navigateByUrl('/login');
      await router.navigateByUrl('/landing');
      await vi.waitFor(() => expect(router.currentNavigation()).toBeNull());
      return router.url;
    }

    it.each([
      ['a phone, once a day', 'android-phone', 'prod', ['/landing', '/main', '/landing', '/landing']],
      ['a browser, every time', null, 'prod', ['/landing', '/landing', '/landing', '/landing']],
      [
        'the environment "user", every time',
        'iphone',
        'user',
        ['/landing', '/landing', '/landing', '/landing'],
      ],
    ] as const)('opens on %s', async (_where, kind, env, expected) => {
      vi.useFakeTimers({ toFake: ['Date'] });
      const built = environment.env;
      Object.assign(environment, { env });
      device.set({ kind });
      const ends = [];
      for (const day of ['2026-03-05', '2026-03-05', '2026-03-06', '2026-04-06']) ends.push(await land(day));
      Object.assign(environment, { env: built });
      expect(ends).toEqual(expected);
    });
  });

  it.each([
    [null, '/main/home/schedule-info', 'false'],
    ['false', '/main/home/schedule-info', 'false'],
    ['true', '/main/home/schedule', 'true'],
  ])('of the agenda, whose help was read: %s', async (isRead, url, kept) => {
    const key = 'device:values:scheduleInfoRead';
    if (isRead) localStorage.setItem(key, isRead);
    await router.navigateByUrl('/main/home/schedule');
    await vi.waitFor(() => expect(router.currentNavigation()).toBeNull());
    expect(router.url).toBe(url);
    expect(localStorage.getItem(key)).toBe(kept);
  });

  it('of the agenda, whose help was read on a phone that can not store it', async () => {
    const write = vi.spyOn(DataStorageService.prototype, 'setStorage').mockRejectedValue(new Error('full'));
    vi.spyOn(console, 'error').mockReturnValueOnce();
    localStorage.setItem('device:values:scheduleInfoRead', 'false');
    await TestBed.inject(ScheduleInfoGuard).markRead();
    await router.navigateByUrl('/main/home/schedule');
    expect(router.url).toBe('/main/home/schedule');
    expect(write).toHaveBeenCalledWith('scheduleInfoRead', 'true');
    write.mockRestore();
  });

  it('of a screen that shows a record: back to the start without it, or once the session has ended', async () => {
    const open = async () => {
      await router.navigateByUrl('/login');
      await router.navigateByUrl('/main/card-list');
      return router.url;
    };
    expect(await open()).toBe('/main');
    TestBed.inject(HandOverService).give(CARDS, ['Hogar']);
    expect(await open()).toBe('/main/card-list');
    TestBed.inject(AuthService).clearToken();
    expect(await open()).toBe('/main');
  });
});
