import { Injectable } from '@angular/core';
import { TaskAction } from './task-codes';
import type { TaskOption } from './task-options.records';

/** The ways to report a task that a swipe offers. */
@Injectable({ providedIn: 'root' })
export class TasksOptionsService {
  private readonly options: readonly TaskOption[] = [
    option('F', '#7FD320', 'md-thumbs-up', TaskAction.ACTIONOK),
    option('S', '#F16449', 'md-thumbs-down', TaskAction.ACTIONKO),
    option('R', '#FF9F00', 'md-calendar', TaskAction.ACTIONRESCHEDULE),
  ];

  /** The same list for everybody: who needs other options builds copies. */
  getTaskOptions(): readonly TaskOption[] {
    return this.options;
  }
}

function option(id: string, color: string, icon: string, action: TaskAction): TaskOption {
  return { id, color, icon, iconColor: 'white', text: '', action, disable: false, event: () => undefined };
}
