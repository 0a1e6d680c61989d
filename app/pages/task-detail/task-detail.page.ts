import { Component, computed, inject, signal } from '@angular/core';
import { ActivatedRoute, type Params } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { clientProfileRoute } from '../../services/clients/client-addresses';
import { DialogService } from '../../services/overlays/dialog.service';
import { type AcceptedReport, ReportService } from '../../services/tasks/report.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SeeAllService } from '../../services/tasks/see-all.service';
import { SsoService } from '../../services/links/sso.service';
import { createTaskQuery, readTaskDetailRoute } from '../../services/tasks/task-addresses';
import { TaskAction, TaskKind } from '../../services/tasks/task-codes';
import { type TaskDetail, TaskDetailService } from '../../services/tasks/task-detail.service';
import { webToolAddress } from '../../services/links/web-tools';
import { DocumentMiniatureComponent } from '../../shared/document-miniature/document-miniature.component';
import { atEachVisit } from '../../shared/each-visit';
import { keyboardUp } from '../../shared/keyboard-up';
import { NoticeComponent } from '../../shared/notice/notice.component';
import { OptionsBarComponent } from '../../shared/options-bar/options-bar.component';
import { PanelComponent } from '../../shared/panel/panel.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { SmartMenuComponent } from '../../shared/smart-menu/smart-menu.component';
import { ReportFlow } from '../../shared/task-reporting/report-flow';
import { ReportModalsService } from '../../shared/task-reporting/report-modals.service';
import { TwModule } from '../../shared/tw.module';
import { getSmartMenuIcons, type Shortcut } from './smart-menu';
import { TaskDocumentsComponent } from './task-documents.component';
import {
  clientOf,
  dataExist,
  dates,
  getTitleTask,
  isLead,
  missingInAddress,
  papers,
  planFacts,
} from './task-facts';
import { loadTimeLine } from './task-history';
import { TaskNoteComponent } from './task-note.component';
import { getTaskOptions, isFinished } from './task-options';

const SCREEN = 'Detalle de tarea';
const { ACTIONOK, ACTIONKO, ACTIONRESCHEDULE, FINISH } = TaskAction;
const IN_FULL = [ACTIONOK, ACTIONKO, ACTIONRESCHEDULE];

