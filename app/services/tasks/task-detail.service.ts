import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { operation } from '../../http/back-end';
import { ratingColor } from '../rating-color';
import type { TaskDetailAnswer, TaskDetailRequest, TaskDetailResponse } from './task-detail.records';
import { TaskLabelsService } from './task-labels.service';
import type { TaskTypeData } from './task-options.records';

/** A task in full, with its kind and its client's rating ready to be shown as chips. */
export interface TaskDetail extends Omit<TaskDetailAnswer, 'tipoActividad'> {
  tipoActividad: TaskTypeData | null;
  rating: TaskTypeData | null;
}

@Injectable({ providedIn: 'root' })
export class TaskDetailService {
  private readonly http = inject(HttpClient);
  private readonly taskLabelsService = inject(TaskLabelsService);
  private readonly translationService = inject(TranslationService);

  getTaskDetail(idSubTarea: string, codigoTipoTarea: string): Observable<TaskDetail> {
    const request: TaskDetailRequest = { idSubTarea, codigoTipoTarea };
    return this.http.post<TaskDetailResponse>(operation('task/getDetailTask'), request).pipe(
      map(({ detailTask }) => ({
        ...detailTask,
        tipoActividad:
          detailTask.tipoActividad == null
            ? null
            : this.taskLabelsService.getTaskTypeData(detailTask.tipoActividad),
        rating: this.getRating(detailTask.ratingCliente),
      })),
    );
  }

  private getRating(code: string | null | undefined): TaskTypeData | null {
    return code?.trim()
      ? { color: ratingColor(code), text: this.translationService.ofCode('CLIENT_DATA.RATING', code) }
      : null;
  }
}
