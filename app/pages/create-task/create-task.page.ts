import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  ChangeDetectorRef,
  Component,
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  Injector,
  linkedSignal,
  signal,
  untracked,
} from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { type CreateTaskQuery, readCreateTaskQuery } from '../../services/tasks/task-addresses';
import { type PotentialPersonType, TaskCategoryCode } from '../../services/tasks/task-codes';
import { TaskService } from '../../services/tasks/task.service';
import { DateHourComponent } from '../../shared/date-hour/date-hour.component';
import {
  AgentDocumentationComponent,
  type AttachedDocument,
} from '../../shared/documentation/agent-documentation.component';
import { FormFootComponent } from '../../shared/form-foot/form-foot.component';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { Modals } from '../../shared/modals';
import { type Notice, NoticeComponent } from '../../shared/notice/notice.component';
import {
  type OkKoModalOptions,
  OkKoModalPage,
  type OkKoModalResult,
} from '../../shared/ok-ko-modal/ok-ko-modal.page';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { PrimaryButtonComponent } from '../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { Choices } from '../../shared/select/choices';
import { SelectComponent } from '../../shared/select/select.component';
import { TextareaFieldComponent } from '../../shared/text-area/textarea-field.component';
import { ClientFieldsComponent } from './client-fields.component';
import { CreateTaskForm, isExpiration } from './create-task-form';

/** Fields that open a panel keep themselves in sight. */
const FIELD_IN_USE = ':is(app-input-autocomplete, app-input-field, app-textarea-field):focus-within';

