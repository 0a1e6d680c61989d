import { DestroyRef, ElementRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, fromEvent, merge } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { isAccepted } from '../../http/back-end';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import type { ListedTask } from '../../services/tasks/listed-task';
import { NetworkService } from '../../services/phone/network.service';
import { type AcceptedReport, ReportService } from '../../services/tasks/report.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { TaskAction, TaskKind } from '../../services/tasks/task-codes';
import type {
  ReportedTask,
  ReportForm,
  ReportModalResult,
  TaskSelection,
} from '../../services/tasks/task-options.records';
import type { ReportResult } from '../../services/tasks/task-reports.records';
import { isInSight } from '../in-sight';
import type { Notice } from '../notice/notice.component';
import { ReportModalsService } from './report-modals.service';
import { noticeText } from './report-texts';

/** In what the screens differ that report tasks. Times are in milliseconds. */
export interface ReportSettings {
  /** The category of the analytics events. */
  category: string;
  /** For how long a quick report can still become one in full. Without it, all reports are made in full. */
  undoTime?: number;
  /** For how long a notice stays, and the one that the phone is offline. */
  messageTime: number;
  offlineTime: number;
  /** The actions that the loader covers the screen for until they are answered. */
  loader: readonly TaskAction[];
  /** The actions whose results a notice tells. Refusals of quick reports always come as one. */
  notice: readonly TaskAction[];
  /** The actions whose results fill the screen, with the offer to create a related task. */
  resultModal: readonly TaskAction[];
  /** The notices don't tell why the back end refused a report. */
  withoutReasons?: boolean;
  /** A task was reported, here or on another screen. Its state is "R" when it was only rescheduled. */
  reported: (report: AcceptedReport) => void;
}

/** How each action is sent in full and called in analytics. */
const actions = {
  OK: { send: 'reportTask', event: 'Reporte avanzado', name: 'OK' },
  KO: { send: 'reportTask', event: 'Reporte avanzado', name: 'KO' },
  RE: { send: 'reportReschedule', event: 'Reporte avanzado', name: 'Replanificar' },
  FS: { send: 'reportFinishTask', event: 'Reporte rápido', name: 'Finalizado' },
} as const satisfies Record<TaskAction, object>;

/**
 * Reports the tasks of a screen, from the swipe or tap to the answer. Each report has its own task, timer and answer, so
 * that any number may be on their way, but one for each task, on whichever screens it shows. Screens create it as a field.
 */
