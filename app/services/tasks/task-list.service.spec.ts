import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { TranslationService } from '../../framework/translation.service';
import { operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import { DefaultTaskFilters } from './default-task-filters';
import type { ListedDateGroup } from './listed-task';
import { ScheduleService } from './schedule.service';
import { SeeAllService } from './see-all.service';

describe('Task lists', () => {
  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        {
          provide: TranslationService,
          useValue: { instant: (key: string) => key, ofCode: (...keys: string[]) => keys.join('.') },
        },
      ],
    });
    TestBed.inject(AgentCodeService).setAgentCode('01234');
  });

  afterEach(() => vi.useRealTimers());

  it('show a task no more that was finished in its detail, but still its day', () => {
    const seeAll = TestBed.inject(SeeAllService);
    const day = (fecha: string, ...tasks: string[]) =>
      ({ fecha, listaTareas: tasks.map((subtaskId) => ({ subtaskId })) }) as ListedDateGroup;
    seeAll.setTaskGroup([day('2026-03-01', '1', '2'), day('2026-03-02', '1')]);
    seeAll.removeTaskReported('1');
    expect(seeAll.getTaskGroup()).toEqual([day('2026-03-01', '2'), day('2026-03-02')]);
  });

  it.each([
    [SeeAllService, 'task/getTasksPaginable', undefined],
    [ScheduleService, 'task/getAgendaTasksPaginable', 'asc'],
  ])('asks for a page of the current agent (%o)', (list, path, order) => {
    const days = { codType: 1, key: 'fechaCreacion', value: ['2026-03-01', '2026-03-31'] };
    const received = vi.fn();
    TestBed.inject<SeeAllService | ScheduleService>(list)
      .getAllTasks([days], 2, 10, order)
      .subscribe(received);
    const call = TestBed.inject(HttpTestingController).expectOne(operation(path));
    expect(JSON.parse(JSON.stringify(call.request.body))).toStrictEqual({
      listMediatorCode: ['01234'],
      filtros: [days],
      page: 2,
      limit: 10,
      ...(order && { order }),
    });

    const plans = ['PRMVCP', 'PROVEN', 'OTHER'].map((codigoPlan) => ({ codigoPlan }));
    call.flush({
      listaTasksFecha: [{ fecha: '2026-03-01', listaTareas: plans }, { fecha: '2026-03-02' }],
      total: 3,
    });
    const [{ listaTasksFecha, ...others }] = received.mock.calls[0];
    expect(listaTasksFecha[0].listaTareas.map((task: { expiration: boolean }) => task.expiration)).toEqual([
      true,
      true,
      false,
    ]);
    expect(listaTasksFecha[1].listaTareas).toEqual([]);
    expect(others).toEqual({ total: 3 });
  });

  it('takes an answer without groups for an empty page', () => {
    const received = vi.fn();
    TestBed.inject(SeeAllService).getAllTasks([], 1, 10).subscribe(received);
    TestBed.inject(HttpTestingController)
      .expectOne(operation('task/getTasksPaginable'))
      .flush({ lastPage: true });
    expect(received).toHaveBeenCalledWith({ listaTasksFecha: [], lastPage: true });
  });

  it('shows the filters as tags in the words of their form, and takes one away', () => {
    const list = TestBed.inject(SeeAllService);
    const tags = () => list.getFilterTags().map(({ tag }) => tag);
    list.setAdvancedFilters([
      { codType: 0, key: 'tipoTarea', value: ['OP', 'AL'] },
      { codType: 1, key: 'fechaCreacion', value: ['01/03/2026', '31/03/2026'] },
      { codType: 0, key: 'origen', value: ['%%'] },
      { codType: 2, key: 'operacion', value: ['X1'] },
      { codType: 2, key: 'cliente', value: ['77'] },
    ]);
    expect(tags()).toEqual([]);

    list.setShowFilters(true);
    list.setClientNameSelected('Ana Sanz');
    list.setFilterLabels({ 'operacion.X1': 'Campaña de hogar' });
    const shown = [
      'FILTERS_ADVANCED.TIPOTAREA.OP',
      'FILTERS_ADVANCED.TIPOTAREA.AL',
      '01/03/2026-31/03/2026',
      'FILTERS_ADVANCED.ORIGEN.',
      'Campaña de hogar',
      'Ana Sanz',
    ];
    expect(tags()).toEqual(shown);
    for (const gone of [0, 0, 0, 2]) {
      list.removeAdvFilter(list.getFilterTags()[gone]);
      shown.splice(gone, 1);
      expect(tags()).toEqual(shown);
    }
    expect(list.getAdvancedFilters().map(({ key }) => key)).toEqual(['origen', 'operacion']);
  });

  it.each([
    ['2026-03-05', '05/03/2026', '05/03/2027'],
    ['2028-02-29', '29/02/2028', '28/02/2029'],
  ])('starts every agent on %s with the same filters', (today, first, last) => {
    vi.useFakeTimers({ now: new Date(`${today}T12:00`) });
    const seeAll = TestBed.inject(SeeAllService);
    const schedule = TestBed.inject(ScheduleService);
    const state = () => [
      [
        seeAll.getAdvancedFilters(),
        seeAll.getDateRangeFilter(),
        seeAll.getFilterSelected(),
        seeAll.getShowFilters(),
        seeAll.getTaskGroup(),
      ],
      [schedule.getAdvancedFilters(), schedule.getDateRangeFilter(), schedule.getShowFilters()],
    ];
    const atFirst = state();
    expect(atFirst).toEqual([
      [[{ codType: 0, key: 'estadoTarea', value: ['E', 'P', 'R', 'X'] }], [], '', false, []],
      [
        [
          { codType: 0, key: 'tipoTarea', value: ['OP', 'AL', 'NA'] },
          { codType: 1, key: 'fechaActuacion', value: [first, last] },
        ],
        [{ key: 'fechaActuacion', value: 'FUTUR' }],
        false,
      ],
    ]);

    const signInAfterANight = () => {
      const authService = TestBed.inject(AuthService);
      const now = Date.now();
      vi.setSystemTime(now - 86_400_000);
      authService.clearToken();
      vi.setSystemTime(now);
      authService.login({ user: 'agt0002', password: 'Agente2026' }).subscribe();
      TestBed.inject(HttpTestingController).expectOne(operation('login/login')).flush({ sesion: 'token-2' });
    };
    for (const leave of [() => TestBed.inject(DefaultTaskFilters).write(), signInAfterANight]) {
      for (const list of [seeAll, schedule]) {
        list.setAdvancedFilters([]);
        list.setDateRangeFilter([{ key: 'fechaCreacion', value: '1DAY' }]);
        list.setShowFilters(true);
      }
      seeAll.setFilterSelected('AV');
      seeAll.setTaskGroup([{ fecha: '2026-03-01', listaTareas: [] }]);
      leave();
      expect(state()).toEqual(atFirst);
    }
  });
});
