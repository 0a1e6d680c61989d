import { compareDays, daysFromToday, type Day, readStandardDay, writeDay } from 'library/dates';
import { stateAfter, type TaskAction } from '../../services/tasks/task-codes';
import type { TaskTimelineEntry } from '../../services/tasks/task-detail.records';
import type { TaskDetail } from '../../services/tasks/task-detail.service';
import type { TextOfCode } from './task-facts';

type Entry = Pick<TaskTimelineEntry, 'actionOrigin' | 'typeReport' | 'commertialAcction'>;

/** What became of a task from its creation to its expiry, the newest first, as steps of a `tw-vertical-flow`. */
export function loadTimeLine(
  { taskTimeline, fechaCreacion, fechaCaducidad }: TaskDetail,
  textOfCode: TextOfCode,
) {
  const ofTask = (actionOrigin: string, date: string | null, hour: string) =>
    step({ actionOrigin, typeReport: '', commertialAcction: '' }, date, hour);
  return newestFirst([
    ...(taskTimeline ?? [])
      .filter(({ actionOrigin }) => ['RT', 'CA'].includes(actionOrigin ?? ''))
      .map(stepOf),
    ofTask('CR', fechaCreacion, '00:00:00'),
    ofTask('CAD', fechaCaducidad, '23:59:59'),
  ]).map(({ entry, day }) => ({
    label: generateEventTitle(entry, textOfCode),
    status: calculateTimeLineStatus(day),
    date: writeDay(day, 'DD.MM.YYYY'),
  }));
}

/** The state in which the latest report left a task; empty without one. */
export function reportedState({ taskTimeline }: TaskDetail): string {
  const reports = (taskTimeline ?? []).filter(({ actionOrigin }) => actionOrigin === 'RT');
  const [latest] = newestFirst(reports.map((entry) => step(entry, entry.actionDate, entry.actionHour)));
  return stateAfter[latest?.entry.typeReport as TaskAction] ?? '';
}

/** A task that was moved stands where it was moved to. */
function stepOf(entry: TaskTimelineEntry) {
  const { actionOrigin, typeReport, actionDate, actionHour, replanningDate, replanningHour } = entry;
  return actionOrigin === 'RT' && typeReport === 'RE'
    ? step(entry, replanningDate, replanningHour)
    : step(entry, actionDate, actionHour);
}

function step(entry: Entry, date: string | null, hour: string | null) {
  const day = readStandardDay(date);
  return day && { entry, day, hour: hour ?? '' };
}

/** Without those that have no date. */
function newestFirst(steps: ReturnType<typeof step>[]) {
  return steps
    .filter((step) => step !== undefined)
    .sort((one, other) => compareDays(one.day, other.day) || one.hour.localeCompare(other.hour))
    .reverse();
}

function generateEventTitle({ actionOrigin, typeReport, commertialAcction }: Entry, textOfCode: TextOfCode) {
  const text = (group: string, code: string | null) =>
    code?.trim() ? textOfCode(`TASK_DETAIL.${group}`, code) : '';
  const origin = typeReport === 'RE' ? '' : text('ACTION_ORIGIN', actionOrigin);
  const report = text('TYPE_REPORT', typeReport);
  const action = report && text('COMMERTIAL_ACCTION', commertialAcction);
  return [[origin, report].filter(Boolean).join(': '), action].filter(Boolean).join(', ');
}

/** Completed up to today, in progress after it. */
function calculateTimeLineStatus(day: Day): number {
  return daysFromToday(day) > 0 ? 1 : 2;
}
