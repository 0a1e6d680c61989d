import { inject, Injectable } from '@angular/core';
import { TranslationService } from '../framework/translation.service';
import type { ListedTask } from './listed-task';
import { TaskCategoryCode, TaskKind, taskTypeColor } from './task-codes';
import type { TaskTypeData } from './task-options.records';

/** How lists name their tasks, and the chips that tell a task's kind. */
@Injectable({ providedIn: 'root' })
export class TaskLabelsService {
  private readonly translationService = inject(TranslationService);

  /** A list of tasks gets the same few records again and again, and so has nothing to draw anew. */
  private readonly chips = new Map<string, TaskTypeData>();

  /** The client's name; what a free task without a client is about. */
  getTitle({ codigoTipoTarea, taskCategory, taskTypeCode, customerName }: ListedTask): string {
    return codigoTipoTarea === TaskKind.TAREA_LIBRE && taskCategory === TaskCategoryCode.CATEGORIA_OTROS
      ? this.translationService.instant(`MAIN.HOME.TASKS.TYPE_OF_TASK_CATEGORIES.${taskTypeCode.trim()}`)
      : customerName;
  }

  getTaskTypeData(kind: string): TaskTypeData {
    const known = this.chips.get(kind);
    if (known) return known;
    const color = taskTypeColor(kind);
    const text = color && this.translationService.instant(`MAIN.HOME.TASKS.TASK_TYPES.${kind}`);
    const chip = { color, text };
    this.chips.set(kind, chip);
    return chip;
  }
}
