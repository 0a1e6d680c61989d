import { ReportOperation, stateAfter, TaskAction, TaskState } from '../app/services/tasks/task-codes.ts';
import type { Employee } from '../app/services/tasks/task-codes.ts';
import type {
  ReportRequest,
  ReportResult,
  StoredTaskReport,
  StoredTaskReportRequest,
} from '../app/services/tasks/task-reports.records.ts';
import { failureReasons, successReasons } from './catalogues.ts';
import { isoDay, readMoment, timeOfDay } from './dates.ts';
import { operation, Refusal } from './operation.ts';
import { findTask } from './state.ts';
import type { Task } from './state.ts';

export const taskReports = {
  'portalapc/reporting/reportTask': operation(
    {
      fastReport: true,
      accion: TaskAction.ACTIONOK,
      cia: 'Q',
      mediatorCode: '01234',
      reference: 'Q01234',
      potencial: '',
      customerId: '0010000001',
      subtaskId: '500001',
      accionRealizada: '',
      status: TaskState.NUEVA,
      reportType: ReportOperation.REPORTOK,
    },
    (request: ReportRequest, { state }): ReportResult => {
      const task = findTask(state, request.subtaskId);
      if (!Object.hasOwn(stateAfter, request.accion))
        throw new Refusal(7, `"${request.accion}" is no action.`);
      if (task.state === 'F' || task.state === 'S') {
        return { status: 'ERROR', message: 'La tarea ya está finalizada.', validationMessages: [] };
      }
      if (request.accion === TaskAction.ACTIONRESCHEDULE) reschedule(task, request);
      task.state = stateAfter[request.accion];
      if (!request.fastReport || request.accion === TaskAction.ACTIONRESCHEDULE)
        task.report = reportFrom(request);
      const now = new Date();
      task.history.push({
        actionOrigin: 'RT',
        typeReport: request.accion === TaskAction.FINISH ? 'OK' : request.accion,
        commertialAcction: request.accionRealizada,
        actionDate: isoDay(now),
        actionHour: `${timeOfDay(now)}:00`,
        replanningDate: isoDay(task.start),
        replanningHour: `${timeOfDay(task.start)}:00`,
      });
      return { status: 'OK', message: '', validationMessages: [] };
    },
  ),

  'portalapc/reporting/getReportTask': operation(
    { subtaskId: '500001', potentialCustomer: false, freeTask: false },
    ({ subtaskId }: StoredTaskReportRequest, { state }): StoredTaskReport => {
      const task = findTask(state, subtaskId);
      return {
        actionsMonitoring: {
          ...(task.report ?? reportFrom({})),
          // A rescheduled task is told as one in progress whose report is a reschedule.
          status: task.state === TaskState.REPLANIFICADA ? TaskState.ENCURSO : task.state,
        },
      };
    },
  ),
};

function reschedule(task: Task, { actionMonitoringReplan: replan }: ReportRequest): void {
  const start = readMoment(replan?.date ?? '');
  if (!start) throw new Refusal(2, `"${replan?.date}" is no day and time.`);
  if (start <= new Date()) throw new Refusal(10, 'A task can only be moved to a later moment.');
  const duration = task.end.getTime() - task.start.getTime();
  task.start = start;
  task.end = new Date(start.getTime() + duration);
  if (replan?.employee) task.employee = replan.employee as Employee;
}

export function reportFrom(request: Partial<ReportRequest>): NonNullable<Task['report']> {
  const { actionMonitoringOk: ok, actionMonitoringKo: ko, actionMonitoringReplan: replan } = request;
  return {
    reportType: replan?.date ? 'replanificar' : '',
    accionRealizada: request.accionRealizada ?? '',
    actionMonitoringOk: {
      reasonList: successReasons,
      reasonOK: ok?.reasonOK ?? '',
      commentOK: ok?.commentOK ?? '',
      checkSameCluster: ok?.checkSameCluster ?? true,
      checkOtherCluster: ok?.checkOtherCluster ?? false,
      otherClusters: ok?.otherClusters ?? [],
    },
    actionMonitoringKo: {
      reasonList: failureReasons,
      reasonKO: ko?.reasonKO ?? '',
      commentKO: ko?.commentKO ?? '',
    },
    actionMonitoringReplan: {
      date: replan?.date ?? '',
      commentReplan: replan?.commentReplan ?? '',
      employee: replan?.employee ?? '',
    },
  };
}
