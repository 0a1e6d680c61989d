import { Injectable } from '@angular/core';
import { addMonths, today, writeDay } from 'library/dates';
import { map, type Observable } from 'rxjs';
import { TaskListService } from './task-list.service';
import type {
  AgendaFiltersRequest,
  CalendarMark,
  CalendarMarksRequest,
  CalendarMarksResponse,
  TaskFilterDefinition,
  TaskFiltersResponse,
} from './tasks.records';

/** The agenda. */
@Injectable({ providedIn: 'root' })
export class ScheduleService extends TaskListService {
  protected readonly pageOperation = 'task/getAgendaTasksPaginable';

  /** All kinds but notices, from today to a year ahead. */
  override resetFilters(): void {
    this.setAdvancedFilters([
      { codType: 0, key: 'tipoTarea', value: ['OP', 'AL', 'NA'] },
      { codType: 1, key: 'fechaActuacion', value: [writeDay(today()), writeDay(addMonths(today(), 12))] },
    ]);
    this.setDateRangeFilter([{ key: 'fechaActuacion', value: 'FUTUR' }]);
  }

  getFiltersTasks(): Observable<TaskFilterDefinition[]> {
    return this.ask<AgendaFiltersRequest, TaskFiltersResponse>('task/getAgendaTaskFilters', {}).pipe(
      map(({ filters }) => filters),
    );
  }

  getCalendarMarks(request: CalendarMarksRequest): Observable<CalendarMark[]> {
    return this.ask<CalendarMarksRequest, CalendarMarksResponse>('task/getCalendarMarks', request).pipe(
      map(({ listaMarksFecha }) => listaMarksFecha),
    );
  }
}
