import { HttpClient } from '@angular/common/http';
import { computed, inject, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { forCompany, operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import { type ListedTaskPage, toListedTask } from './listed-task';
import type {
  FilterCode,
  TaskFilter,
  TaskFilterDefinition,
  TaskFiltersResponse,
  TaskPageRequest,
  TaskPageResponse,
} from './tasks.records';

/** The preset chosen for a date filter, such as "FUTUR"; the filter itself holds the days. */
export interface DateRangeFilter {
  key: string;
  /** Empty or null when none is chosen. */
  value: string | null;
}

/** An applied filter, or one of its codes, as a tag whose button takes it away. */
export interface FilterTag {
  tag: string;
  key: string;
  code?: FilterCode;
}

/** Passes over a filter that can't be named, and an option that says neither its code nor its label. */
export function readFilters({ filters }: TaskFiltersResponse): TaskFilterDefinition[] {
  return (filters ?? []).flatMap(({ key, codType, elements }) => {
    const options = (elements ?? []).filter(({ code, value }) => code != null || value);
    return key == null ? [] : { key, codType: codType ?? -1, elements: options };
  });
}

/** What the schedule and the list of all operations share: tasks by the page, and filters kept while the app runs. */
export abstract class TaskListService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);
  protected readonly translationService = inject(TranslationService);

  /** The operation that answers a page of this list. */
  protected abstract readonly pageOperation: string;

  /** The days of a date filter are "DD/MM/YYYY" here; the screens turn them into ISO days for a request. */
  private readonly advancedFilters = signal<TaskFilter[]>([]);
  readonly getAdvancedFilters = this.advancedFilters.asReadonly();
  readonly setAdvancedFilters = this.advancedFilters.set;

  private readonly dateRangeFilter = signal<DateRangeFilter[]>([]);
  readonly getDateRangeFilter = this.dateRangeFilter.asReadonly();
  readonly setDateRangeFilter = this.dateRangeFilter.set;

  /** The name of the client chosen in the client filter, which holds the identifier. */
  private readonly clientNameSelected = signal('');
  readonly getClientNameSelected = this.clientNameSelected.asReadonly();
  readonly setClientNameSelected = this.clientNameSelected.set;

  /** Whether the list shows the applied filters. */
  private readonly showFilters = signal(false);
  readonly getShowFilters = this.showFilters.asReadonly();
  readonly setShowFilters = this.showFilters.set;

  /** What the filter form calls the codes that have no text of ours, by `<key>.<code>`. */
  private readonly filterLabels = signal<Readonly<Record<string, string>>>({});
  readonly setFilterLabels = this.filterLabels.set;

  /** The applied filters as a list shows them. Their number stands beside the button of the filters. */
  readonly getFilterTags = computed(() =>
    this.showFilters() ? this.advancedFilters().flatMap((filter) => this.tagsOf(filter)) : [],
  );

  constructor() {
    this.resetFilters();
    // Not at the sign-out, which may have been yesterday: filters name days.
    inject(AuthService)
      .onLogin()
      .subscribe(() => this.startAnew());
  }

  /** Leaves nothing of the last agent to the next. */
  startAnew(): void {
    this.resetFilters();
    this.setClientNameSelected('');
    this.setShowFilters(false);
  }

  removeAdvFilter({ key, code }: FilterTag): void {
    const kept = this.advancedFilters().map((filter) => {
      if (filter.key !== key) return filter;
      return { ...filter, value: code === undefined ? [] : filter.value.filter((other) => other !== code) };
    });
    this.setAdvancedFilters(kept.filter(({ value }) => value.length > 0));
  }

  /** Puts back the advanced filters and date presets that every agent starts with. */
  abstract resetFilters(): void;

  getAllTasks(
    filters: TaskFilter[],
    page: number,
    limit: number,
    order?: string,
  ): Observable<ListedTaskPage> {
    const request = { filtros: [...filters], page, limit, order };
    return this.ask<TaskPageRequest, TaskPageResponse>(this.pageOperation, request).pipe(
      map((answer) => ({
        ...answer,
        listaTasksFecha: (answer.listaTasksFecha ?? []).map((group) => ({
          ...group,
          fecha: group.fecha ?? '',
          listaTareas: (group.listaTareas ?? []).map(toListedTask),
        })),
      })),
    );
  }

  private tagsOf({ codType, key, value }: TaskFilter): FilterTag[] {
    if (codType === 1) return [{ tag: value.join('-'), key }];
    return value.map((code) => ({ tag: this.translateOptions(key, code), key, code }));
  }

  private translateOptions(key: string, code: FilterCode): string {
    const group = key.toUpperCase();
    if (group === 'CLIENTE') return this.clientNameSelected();
    const label = this.filterLabels()[`${key}.${code}`];
    // "%%" stands for the empty code.
    return (
      label || this.translationService.ofCode(`FILTERS_ADVANCED.${group}`, code === '%%' ? '' : String(code))
    );
  }

  /** Asks for something of the current agent's. */
  protected ask<Request extends { listMediatorCode: string[] }, Answer>(
    name: string,
    request: Omit<Request, 'listMediatorCode'>,
  ): Observable<Answer> {
    const listMediatorCode = [this.agentCodeService.getCurrentAgentCod()];
    return this.http.post<Answer>(operation(name), { listMediatorCode, ...request }, forCompany);
  }
}
