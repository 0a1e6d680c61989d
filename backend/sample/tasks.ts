import {
  CategoryTaskTypeCode,
  Employee,
  TaskAction,
  TaskCategoryCode,
  TaskKind,
} from '../../app/services/tasks/task-codes.ts';
import type { ListedTaskState } from '../../app/services/tasks/task-codes.ts';
import { fromToday, isoDay, spanishMoment, timeOfDay } from '../dates.ts';
import { storeTaskDocument } from '../documents.ts';
import { plans } from '../plans.ts';
import type { Plan } from '../plans.ts';
import type { State, Task } from '../state.ts';
import { reportFrom } from '../task-reports.ts';
import { pdf, photo } from './files.ts';

/** The day's priority tasks, in the order in which an agent gets them. */
const priorities: [Plan, ListedTaskState][] = [
  [plans.homeSale, 'P'],
  [plans.returnedReceipt, 'P'],
  [plans.lead, 'E'],
  [plans.openClaim, 'P'],
  [plans.free, 'P'],
  [plans.dueDate, 'P'],
  [plans.cancellation, 'F'],
  [plans.healthSale, 'P'],
  [plans.released, 'E'],
  [plans.potentialDueDate, 'P'],
  [plans.returnedReceipt, 'S'],
  [plans.free, 'R'],
];

/** How many priority tasks an agent has today, and how many tasks on every working day; other agents have none. */
const workloads = [
  { mediatorCode: '01234', today: 12, daily: 3 },
  { mediatorCode: '05678', today: 5, daily: 1 },
  { mediatorCode: '04321', today: 4, daily: 1 },
  { mediatorCode: '07777', today: 3, daily: 1 },
];

const pastStates: ListedTaskState[] = ['F', 'S', 'F', 'E', 'V', 'R', 'F'];
const comingStates: ListedTaskState[] = ['P', 'P', 'X', 'R', 'E'];
const employees = [Employee.AGENT, Employee.AGENT, Employee.EMP1, Employee.AGENT, Employee.EMP2];
const meetings = [
  { type: CategoryTaskTypeCode.REUNION_EMPLEADOS, description: 'Reparto de la cartera entre los empleados.' },
  {
    type: CategoryTaskTypeCode.REUNION_COMPANYA_FORMACION,
    description: 'Formación sobre el nuevo seguro de hogar.',
  },
  { type: CategoryTaskTypeCode.TAREA_PRIVADA, description: 'Recoger a los niños a las cinco.' },
];

export function addSampleTasks(state: State): void {
  const customers = state.clients.filter(({ person }) => person.customerId);
  const potentials = state.clients.filter(({ person, excluded }) => person.potentialId && !excluded);

  for (const { mediatorCode, today, daily } of workloads) {
    const own = customers.filter((client) => client.mediatorCode === mediatorCode);
    const clientFor = (plan: Plan, turn: number) => {
      const clients = plan === plans.potentialDueDate ? potentials : own.length > 0 ? own : customers;
      return clients[turn % clients.length];
    };

    priorities.slice(0, today).forEach(([plan, taskState], turn) => {
      const start = fromToday(0, `${9 + Math.floor(turn / 2)}:${turn % 2 === 0 ? '00' : '30'}`);
      const beginning = { mediatorCode, plan, state: taskState, start, client: clientFor(plan, turn) };
      state.tasks.push({ ...newTask(state, beginning), priority: true });
    });

    const variety = Object.values(plans);
    let turn = 0;
    for (let day = -21; day <= 28; day++) {
      if (day === 0 || [0, 6].includes(fromToday(day).getDay())) continue;
      const states = day < 0 ? pastStates : comingStates;
      for (let ofDay = 0; ofDay < daily; ofDay++, turn++) {
        const plan = variety[turn % variety.length];
        const start = fromToday(day, `${9 + ofDay * 2}:30`);
        const client = clientFor(plan, turn);
        state.tasks.push(
          newTask(state, { mediatorCode, plan, state: states[turn % states.length], start, client }),
        );
      }
    }
  }
  addPapers(state, state.tasks[0]);
  addGaps(state.tasks[11]);
}

type Beginning = Pick<Task, 'mediatorCode' | 'plan' | 'state' | 'start' | 'client'>;