export class ReportFlow {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly callsService = inject(CallsService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly dialogService = inject(DialogService);
  readonly analytics: ScreenAnalytics;
  private readonly networkService = inject(NetworkService);
  private readonly reportModalsService = inject(ReportModalsService);
  private readonly reportService = inject(ReportService);
  private readonly screen = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly settings: ReportSettings;
  private readonly translationService = inject(TranslationService);

  /** The swipes whose quick reports wait for their time. */
  private readonly waiting = new Map<TaskSelection, ReturnType<typeof setTimeout>>();

  /** The latest swipe, while its notice offers to report in full. */
  readonly latestSwipe = signal<TaskSelection | null>(null);
  readonly message = signal<Notice | null>(null);

  constructor(settings: ReportSettings) {
    this.settings = settings;
    this.analytics = new ScreenAnalytics(settings.category);
    this.reportService.accepted.pipe(takeUntilDestroyed()).subscribe(settings.reported);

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
      !this.reportService.isUnderway(subtaskId)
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
    if (this.reportService.isUnderway(data.subtaskId)) return;
    this.reportService.setUnderway(data.subtaskId, true);

    const mediatorCode = this.agentCodeService.getCurrentAgentCod();
    const selection = { taskOptionFlag, data: { ...data, mediatorCode } };
    const isInFull =
      taskOptionFlag === TaskAction.ACTIONRESCHEDULE ||
      !this.settings.undoTime ||
      this.agentCodeService.getCurrentIsAPC();
    if (taskOptionFlag === TaskAction.FINISH) await this.end(selection, this.report(selection, { data: {} }));
    else if (isInFull) await this.end(selection, this.throwReportingModal(selection));
    else this.showNotificationsBox(selection);
  }

  /** The latest swipe is reported in full instead; abandoned, its quick report is sent after all. */
  async advancedReport(): Promise<void> {
    const selection = this.latestSwipe();
    if (!selection || !this.waiting.has(selection)) return;
    this.stopWaiting(selection);
    await this.end(
      selection,
      this.throwReportingModal(selection, () => this.sendQuickReport(selection, true)),
    );
  }

  /** Only hides the notice: the report is sent all the same. */
  closeNotificationBox(): void {
    this.latestSwipe.set(null);
  }

  private showNotificationsBox(selection: TaskSelection): void {
    this.latestSwipe.set(selection);
    this.waiting.set(
      selection,
      setTimeout(() => this.sendWaitingReport(selection), this.settings.undoTime),
    );
  }

  private hideNotificationsBox(selection: TaskSelection): void {
    if (this.latestSwipe() === selection) this.latestSwipe.set(null);
  }

  private stopWaiting(selection: TaskSelection): void {
    clearTimeout(this.waiting.get(selection));
    this.waiting.delete(selection);
  }

  /** Nobody may be there when their time has come. */
  private sendWaiting(): void {
    for (const selection of [...this.waiting.keys()]) this.sendWaitingReport(selection);
  }

  private sendWaitingReport(selection: TaskSelection): void {
    this.stopWaiting(selection);
    this.hideNotificationsBox(selection);
    void this.end(selection, this.sendQuickReport(selection, false));
  }

  /** Whatever became of a report, its task can be reported again after it. */
  private async end({ data }: TaskSelection, report: Promise<void>): Promise<void> {
    try {
      await report;
    } finally {
      this.reportService.setUnderway(data.subtaskId, false);
    }
  }

  /** Lets the agent report in full, and sends that. */
  private async throwReportingModal(
    selection: TaskSelection,
    abandoned?: () => Promise<void>,
  ): Promise<void> {
    const { taskOptionFlag, data: task } = selection;
    const { role, data } = await this.reportModalsService.openForm({
      reportType: taskOptionFlag,
      task,
      potentialId: task.potentialId,
      subtaskId: task.subtaskId,
      codTypeTask: task.codigoTipoTarea,
      expiration: task.expiration,
    });
    this.hideNotificationsBox(selection);
    if (role === 'confirm' && data) await this.report(selection, { data, role });
    else if (role === 'cancel') await abandoned?.();
  }

  private async sendQuickReport(selection: TaskSelection, isAwaited: boolean): Promise<void> {
    const { taskOptionFlag, data: task } = selection;
    const result = await this.callsService.waitFor(
      this.reportService.fastReport(selection),
      isAwaited && this.settings.loader.includes(taskOptionFlag),
    );
    if (!result) return;
    const isDone = isAccepted(result);
    this.track('Reporte rápido', isDone ? task.codigoEstadoTarea : 'ERROR', task);
    if (!isDone) this.showResult(result);
    else if (isAwaited && this.settings.resultModal.includes(taskOptionFlag)) {
      await this.reportModalsService.openResult(task, { isAccepted: true, isReschedule: false });
    }
  }

  /** Sends a report in full, or finishes a free task. */
  private async report(
    { taskOptionFlag, data: task }: TaskSelection,
    dismissal: { role?: string; data: Partial<ReportForm> },
  ): Promise<void> {
    const { loader, notice, withoutReasons, resultModal } = this.settings;
    const action = dismissal.data.reportType ?? taskOptionFlag;
    const { send, event, name } = actions[action];
    dismissal.data.scope = this.agentCodeService.getSelectedScope();
    const result = await this.callsService.waitFor(
      this.reportService[send]({ taskOptionFlag: action, data: task }, dismissal as ReportModalResult),
      loader.includes(action),
    );
    if (!result) return;

    const isDone = isAccepted(result);
    // Refusals count where a notice tells them, and those of a finish everywhere.
    if (isDone || notice.includes(action) || action === TaskAction.FINISH) {
      const details = event === 'Reporte avanzado' ? `, datos: ${JSON.stringify(dismissal)}` : '';
      this.track(event, isDone || !withoutReasons ? name : 'ERROR', task, details);
    }
    if (resultModal.includes(action)) {
      const isReschedule = action === TaskAction.ACTIONRESCHEDULE;
      await this.reportModalsService.openResult(task, { isAccepted: isDone, isReschedule });
    }
    // Behind the result nobody could read it.
    if (notice.includes(action)) this.showResult(result);
  }

  private showResult(result: ReportResult): void {
    const { messageTime, withoutReasons } = this.settings;
    const isDone = isAccepted(result);
    const text = this.translationService.instant(noticeText(result, !withoutReasons));
    if (isInSight(this.screen)) this.showMessage(text, isDone, messageTime);
    else if (!isDone) void this.dialogService.reportRefused(text);
  }

  private showMessage(text: string, isSuccess: boolean, time: number): void {
    this.message.set({ text, isSuccess, time });
  }

  private track(event: string, state: string, { subtaskId }: ReportedTask, details = ''): void {
    const report = `Estado del reporte: '${state}', Identificador de tarea: '${subtaskId}'${details}`;
    this.analytics.event(event, report);
  }
}
