import type {
  NewTaskNoteRequest,
  NewTaskNoteResponse,
  TaskDetailAnswer,
  TaskDetailRequest,
  TaskDetailResponse,
  TaskNoteChangeRequest,
  TaskNoteRemovalRequest,
} from '../app/services/tasks/task-detail.records.ts';
import { TaskState } from '../app/services/tasks/task-codes.ts';
import { branchName } from './catalogues.ts';
import { isoDay } from './dates.ts';
import { operation, Refusal } from './operation.ts';
import { findTask, fullName, known, newId } from './state.ts';
import type { State, Task } from './state.ts';

export const taskDetail = {
  'portalapc/task/getDetailTask': operation(
    { idSubTarea: '500001', codigoTipoTarea: 'OP' },
    ({ idSubTarea }: TaskDetailRequest, { state }): TaskDetailResponse => {
      const task = findTask(state, idSubTarea);
      task.seen = true;
      if (task.state === 'X') task.state = TaskState.NUEVA;
      return { detailTask: known(detailOf(task), task) };
    },
  ),

  'portalapc/taskNotes/addTaskNote': operation(
    {
      detailTaskId: 'D500001',
      subtaskId: '500001',
      mediatorCode: '01234',
      userCode: 'AGT0001',
      userName: '01234',
      note: 'Prefiere que le llamemos por la tarde.',
    },
    ({ subtaskId, note, ...author }: NewTaskNoteRequest, { state }): NewTaskNoteResponse => {
      const noteID = String(newId(state));
      const today = isoDay(new Date());
      findTask(state, subtaskId).notes.unshift({
        ...author,
        id: noteID,
        subTaskId: subtaskId,
        value: note,
        creationDate: today,
        lastModificationDate: today,
      });
      return { noteID };
    },
  ),

  'portalapc/taskNotes/modTaskNote': operation(
    { noteId: '600001', note: 'Ha cambiado de teléfono.' },
    ({ noteId, note }: TaskNoteChangeRequest, { state }) => {
      const changed = taskWithNote(state, noteId).notes.find(({ id }) => id === noteId)!;
      changed.value = note;
      changed.lastModificationDate = isoDay(new Date());
      return { status: 'OK' };
    },
  ),

  'portalapc/taskNotes/delTaskNote': operation(
    { noteId: '600001' },
    ({ noteId }: TaskNoteRemovalRequest, { state }) => {
      const task = taskWithNote(state, noteId);
      task.notes = task.notes.filter(({ id }) => id !== noteId);
      return { status: 'OK' };
    },
  ),
};

function taskWithNote(state: State, noteId: string): Task {
  const task = state.tasks.find(({ notes }) => notes.some(({ id }) => id === noteId));
  if (!task) throw new Refusal(6, `There is no note "${noteId}".`);
  return task;
}

function detailOf(task: Task): TaskDetailAnswer {
  const { client, plan } = task;
  const isLead = plan.code === 'LEADMD';
  const policy = client?.policies.find(({ cluster }) => cluster === task.branch);
  const receipt =
    plan.code === 'RECDEV'
      ? client?.receipts.find(({ numPoliza }) => policy?.polizyNumber?.endsWith(numPoliza ?? '?'))
      : undefined;
  const claim = plan.code === 'SINABI' ? client?.claims[0] : undefined;
  return {
    idDetailTask: `D${task.id}`,
    idSubTask: task.id,
    idCliente: client?.person.customerId || client?.person.potentialId || '',
    flagIdPotencial: Boolean(client?.person.potentialId),
    nombreCliente: client ? fullName(client) : task.contactName,
    imgClient: '',
    ratingCliente: client?.person.rating || null,
    taskCategory: task.category,
    taskTypeCode: task.type,
    codigoPlan: plan.code,
    descripcionPlan: plan.name,
    descripcion: task.description,
    tipoActividad: plan.kind,
    ramo: branchName(task.branch),
    origen: plan.origin,
    employeed: task.employee,
    codLead: isLead ? `L${task.id}` : '',
    mediatorCode: task.mediatorCode,
    validez: isLead ? '15 días' : '',
    tlfLead: isLead ? (client?.person.cellphone1 ?? task.contactPhone) : '',
    poliza: policy?.polizyNumber ?? '',
    urlPoliza: policy?.urlCorvanetPoliciesCurrentDate ?? '',
    recibo: receipt?.numRecibo ?? '',
    urlRecibo: receipt?.urlCorvanetRecibo ?? '',
    siniestro: claim?.claimNumber ?? '',
    urlSiniestro: claim?.urlCorvanet ?? '',
    fechaCreacion: isoDay(task.created),
    fechaCaducidad: isoDay(task.end),
    reporteAvanzado: task.report !== undefined,
    listaNotasTarea: task.notes.length > 0 ? task.notes : null,
    taskTimeline: task.history.length > 0 ? task.history : null,
    taskDocuments: {
      planDocumentation: task.planDocuments.length > 0 ? { files: task.planDocuments } : null,
      taskDocumentation: task.documents.length > 0 ? { files: task.documents } : null,
    },
  };
}
