import { Component, computed, effect, inject, input, model, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { addCircle } from 'ionicons/icons';
import type { Observable } from 'rxjs';
import { environment } from '../../framework/environment';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AttachmentsService } from '../../services/documents/attachments.service';
import { AuthService } from '../../services/session/auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { SsoService } from '../../services/links/sso.service';
import type { TaskDetailRoute } from '../../services/tasks/task-addresses';
import type { TaskDocumentFile } from '../../services/tasks/task-detail.records';
import type { TaskDetail } from '../../services/tasks/task-detail.service';
import {
  taskDocument,
  TaskDetailDocumentationService,
} from '../../services/tasks/task-detail-documentation.service';
import { DocumentMiniatureComponent } from '../../shared/document-miniature/document-miniature.component';
import { shortenTaskDocument } from '../../shared/file-names';
import { oneAtATime } from '../../services/overlays/one-at-a-time';

const MOST_DOCUMENTS = 4;

/** The papers that agents have attached to a task. */
@Component({
  selector: 'app-task-documents',
  imports: [DocumentMiniatureComponent, IonIcon, TranslatePipe],
  template: `
    <div class="top">
      <h2 class="heading">{{ 'TASK_DETAIL.TEXTS.DOCUMENTATION.TITLE' | translate }}</h2>
      <button type="button" class="text-button" (click)="togleShowDeleteIcon()">
        {{ 'TASK_DETAIL.TEXTS.DOCUMENTATION.' + (showDeleteIcon() ? 'CLOSE' : 'EDIT') | translate }}
      </button>
    </div>
    <div class="files">
      @for (file of files(); track file.id) {
        <app-document-miniature
          [file]="file"
          [opens]="true"
          [showDeleteIcon]="showDeleteIcon()"
          (click)="downloadFile(file)"
          (itemRemoved)="deleteTask($event)"
        />
      } @empty {
        <p class="soft">{{ 'TASK_DETAIL.TEXTS.DOCUMENTATION.LIST_VOID' | translate }}</p>
      }
    </div>
    @if (showDeleteIcon() && files().length < mostDocuments) {
      <button type="button" class="add" (click)="addAttachment()">
        <ion-icon aria-hidden="true" [icon]="addIcon" />
        {{ 'TASK_DETAIL.TEXTS.DOCUMENTATION.ADD_DOCUMENTATION' | translate }}
      </button>
    }
  `,
  styleUrls: ['../../shared/document-miniature/files.css', './section.css'],
})
export class TaskDocumentsComponent {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly attachmentsService = inject(AttachmentsService);
  private readonly authService = inject(AuthService);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly documentationService = inject(TaskDetailDocumentationService);
  private readonly ssoService = inject(SsoService);

  /** As the back end has it. */
  readonly task = model.required<TaskDetail>();
  /** Whom the task is about. */
  readonly client = input.required<Pick<TaskDetailRoute, 'customerId' | 'potentialId'>>();

  protected readonly files = computed(() => this.task().taskDocuments?.taskDocumentation?.files ?? []);
  protected readonly showDeleteIcon = signal(false);
  protected readonly mostDocuments = MOST_DOCUMENTS;
  protected readonly addIcon = addCircle;

  constructor() {
    const hasFiles = computed(() => this.files().length > 0);
    effect(() => hasFiles() && this.loadCookiesFiles());
  }

  protected togleShowDeleteIcon(): void {
    this.showDeleteIcon.update((isShown) => !isShown);
  }

  protected readonly downloadFile = oneAtATime(async ({ url, fileName }: TaskDocumentFile) => {
    if (url) await this.ssoService.openDocument(environment.host + url, fileName ?? '');
    else await this.dialogService.openUrlError();
  });

  protected readonly addAttachment = oneAtATime(async () => {
    const attachment = await this.attachmentsService.choose();
    if (!attachment) return;
    const { customerId, potentialId } = this.client();
    const scope = this.agentCodeService.getSelectedScope();
    await this.change(
      this.documentationService.addDocumentTask({
        subtaskId: this.task().idSubTask,
        codMediador: Number(scope?.mediatorCode ?? this.agentCodeService.getCurrentAgentCod()),
        codCia: scope?.cia ?? 'Q',
        customerId: potentialId || customerId,
        potentialCustomer: !!potentialId,
        documents: [shortenTaskDocument(taskDocument(attachment))],
      }),
      ({ documents }) => [...this.files(), ...documents],
    );
  });

  protected readonly deleteTask = oneAtATime(({ id }: TaskDocumentFile) =>
    this.change(
      this.documentationService.deleteDocumentTask({ subtaskId: this.task().idSubTask, docId: id }),
      () => this.files().filter((file) => file.id !== id),
    ),
  );

  /** A refusal comes as an answer, too. */
  private async change<Answer extends { status: string }>(
    call: Observable<Answer>,
    filesAfter: (answer: Answer) => TaskDocumentFile[],
  ): Promise<void> {
    const answer = await this.callsService.waitFor(call);
    if (answer?.status === 'ERROR') void this.dialogService.genericAddDocumentationError('RESPONSE_ERROR');
    else if (answer !== undefined) {
      const taskDocumentation = { files: filesAfter(answer) };
      this.task.update((task) => ({
        ...task,
        taskDocuments: { planDocumentation: null, ...task.taskDocuments, taskDocumentation },
      }));
    }
  }

  /** The back end's answer lets this session open documents; the token itself is of no use here. */
  private loadCookiesFiles(): void {
    this.authService.getDocumentToken().subscribe({ error: () => undefined });
  }
}