function newTask(state: State, beginning: Beginning): Task {
  const { plan, start } = beginning;
  const number = state.tasks.length + 1;
  const hours = plan === plans.free ? 1 : beginning.state === 'V' ? 2 * 24 : 30 * 24;
  const task: Task = {
    ...beginning,
    ...subjectOf(beginning, number),
    id: String(500_000 + number),
    priority: false,
    contactName: '',
    contactPhone: '',
    branch: plan.branch,
    premium: plan.kind === TaskKind.OPORTUNIDAD ? '240,00' : '',
    end: new Date(start.getTime() + hours * 60 * 60 * 1000),
    created: new Date(start.getTime() - 4 * 24 * 60 * 60 * 1000),
    seen: beginning.state !== 'X' && number % 3 !== 0,
    employee: employees[number % employees.length],
    notes: [],
    documents: [],
    planDocuments: [],
    history: [],
    report: undefined,
    gaps: [],
  };
  if (task.state === 'F') addReport(task, TaskAction.ACTIONOK);
  if (task.state === 'S') addReport(task, TaskAction.ACTIONKO);
  if (task.state === 'R') addReport(task, TaskAction.ACTIONRESCHEDULE);
  return task;
}

/** Whom a task is about. Every other free task is a meeting or an errand, which has no client. */
function subjectOf(
  { plan, client }: Beginning,
  number: number,
): Pick<Task, 'client' | 'category' | 'type' | 'description'> {
  if (plan === plans.free && number % 2 === 0) {
    return {
      client: undefined,
      category: TaskCategoryCode.CATEGORIA_OTROS,
      ...meetings[number % meetings.length],
    };
  }
  const { description } = plan;
  return client?.person.potentialId
    ? {
        client,
        category: TaskCategoryCode.CATEGORIA_CLIENTE_POTENCIAL,
        type: CategoryTaskTypeCode.LLAMADA_CLIENTE_POTENCIAL,
        description,
      }
    : {
        client,
        category: TaskCategoryCode.CATEGORIA_CLIENTE,
        type: CategoryTaskTypeCode.LLAMADA_CLIENTE,
        description,
      };
}

function addReport(task: Task, action: TaskAction): void {
  task.report = reportFrom({
    accionRealizada: 'LL',
    actionMonitoringOk:
      action === 'OK' ? { reasonOK: '02', commentOK: 'Le envío el presupuesto por correo.' } : {},
    actionMonitoringKo:
      action === 'KO' ? { reasonKO: '52', commentKO: 'Volver a intentarlo el año que viene.' } : {},
    actionMonitoringReplan:
      action === 'RE'
        ? {
            date: spanishMoment(task.start),
            commentReplan: 'Estaba en una reunión.',
            employee: task.employee,
          }
        : {},
  });
  task.history.push({
    actionOrigin: 'RT',
    typeReport: action,
    commertialAcction: 'LL',
    actionDate: isoDay(action === 'RE' ? task.created : task.start),
    actionHour: `${timeOfDay(task.start)}:00`,
    replanningDate: isoDay(task.start),
    replanningHour: `${timeOfDay(task.start)}:00`,
  });
}

/** Of the last of the day's tasks the back end knows little, and the app doesn't know whose it is. */
function addGaps(task: Task): void {
  task.employee = 'EMP13' as Employee;
  task.gaps = [
    'codigoTipoTarea',
    'potentialId',
    'customerName',
    'planName',
    'taskDateEnd',
    'taskTypeCode',
    'tipoActividad',
    'descripcionPlan',
    'descripcion',
    'fechaCreacion',
  ];
}

/** The first task has everything that a task can have. */
function addPapers(state: State, task: Task): void {
  task.notes.push({
    id: '600001',
    userCode: 'AGT0001',
    userName: task.mediatorCode,
    mediatorCode: task.mediatorCode,
    creationDate: isoDay(task.created),
    lastModificationDate: isoDay(task.created),
    value: 'Prefiere que le llamemos a partir de las cinco.',
    detailTaskId: `D${task.id}`,
    subTaskId: task.id,
  });
  task.history.push({
    actionOrigin: 'CA',
    typeReport: 'PO',
    commertialAcction: '',
    actionDate: isoDay(fromToday(-1)),
    actionHour: '18:20:00',
    replanningDate: isoDay(task.start),
    replanningHour: `${timeOfDay(task.start)}:00`,
  });
  task.documents.push(
    storeTaskDocument(state, { filename: 'Fachada.jpg', description: 'Foto de la vivienda' }, photo),
    storeTaskDocument(
      state,
      { filename: 'Presupuesto.pdf', description: 'Presupuesto hogar' },
      pdf('Presupuesto de hogar', [
        'Vivienda habitual de 92 m²',
        'Continente 110.000 EUR',
        'Prima anual 240,00 EUR',
      ]),
    ),
  );
  task.planDocuments.push(
    storeTaskDocument(
      state,
      { filename: 'Argumentario.pdf', description: 'Argumentario de venta' },
      pdf('Argumentario: hogar', [
        'Asistencia 24 horas',
        'Reparación en menos de un día',
        'Bricolaje incluido',
      ]),
    ),
  );
}
