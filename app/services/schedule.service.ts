import { Injectable } from '@angular/core';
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
      { codType: 1, key: 'fechaActuacion', value: yearAheadOf(new Date()).map(toText) },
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

/** From a day to the same day next year; 29 February has 28 February. */
function yearAheadOf(day: Date): [Date, Date] {
  const [year, month] = [day.getFullYear() + 1, day.getMonth()];
  const lastOfMonth = new Date(year, month + 1, 0).getDate();
  return [day, new Date(year, month, Math.min(day.getDate(), lastOfMonth))];
}

/** "DD/MM/YYYY". The first screen needs it, and the phone's own formatting takes long to start. */
function toText(day: Date): string {
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return `${twoDigits(day.getDate())}/${twoDigits(day.getMonth() + 1)}/${day.getFullYear()}`;
}
