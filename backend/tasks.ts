import {
  CategoryTaskTypeCode,
  Employee,
  TaskCategoryCode,
  TaskState,
} from '../app/services/tasks/task-codes.ts';
import type { InsuranceBranch } from '../app/services/tasks/task-codes.ts';
import type {
  CalendarMarksRequest,
  CalendarMarksResponse,
  NewTask,
  NewTaskResponse,
  PriorityTasksRequest,
  PriorityTasksResponse,
  TaskFilter,
  TaskItem,
  TaskPageRequest,
  TaskPageResponse,
} from '../app/services/tasks/tasks.records.ts';
import { fromToday, isoDay, readMoment, spanishMoment } from './dates.ts';
import { fileOf, storeTaskDocument } from './documents.ts';
import { operation, Refusal } from './operation.ts';
import { plans } from './plans.ts';
import type { Plan } from './plans.ts';
import { mediators } from './sample/users.ts';
import { findClient, fullName, known, newId } from './state.ts';
import type { State, Task } from './state.ts';

const page: TaskPageRequest = { listMediatorCode: ['01234'], filtros: [], page: 1, limit: 10 };

const newTask: NewTask = {
  taskCategory: TaskCategoryCode.CATEGORIA_OTROS,
  taskType: CategoryTaskTypeCode.REUNION_EMPLEADOS,
  customerId: '',
  customerName: '',
  date: '14/02/2030 09:30',
  hour: '09:30',
  employee: Employee.AGENT,
  nombre: '',
  potentialPersonType: '0',
  potentialName: '',
  potentialSurname1: '',
  potentialSurname2: '',
  potentialCompanyName: '',
  email: '',
  cellphone: '',
  telephone: '',
  comment: '',
  checkExpiration: false,
  branchExpiration: '',
  potentialExpiration: '',
  companyExpiration: '',
  bonusExpiration: '',
  commentExpiration: '',
  checkReference: false,
  branchReference: '',
  potentialReference: '',
  companyReference: '',
  bonusReference: '',
  commentReference: '',
  scope: {},
  holderCustomer: false,
  reminder: 'NONE',
  documentListFreeTask: [],
  documentListDueDate: [],
  documentListReference: [],
};

export const tasks = {
  'priorityTasks/getPriorityTasksByMediatorService': operation(
    { listMediatorCode: [1234] },
    ({ listMediatorCode }: PriorityTasksRequest, { state }): PriorityTasksResponse => ({
      data: mediators
        .filter(({ codigoMediador }) => listMediatorCode.includes(Number(codigoMediador)))
        .map(({ codigoMediador, nombreMediador }) => ({
          mediatorCode: codigoMediador ?? '',
          mediatorName: nombreMediador ?? '',
          listTasks: state.tasks
            .filter((task) => task.priority && task.mediatorCode === codigoMediador)
            .map(itemOf),
        })),
    }),
  ),

  'portalapc/task/getTasksPaginable': operation(page, pageOfTasks),
  'portalapc/task/getAgendaTasksPaginable': operation(page, pageOfTasks),

  'portalapc/task/getCalendarMarks': operation(
    {
      listMediatorCode: ['01234'],
      fechaActuacionInicio: isoDay(fromToday(-30)),
      fechaActuacionFin: isoDay(fromToday(60)),
    },
    ({ listMediatorCode, ...days }: CalendarMarksRequest, { state }): CalendarMarksResponse => {
      const range = [days.fechaActuacionInicio, days.fechaActuacionFin];
      const found = tasksOf(state, listMediatorCode, [{ codType: 1, key: 'fechaActuacion', value: range }]);
      const byDay = Map.groupBy(found, (task) => isoDay(task.start));
      return {
        listaMarksFecha: [...byDay].map(([date, ofDay]) => ({
          date,
          marks: [...new Set(ofDay.map(({ plan }) => plan.kind))],
        })),
      };
    },
  ),

  'portalapc/task/addTask': operation(newTask, (request: NewTask, { state }): NewTaskResponse => {
    state.tasks.push(taskFrom(request, state));
    return { status: 'OK' };
  }),
};

function itemOf(task: Task): TaskItem {
  const item: TaskItem = {
    subtaskId: task.id,
    codigoTipoTarea: task.plan.kind,
    codigoEstadoTarea: task.state,
    customerId: task.client?.person.customerId ?? '',
    potentialId: task.client?.person.potentialId || 'null',
    customerName: task.client ? fullName(task.client) : task.contactName,
    planName: task.plan.name,
    codigoPlan: task.plan.code,
    taskDateStart: spanishMoment(task.start),
    taskDateEnd: spanishMoment(task.end),
    visto: task.seen ? 'S' : 'N',
    employeed: task.employee,
    taskCategory: task.category,
    taskTypeCode: task.type,
  };
  return known(item, task);
}

