import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { AgentCodeService } from '../../services/agent-code.service';
import { AuthService } from '../../services/auth.service';
import { DialogService } from '../../services/dialog.service';
import { GoogleAnalyticsService } from '../../services/google-analytics.service';
import type { ListedTask } from '../../services/listed-task';
import { LoadingService } from '../../services/loading.service';
import { NetworkService } from '../../services/network.service';
import { ReportService } from '../../services/report.service';
import type { TaskAction } from '../../services/task-codes';
import type { TaskSelection } from '../../services/task-options.records';
import type { ReportResult } from '../../services/task-reports.records';
import { ReportFlow } from './report-flow';
import { ReportModalsService } from './report-modals.service';

const openTask = (subtaskId: string) =>
  ({ subtaskId, codigoTipoTarea: 'OP', codigoEstadoTarea: 'P' }) as ListedTask;
const [one, other] = [openTask('1'), openTask('2')];

describe('Reports of a task list', () => {
  /** The quick reports sent so far, to be answered by the test. */
  let sent: (TaskSelection & { answer: (result: ReportResult) => void; fail: () => void })[];
  let flow: ReportFlow;
  const reported = vi.fn();
  const onLogout = new Subject<void>();

  const swipe = (taskOptionFlag: TaskAction, data: ListedTask) =>
    flow.taskSelectionCallback({ taskOptionFlag, data });
  const sentTasks = () => sent.map(({ data, taskOptionFlag }) => `${taskOptionFlag} ${data.subtaskId}`);
  const settle = () => vi.advanceTimersByTimeAsync(0);

  beforeEach(() => {
    vi.useFakeTimers();
    reported.mockReset();
    sent = [];
    const fastReport = (selection: TaskSelection) =>
      new Promise<ReportResult>((answer, fail) => sent.push({ ...selection, answer, fail }));
    const agent = {
      getCurrentAgentCod: () => '01234',
      getCurrentIsAPC: () => false,
      getUserType: () => 'AG',
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: AgentCodeService, useValue: agent },
        { provide: AuthService, useValue: { onLogout: () => onLogout, userLabel: '(AGT0001)' } },
        { provide: DialogService, useValue: {} },
        { provide: GoogleAnalyticsService, useValue: { trackEventHandler: vi.fn() } },
        { provide: LoadingService, useValue: { show: vi.fn(), hide: vi.fn() } },
        { provide: NetworkService, useValue: { getConnectionType: () => 'wifi' } },
        { provide: ReportModalsService, useValue: {} },
        { provide: ReportService, useValue: { fastReport } },
      ],
    });
    flow = TestBed.runInInjectionContext(
      () =>
        new ReportFlow({
          category: 'Mi agenda',
          undoTime: 10_000,
          messageTime: 10_000,
          offlineTime: 5000,
          loader: false,
          resultModal: false,
          reported,
        }),
    );
  });

  afterEach(() => vi.useRealTimers());

  it('each go out in their own time and change their own task, in whatever order they are answered', async () => {
    void swipe('OK', one);
    await vi.advanceTimersByTimeAsync(6000);
    void swipe('KO', other);
    await vi.advanceTimersByTimeAsync(4000);
    expect(sentTasks()).toEqual(['OK 1']);
    expect(flow.latestSwipe()?.data.subtaskId).toBe('2');
    await vi.advanceTimersByTimeAsync(6000);
    expect(sentTasks()).toEqual(['OK 1', 'KO 2']);
    expect(flow.latestSwipe()).toBeNull();

    sent[1].answer({ status: 'ok' });
    await settle();
    sent[0].answer({ status: 'OK' });
    await settle();
    expect(reported.mock.calls.map(([task, state]) => [task.subtaskId, state])).toEqual([
      ['2', 'S'],
      ['1', 'F'],
    ]);
  });

  it('are sent although their notice was closed', async () => {
    void swipe('OK', one);
    flow.closeNotificationBox();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(sentTasks()).toEqual(['OK 1']);
  });

  it.each([
    ['the user signs out', () => onLogout.next()],
    ['the screen goes', () => TestBed.resetTestingModule()],
    [
      'the app is paused',
      () => {
        const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
        document.dispatchEvent(new Event('visibilitychange'));
        hidden.mockRestore();
      },
    ],
  ])('go out at once, and once only, when %s', async (_, happen) => {
    void swipe('OK', one);
    void swipe('KO', other);
    happen();
    expect(sentTasks()).toEqual(['OK 1', 'KO 2']);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(sent).toHaveLength(2);
  });

  it.each<[string, ReportResult | null, string | undefined]>([
    ['refused with a message', { status: 'ERROR', message: 'Fuera de plazo' }, 'Fuera de plazo'],
    ['refused with validations', { status: 'KO', validationMessages: ['Falta', 'Sobra'] }, 'Falta'],
    ['refused without a word', { status: '' }, 'Error desconocido'],
    ['not answered at all', null, undefined],
  ])('leave a task to be reported again when %s', async (_, result, text) => {
    void swipe('OK', one);
    expect(flow.showOptions(one)).toBe(false);
    await vi.advanceTimersByTimeAsync(10_000);
    if (result) sent[0].answer(result);
    else sent[0].fail();
    await settle();
    expect(reported).not.toHaveBeenCalled();
    expect(flow.message()?.text).toBe(text);
    expect(flow.showOptions(one)).toBe(true);
  });
});
