import { DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, fromEvent, merge } from 'rxjs';
import { AgentCodeService } from '../../services/agent-code.service';
import { AuthService } from '../../services/auth.service';
import { DialogService } from '../../services/dialog.service';
import type { ListedTask } from '../../services/listed-task';
import { LoadingService } from '../../services/loading.service';
import { NetworkService } from '../../services/network.service';
import { isAccepted, ReportService } from '../../services/report.service';
import { ScreenAnalytics } from '../../services/screen-analytics';
import { type ListedTaskState, TaskAction, TaskKind } from '../../services/task-codes';
import type { ReportForm, ReportModalResult, TaskSelection } from '../../services/task-options.records';
import type { ReportResult } from '../../services/task-reports.records';
import { ReportModalsService } from './report-modals.service';

/** In what the lists of tasks differ when their tasks are reported. Times are in milliseconds. */
export interface ReportSettings {
  /** The category of the analytics events. */
  category: string;
  /** For how long a swipe can still become a report in full. */
  undoTime: number;
  /** For how long the notice of a result stays, and the one that the phone is offline. */
  messageTime: number;
  offlineTime: number;
  /** Whether the loader covers the screen while a report in full is sent. */
  loader: boolean;
  /** Whether the result of a report in full fills the screen and offers to create a related task. */
  resultModal: boolean;
  /** A report was accepted, and leads to this state: what becomes of the task in the list. */
  reported: (task: ListedTask, state: ListedTaskState) => void;
}

export interface ReportMessage {
  text: string;
  isSuccess: boolean;
  time: number;
}

/** How each action is sent in full and called in analytics, and the state that it leads to. */
const actions = {
  OK: { send: 'reportTask', event: 'Reporte avanzado', name: 'OK', state: 'F' },
  KO: { send: 'reportTask', event: 'Reporte avanzado', name: 'KO', state: 'S' },
  RE: { send: 'reportReschedule', event: 'Reporte avanzado', name: 'Replanificar', state: 'R' },
  FS: { send: 'reportFinishTask', event: 'Reporte rápido', name: 'Finalizado', state: 'F' },
} as const satisfies Record<TaskAction, object>;

/**
 * Reports the tasks of a list, from the swipe to the answer. Each report has its own task, timer and answer, so that
 * any number may be on their way, and a task changes only when its report was accepted. Screens create it as a field.
 */
export class ReportFlow {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly dialogService = inject(DialogService);
  private readonly analytics: ScreenAnalytics;
  private readonly loadingService = inject(LoadingService);
  private readonly networkService = inject(NetworkService);
  private readonly reportModalsService = inject(ReportModalsService);
  private readonly reportService = inject(ReportService);
  private readonly settings: ReportSettings;

  /** The swipes whose quick reports wait for their time. */
  private readonly waiting = new Map<TaskSelection, ReturnType<typeof setTimeout>>();
  /** The tasks whose reports wait or are not answered yet. */
  private readonly underway = signal<ReadonlySet<string>>(new Set());

  /** The latest swipe, while its notice offers to report in full. */
  readonly latestSwipe = signal<TaskSelection | null>(null);
  readonly message = signal<ReportMessage | null>(null);

