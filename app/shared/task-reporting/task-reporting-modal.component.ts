import {
  Component,
  computed,
  inject,
  input,
  model,
  signal,
  viewChild,
  type OnDestroy,
  type OnInit,
} from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { NgTemplateOutlet } from '@angular/common';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { readCodeList } from '../../services/tasks/code-lists';
import { DialogService } from '../../services/overlays/dialog.service';
import { InputScrollService } from '../../services/screens/input-scroll.service';
import { ReportService } from '../../services/tasks/report.service';
import { TaskAction, TaskKind } from '../../services/tasks/task-codes';
import type { ReportedTask, ReportForm, TaskOption } from '../../services/tasks/task-options.records';
import type { StoredTaskReport } from '../../services/tasks/task-reports.records';
import { TaskService } from '../../services/tasks/task.service';
import { BackKeyDirective } from '../back-key.directive';
import { DateHourComponent, dateHourControls, writeHour } from '../date-hour/date-hour.component';
import { FormFootComponent } from '../form-foot/form-foot.component';
import { Modals } from '../modals';
import { type Notice, NoticeComponent } from '../notice/notice.component';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { OptionsBarComponent } from '../options-bar/options-bar.component';
import { reportButtons } from '../options-bar/report-buttons';
import { ScreenHeaderComponent } from '../screen-header/screen-header.component';
import { Choices } from '../select/choices';
import { SelectComponent } from '../select/select.component';
import { TextareaFieldComponent } from '../text-area/textarea-field.component';
import { TwModule } from '../tw.module';

export interface ReportModalProps {
  /** The form shown first: OK, KO or RE. */
  reportType: TaskAction;
  subtaskId: string;
  /** Missing, empty or "null" when the task is not about a potential client. */
  potentialId?: string;
  codTypeTask?: string;
  /** The task is about a policy that falls due. */
  expiration?: boolean;
  /** Only shows what was reported. */
  onlySeeReport?: boolean;
  task?: ReportedTask;
  /** What was filled in before, when that report could not be sent. */
  draft?: ReportForm;
}

/** What an agent can have done for a task, with its picture. */
const performedActions = [
  { code: 'EM', icon: 'g02-message-r' },
  { code: 'LL', icon: 'g12-phone-r' },
  { code: 'VI', icon: 'e18-connected-people-r' },
];

/** Reports a task in full: how it went, or its new date. It sends nothing itself, but closes with what was filled in. */
@Component({
  selector: 'task-reporting-modal',
  imports: [
    BackKeyDirective,
    DateHourComponent,
    FormFootComponent,
    IonContent,
    IonFooter,
    NgTemplateOutlet,
    NoticeComponent,
    OptionsBarComponent,
    ReactiveFormsModule,
    ScreenHeaderComponent,
    SelectComponent,
    TextareaFieldComponent,
    TranslatePipe,
    TwModule,
  ],
  templateUrl: './task-reporting-modal.component.html',
  styleUrls: ['../full-modal.css', './task-reporting-modal.component.css'],
})
export class TaskReportingModalComponent implements OnInit, OnDestroy {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly inputScrollService = inject(InputScrollService);
  private readonly reportService = inject(ReportService);
  private readonly taskService = inject(TaskService);
  private readonly translationService = inject(TranslationService);
  private readonly modals = inject(Modals);

  /** The form shown. */
  readonly reportType = model<TaskAction>(TaskAction.ACTIONOK);
  readonly subtaskId = input('');
  readonly potentialId = input<string>();
  readonly codTypeTask = input<string>();
  readonly expiration = input<boolean>();
  readonly onlySeeReport = input<boolean>();
  readonly task = input<ReportedTask>();
  readonly draft = input<ReportForm>();

  private readonly content = viewChild.required(IonContent);
  protected readonly foot = viewChild(FormFootComponent);

  private readonly newDate = dateHourControls();
  protected readonly reportingForm = new FormGroup({
    accionRealizada: new FormControl(''),
    reasonSelected: new FormControl('', Validators.required),
    selectedCluster: new FormControl(''),
    comment: new FormControl(''),
    dateReschedule: this.newDate.date,
    timeReschedule: this.newDate.hour,
    employee: new FormControl<string | null>(null),
  });
  protected readonly controls = this.reportingForm.controls;

  protected readonly performedActions = performedActions;

  protected readonly isReschedule = computed(() => this.reportType() === TaskAction.ACTIONRESCHEDULE);
  protected readonly isFreeTask = computed(() =>
    ['', TaskKind.TAREA_LIBRE, TaskKind.AVISO].includes(this.codTypeTask()?.trim() ?? ''),
  );
  protected readonly isOportunity = computed(() => this.codTypeTask() === TaskKind.OPORTUNIDAD);

