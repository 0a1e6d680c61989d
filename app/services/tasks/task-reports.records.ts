import type { ScopeKey } from '../session/agent-code.records.ts';
import type { Sparse } from '../sparse.ts';
import type { ReportOperation, TaskAction, TaskState } from './task-codes.ts';
import type { LabelValue } from './tasks.records.ts';

export interface ActionMonitoringOk {
  reasonOK: string;
  commentOK: string;
  checkSameCluster: boolean;
  checkOtherCluster: boolean;
  clusterName: string;
  otherClusters: string[];
  primaOK: string;
  goalAchievedHidden: boolean;
  dueDateReportOKList: unknown[];
  referenceReportOKList: unknown[];
}

export interface ActionMonitoringKo {
  reasonKO: string;
  company: string;
  commentKO: string;
  cluster: string;
  primaKO: string;
  dueDateReportKOList: unknown[];
  referenceReportKOList: unknown[];
}

export interface ActionMonitoringReplan {
  /** The new day and time, "DD/MM/YYYY HH:mm". */
  date: string;
  commentReplan: string;
  /** The task's former ISO days. */
  dateSubtaskStart: string;
  dateSubtaskEnd: string;
  accionARealizar: string;
  /** Null when nobody was chosen. */
  employee: string | null;
}

/** The body of every task report; an empty monitoring record says that the report has none of its kind. */
export interface ReportRequest {
  fastReport: boolean;
  accion: TaskAction;
  cia: string;
  holderCustomer?: boolean;
  mediatorCode: string;
  /** The company code followed by the agent code. */
  reference: string;
  /** The potential client's identifier, or the empty text. */
  potencial: string;
  customerId: string | null;
  subtaskId: string;
  actionMonitoringOk?: Partial<ActionMonitoringOk>;
  actionMonitoringKo?: Partial<ActionMonitoringKo>;
  actionMonitoringReplan?: Partial<ActionMonitoringReplan>;
  /** "EM" e-mail, "LL" call, "VI" visit. */
  accionRealizada: string;
  finishFreeTask?: boolean;
  replanFreeTask?: boolean;
  scope?: Partial<ScopeKey>;
  status: TaskState;
  reportType: ReportOperation;
}

export interface ReportResult {
  /** "OK" when the report was accepted. */
  status: string;
  message?: string;
  validationMessages?: string[];
}

export interface StoredTaskReportRequest {
  subtaskId: string;
  potentialCustomer: boolean;
  freeTask: boolean;
}

export interface StoredTaskReport {
  actionsMonitoring: Sparse<{
    /** "F" reported as done, "S" as failed, "E" in progress, "R" or "P". */
    status: string;
    /** "replanificar" for a rescheduled task. */
    reportType: string;
    accionRealizada: string;
    actionMonitoringOk: Sparse<{
      reasonList: Sparse<LabelValue>[];
      reasonOK: string;
      commentOK: string;
      checkSameCluster: boolean;
      checkOtherCluster: boolean;
      otherClusters: string[];
    }>;
    actionMonitoringKo: Sparse<{
      reasonList: Sparse<LabelValue>[];
      reasonKO: string;
      commentKO: string;
    }>;
    actionMonitoringReplan: Sparse<{
      date: string;
      commentReplan: string;
      employee: string;
    }>;
  }>;
}

export interface ReportReasonsResponse {
  status: string;
  codeValueObjectArray: Sparse<LabelValue>[] | null;
}
