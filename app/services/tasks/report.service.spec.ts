import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { operation } from '../../http/back-end';
import type { ListedTask } from './listed-task';
import { ReportService } from './report.service';
import type { TaskAction } from './task-codes';
import type { ReportModalResult, TaskSelection } from './task-options.records';

const selection = (taskOptionFlag: TaskAction): TaskSelection => ({
  taskOptionFlag,
  data: {
    subtaskId: '7',
    customerId: '42',
    potentialId: 'null',
    mediatorCode: '01234',
    taskDateStart: '05/03/2027 09:30',
    taskDateEnd: '07/03/2027 18:00',
  } as ListedTask,
});

const form = (): ReportModalResult => ({
  role: 'confirm',
  data: {
    reportType: 'OK',
    accionRealizada: 'LL',
    reasonSelected: '02',
    comment: 'Bien',
    selectedCluster: '06',
    checkSameCluster: '',
    dateReschedule: '09/03/2027',
    timeReschedule: '10:00',
    replanificationDate: '09/03/2027 10:00',
    employee: null,
    prima: '',
  },
});

describe('A report', () => {
  let service: ReportService;
  const answer = (body: object | null) => {
    const call = TestBed.inject(HttpTestingController).expectOne(operation('reporting/reportTask'));
    call.flush(body);
    return JSON.parse(JSON.stringify(call.request.body));
  };

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    service = TestBed.inject(ReportService);
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'error').mockReturnValue();
  });

  const subject = {
    cia: 'Q',
    mediatorCode: '01234',
    reference: 'Q01234',
    potencial: '',
    customerId: '42',
    subtaskId: '7',
  };
  const nothing = { actionMonitoringOk: {}, actionMonitoringKo: {}, actionMonitoringReplan: {} };

  it.each<[string, () => Promise<unknown>, object]>([
    [
      'of a swipe says only that it went well',
      () => service.fastReport(selection('OK')),
      {
        ...nothing,
        fastReport: true,
        accion: 'OK',
        accionRealizada: '',
        status: 'P',
        reportType: 'reportarOK',
      },
    ],
    [
      'in full of a failure has no part about a success',
      () => service.reportTask(selection('KO'), form()),
      {
        fastReport: false,
        accion: 'KO',
        holderCustomer: true,
        accionRealizada: 'LL',
        status: 'R',
        reportType: 'reportarKO',
        actionMonitoringKo: {
          reasonKO: '02',
          company: 'Q',
          commentKO: 'Bien',
          cluster: '06',
          primaKO: '',
          dueDateReportKOList: [],
          referenceReportKOList: [],
        },
      },
    ],
    [
      'of a finished free task',
      () => service.reportFinishTask(selection('FS'), { data: {} }),
      {
        ...nothing,
        fastReport: true,
        accion: 'FS',
        accionRealizada: '',
        finishFreeTask: true,
        status: 'F',
        reportType: 'reportarOK',
      },
    ],
    [
      'of a new date goes out as a success',
      () => service.reportReschedule(selection('RE'), form()),
      {
        fastReport: false,
        accion: 'RE',
        accionRealizada: 'LL',
        replanFreeTask: false,
        scope: {},
        status: 'R',
        reportType: 'reportarOK',
        actionMonitoringOk: {},
        actionMonitoringKo: {},
        actionMonitoringReplan: {
          date: '09/03/2027 10:00',
          commentReplan: 'Bien',
          dateSubtaskStart: '2027-03-05',
          dateSubtaskEnd: '2027-03-07',
          accionARealizar: 'LL',
          employee: null,
        },
      },
    ],
  ])('%s', async (_, report, expected) => {
    const result = report();
    expect(answer({ status: 'OK' })).toStrictEqual({ ...subject, ...expected });
    expect(await result).toEqual({ status: 'OK' });
  });

  it('answers an open question of the form in the form itself', async () => {
    const dismissal = form();
    void service.reportTask(selection('OK'), dismissal);
    expect(answer({ status: 'OK' }).actionMonitoringOk).toMatchObject({
      checkSameCluster: true,
      checkOtherCluster: false,
      otherClusters: ['06'],
    });
    expect(dismissal.data.checkSameCluster).toBe(true);
  });

  it.each([
    [
      { status: 'ERROR', message: 'Fuera de plazo' },
      { status: 'ERROR', message: 'Fuera de plazo' },
    ],
    [null, { status: 'ERROR' }],
  ])('answered with %j is refused, not failed', async (body, expected) => {
    const result = service.reportOK(selection('OK'));
    answer(body);
    expect(await result).toEqual(expected);
  });
});
