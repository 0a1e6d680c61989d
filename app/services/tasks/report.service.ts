import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, Subject } from 'rxjs';
import { isAccepted, operation } from '../../http/back-end';
import { AuthService } from '../session/auth.service';
import { readCodeList } from './code-lists';
import { type ListedTaskState, ReportOperation, stateAfter, TaskAction, TaskState } from './task-codes';
import type { FinishModalResult, ReportModalResult, TaskSelection } from './task-options.records';
import type {
  ActionMonitoringKo,
  ActionMonitoringOk,
  ReportReasonsResponse,
  ReportRequest,
  ReportResult,
  StoredTaskReport,
  StoredTaskReportRequest,
} from './task-reports.records';
import type { CodeListResponse, LabelValue } from './tasks.records';

const COMPANY = 'Q';

const quickReport = {
  fastReport: true,
  actionMonitoringOk: {},
  actionMonitoringKo: {},
  actionMonitoringReplan: {},
  accionRealizada: '',
  status: TaskState.NUEVA,
};

/** A task whose report was accepted, and the state that it is in now. */
export interface AcceptedReport {
  subtaskId: string;
  state: ListedTaskState;
  /** The back end has more of it than that it went well or not. */
  isInFull: boolean;
}

/**
 * Reports tasks. The selection's task must carry the agent code that it is reported for. A refused report settles with
 * the refusal; a failed call fails.
 */
@Injectable({ providedIn: 'root' })
export class ReportService {
  private readonly http = inject(HttpClient);

  /** Every report that is accepted, wherever it was made: all lists that show the task take it over. */
  readonly accepted = new Subject<AcceptedReport>();

  private readonly underway = signal<ReadonlySet<string>>(new Set());

