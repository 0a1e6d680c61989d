import { inject, Injectable } from '@angular/core';
import { TranslationService } from '../../framework/translation.service';
import type { ListedTask } from './listed-task';
import { TaskCategoryCode, TaskKind, taskTypeColor } from './task-codes';
import type { TaskTypeData } from './task-options.records';

/** How lists name their tasks, and the chips that tell a task's kind. */
@Injectable({ providedIn: 'root' })
export class TaskLabelsService {
  private readonly translationService = inject(TranslationService);

  /** A list of tasks gets the same few records again and again, and so has nothing to draw anew. */
  private readonly chips = new Map<string, TaskTypeData>();

  /** The client's name; what a free task without a client is about, as far as that is known. */
  getTitle({ codigoTipoTarea, taskCategory, taskTypeCode, customerName }: ListedTask): string {
    const isOther =
      codigoTipoTarea === TaskKind.TAREA_LIBRE && taskCategory === TaskCategoryCode.CATEGORIA_OTROS;
    const type = taskTypeCode.trim();
    const title =
      isOther && type
        ? this.translationService.ofCode('MAIN.HOME.TASKS.TYPE_OF_TASK_CATEGORIES', type)
        : customerName;
    return title || this.getTaskTypeData(codigoTipoTarea).text;
  }

  /** A blank kind is that of a free task. */
  getTaskTypeData(code: string): TaskTypeData {
    const kind = code.trim() || TaskKind.TAREA_LIBRE;
    const known = this.chips.get(kind);
    if (known) return known;
    const color = taskTypeColor(kind);
    const text = color && this.translationService.instant(`MAIN.HOME.TASKS.TASK_TYPES.${kind}`);
    const chip = { color, text };
    this.chips.set(kind, chip);
    return chip;
  }
}