  protected readonly taskOptions = computed((): TaskOption[] => {
    const { OK, KO, RE, FS } = reportButtons;
    const offered = this.isReschedule() && this.isFreeTask() ? [FS, RE] : [OK, KO, RE];
    return offered.map((button) => {
      const isChosen = button.action === this.reportType();
      return {
        ...button,
        // It has no form that could be chosen.
        unSelected: !isChosen && button !== FS,
        disable: !!this.onlySeeReport() && !isChosen,
        event: () => this.choose(button.action),
      };
    });
  });

  protected readonly employees = new Choices(this.callsService, () => this.taskService.getEmployees());
  protected readonly clusters = new Choices(this.callsService, () => this.reportService.getClustersList());
  private readonly storedReport = signal<StoredTaskReport['actionsMonitoring'] | null>(null);

  protected readonly reasons = computed(() => {
    const { actionMonitoringOk: ok, actionMonitoringKo: ko } = this.storedReport() ?? {};
    return readCodeList((this.reportType() === TaskAction.ACTIONOK ? ok : ko)?.reasonList);
  });
  /** A stored line of business that is no longer offered is shown by its code. */
  protected readonly offeredClusters = computed(() => {
    const stored = this.onlySeeReport() && this.storedReport()?.actionMonitoringOk?.otherClusters?.[0];
    const offered = this.clusters.entries();
    const isOffered = !stored || offered.some(({ value }) => value === stored);
    return isOffered ? offered : [...offered, { label: stored, value: stored }];
  });

  /** What keeps the form from being sent. */
  protected readonly fault = signal<Notice | null>(null);
  private isAsking = false;
  /** What was filled in of the last reschedule: once, also over several tries to send the form. */
  private lastReplan: Record<string, unknown> = {};

  ngOnInit(): void {
    if (!this.isFreeTask()) {
      for (const control of [this.controls.accionRealizada, this.controls.employee]) {
        control.addValidators(Validators.required);
        control.updateValueAndValidity();
      }
    }
    if (this.isOportunity() && this.expiration()) {
      this.controls.selectedCluster.addValidators(Validators.required);
      this.controls.selectedCluster.updateValueAndValidity();
    }
    if (this.onlySeeReport()) this.reportingForm.disable();
    this.loadDraft();
    void this.employees.load();
    void this.clusters.load().then(() => this.loadReportTask());
  }

  ngOnDestroy(): void {
    this.inputScrollService.reset();
  }

  protected onElementToScrollClick({ target }: Event): void {
    const field = (target as Element).closest<HTMLElement>('.field');
    if (!field) return;
    this.inputScrollService.setContainer(this.content());
    this.inputScrollService.setElement(field);
    this.inputScrollService.scroll();
  }

  protected onfocusTextarea(): void {
    setTimeout(() => void this.content().scrollToBottom(), 1);
  }

  protected readonly confirm = oneAtATime(async () => {
    const fault = this.validateForm();
    if (fault) {
      this.showError(fault);
      return;
    }
    // It may have failed to load. Sent without it, the form would take the stored employee and note away.
    if (this.isReschedule() && !this.isFreeTask()) await this.loadReportTask();
    const { comment, selectedCluster } = this.controls;
    const isCommentFine =
      !comment.value?.trim() || (await this.ask(() => this.dialogService.badWordsDialog()));
    if (this.reportType() === TaskAction.ACTIONOK && selectedCluster.invalid) {
      selectedCluster.markAsTouched();
      this.showError('Seleccione un ramo.');
      return;
    }
    if (isCommentFine) this.close(this.filledIn());
  });

  protected async cancel(): Promise<void> {
    if (await this.ask(() => this.dialogService.showCloseReport())) this.goBack();
  }

  protected goBack(): void {
    void this.modals.dismiss('', 'cancel');
  }

  private choose(action: TaskAction): void {
    if (this.onlySeeReport()) return;
    if (action === TaskAction.FINISH) this.close({ reportType: action });
    else if (action !== this.reportType()) this.loadTemplate(action);
  }

  /**
   * Changes the form. A reason belongs to the form that it was chosen in, and the last reschedule to the next one: it says
   * nothing of how the task went. Everything else stays.
   */
  private loadTemplate(action: TaskAction): void {
    const draft = this.draft()?.reportType === action ? this.draft() : undefined;
    this.reportType.set(action);
    this.controls.reasonSelected.reset(draft?.reasonSelected ?? '');
    this.controls.selectedCluster.reset(draft?.selectedCluster ?? '');
    if (this.isReschedule()) this.loadDataReplan();
    else this.emptyDataReplan();
  }

  private loadDraft(): void {
    const draft = this.draft();
    if (!draft) return;
    this.reportingForm.patchValue(draft);
    this.lastReplan = { ...draft.lastReplan };
    this.loadTemplate(this.reportType());
  }

