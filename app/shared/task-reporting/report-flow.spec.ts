import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { createEnvironmentInjector, ElementRef, EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import { operation } from '../../http/back-end';
import { FailureReactions } from '../../http/failure-reactions';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { GoogleAnalyticsService } from '../../services/screens/google-analytics.service';
import type { ListedTask } from '../../services/tasks/listed-task';
import { LoadingService } from '../../services/overlays/loading.service';
import { NetworkService } from '../../services/phone/network.service';
import { TaskAction } from '../../services/tasks/task-codes';
import type { ReportResult } from '../../services/tasks/task-reports.records';
import { ReportFlow, type ReportSettings } from './report-flow';
import { ReportModalsService } from './report-modals.service';

const openTask = (subtaskId: string) =>
  ({ subtaskId, codigoTipoTarea: 'OP', codigoEstadoTarea: 'P' }) as ListedTask;
const [one, other] = [openTask('1'), openTask('2')];

describe('Reports', () => {
  /** The reports sent so far, to be answered by the test. */
  let sent: ReturnType<HttpTestingController['match']>;
  /** What lies on top where the notices of the lists appear. */
  let onTop: Element;
  const reportRefused = vi.fn();
  const showError = vi.fn();
  const modals = { openForm: vi.fn(), openResult: vi.fn() };
  const onLogout = new Subject<void>();

  /** A screen that reports tasks; by default a list. */
  function openScreen(settings: Partial<ReportSettings> = {}) {
    const reported = vi.fn();
    const screen = createEnvironmentInjector(
      [{ provide: ElementRef, useValue: new ElementRef(document.body) }],
      TestBed.inject(EnvironmentInjector),
    );
    const flow = screen.runInContext(
      () =>
        new ReportFlow({
          category: 'Mi agenda',
          undoTime: 10_000,
          messageTime: 10_000,
          offlineTime: 5000,
          loader: [],
          notice: Object.values(TaskAction),
          resultModal: [],
          reported,
          ...settings,
        }),
    );
    const report = (taskOptionFlag: TaskAction, data: ListedTask) =>
      flow.taskSelectionCallback({ taskOptionFlag, data });
    return { flow, reported, report, leave: () => screen.destroy() };
  }

  const sentTasks = () => {
    sent.push(...TestBed.inject(HttpTestingController).match(operation('reporting/reportTask')));
    return sent.map(({ request: { body } }) => `${body.accion} ${body.subtaskId}`);
  };
  const answer = async (index: number, result: ReportResult) => {
    sentTasks();
    sent[index].flush(result);
    await vi.advanceTimersByTimeAsync(0);
  };

  beforeEach(() => {
    vi.useFakeTimers();
    vi.spyOn(console, 'log').mockReturnValue();
    vi.resetAllMocks();
    sent = [];
    onTop = document.body;
    document.elementsFromPoint = () => [onTop];
    const agent = {
      getCurrentAgentCod: () => '01234',
      getCurrentIsAPC: () => false,
      getSelectedScope: () => undefined,
      getUserType: () => 'AG',
    };
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        { provide: AgentCodeService, useValue: agent },
        { provide: AuthService, useValue: { onLogout: () => onLogout, userLabel: '(AGT0001)' } },
        { provide: DialogService, useValue: { reportRefused } },
        { provide: FailureReactions, useValue: { showError } },
        { provide: GoogleAnalyticsService, useValue: { trackEventHandler: vi.fn() } },
        { provide: LoadingService, useValue: { show: vi.fn(), hide: vi.fn() } },
        { provide: NetworkService, useValue: { getConnectionType: () => 'wifi' } },
        { provide: ReportModalsService, useValue: modals },
      ],
    });
  });

  afterEach(() => vi.useRealTimers());

  it('each go out in their own time and change their own task, in whatever order they are answered', async () => {
    const { flow, report, reported } = openScreen();
    void report('OK', one);
    await vi.advanceTimersByTimeAsync(6000);
    void report('KO', other);
    await vi.advanceTimersByTimeAsync(4000);
    expect(sentTasks()).toEqual(['OK 1']);
    expect(flow.latestSwipe()?.data.subtaskId).toBe('2');
    await vi.advanceTimersByTimeAsync(6000);
    expect(sentTasks()).toEqual(['OK 1', 'KO 2']);
    expect(flow.latestSwipe()).toBeNull();

    await answer(1, { status: 'ok' });
    await answer(0, { status: 'OK' });
    expect(reported.mock.calls).toMatchObject([
      [{ subtaskId: '2', state: 'S' }],
      [{ subtaskId: '1', state: 'F' }],
    ]);
  });

  it('are sent although their notice was closed', async () => {
    const { flow, report } = openScreen();
    void report('OK', one);
    flow.closeNotificationBox();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(sentTasks()).toEqual(['OK 1']);
  });

  it.each<[string, (leave: () => void) => void]>([
    ['the user signs out', () => onLogout.next()],
    ['the screen goes', (leave) => leave()],
    [
      'the app is paused',
      () => {
        const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
        document.dispatchEvent(new Event('visibilitychange'));
        hidden.mockRestore();
      },
    ],
  ])('go out at once, and once only, when %s', async (_, happen) => {
    const { report, leave } = openScreen();
    void report('OK', one);
    void report('KO', other);
    happen(leave);
    expect(sentTasks()).toEqual(['OK 1', 'KO 2']);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(sentTasks()).toHaveLength(2);
  });

  it('are made once for a task that several screens show, and reach all of them', async () => {
    const [list, detail] = [openScreen(), openScreen({ undoTime: undefined })];
    void list.report('OK', one);
    await detail.report('KO', one);
    expect(modals.openForm).not.toHaveBeenCalled();
    expect([list.flow.showOptions(one), detail.flow.showOptions(one)]).toEqual([false, false]);

    await vi.advanceTimersByTimeAsync(10_000);
    await answer(0, { status: 'OK' });
    expect(sentTasks()).toEqual(['OK 1']);
    for (const { reported } of [list, detail])
      expect(reported).toHaveBeenCalledExactlyOnceWith({ subtaskId: '1', state: 'F', isInFull: false });
  });

  it('hold a task no longer than the session in which their form was open', async () => {
    modals.openForm.mockReturnValue(new Promise(() => undefined));
    const { flow, report } = openScreen();
    void report('RE', one);
    expect(flow.showOptions(one)).toBe(false);
    onLogout.next();
    expect(flow.showOptions(one)).toBe(true);
  });

  it.each<[string, ReportResult | number, string | undefined]>([
    ['refused with a message', { status: 'ERROR', message: 'Fuera de plazo' }, 'Fuera de plazo'],
    ['refused with validations', { status: 'KO', validationMessages: ['Falta', 'Sobra'] }, 'Falta'],
    ['refused without a word', { status: '' }, 'Error desconocido'],
    ['not answered at all', 0, undefined],
    ['no longer allowed', 401, undefined],
  ])('leave a task to be reported again when %s', async (_, result, text) => {
    const { flow, report, reported } = openScreen();
    void report('OK', one);
    expect(flow.showOptions(one)).toBe(false);
    await vi.advanceTimersByTimeAsync(10_000);
    if (typeof result === 'object') await answer(0, result);
    else {
      sentTasks();
      sent[0].flush(null, { status: result, statusText: 'Failed' });
      await vi.advanceTimersByTimeAsync(0);
    }
    expect(reported).not.toHaveBeenCalled();
    expect(flow.message()?.text).toBe(text);
    // All other failures have been told by then.
    expect(showError).toHaveBeenCalledTimes(result === 401 ? 1 : 0);
    expect(flow.showOptions(one)).toBe(true);
  });

  it('are refused in a dialog where a notice would be covered', async () => {
    const { flow, report } = openScreen();
    void report('OK', one);
    await vi.advanceTimersByTimeAsync(10_000);
    onTop = document.createElement('ion-modal');
    await answer(0, { status: 'ERROR', message: 'Fuera de plazo' });
    expect(reportRefused).toHaveBeenCalledWith('Fuera de plazo');
    expect(flow.message()).toBeNull();
  });

  it.each<[TaskAction, string, string | undefined, object | undefined]>([
    ['FS', 'OK', 'REPORT.REPORTOKTOAST', undefined],
    ['FS', 'ERROR', 'REPORT.REPORTKOTOAST', undefined],
    ['OK', 'ERROR', undefined, { isAccepted: false, isReschedule: false }],
    ['RE', 'OK', undefined, { isAccepted: true, isReschedule: true }],
  ])(
    'of a single task tell the result of "%s", %s, in the way chosen for it',
    async (action, status, text, result) => {
      modals.openForm.mockResolvedValue({
        role: 'confirm',
        data: { reportType: action, replanificationDate: '' },
      });
      const { flow, report } = openScreen({
        undoTime: undefined,
        notice: ['FS'],
        withoutReasons: true,
        resultModal: ['OK', 'KO', 'RE'],
      });
      void report(action, { ...one, taskDateStart: '', taskDateEnd: '' });
      await vi.advanceTimersByTimeAsync(0);
      await answer(0, { status });
      expect(flow.message()?.text).toBe(text);
      expect(modals.openResult.mock.calls.map(([, shown]) => shown)).toEqual(result ? [result] : []);
    },
  );
});