  constructor(settings: ReportSettings) {
    this.settings = settings;
    this.analytics = new ScreenAnalytics(settings.category);
    const paused = fromEvent(document, 'visibilitychange').pipe(filter(() => document.hidden));
    merge(this.authService.onLogout(), paused)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.sendWaiting());
    this.destroyRef.onDestroy(() => this.sendWaiting());
  }

  /** Whether a swipe offers to report the task. */
  showOptions({ subtaskId, codigoEstadoTarea, codigoTipoTarea }: ListedTask): boolean {
    return (
      this.agentCodeService.getUserType() === 'AG' &&
      !['F', 'V', 'S'].includes(codigoEstadoTarea) &&
      codigoTipoTarea !== TaskKind.AVISO &&
      !this.underway().has(subtaskId)
    );
  }

  /** The agent chose a way to report a task. */
  async taskSelectionCallback({ taskOptionFlag, data }: TaskSelection): Promise<void> {
    if (this.networkService.getConnectionType() === 'none') {
      this.showMessage(
        '¡No hay conexión, no se ha podido reportar la tarea!',
        false,
        this.settings.offlineTime,
      );
      return;
    }
    const mediatorCode = this.agentCodeService.getCurrentAgentCod();
    const selection = { taskOptionFlag, data: { ...data, mediatorCode } };
    if (taskOptionFlag === TaskAction.FINISH) await this.report(selection, { data: {} });
    else if (taskOptionFlag === TaskAction.ACTIONRESCHEDULE || this.agentCodeService.getCurrentIsAPC())
      await this.throwReportingModal(selection);
    else this.showNotificationsBox(selection);
  }

  /** The latest swipe is reported in full instead; abandoned, its quick report is sent after all. */
  async advancedReport(): Promise<void> {
    const selection = this.latestSwipe();
    if (!selection || !this.waiting.has(selection)) return;
    this.stopWaiting(selection);
    const role = await this.throwReportingModal(selection);
    this.hideNotificationsBox(selection);
    if (role === 'cancel') await this.sendQuickReport(selection, true);
  }

  /** Only hides the notice: the report is sent all the same. */
  closeNotificationBox(): void {
    this.latestSwipe.set(null);
  }

  private showNotificationsBox(selection: TaskSelection): void {
    this.latestSwipe.set(selection);
    this.setUnderway(selection, true);
    const timer = setTimeout(() => this.sendWaitingReport(selection), this.settings.undoTime);
    this.waiting.set(selection, timer);
  }

  private hideNotificationsBox(selection: TaskSelection): void {
    if (this.latestSwipe() === selection) this.latestSwipe.set(null);
  }

  private stopWaiting(selection: TaskSelection): void {
    clearTimeout(this.waiting.get(selection));
    this.waiting.delete(selection);
    this.setUnderway(selection, false);
  }

  /** Nobody may be there when their time has come. */
  private sendWaiting(): void {
    for (const selection of [...this.waiting.keys()]) this.sendWaitingReport(selection);
  }

  private sendWaitingReport(selection: TaskSelection): void {
    this.stopWaiting(selection);
    this.hideNotificationsBox(selection);
    void this.sendQuickReport(selection, false);
  }

  /** Lets the agent report in full and sends that; gives the role with which the form closed. */
  private async throwReportingModal(selection: TaskSelection): Promise<string | undefined> {
    const { taskOptionFlag, data: task } = selection;
    const { role, data } = await this.reportModalsService.openForm({
      reportType: taskOptionFlag,
      task,
      potentialId: task.potentialId,
      subtaskId: task.subtaskId,
      codTypeTask: task.codigoTipoTarea,
      expiration: task.expiration,
    });
    if (role === 'confirm' && data) void this.report(selection, { data, role });
    return role;
  }

  private async sendQuickReport(selection: TaskSelection, isAwaited: boolean): Promise<void> {
    const { taskOptionFlag, data: task } = selection;
    const result = await this.send(selection, isAwaited && this.settings.loader, () =>
      this.reportService.fastReport(selection),
    );
    if (!result) return;
    const isDone = isAccepted(result);
    this.track('Reporte rápido', isDone ? task.codigoEstadoTarea : 'ERROR', task);
    if (!isDone) {
      this.showResult(result);
      return;
    }
    this.settings.reported(task, actions[taskOptionFlag].state);
    if (isAwaited && this.settings.resultModal) {
      await this.reportModalsService.openResult(task, { isAccepted: true, isReschedule: false });
    }
  }

  /** Sends a report in full, or finishes a free task. */
  private async report(
    { taskOptionFlag, data: task }: TaskSelection,
    dismissal: { role?: string; data: Partial<ReportForm> },
  ): Promise<void> {
    const action = dismissal.data.reportType ?? taskOptionFlag;
    const { send, event, name, state } = actions[action];
    const selection = { taskOptionFlag: action, data: task };
    dismissal.data.scope = this.agentCodeService.getSelectedScope();
    const result = await this.send(selection, this.settings.loader, () =>
      this.reportService[send](selection, dismissal as ReportModalResult),
    );
    if (!result) return;

    const { resultModal } = this.settings;
    const isDone = isAccepted(result);
    const details = event === 'Reporte avanzado' ? `, datos: ${JSON.stringify(dismissal)}` : '';
    // The tasks tab counts only the reschedules that were accepted.
    if (isDone || send !== 'reportReschedule' || !resultModal) this.track(event, name, task, details);
    if (isDone) this.settings.reported(task, state);
    if (send === 'reportTask' || !resultModal) this.showResult(result);
    if (resultModal) {
      const isReschedule = action === TaskAction.ACTIONRESCHEDULE;
      await this.reportModalsService.openResult(task, { isAccepted: isDone, isReschedule });
    }
  }

  /** Gives nothing when the call failed: the agent has been told, and the loader was released. */
  private async send(
    selection: TaskSelection,
    showLoader: boolean,
    report: () => Promise<ReportResult | undefined>,
  ): Promise<ReportResult | undefined> {
    this.setUnderway(selection, true);
    if (showLoader) this.loadingService.show();
    try {
      const result = await report();
      if (showLoader) this.loadingService.hide();
      return result;
    } catch {
      return undefined;
    } finally {
      this.setUnderway(selection, false);
    }
  }

  private setUnderway({ data }: TaskSelection, isUnderway: boolean): void {
    this.underway.update((tasks) => {
      const next = new Set(tasks);
      if (isUnderway) next.add(data.subtaskId);
      else next.delete(data.subtaskId);
      return next;
    });
  }

  private showResult(result: ReportResult): void {
    const { messageTime } = this.settings;
    if (isAccepted(result)) {
      this.showMessage('Tarea reportada correctamente', true, messageTime);
      return;
    }
    const refusal = result.message || result.validationMessages?.[0] || 'Error desconocido';
    // A notice would pass unseen: the list has gone, or the app is in the background.
    if (this.destroyRef.destroyed || document.hidden) {
      void this.dialogService.reportRefused(refusal);
    } else this.showMessage(refusal, false, messageTime);
  }

  private showMessage(text: string, isSuccess: boolean, time: number): void {
    this.message.set({ text, isSuccess, time });
  }

  private track(event: string, state: string, { subtaskId }: ListedTask, details = ''): void {
    const report = `Estado del reporte: '${state}', Identificador de tarea: '${subtaskId}'${details}`;
    this.analytics.event(event, report);
  }
}