/** Creates a task for a client, a potential client, somebody new or nobody in particular. */
@Component({
  selector: 'app-create-task',
  imports: [
    AgentDocumentationComponent,
    ClientFieldsComponent,
    DateHourComponent,
    FormFootComponent,
    InputFieldComponent,
    IonContent,
    IonFooter,
    NgTemplateOutlet,
    NoticeComponent,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    SelectComponent,
    TextareaFieldComponent,
    TranslatePipe,
  ],
  templateUrl: './create-task.page.html',
  styleUrl: './fields.css',
  host: { '(click)': 'onElementToScrollClick()' },
})
export class CreateTaskPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Crear tarea');
  private readonly callsService = inject(CallsService);
  private readonly changeDetector = inject(ChangeDetectorRef);
  private readonly destroyRef = inject(DestroyRef);
  private readonly dialogService = inject(DialogService);
  private readonly injector = inject(Injector);
  private readonly modals = inject(Modals);
  private readonly navigation = inject(NavController);
  private readonly screen = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly taskService = inject(TaskService);
  private readonly translationService = inject(TranslationService);

  private readonly query = readCreateTaskQuery(inject(ActivatedRoute).snapshot.queryParams);
  /** What the form begins with. */
  protected readonly beginning = signal(beginningFor(this.query));
  /** Only tasks about policies that fall due are offered. */
  private readonly isForExpiration = signal(!!this.query.cli && !!this.query.vr);
  protected readonly form = linkedSignal(() => new CreateTaskForm(this.beginning().category));

  protected readonly categories = new Choices(this.callsService, () => this.taskService.getCategoryTypes());
  protected readonly personTypes = new Choices(this.callsService, () => this.taskService.getPersonTypes());
  protected readonly companies = new Choices(this.callsService, () => this.taskService.getCompanyTypes());
  protected readonly employees = new Choices(this.callsService, () => this.taskService.getEmployees());
  protected readonly branches = new Choices(this.callsService, () => this.taskService.getBranchTypes());
  protected readonly potentials = new Choices(this.callsService, () => this.taskService.getPotentialTypes());
  /** Those for the client whom the form is for. */
  protected readonly taskTypes = computed(() => {
    const { category } = this.beginning();
    const isForExpiration = this.isForExpiration();
    const ask = () =>
      this.taskService
        .getTaskTypes(category)
        .pipe(map((types) => types.filter(({ type }) => !isForExpiration || isExpiration(type))));
    return new Choices(this.callsService, ask, true);
  });
  protected readonly entry = { value: 'titleUp', code: 'type' };

  /** They belong to the client whom the form is for. */
  private readonly loadedDocuments = linkedSignal<Beginning, readonly AttachedDocument[]>({
    source: this.beginning,
    computation: () => [],
  });

  protected readonly isAgent = this.agentCodeService.getUserType() === 'AG';
  protected readonly notice = signal<Notice | null>(null);

  constructor() {
    this.analytics.enter();
    const { categories, personTypes, companies, employees, branches, potentials } = this;
    for (const list of [categories, personTypes, companies, employees, branches, potentials])
      void list.load();
    effect(() => {
      const list = this.taskTypes();
      untracked(() => void list.load());
    });
  }

  protected onElementToScrollClick(): void {
    // The keyboard may have opened over the field by then.
    setTimeout(() => this.scrollTo(FIELD_IN_USE), 500);
  }

  /** Chosen again, it only offers the types of task that were kept back. */
  protected setCategoryType(category: TaskCategoryCode): void {
    this.isForExpiration.set(false);
    if (category === this.form().category) return;
    this.beginning.set({ category, cli: '' });
    this.drawForm();
  }

  protected setPersonType(personType: PotentialPersonType): void {
    if (personType === this.form().personType) return;
    this.form.set(new CreateTaskForm(this.form().category, personType));
    this.drawForm();
  }

  /** At once: what is typed next belongs to the new form. */
  private drawForm(): void {
    this.changeDetector.detectChanges();
  }

  protected newDocumentAdded(document: AttachedDocument): void {
    this.loadedDocuments.update((documents) => [...documents, document]);
  }

  protected removedDocument(position: number): void {
    this.loadedDocuments.update((documents) => documents.filter((_, index) => index !== position));
  }

  protected readonly createTask = oneAtATime(async () => {
    const form = this.form();
    const fault = form.findFault();
    if (fault) {
      this.analytics.event('Error de validación', 'true');
      this.showError(`CREATE_TASK.FORM.VALIDATIONS.${fault.text}`);
      afterNextRender(() => this.scrollTo(fault.field, 'center'), { injector: this.injector });
      return;
    }
    if (form.group.controls.comment.value && !(await this.dialogService.badWordsDialog())) return;
    if (form.isPhisicalPerson && !(await this.dialogService.newClientDialog())) return;

    const task = form.toTask(this.agentCodeService.getSelectedScope(), this.loadedDocuments());
    const isCreated = await this.callsService.load(this.taskService.addTask(task)).then(
      () => true,
      () => false,
    );
    this.analytics.event('Crear tarea', isCreated ? 'Éxito' : 'Error');
    if (this.destroyRef.destroyed) return;
    if (isCreated) await this.showSuccess();
    else await this.showFailure();
  });

  protected showError(key: string): void {
    this.notice.set({ text: this.translationService.instant(key), isSuccess: false, time: 3000 });
  }

  private async showSuccess(): Promise<void> {
    const choice = await this.openResult('OK', ['GO_TO_MY_TASKS', 'GO_TO_SCHEDULE']);
    if (choice === 'primary') {
      this.analytics.event('Abrir tareas prioritarias');
      await this.leaveFor('tasks');
    } else if (choice === 'secondary') {
      this.analytics.event('Abrir agenda');
      await this.leaveFor('schedule');
    }
  }

  /** The form is still there for another try. */
  private async showFailure(): Promise<void> {
    const choice = await this.openResult('KO', ['GO_TO_TASK', 'GO_TO_MY_TASKS']);
    if (choice === 'secondary') await this.leaveFor('tasks');
  }

  private async openResult(
    result: 'OK' | 'KO',
    [primary, secondary]: [string, string],
  ): Promise<OkKoModalResult | undefined> {
    const text = (key: string): string => this.translationService.instant(key);
    const options = {
      title: text('CREATE_TASK.TITLE'),
      type: result.toLowerCase(),
      header: text(`OK_KO_MODAL.${result}.HEADER`),
      message: text(`OK_KO_MODAL.${result}.MESSAGE`),
      primaryButtonText: text(`OK_KO_MODAL.BUTTONS.${primary}`),
      secondaryButtonText: text(`OK_KO_MODAL.BUTTONS.${secondary}`),
    } satisfies OkKoModalOptions;
    return (await this.modals.open<OkKoModalResult>(options.header, OkKoModalPage, options)).data;
  }

  private leaveFor(tab: 'tasks' | 'schedule'): Promise<boolean> {
    return this.navigation.navigateForward(`/main/home/${tab}`, { replaceUrl: true });
  }

  private scrollTo(field: string, block: ScrollLogicalPosition = 'nearest'): void {
    this.screen.querySelector(field)?.scrollIntoView({ block, behavior: 'smooth' });
  }
}

/** For whom the form is. */
interface Beginning {
  category: TaskCategoryCode;
  /** The client whom the screen was opened for. */
  cli: string;
}

function beginningFor({ cli, pot }: CreateTaskQuery): Beginning {
  const { CATEGORIA_CLIENTE, CATEGORIA_CLIENTE_POTENCIAL } = TaskCategoryCode;
  return { category: cli && pot ? CATEGORIA_CLIENTE_POTENCIAL : CATEGORIA_CLIENTE, cli };
}
