import { computed, Injectable, linkedSignal, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { ListedDateGroup } from './listed-task';
import { readFilters, TaskListService } from './task-list.service';
import type {
  TaskFilter,
  TaskFilterDefinition,
  TaskFiltersRequest,
  TaskFiltersResponse,
} from './tasks.records';

const simpleFilters = [
  { key: 'SIMPLE_FILTERS.ALL', value: '' },
  { key: 'SIMPLE_FILTERS.OPPORTUNITIES', value: 'OP' },
  { key: 'SIMPLE_FILTERS.ALARMS', value: 'AL' },
  { key: 'SIMPLE_FILTERS.NOTICES', value: 'AV' },
  { key: 'SIMPLE_FILTERS.FREE_TASKS', value: 'NA' },
];

/** The list of all operations. */
@Injectable({ providedIn: 'root' })
export class SeeAllService extends TaskListService {
  protected readonly pageOperation = 'task/getTasksPaginable';

  /** The chosen simple filter: a task kind, or empty for all kinds. */
  private readonly filterSelected = signal('');
  readonly getFilterSelected = this.filterSelected.asReadonly();
  readonly setFilterSelected = this.filterSelected.set;

  /** All filters that the list is loaded with. */
  readonly getFilters = computed<TaskFilter[]>(
    () => [...this.getAdvancedFilters(), { codType: 0, key: 'tipoTarea', value: [this.filterSelected()] }],
    { equal: (one, other) => JSON.stringify(one) === JSON.stringify(other) },
  );

  /** The groups last loaded; none once other filters apply. */
  readonly taskGroup = linkedSignal<TaskFilter[], readonly ListedDateGroup[]>({
    source: this.getFilters,
    computation: () => [],
  });
  readonly getTaskGroup = this.taskGroup.asReadonly();
  readonly setTaskGroup = this.taskGroup.set;

  readonly getSimpleFilters = computed(() =>
    simpleFilters.map(({ key, value }) => ({ name: this.translationService.instant(key), value })),
  );

  /** A task that was finished in its detail is not shown again; its day stays. */
  removeTaskReported(subtaskId: string): void {
    this.taskGroup.update((groups) =>
      groups.map((group) => ({
        ...group,
        listaTareas: group.listaTareas.filter((task) => task.subtaskId !== subtaskId),
      })),
    );
  }

  /** Chooses the operations that were released, which the agent hears of by notices. */
  selectAlarmsFilter(): void {
    this.setFilterSelected('AV');
    this.setAdvancedFilters([{ codType: 2, key: 'operacion', value: ['OPLIBE'] }]);
  }

  override startAnew(): void {
    super.startAnew();
    this.setFilterSelected('');
    this.setTaskGroup([]);
  }

  /** Tasks still to be done: in progress, new, rescheduled and unread. */
  override resetFilters(): void {
    this.setAdvancedFilters([{ codType: 0, key: 'estadoTarea', value: ['E', 'P', 'R', 'X'] }]);
    this.setDateRangeFilter([]);
  }

  /** The advanced filters that the back end offers for a task kind. */
  getFiltersTasks(tipoTarea: string): Observable<TaskFilterDefinition[]> {
    return this.ask<TaskFiltersRequest, TaskFiltersResponse>('task/getTaskFilters', { tipoTarea }).pipe(
      map(readFilters),
    );
  }
}
