import type { ListedTask } from './listed-task';
import type { TaskAction } from './task-codes';

/** A chip: a colour class such as "green" and a label. */
export interface TaskTypeData {
  color: string;
  text: string;
}

/** One way to report a task, as a button. */
export interface TaskOption {
  /** The state that it leads to: "F", "S" or "R"; "FS" finishes a free task. */
  id: string;
  /** A colour, in an options bar the name of one. */
  color: string;
  text: string;
  textColor?: string;
  icon: string;
  iconColor: string;
  action: TaskAction;
  disable: boolean;
  unSelected?: boolean;
  /** Runs at a tap in an options bar. */
  event: () => void;
}

/** The way that was chosen to report a task. */
export interface TaskSelection {
  taskOptionFlag: TaskAction;
  data: ListedTask;
}
