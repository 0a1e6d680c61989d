import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { TranslationService } from '../../framework/translation.service';
import type { TaskTimelineEntry } from '../../services/tasks/task-detail.records';
import type { TaskDetail } from '../../services/tasks/task-detail.service';
import { getSmartMenuIcons } from './smart-menu';
import { getTitleTask, papers, planFacts } from './task-facts';
import { loadTimeLine, reportedState } from './task-history';
import { getTaskOptions } from './task-options';

const { default: texts } = await import('../../../assets/i18n/es.json');

const task = (fields: Partial<TaskDetail>) => fields as TaskDetail;
const textOfCode = (group: string, code: string | null) =>
  TestBed.inject(TranslationService).ofCode(group, code);

beforeEach(() => {
  TestBed.configureTestingModule({ providers: [provideTranslateService({ lang: 'es' })] });
  TestBed.inject(TranslateService).setTranslation('es', texts);
  vi.useFakeTimers({ now: new Date(2026, 0, 15, 10) });
});
afterEach(() => vi.useRealTimers());

it.each([
  ['OTR', 'NA', 'TL  ', 'Tarea privada'],
  ['OTR', 'NA', '', 'Venta cruzada'],
  ['OTR', 'OP', 'TL', 'Venta cruzada'],
  ['CLI', 'NA', 'TL', 'Venta cruzada'],
])(
  'a task of category %s, kind %s and type "%s" is headed "%s"',
  (taskCategory, kind, taskTypeCode, title) => {
    const detail = task({ taskCategory, taskTypeCode, descripcionPlan: 'Venta cruzada' });
    expect(getTitleTask(detail, kind, textOfCode)).toBe(title);
  },
);

it('tells of each plan what is known, and a new code by itself', () => {
  const common = { ramo: 'Hogar', employeed: 'EMP12', origen: 'XYZ', codLead: ' ', mediatorCode: '01234' };
  const facts = (codigoPlan: string) =>
    planFacts(task({ ...common, codigoPlan }), textOfCode).map(({ value }) => value);
  expect(facts('CRUHOG')).toEqual(['Empleado 12', 'Hogar', 'XYZ']);
  expect(facts('LEADMD')).toEqual(['Empleado 12', '(Hogar)', '(01234)']);
});

it('links a policy, receipt or claim only where it has an address', () => {
  const detail = task({ poliza: 'Q1', urlPoliza: '  ', recibo: 'R1', urlRecibo: 'receipt', siniestro: ' ' });
  expect(papers(detail)).toMatchObject([
    { value: 'Q1', url: '' },
    { value: 'R1', url: 'receipt' },
  ]);
});

describe('the history', () => {
  const entry = (fields: Partial<TaskTimelineEntry>) =>
    ({ typeReport: '', commertialAcction: '', ...fields }) as TaskTimelineEntry;
  const steps = (...taskTimeline: TaskTimelineEntry[]) =>
    loadTimeLine(
      task({ taskTimeline, fechaCreacion: '2026-01-10', fechaCaducidad: '2026-02-10' }),
      textOfCode,
    ).map(({ label, date, status }) => `${date} ${label} ${status}`);

  it('leads from the creation to the expiry, with the newest first', () => {
    const call = { typeReport: 'OK', commertialAcction: 'LL' };
    expect(
      steps(
        entry({ actionOrigin: 'RT', actionDate: '2026-01-15', actionHour: '09:00:00', ...call }),
        entry({ actionOrigin: 'CA', actionDate: '2026-01-15', actionHour: '08:00:00', typeReport: 'PO' }),
        entry({ actionOrigin: 'ZZ', actionDate: '2026-01-12', actionHour: '08:00:00' }),
      ),
    ).toEqual([
      '10.02.2026 Caducidad 1',
      '15.01.2026 Reporte: Finalizada OK, Llamada 2',
      '15.01.2026 Pospuesta Calendario: Pospuesta 2',
      '10.01.2026 Creación 2',
    ]);
  });

  it('puts a rescheduled task where it was moved to', () => {
    const moved = { actionDate: '2026-01-11', replanningDate: '2026-01-16', replanningHour: '09:00:00' };
    expect(steps(entry({ actionOrigin: 'RT', typeReport: 'RE', commertialAcction: 'VI', ...moved }))[1]).toBe(
      '16.01.2026 Replanificación, Visita 1',
    );
  });

  it('leaves out what has no date', () => {
    expect(loadTimeLine(task({ fechaCreacion: '2026-01-10' }), textOfCode)).toHaveLength(1);
  });
});

it('a task is in the state of its latest report', () => {
  const report = (typeReport: string, actionDate: string, actionOrigin = 'RT') =>
    ({ actionOrigin, typeReport, actionDate, actionHour: '09:00:00' }) as TaskTimelineEntry;
  const state = (...taskTimeline: TaskTimelineEntry[]) => reportedState(task({ taskTimeline }));
  const rescheduled = report('RE', '2026-01-12');
  expect(state(report('PO', '2026-01-12', 'CA'))).toBe('');
  expect(state(rescheduled)).toBe('R');
  expect(state(report('KO', '2026-01-14'), rescheduled)).toBe('S');
});

it.each([
  ['OP', 'P', []],
  ['OP', 'R', []],
  ['OP', 'F', ['S', 'R']],
  ['AL', 'S', ['F', 'R']],
  ['NA', 'E', []],
  ['NA', 'R', ['FS']],
  ['NA', 'F', ['R']],
  ['NA', 'S', ['FS', 'R']],
])('a task of kind %s in state %s greys %o', (kind, state, greyed) => {
  const options = getTaskOptions(kind, state).filter(({ disable }) => disable);
  expect(options.map(({ id }) => id)).toEqual(greyed);
});

it.each([
  [true, 'OP', 'E', false, true, ['CREATE_TASK', 'SEE_CLIENT', 'SEARCH_CLIENT', 'REPORT']],
  [true, 'OP', 'F', true, true, ['CREATE_TASK', 'SEE_CLIENT', 'SEARCH_CLIENT', 'SEE_REPORT']],
  [true, 'NA', 'F', true, false, ['CREATE_TASK', 'SEARCH_CLIENT', 'REPLAN', 'SEE_REPORT']],
  [true, 'AV', 'P', false, true, ['CREATE_TASK', 'SEE_CLIENT', 'SEARCH_CLIENT']],
  [false, 'OP', 'P', false, true, ['SEE_CLIENT', 'SEARCH_CLIENT']],
] as const)(
  'the menu offers an agent (%s) on a task %s, %s, reported in full: %s, about a client: %s',
  (isAgentOrOffice, kind, state, hasReport, hasClient, offered) => {
    const entries = getSmartMenuIcons(isAgentOrOffice, { kind, state, hasReport, hasClient });
    expect(entries.map(({ name }) => name)).toEqual(['PORTAL', 'QUOTES', ...offered]);
  },
);
