import type {
  AgendaFiltersRequest,
  TaskFilterDefinition,
  TaskFiltersRequest,
  TaskFiltersResponse,
} from '../app/services/tasks/tasks.records.ts';
import { branchName } from './catalogues.ts';
import { fromToday, isoDay } from './dates.ts';
import { operation } from './operation.ts';
import { fullName } from './state.ts';
import type { State, Task } from './state.ts';
import { filteredValue } from './tasks.ts';

export const taskFilters = {
  'portalapc/task/getTaskFilters': operation(
    { listMediatorCode: ['01234'], tipoTarea: '' },
    ({ listMediatorCode, tipoTarea }: TaskFiltersRequest, { state }): TaskFiltersResponse => {
      const tasks = tasksOf(state, listMediatorCode).filter(
        ({ plan }) => !tipoTarea || plan.kind === tipoTarea,
      );
      return {
        filters: [
          codes('estadoTarea', tasks),
          codes('empleado', tasks),
          codes('origen', tasks),
          codes('ramo', tasks, ({ branch }) => branchName(branch)),
          codes('rating', tasks),
          ...dates('fechaActuacion', 'fechaCreacion', 'fechaCaducidad'),
          { ...codes('operacion', tasks, ({ plan }) => plan.name), codType: 2 },
          clients(tasks),
        ],
      };
    },
  ),

  'portalapc/task/getAgendaTaskFilters': operation(
    { listMediatorCode: ['01234'] },
    ({ listMediatorCode }: AgendaFiltersRequest, { state }): TaskFiltersResponse => {
      const tasks = tasksOf(state, listMediatorCode);
      return {
        filters: [
          { codType: 0, key: 'tipoTarea', elements: ['OP', 'AL', 'NA'].map((code) => ({ code, value: '' })) },
          codes('estadoTarea', tasks),
          codes('empleado', tasks),
          ...dates('fechaActuacion'),
          clients(tasks),
        ],
      };
    },
  ),
};

function tasksOf(state: State, mediatorCodes: string[]): Task[] {
  return state.tasks.filter(({ mediatorCode }) => mediatorCodes.includes(mediatorCode));
}

/** A filter over the codes that some tasks have. Where no name is given, the app has names of its own. */
function codes(key: string, tasks: Task[], nameOf: (task: Task) => string = () => ''): TaskFilterDefinition {
  const names = new Map(tasks.map((task) => [filteredValue[key](task), nameOf(task)]));
  const elements = [...names].map(([code, value]) => ({ code, value }));
  return { codType: 0, key, elements: elements.sort((one, other) => one.code.localeCompare(other.code)) };
}

function clients(tasks: Task[]): TaskFilterDefinition {
  const withClient = tasks.filter(({ client }) => client);
  return { ...codes('cliente', withClient, ({ client }) => (client ? fullName(client) : '')), codType: 2 };
}

function dates(...keys: string[]): TaskFilterDefinition[] {
  const today = new Date();
  const year = today.getFullYear();
  const month = today.getMonth();
  const monday = -((today.getDay() + 6) % 7);
  const inAYear = new Date(year + 1, month, today.getDate());
  const presets: Record<string, [Date, Date]> = {
    '1DAY': [today, today],
    '2DAY': [today, fromToday(1)],
    '3DAY': [today, fromToday(2)],
    '7DAY': [today, fromToday(6)],
    SEMAC: [fromToday(monday), fromToday(monday + 6)],
    SEMAN: [fromToday(monday - 7), fromToday(monday - 1)],
    MESAC: [new Date(year, month, 1), new Date(year, month + 1, 0)],
    MESAN: [new Date(year, month - 1, 1), new Date(year, month, 0)],
    FUTUR: [today, inAYear],
    ZRANG: [new Date(year - 1, month, today.getDate()), inAYear],
  };
  const elements = Object.entries(presets).map(([code, [first, last]]) => ({
    code,
    value: [isoDay(first), isoDay(last)] as [string, string],
  }));
  return keys.map((key) => ({ codType: 1, key, elements }));
}
