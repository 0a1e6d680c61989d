import { HttpErrorResponse } from '@angular/common/http';
import { createEnvironmentInjector, EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import type { ListedTask, ListedTaskPage } from '../../services/tasks/listed-task';
import { LoadingService } from '../../services/overlays/loading.service';
import type { TaskListService } from '../../services/tasks/task-list.service';
import type { TaskFilter } from '../../services/tasks/tasks.records';
import { TaskPages, type TaskPagesSettings } from './task-pages';

const kinds = (...value: string[]): TaskFilter[] => [{ codType: 0, key: 'tipoTarea', value }];

/** As many tasks as the back end holds, four a day, named by their number. */
const tasks = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: String(index + 1), day: 1 + Math.floor(index / 4) }));

describe('Pages of tasks', () => {
  let backEnd: { id: string; day: number }[];
  let calls: { filters: TaskFilter[]; page: number; limit: number; answer: Subject<ListedTaskPage> }[];
  const loader = { show: vi.fn(), hide: vi.fn() };
  const service = {
    getAllTasks: (filters: TaskFilter[], page: number, limit: number) => {
      const answer = new Subject<ListedTaskPage>();
      calls.push({ filters, page, limit, answer });
      return answer;
    },
  } as unknown as TaskListService;

  function open(settings: Partial<TaskPagesSettings> = {}) {
    const screen = createEnvironmentInjector(
      [{ provide: LoadingService, useValue: loader }],
      TestBed.inject(EnvironmentInjector),
    );
    const pages = screen.runInContext(
      () => new TaskPages({ service, keepsReported: false, loaderForNext: false, ...settings }),
    );
    const shown = () =>
      pages.groups().flatMap(({ listaTareas }) => listaTareas.map((task) => task.subtaskId));
    return { pages, shown, leave: () => screen.destroy() };
  }

  /** What the back end says at this moment. */
  const pageOf = ({ page, limit }: { page: number; limit: number }): ListedTaskPage => {
    const found = backEnd.slice((page - 1) * limit, page * limit);
    const days = new Map<number, ListedTask[]>();
    for (const { id, day } of found) {
      days.set(day, [...(days.get(day) ?? []), { subtaskId: id, codigoEstadoTarea: 'P' } as ListedTask]);
    }
    return {
      listaTasksFecha: [...days].map(([day, listaTareas]) => ({ fecha: `2030-01-0${day}`, listaTareas })),
      lastPage: page * limit >= backEnd.length,
    };
  };
  const answer = (call = calls.at(-1)!, page = pageOf(call)) => {
    call.answer.next(page);
    call.answer.complete();
  };
  const finish = (pages: TaskPages) => {
    for (let asked = 0; asked < 20 && !pages.isComplete(); asked++) {
      pages.loadNext();
      answer();
    }
  };
  const report = (pages: TaskPages, id: string) => {
    backEnd = backEnd.filter((task) => task.id !== id);
    pages.reported({ subtaskId: id, state: 'F', isInFull: false });
  };

  beforeEach(() => {
    vi.resetAllMocks();
    calls = [];
    backEnd = tasks(25);
  });

  it('continues a day that the page cut, and stops after the last page', () => {
    const { pages, shown } = open();
    pages.load([{ codType: 1, key: 'fechaActuacion', value: ['01/02/2030', '03/02/2030'] }]);
    answer();
    finish(pages);
    pages.loadNext();
    expect(calls.map(({ page }) => page)).toEqual([1, 2, 3]);
    expect(calls[2].filters[0].value).toEqual(['2030-02-01', '2030-02-03']);
    expect(shown()).toEqual(tasks(25).map(({ id }) => id));
    expect(pages.groups().map(({ fecha }) => fecha)).toEqual(
      [1, 2, 3, 4, 5, 6, 7].map((day) => `2030-01-0${day}`),
    );
  });

  it.each([
    ['goes on after an empty page', [false, false], '31'],
    ['ends with an empty page that is the last', [false, true], '10'],
    ['ends with the third empty page in a row', [false, false, false], '10'],
  ])('%s', (_, lastPages, last) => {
    backEnd = tasks(31);
    const { pages, shown } = open();
    pages.load(kinds('OP'));
    answer();
    for (const lastPage of lastPages) {
      pages.loadNext();
      answer(undefined, { listaTasksFecha: [], lastPage });
    }
    finish(pages);
    expect(shown().at(-1)).toBe(last);
  });

  it('misses no task when reported ones leave the list between two pages', () => {
    const { pages, shown } = open();
    pages.load(kinds('OP'));
    answer();
    for (const id of ['2', '3', '5']) report(pages, id);
    pages.loadNext();
    answer();
    report(pages, '12');
    finish(pages);
    expect(shown()).toEqual(backEnd.map(({ id }) => id));
  });

  it.each([
    ['before', true],
    ['after', false],
  ])('misses no task and brings none back when the page was made %s the report', (_, isOld) => {
    const { pages, shown } = open();
    pages.load(kinds('OP'));
    answer();
    pages.loadNext();
    const old = pageOf(calls[1]);
    report(pages, '12');
    answer(calls[1], isOld ? old : undefined);
    finish(pages);
    expect(shown()).toEqual(backEnd.map(({ id }) => id));
  });

  it('shows a moved task once, under its new day', () => {
    const { pages, shown } = open();
    pages.load(kinds('OP'));
    answer();
    backEnd = [...backEnd.filter(({ id }) => id !== '1'), { id: '1', day: 9 }];
    pages.reported({ subtaskId: '1', state: 'R', isInFull: false });
    expect(shown()[0]).toBe('1');
    finish(pages);
    expect(shown()).toEqual(backEnd.map(({ id }) => id));
    expect(pages.groups().at(-1)!.fecha).toBe('2030-01-09');
  });

  it('keeps a reported task in its new state where the list wants that', () => {
    const { pages, shown } = open({ keepsReported: true });
    pages.load(kinds('OP'));
    answer();
    pages.reported({ subtaskId: '1', state: 'S', isInFull: false });
    expect(shown()[0]).toBe('1');
    expect(pages.groups()[0].listaTareas[0].codigoEstadoTarea).toBe('S');
  });

  it('shows only what was asked for last, and releases the loader for what was dropped', () => {
    const { pages, shown, leave } = open();
    pages.load(kinds('OP'));
    answer();
    pages.load(kinds('AL'));
    expect(shown()).toEqual([]);
    pages.load(kinds('NA'));
    answer(calls[1]);
    expect(pages.state()).toBe('loading');
    backEnd = tasks(2);
    answer(calls[2]);
    expect(shown()).toEqual(['1', '2']);

    pages.load(kinds('NA'));
    leave();
    expect(loader.show).toHaveBeenCalledTimes(4);
    expect(loader.hide).toHaveBeenCalledTimes(4);
  });

  it('asks for a failed page again, and keeps what it showed until a first page is there', () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const { pages, shown } = open();
    const fail = () => calls.at(-1)!.answer.error(new HttpErrorResponse({ status: 500 }));
    pages.load(kinds('OP'));
    answer();
    pages.loadNext();
    pages.loadNext();
    fail();
    expect(pages.state()).toBe('failed');
    pages.loadNext();
    answer();
    expect(calls.map(({ page }) => page)).toEqual([1, 2, 2]);
    expect(shown()).toHaveLength(20);

    pages.load(kinds('OP'));
    calls.at(-1)!.answer.error(new TypeError('An answer without content'));
    expect(loader.hide).toHaveBeenCalledTimes(2);
    expect(shown()).toHaveLength(20);
    pages.loadNext();
    answer();
    expect(shown()).toHaveLength(10);
  });
});