/** All about one task, which the agent works to its end here. */
@Component({
  selector: 'app-task-detail',
  imports: [
    DocumentMiniatureComponent,
    IonContent,
    IonIcon,
    NoticeComponent,
    OptionsBarComponent,
    PanelComponent,
    ScreenHeaderComponent,
    SmartMenuComponent,
    TaskDocumentsComponent,
    TaskNoteComponent,
    TranslatePipe,
    TwModule,
  ],
  providers: [{ provide: ScreenAnalytics, useFactory: () => new ScreenAnalytics(SCREEN) }],
  templateUrl: './task-detail.page.html',
  styleUrls: ['../../shared/chip.css', '../../shared/document-miniature/files.css', './task-detail.page.css'],
})
export class TaskDetailPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = inject(ScreenAnalytics);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly navigation = inject(NavController);
  private readonly reportModalsService = inject(ReportModalsService);
  private readonly reportService = inject(ReportService);
  private readonly seeAllService = inject(SeeAllService);
  private readonly ssoService = inject(SsoService);
  private readonly taskDetailService = inject(TaskDetailService);
  private readonly translationService = inject(TranslationService);

  private readonly address = readTaskDetailRoute(inject(ActivatedRoute).snapshot.params);
  protected readonly taskDetail = signal<TaskDetail | undefined>(undefined);

  /** What the address says; that of a notification leaves most of it to the detail. */
  protected readonly route = computed(() => {
    const detail = this.taskDetail();
    return this.address.isNotification && detail
      ? { ...this.address, ...missingInAddress(detail) }
      : this.address;
  });

  /** The task with all that is drawn of it; undefined until it is known. */
  protected readonly shown = computed(() => {
    const task = this.taskDetail();
    const textOfCode = (group: string, code: string | null) => this.translationService.ofCode(group, code);
    return (
      task && {
        task,
        title: getTitleTask(task, this.address.codTypeTask, textOfCode),
        facts: planFacts(task, textOfCode),
        papers: papers(task),
        dates: dates(task),
        claimTracking: loadTimeLine(task, textOfCode),
      }
    );
  });

  /** A task may be about nobody, or about a contact who has no file yet. */
  protected readonly hasClient = computed(() => !!(this.route().customerId || this.route().potentialId));

  protected readonly showDocumentationBlock = computed(
    () =>
      dataExist(this.taskDetail()?.nombreCliente) &&
      this.address.codTypeTask !== TaskKind.AVISO &&
      !!this.route().customerId,
  );

  /** The task's latest report that was accepted since it was opened, whichever screen made it. */
  private readonly accepted = signal<AcceptedReport | null>(null);
  private readonly stateTask = computed(() => this.accepted()?.state ?? this.route().stateTask);

  protected readonly reports = new ReportFlow({
    category: SCREEN,
    messageTime: 4000,
    offlineTime: 4000,
    loader: IN_FULL,
    resultModal: IN_FULL,
    notice: [FINISH],
    withoutReasons: true,
    reported: (report) => report.subtaskId === this.address.subtaskId && this.accepted.set(report),
  });
  /** No other report is taken meanwhile. */
  protected readonly isReporting = computed(() => this.reportService.isUnderway(this.address.subtaskId));

  protected readonly showOptionsBar = computed(
    () => this.address.codTypeTask !== TaskKind.AVISO && this.agentCodeService.isAgentOrOffice(),
  );
  protected readonly taskOptions = computed(() =>
    getTaskOptions(this.address.codTypeTask, this.stateTask()).map((option) => ({
      ...option,
      event: () => !isFinished(this.stateTask()) && this.startReport(option.action),
    })),
  );

  protected readonly smartMenuIcons = computed(() => {
    const isClosed = isFinished(this.stateTask());
    return getSmartMenuIcons(this.agentCodeService.isAgentOrOffice(), {
      kind: this.address.codTypeTask,
      // A task that is only rescheduled here can still be reported.
      state: isClosed ? this.stateTask() : this.route().stateTask,
      hasReport: !!this.taskDetail()?.reporteAvanzado || (isClosed && !!this.accepted()?.isInFull),
      hasClient: this.hasClient(),
    });
  });
  protected readonly shortcuts: Record<Shortcut, () => void> = {
    PORTAL: () => this.openLink(webToolAddress('portal', this.agentCodeService.getCurrentAgentCod())),
    QUOTES: () => this.open('/main/quotes'),
    CREATE_TASK: () => this.open('/main/create-task', createTaskQuery(clientOf(this.taskDetail()!))),
    SEE_CLIENT: () => this.openClient('Menú rápido abrir perfil de cliente', 'Customer', 'Potential'),
    SEARCH_CLIENT: () => this.open('/main/clientSearch'),
    REPLAN: () => this.startReport(ACTIONRESCHEDULE),
    REPORT: () => this.startReport(ACTIONOK),
    SEE_REPORT: () => this.openStoredReport(),
  };
  protected readonly keyboardUp = keyboardUp();

  protected readonly showSupports = signal(false);
  protected readonly pictureFailed = signal(false);

  protected readonly dataExist = dataExist;
  protected readonly isLead = isLead;
  protected readonly host = environment.host;
  protected readonly noPicture = 'assets/img/icons/avatar-empty-r.svg';
  protected readonly forwardIcon = chevronForward;

  constructor() {
    this.analytics.enter();
    atEachVisit(() => this.getTaskDetail());
  }

  /** The list of all operations isn't to show again what is finished. */
  ionViewWillLeave(): void {
    if (isFinished(this.stateTask())) this.seeAllService.removeTaskReported(this.address.subtaskId);
  }

  protected call(number: string): void {
    this.analytics.event('Llamar cliente');
    void this.dialogService.callPhone(number);
  }

  protected openLink(url: string): void {
    this.analytics.event('Abrir enlace', url);
    this.ssoService.openWithToken(url);
  }

  protected openClientProfile(): void {
    this.openClient('Abrir perfil de cliente', 'Tomador', 'Potencial');
  }

  private open(screen: string | string[], queryParams?: Params): void {
    void this.navigation.navigateForward(screen, { queryParams });
  }

  private openClient(event: string, customer: string, potential: string): void {
    const { customerId, potentialId } = this.route();
    this.analytics.event(
      event,
      customerId ? `${customer}: '${customerId}'` : `${potential}: '${potentialId}'`,
    );
    this.open(clientProfileRoute({ customerId, potentialId }));
  }

  private startReport(taskOptionFlag: TaskAction): void {
    const { codTypeTask: codigoTipoTarea, ...task } = this.route();
    const data = { ...task, codigoTipoTarea, codigoEstadoTarea: this.stateTask() };
    void this.reports.taskSelectionCallback({ taskOptionFlag, data });
  }

  private openStoredReport(): void {
    const { subtaskId, codTypeTask, potentialId, expiration } = this.route();
    const task = { subtaskId, codTypeTask, potentialId, expiration };
    void this.reportModalsService.openForm({ ...task, reportType: ACTIONOK, onlySeeReport: true });
  }

  private async getTaskDetail(): Promise<void> {
    const { subtaskId, codTypeTask } = this.address;
    const known = this.taskDetail();
    // Who comes back may read on meanwhile, and even change the task: the answer says nothing of that.
    const detail = await this.callsService.waitFor(
      this.taskDetailService.getTaskDetail(subtaskId, codTypeTask),
      !known,
    );
    if (detail && known === this.taskDetail()) this.taskDetail.set(detail);
  }
}
