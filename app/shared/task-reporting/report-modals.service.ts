import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslationService } from '../../framework/translation.service';
import { AuthService } from '../../services/session/auth.service';
import type { ListedTask } from '../../services/tasks/listed-task';
import { ReportService } from '../../services/tasks/report.service';
import { createTaskQuery } from '../../services/tasks/task-addresses';
import { TaskAction } from '../../services/tasks/task-codes';
import type { ReportForm } from '../../services/tasks/task-options.records';
import { Modals } from '../modals';
import { type OkKoModalOptions, OkKoModalPage, type OkKoModalResult } from '../ok-ko-modal/ok-ko-modal.page';
import { reportTitle, resolutionTexts } from './report-texts';
import { type ReportModalProps, TaskReportingModalComponent } from './task-reporting-modal.component';

const BUTTONS = 'OK_KO_MODAL.REPORTRESOLUTION.BUTTONS';

/** The form that reports a task in full, and the screen that tells how a report ended. */
@Injectable({ providedIn: 'root' })
export class ReportModalsService {
  private readonly modals = inject(Modals);
  private readonly navigation = inject(NavController);
  private readonly translationService = inject(TranslationService);

  /** What was filled in for each task whose report has not been accepted yet: for its next try. */
  private readonly drafts = new Map<string, ReportForm>();

  constructor() {
    inject(ReportService).accepted.subscribe(({ subtaskId }) => this.drafts.delete(subtaskId));
    inject(AuthService)
      .onLogout()
      .subscribe(() => this.drafts.clear());
  }

  /** Settles with the role "confirm" and the form, or with "cancel". */
  async openForm(props: ReportModalProps) {
    const { reportType, subtaskId, onlySeeReport } = props;
    const draft = onlySeeReport ? undefined : this.drafts.get(subtaskId);
    const name = this.translationService.instant(reportTitle(reportType === TaskAction.ACTIONRESCHEDULE));
    const dismissal = await this.modals.open<ReportForm>(name, TaskReportingModalComponent, {
      ...props,
      draft,
    });
    const { role, data } = dismissal;
    if (data && data.reportType !== TaskAction.FINISH) {
      this.drafts.set(subtaskId, { ...data });
      // It matters to the next try alone.
      delete data.lastReplan;
    } else if (role === 'cancel' && !onlySeeReport) this.drafts.delete(subtaskId);
    return dismissal;
  }

  /** Leads on to the day's tasks, or to a new task for the same client. */
  async openResult(
    client: Pick<ListedTask, 'customerId' | 'potentialId'>,
    { isAccepted, isReschedule }: { isAccepted: boolean; isReschedule: boolean },
  ): Promise<void> {
    const text = (key: string): string => this.translationService.instant(key);
    const { header, message } = resolutionTexts(isAccepted, isReschedule);
    const options = {
      title: text(reportTitle(isReschedule)),
      type: isAccepted ? 'ok' : 'ko',
      header: text(header),
      message: text(message),
      primaryButtonText: text(`${BUTTONS}.BACKTOTASKS`),
      secondaryButtonText: isAccepted ? text(`${BUTTONS}.CREATENEWTASK`) : '',
    } satisfies OkKoModalOptions;
    const { data: choice } = await this.modals.open<OkKoModalResult>(options.header, OkKoModalPage, options);
    if (choice === 'secondary') {
      await this.navigation.navigateForward('/main/create-task', { queryParams: createTaskQuery(client) });
    } else if (choice === 'primary') {
      await this.navigation.navigateForward('/main/home/tasks', { replaceUrl: true });
    }
  }
}
