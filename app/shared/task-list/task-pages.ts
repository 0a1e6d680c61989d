import { HttpErrorResponse } from '@angular/common/http';
import { DestroyRef, inject, signal, type WritableSignal } from '@angular/core';
import { readDay, writeDay } from 'library/dates';
import { type Subscription, tap } from 'rxjs';
import type { ListedDateGroup, ListedTask, ListedTaskPage } from '../../services/tasks/listed-task';
import { LoadingService } from '../../services/overlays/loading.service';
import type { AcceptedReport } from '../../services/tasks/report.service';
import { TaskState } from '../../services/tasks/task-codes';
import type { TaskListService } from '../../services/tasks/task-list.service';
import type { TaskFilter } from '../../services/tasks/tasks.records';

/** In what the lists differ that load their tasks by the page. */
export interface TaskPagesSettings {
  service: TaskListService;
  order?: string;
  /** Whether a reported task stays, in its new state. */
  keepsReported: boolean;
  /** Whether the loader covers the screen for the next pages too. */
  loaderForNext: boolean;
  loaded?: () => void;
  /** Where the tasks are kept if they outlive the screen. */
  groups?: WritableSignal<readonly ListedDateGroup[]>;
}

/**
 * The tasks of a list, loaded by the page. Only the latest choice of filters counts, and one page comes at a time.
 * Reported tasks may leave the back end's list, and later ones then take their places: those are asked for again.
 * Screens create it as a field.
 */
export class TaskPages {
  private readonly loadingService = inject(LoadingService);
  private readonly settings: TaskPagesSettings;

  readonly groups: WritableSignal<readonly ListedDateGroup[]>;
  readonly state = signal<'loading' | 'loaded' | 'failed'>('loading');
  /** Whether the last page is there. */
  readonly isComplete = signal(false);
  /** Whether the loader covers the screen meanwhile. */
  readonly isCovered = signal(false);

  private filters?: readonly TaskFilter[];
  private limit = 0;
  /** How many places at the start of the back end's list were surely seen. */
  private seen = 0;
  /** How many pages without tasks came one after the other. */
  private emptyPages = 0;
  /** Whether the shown tasks are of an earlier load. */
  private isOutdated = true;
  private request?: Subscription;
  /** What was reported since the request: its answer may not know of it. */
  private newReports: AcceptedReport[] = [];

  constructor(settings: TaskPagesSettings) {
    this.settings = settings;
    this.groups = settings.groups ?? signal([]);
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  /** Drops what is on its way. */
  stop(): void {
    this.request?.unsubscribe();
  }

  /** Loads the first page. The shown tasks stay until it is there, unless other ones are asked for. */
  load(filters: readonly TaskFilter[], { limit = 10, showLoader = true } = {}): void {
    if (this.filters && JSON.stringify(filters) !== JSON.stringify(this.filters)) this.groups.set([]);
    this.filters = filters;
    this.limit = limit;
    this.seen = 0;
    this.emptyPages = 0;
    this.isOutdated = true;
    this.isComplete.set(false);
    this.ask(showLoader);
  }

  /** Loads the next page, or the one that failed, unless there is none or one is on its way. */
  loadNext(): void {
    if (this.state() !== 'loading' && !this.isComplete()) this.ask(this.settings.loaderForNext);
  }

  /** Takes over a report, wherever it was made. A rescheduled task stays until an answer brings it anew. */
  reported(report: AcceptedReport): void {
    this.newReports.push(report);
    this.seen = Math.max(0, this.seen - 1);
    this.groups.update((groups) => this.withReport(groups, report));
  }

  private ask(showLoader: boolean): void {
    const { service, order } = this.settings;
    const start = this.seen - (this.seen % this.limit);
    this.request?.unsubscribe();
    this.newReports = [];
    this.state.set('loading');
    this.isCovered.set(showLoader);
    if (showLoader) this.loadingService.show();
    const hideLoader = () => {
      if (showLoader) this.loadingService.hide();
    };
    this.request = service
      .getAllTasks((this.filters ?? []).map(withIsoDays), start / this.limit + 1, this.limit, order)
      .pipe(tap({ complete: hideLoader, unsubscribe: hideLoader }))
      .subscribe({
        next: (page) => this.take(page, start),
        error: (error: unknown) => {
          // A failed call has released the loader; one with an answer that can't be read has not.
          if (!(error instanceof HttpErrorResponse)) hideLoader();
          console.error('error-load-params: ', error);
          this.state.set('failed');
        },
      });
  }

  private take({ listaTasksFecha, lastPage }: ListedTaskPage, start: number): void {
    const isSure = this.newReports.length === 0;
    const groups = this.newReports.reduce<readonly ListedDateGroup[]>(
      (groups, report) => this.withReport(groups, report),
      listaTasksFecha,
    );
    this.groups.update((shown) => (this.isOutdated ? groups : merge(shown, groups)));
    this.isOutdated = false;
    if (isSure) this.seen = start + this.limit;
    // The back end may send an empty page before the last one; where the first is empty, there is nothing.
    this.emptyPages = listaTasksFecha.length === 0 ? this.emptyPages + 1 : 0;
    this.isComplete.set((lastPage && isSure) || this.emptyPages >= (start === 0 ? 1 : 3));
    this.state.set('loaded');
    this.settings.loaded?.();
  }

  private withReport(
    groups: readonly ListedDateGroup[],
    { subtaskId, state }: AcceptedReport,
  ): readonly ListedDateGroup[] {
    if (state === TaskState.REPLANIFICADA) return groups;
    return groups.map((group) => ({
      ...group,
      listaTareas: group.listaTareas.flatMap((task) => {
        if (task.subtaskId !== subtaskId) return task;
        return this.settings.keepsReported ? { ...task, codigoEstadoTarea: state } : [];
      }),
    }));
  }
}

/** The back end reads the days of a filter as ISO days. */
function withIsoDays(filter: TaskFilter): TaskFilter {
  if (filter.codType !== 1) return filter;
  const value = filter.value.map((text) => {
    const day = readDay(String(text));
    return day ? writeDay(day, 'YYYY-MM-DD') : text;
  });
  return { ...filter, value };
}

/** Each day once, and each task once, as the page has it. What is new keeps its place in the page, or goes to the end. */
function merge(shown: readonly ListedDateGroup[], page: readonly ListedDateGroup[]): ListedDateGroup[] {
  const ids = (tasks: readonly ListedTask[]) => new Set(tasks.map(({ subtaskId }) => subtaskId));
  const renewed = ids(page.flatMap(({ listaTareas }) => listaTareas));
  const others = (tasks: ListedTask[]) => tasks.filter(({ subtaskId }) => !renewed.has(subtaskId));
  const dayOf = (group: ListedDateGroup) => page.find(({ fecha }) => fecha === group.fecha);

  const merged = shown.map((group) => {
    const tasks = group.listaTareas;
    const added = dayOf(group)?.listaTareas ?? [];
    const known = ids(added);
    const place = indexOr(
      tasks.length,
      tasks.findIndex(({ subtaskId }) => known.has(subtaskId)),
    );
    const listaTareas = [...others(tasks.slice(0, place)), ...added, ...others(tasks.slice(place))];
    return { ...group, listaTareas };
  });
  let place = indexOr(
    merged.length,
    merged.findIndex((group) => dayOf(group)),
  );
  for (const group of page) {
    const index = merged.findIndex(({ fecha }) => fecha === group.fecha);
    if (index < 0) merged.splice(place, 0, group);
    place = indexOr(place, index) + 1;
  }
  return merged;
}

function indexOr(otherwise: number, index: number): number {
  return index < 0 ? otherwise : index;
}