  constructor() {
    // A form or dialog that goes with the session leaves its report without an end.
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.underway.set(new Set()));
  }

  /** Whether a report of the task was begun and is not answered yet, wherever: no other may be begun until then. */
  isUnderway(subtaskId: string): boolean {
    return this.underway().has(subtaskId);
  }

  setUnderway(subtaskId: string, isUnderway: boolean): void {
    const tasks = new Set(this.underway());
    if (isUnderway) tasks.add(subtaskId);
    else tasks.delete(subtaskId);
    this.underway.set(tasks);
  }

  /** A swipe's report: done or failed, and nothing more. */
  async fastReport(selection: TaskSelection): Promise<ReportResult | undefined> {
    if (selection.taskOptionFlag === TaskAction.ACTIONOK) return this.reportOK(selection);
    if (selection.taskOptionFlag === TaskAction.ACTIONKO) return this.reportKO(selection);
    console.log('RESCHEDULE FAST REPORT DOES NOT EXIST');
    return undefined;
  }

  reportOK(selection: TaskSelection): Promise<ReportResult> {
    return this.performReport({
      ...quickReport,
      ...subjectOf(selection),
      accion: TaskAction.ACTIONOK,
      reportType: ReportOperation.REPORTOK,
    });
  }

  reportKO(selection: TaskSelection): Promise<ReportResult> {
    return this.performReport({
      ...quickReport,
      ...subjectOf(selection),
      accion: TaskAction.ACTIONKO,
      reportType: ReportOperation.REPORTKO,
    });
  }

  /** Done or failed, with the reason and more. */
  reportTask(selection: TaskSelection, dismissal: ReportModalResult): Promise<ReportResult> {
    const isOk = selection.taskOptionFlag === TaskAction.ACTIONOK;
    return this.performReport({
      ...subjectOf(selection),
      ...this.populateMonitoring(selection, dismissal),
      fastReport: false,
      accion: isOk ? TaskAction.ACTIONOK : TaskAction.ACTIONKO,
      holderCustomer: true,
      accionRealizada: dismissal.data.accionRealizada,
      status: TaskState.REPLANIFICADA,
      reportType: isOk ? ReportOperation.REPORTOK : ReportOperation.REPORTKO,
    });
  }

  /** Finishes a free task. */
  reportFinishTask(selection: TaskSelection, { data }: FinishModalResult): Promise<ReportResult> {
    return this.performReport({
      ...quickReport,
      ...subjectOf(selection),
      accion: TaskAction.FINISH,
      finishFreeTask: true,
      scope: data.scope,
      status: TaskState.FINALIZADA,
      reportType: ReportOperation.REPORTOK,
    });
  }

  reportReschedule(selection: TaskSelection, { data }: ReportModalResult): Promise<ReportResult> {
    return this.performReport({
      ...subjectOf(selection),
      fastReport: false,
      accion: TaskAction.ACTIONRESCHEDULE,
      actionMonitoringOk: {},
      actionMonitoringKo: {},
      actionMonitoringReplan: {
        date: data.replanificationDate,
        commentReplan: data.comment,
        dateSubtaskStart: isoDay(selection.data.taskDateStart),
        dateSubtaskEnd: isoDay(selection.data.taskDateEnd),
        accionARealizar: data.accionRealizada,
        employee: data.employee,
      },
      accionRealizada: data.accionRealizada,
      replanFreeTask: data.replanFreeTask ?? false,
      scope: data.scope ?? {},
      status: TaskState.REPLANIFICADA,
      reportType: ReportOperation.REPORTRESCHEDULE,
    });
  }

  /** What was reported for a task, with the reasons to choose from. */
  getReportTask(subtaskId: string, potentialCustomer = false, freeTask = false): Promise<StoredTaskReport> {
    const request: StoredTaskReportRequest = { subtaskId, potentialCustomer, freeTask };
    return firstValueFrom(this.http.post<StoredTaskReport>(operation('reporting/getReportTask'), request));
  }

  async getReportingReasons(action: TaskAction): Promise<LabelValue[]> {
    const list = action === TaskAction.ACTIONOK ? 'loadListReasonsOK' : 'loadListReasonsKO';
    const answer = await this.getList<ReportReasonsResponse>(list);
    return answer.status === 'OK' ? readCodeList(answer.codeValueObjectArray) : [];
  }

  /** The lines of business. */
  async getClustersList(): Promise<LabelValue[]> {
    const answer = await this.getList<CodeListResponse>('loadListClusters');
    return answer.status === 'OK' ? readCodeList(answer.genArrayList) : [];
  }

  /** The part of a full report that tells how it went. An open question of the form is answered in the form itself. */
  populateMonitoring(
    { taskOptionFlag }: TaskSelection,
    { data }: ReportModalResult,
  ): { actionMonitoringOk: ActionMonitoringOk } | { actionMonitoringKo: ActionMonitoringKo } {
    if (data.checkSameCluster === '') data.checkSameCluster = true;
    if (taskOptionFlag === TaskAction.ACTIONOK) {
      return {
        actionMonitoringOk: {
          reasonOK: data.reasonSelected,
          commentOK: data.comment,
          checkSameCluster: data.checkSameCluster,
          checkOtherCluster: !data.checkSameCluster,
          clusterName: data.selectedCluster,
          otherClusters: [data.selectedCluster],
          primaOK: data.prima,
          goalAchievedHidden: false,
          dueDateReportOKList: [],
          referenceReportOKList: [],
        },
      };
    }
    return {
      actionMonitoringKo: {
        reasonKO: data.reasonSelected,
        company: COMPANY,
        commentKO: data.comment,
        cluster: data.selectedCluster,
        primaKO: data.prima,
        dueDateReportKOList: [],
        referenceReportKOList: [],
      },
    };
  }

  private async performReport(request: ReportRequest): Promise<ReportResult> {
    const result = await firstValueFrom(
      this.http.post<ReportResult | null>(operation('reporting/reportTask'), request),
    );
    if (!result) {
      console.error('ERROR REPORTING ', result);
      return { status: 'ERROR' };
    }
    if (isAccepted(result)) {
      const { subtaskId, accion, fastReport } = request;
      this.accepted.next({ subtaskId, state: stateAfter[accion], isInFull: !fastReport });
    } else console.log('Server returned an error', result);
    return result;
  }

  private getList<Answer>(name: string): Promise<Answer> {
    return firstValueFrom(this.http.post<Answer>(operation(`loadDataLists/${name}`), {}));
  }
}

/** What every report says about its task. */
function subjectOf({ data }: TaskSelection) {
  return {
    cia: COMPANY,
    mediatorCode: data.mediatorCode!,
    reference: `${COMPANY}${data.mediatorCode}`,
    potencial: data.potentialId === 'null' ? '' : data.potentialId,
    customerId: data.customerId,
    subtaskId: data.subtaskId,
  };
}

/** The day of "DD/MM/YYYY HH:mm". */
function isoDay(moment: string): string {
  return moment.split(' ')[0].split('/').reverse().join('-');
}