/** What each filter looks at in a task; dates are ISO days. */
export const filteredValue: Record<string, (task: Task) => string> = {
  tipoTarea: ({ plan }) => plan.kind,
  estadoTarea: ({ state }) => state,
  empleado: ({ employee }) => employee,
  origen: ({ plan }) => plan.origin,
  ramo: ({ branch }) => branch ?? '',
  rating: ({ client }) => client?.person.rating ?? '',
  operacion: ({ plan }) => plan.code,
  cliente: ({ client }) => client?.person.customerId || client?.person.potentialId || '',
  fechaActuacion: ({ start }) => isoDay(start),
  fechaCreacion: ({ created }) => isoDay(created),
  fechaCaducidad: ({ end }) => isoDay(end),
};

function pageOfTasks(request: TaskPageRequest, { state }: { state: State }): TaskPageResponse {
  const found = tasksOf(state, request.listMediatorCode, request.filtros);
  if (request.order === 'desc') found.reverse();
  const end = request.page * request.limit;
  const byDay = Map.groupBy(found.slice(end - request.limit, end), (task) => isoDay(task.start));
  return {
    listaTasksFecha: [...byDay].map(([fecha, ofDay]) => ({ fecha, listaTareas: ofDay.map(itemOf) })),
    lastPage: end >= found.length,
  };
}

/** The tasks of some agents that pass every filter, earliest first. */
function tasksOf(state: State, mediatorCodes: string[], filters: TaskFilter[]): Task[] {
  return state.tasks
    .filter(
      (task) => mediatorCodes.includes(task.mediatorCode) && filters.every((filter) => passes(task, filter)),
    )
    .sort((one, other) => one.start.getTime() - other.start.getTime());
}

function passes(task: Task, { codType, key, value }: TaskFilter): boolean {
  const valueOf = filteredValue[key];
  if (!valueOf) throw new Refusal(8, `There is no filter "${key}".`);
  if (value.length === 0) return true;
  // No kind is every kind.
  if (key === 'tipoTarea' && value.includes('')) return true;
  const actual = valueOf(task);
  if (codType !== 1) return value.some((code) => (code === '%%' ? '' : String(code)) === actual);
  const [first = '', last = ''] = value.map(String);
  if (![first, last].every((day) => /^\d{4}-\d{2}-\d{2}$/.test(day))) {
    throw new Refusal(2, `"${key}" needs two days written like 2030-01-31.`);
  }
  return first <= actual && actual <= last;
}

function taskFrom(request: NewTask, state: State): Task {
  const start = readMoment(request.date);
  if (!start) throw new Refusal(2, `"${request.date}" is no day and time.`);
  const client = findClient(state, request.customerId);
  const contactName = [request.potentialName, request.potentialSurname1, request.potentialSurname2];
  const attached = [
    ...request.documentListFreeTask,
    ...request.documentListDueDate,
    ...request.documentListReference,
  ];
  return {
    id: String(newId(state)),
    mediatorCode: request.scope.mediatorCode ?? client?.mediatorCode ?? '',
    plan: planOf(request),
    state: TaskState.NUEVA,
    priority: isoDay(start) === isoDay(new Date()),
    client,
    contactName: request.potentialCompanyName || contactName.filter(Boolean).join(' '),
    contactPhone: request.cellphone || request.telephone,
    category: request.taskCategory as TaskCategoryCode,
    type: request.taskType as CategoryTaskTypeCode,
    branch: (request.branchExpiration || undefined) as InsuranceBranch | undefined,
    premium: request.bonusExpiration,
    description: request.comment,
    start,
    end: new Date(start.getTime() + 60 * 60 * 1000),
    created: new Date(),
    seen: true,
    employee: request.employee as Employee,
    notes: [],
    documents: attached.map((document) => storeTaskDocument(state, document, fileOf(document.fichero))),
    planDocuments: [],
    history: [],
    report: undefined,
    gaps: [],
  };
}

/** A policy that somebody holds elsewhere and that falls due is a chance to sell; any other new task is a free one. */
function planOf({ checkExpiration, taskCategory }: NewTask): Plan {
  if (!checkExpiration) return plans.free;
  return taskCategory === TaskCategoryCode.CATEGORIA_CLIENTE ? plans.dueDate : plans.potentialDueDate;
}
