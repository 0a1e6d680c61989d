import { Injectable, signal } from '@angular/core';
import { addMonths, today, writeDay } from 'library/dates';
import { map, type Observable } from 'rxjs';
import type { AgendaCalendar } from './agenda-calendar';
import { readFilters, TaskListService } from './task-list.service';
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

  /**
   * What the agenda shows, kept here since its screen goes whenever the agent opens another tab: the coming days one
   * below the other, or a calendar above the tasks of one day.
   */
  readonly diaryView = signal(true);
  readonly calendar = signal(newCalendar());
  readonly calendarMarks = signal<readonly CalendarMark[]>([]);

  override startAnew(): void {
    super.startAnew();
    this.diaryView.set(true);
    this.calendar.set(newCalendar());
    this.calendarMarks.set([]);
  }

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
      map(readFilters),
    );
  }

  getCalendarMarks(request: Omit<CalendarMarksRequest, 'listMediatorCode'>): Observable<CalendarMark[]> {
    return this.ask<CalendarMarksRequest, CalendarMarksResponse>('task/getCalendarMarks', request).pipe(
      map(({ listaMarksFecha }) => listaMarksFecha ?? []),
    );
  }
}

function newCalendar(): AgendaCalendar {
  const day = today();
  return { dateInterface: 2, daySelected: day, monthDate: day, weekDate: day };
}
