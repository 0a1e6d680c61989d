import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import type { ListedTask } from './listed-task';
import { TaskLabelsService } from './task-labels.service';

it.each([
  [{ codigoTipoTarea: 'OP', taskCategory: 'CLI', taskTypeCode: '', customerName: 'Ana Gil' }, 'Ana Gil'],
  [{ codigoTipoTarea: 'NA', taskCategory: 'OTR', taskTypeCode: 'REMP ', customerName: '' }, 'Reunión'],
  [{ codigoTipoTarea: 'NA', taskCategory: 'OTR', taskTypeCode: ' ', customerName: '' }, 'Tarea libre'],
  [{ codigoTipoTarea: ' ', taskCategory: 'OTR', taskTypeCode: '', customerName: '' }, 'Tarea libre'],
])('the task %o is listed as "%s"', (task, title) => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const translate = TestBed.inject(TranslateService);
  const TASKS = { TASK_TYPES: { NA: 'Tarea libre' }, TYPE_OF_TASK_CATEGORIES: { REMP: 'Reunión' } };
  translate.setTranslation('es', { MAIN: { HOME: { TASKS } } });
  translate.use('es');
  expect(TestBed.inject(TaskLabelsService).getTitle(task as ListedTask)).toBe(title);
});
