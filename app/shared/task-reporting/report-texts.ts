import { isAccepted } from '../../http/back-end';
import type { ReportResult } from '../../services/tasks/task-reports.records';

/*
 * What the agent reads of a report and of how it ended: keys of the app's texts, and finished ones.
 */

export function reportTitle(isReschedule: boolean): string {
  return isReschedule ? 'REPORT.REPORTRESCHEDULETITLE' : 'REPORT.REPORTTITLE';
}

/** For a notice or a dialog. The reason of a refusal is the back end's own. */
export function noticeText(result: ReportResult, withReason: boolean): string {
  if (!withReason) return isAccepted(result) ? 'REPORT.REPORTOKTOAST' : 'REPORT.REPORTKOTOAST';
  if (isAccepted(result)) return 'Tarea reportada correctamente';
  return result.message || result.validationMessages?.[0] || 'Error desconocido';
}

/** For the screen that a report leads to. */
export function resolutionTexts(isAccepted: boolean, isReschedule: boolean) {
  const group = 'OK_KO_MODAL.REPORTRESOLUTION';
  const outcome = isAccepted ? 'OK' : 'KO';
  return isReschedule
    ? { header: `${group}.RESCHEDULE.HEADER${outcome}`, message: `${group}.RESCHEDULE.MESSAGE${outcome}` }
    : { header: `${group}.${outcome}.HEADER`, message: `${group}.${outcome}.MESSAGE` };
}