  /** The reasons come with it: it is asked for again when the agent wants to choose one. */
  protected readonly loadReportTask = oneAtATime(async () => {
    if (this.storedReport()) return;
    const potentialId = this.potentialId();
    const isPotential = !!potentialId && potentialId !== 'null';
    const report = await this.callsService.waitFor(
      this.reportService.getReportTask(this.subtaskId(), isPotential, this.isFreeTask()),
    );
    if (!report?.actionsMonitoring) return;
    const { actionsMonitoring } = report;
    this.storedReport.set(actionsMonitoring);
    if (this.onlySeeReport()) this.loadDataReport(actionsMonitoring);
    else if (this.isReschedule()) this.loadDataReplan();
  });

  private loadDataReport(report: StoredTaskReport['actionsMonitoring']): void {
    const { status, reportType, accionRealizada, actionMonitoringOk: ok, actionMonitoringKo: ko } = report;
    if (status === 'F') {
      this.loadTemplate(TaskAction.ACTIONOK);
      this.reportingForm.patchValue({
        accionRealizada,
        reasonSelected: ok?.reasonOK,
        comment: ok?.commentOK,
        selectedCluster: ok?.otherClusters?.[0],
      });
    } else if (status === 'S') {
      this.loadTemplate(TaskAction.ACTIONKO);
      this.reportingForm.patchValue({
        accionRealizada,
        reasonSelected: ko?.reasonKO,
        comment: ko?.commentKO,
      });
    } else if (status === 'E' && reportType === 'replanificar') {
      this.loadTemplate(TaskAction.ACTIONRESCHEDULE);
      // This view doesn't tell whom the task went to.
      this.reportingForm.patchValue({ employee: null });
    }
  }

  /** Fills in what is known of the last reschedule. */
  private loadDataReplan(): void {
    const report = this.storedReport();
    if (!report) return;
    const { status, accionRealizada, actionMonitoringReplan: replan } = report;
    // A stored hour was meant for the stored day.
    const date = this.isOpen('dateReschedule') ? replan?.date : '';
    const [dateReschedule = '', timeReschedule = ''] = date?.split(' ') ?? [];
    if (this.isFreeTask()) {
      this.fillEmpty({ dateReschedule, timeReschedule });
    } else if (['E', 'R', 'P'].includes(status ?? '')) {
      const { commentReplan: comment = '', employee = null } = replan ?? {};
      this.fillEmpty({ accionRealizada, comment, dateReschedule, timeReschedule, employee });
    }
  }

  private fillEmpty(stored: typeof this.reportingForm.value): void {
    const open = Object.fromEntries(Object.entries(stored).filter(([name]) => this.isOpen(name)));
    this.reportingForm.patchValue(open);
    Object.assign(this.lastReplan, open);
  }

  /** What the agent has changed meanwhile stays, and what was taken out is not filled in again. */
  private emptyDataReplan(): void {
    for (const name of ['accionRealizada', 'comment'] as const) {
      const control = this.controls[name];
      if (!control.value || control.value !== this.lastReplan[name]) continue;
      control.reset('');
      delete this.lastReplan[name];
    }
  }

  private isOpen(name: string): boolean {
    return !this.reportingForm.get(name)?.value && !(name in this.lastReplan);
  }

  /** Marks the fields that keep the form from being sent, and tells what to do first. */
  private validateForm(): string | null {
    const { accionRealizada, reasonSelected, dateReschedule, timeReschedule } = this.controls;
    const asked = this.isReschedule() ? [dateReschedule, timeReschedule] : [reasonSelected];
    for (const control of [accionRealizada, ...asked]) control.markAsTouched();
    if (accionRealizada.invalid) return 'Seleccione una acción.';
    if (asked.every(({ valid }) => valid)) return null;
    return this.isReschedule()
      ? this.translationService.instant('REPORT.VALIDATION')
      : 'Seleccione un motivo.';
  }

  private showError(text: string): void {
    console.log('report is invalid');
    this.fault.set({ text, isSuccess: false, time: 4000 });
  }

  /** False also when the question can't be shown, or still is: an impatient second tap must not ask again. */
  private async ask(question: () => Promise<boolean>): Promise<boolean> {
    if (this.isAsking) return false;
    this.isAsking = true;
    try {
      return await question();
    } catch (error) {
      console.log('err Report Note ', error);
      return false;
    } finally {
      this.isAsking = false;
    }
  }

  private filledIn(): ReportForm {
    const form = this.reportingForm.getRawValue();
    const [dateReschedule, timeReschedule] = [form.dateReschedule ?? '', writeHour(form.timeReschedule)];
    return {
      reportType: this.reportType(),
      accionRealizada: form.accionRealizada ?? '',
      reasonSelected: form.reasonSelected ?? '',
      comment: form.comment ?? '',
      selectedCluster: form.selectedCluster ?? '',
      checkSameCluster: '',
      dateReschedule,
      timeReschedule,
      replanificationDate: `${dateReschedule} ${timeReschedule}`,
      employee: form.employee,
      replanFreeTask: this.isFreeTask(),
      scope: this.agentCodeService.getSelectedScope(),
      prima: '',
      lastReplan: this.lastReplan,
    };
  }

  private close(report: Partial<ReportForm>): void {
    void this.modals.dismiss(report, 'confirm');
  }
}
