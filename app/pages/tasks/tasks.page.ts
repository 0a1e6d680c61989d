import {
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  signal,
  viewChild,
  type AfterViewInit,
  type OnInit,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { isDone, type ListedTask } from '../../services/listed-task';
import { ScreenAnalytics } from '../../services/screen-analytics';
import { taskDetailRoute } from '../../services/task-addresses';
import { TaskAction } from '../../services/task-codes';
import { TaskLabelsService } from '../../services/task-labels.service';
import type { TaskSelection } from '../../services/task-options.records';
import { TaskService } from '../../services/task.service';
import { TasksOptionsService } from '../../services/tasks-options.service';
import { SlidingComponent } from '../../shared/sliding/sliding.component';
import { ReportFlow } from '../../shared/task-reporting/report-flow';
import { ReportNoticesComponent } from '../../shared/task-reporting/report-notices.component';
import { TwModule } from '../../shared/tw.module';

const CATEGORY = 'Tareas prioritarias';

/** More than a tablet shows at once, and how many of them stay above the visible ones. */
const DRAWN_ROWS = 26;
const ROWS_ABOVE = 6;

/** The tasks of the day: what is done, and what is left to report with a swipe. */
@Component({
  selector: 'app-tasks',
  imports: [IonContent, ReportNoticesComponent, SlidingComponent, TranslatePipe, TwModule],
  templateUrl: './tasks.page.html',
  styleUrl: './tasks.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TasksPage implements OnInit, AfterViewInit {
  private readonly analytics = new ScreenAnalytics(CATEGORY);
  private readonly taskService = inject(TaskService);
  private readonly navigation = inject(NavController);

  protected readonly taskLabelsService = inject(TaskLabelsService);
  protected readonly taskOptions = inject(TasksOptionsService).getTaskOptions();

  /** Null until they are known. */
  protected readonly tasks = signal<readonly ListedTask[] | null>(null);
  protected readonly state = signal<'loading' | 'loaded' | 'failed'>('loading');

  private readonly completedTasks = computed(() => this.tasks()?.filter(isDone).length ?? 0);
  protected readonly isAllDone = computed(() => this.completedTasks() === this.tasks()?.length);
  protected readonly topRightLabel = computed(() => {
    const total = this.tasks()?.length;
    return total === undefined ? '' : `${this.completedTasks()} / ${total}`;
  });
  protected readonly progressBarPercent = computed(() => {
    if (this.isAllDone()) return 100;
    return Math.round((100 * this.completedTasks()) / (this.tasks()?.length ?? 1));
  });

  private readonly content = viewChild.required(IonContent);
  private readonly list = viewChild<ElementRef<HTMLElement>>('list');
  private readonly firstRow = signal(0);
  private readonly rowHeight = signal(105);
  /** Only the tasks around the visible ones are drawn, with room for the others: hundreds are as quick as ten. */
  protected readonly drawn = computed(() => {
    const tasks = this.tasks() ?? [];
    const rows = tasks.slice(this.firstRow(), this.firstRow() + DRAWN_ROWS);
    const above = this.firstRow() * this.rowHeight();
    return { rows, above, below: (tasks.length - rows.length) * this.rowHeight() - above };
  });

  protected readonly reports = new ReportFlow({
    category: CATEGORY,
    undoTime: 4000,
    messageTime: 4000,
    offlineTime: 4000,
    loader: Object.values(TaskAction),
    notice: [TaskAction.ACTIONOK, TaskAction.ACTIONKO],
    resultModal: Object.values(TaskAction),
    reported: (report) => this.change(report, { codigoEstadoTarea: report.state }),
  });

  ngOnInit(): void {
    this.analytics.enter();
    this.loadTasks();
  }

  async ngAfterViewInit(): Promise<void> {
    const area = await this.content().getScrollElement();
    // Not in the template, where each scrolled pixel would have the screen checked for changes.
    area.addEventListener('scroll', () => this.drawRows(area.scrollTop), { passive: true });
  }

  protected loadTasks(): void {
    this.state.set('loading');
    this.taskService.getTasks().subscribe({
      next: ({ tasks }) => {
        this.firstRow.set(0);
        this.tasks.set(tasks);
        this.state.set('loaded');
      },
      error: () => this.state.set('failed'),
    });
  }

  protected report(selection: TaskSelection): void {
    this.change(selection.data, { visto: 'S' });
    void this.reports.taskSelectionCallback(selection);
  }

  protected showTaskDetails(task: ListedTask): void {
    this.change(task, { visto: 'S' });
    this.analytics.event('Abrir tarea', task.subtaskId);
    void this.navigation.navigateForward(taskDetailRoute(task));
  }

  protected openSeeAll(): void {
    void this.navigation.navigateForward('/main/home/see-all/false');
  }

  private drawRows(scrollTop: number): void {
    const row = this.list()?.nativeElement.querySelector<HTMLElement>('app-sliding');
    if (!row) return;
    this.rowHeight.set(row.offsetHeight);
    this.firstRow.set(Math.max(0, Math.floor(scrollTop / row.offsetHeight) - ROWS_ABOVE));
  }

  private change({ subtaskId }: { subtaskId: string }, changes: Partial<ListedTask>): void {
    this.tasks.update(
      (tasks) =>
        tasks?.map((task) => (task.subtaskId === subtaskId ? { ...task, ...changes } : task)) ?? null,
    );
  }
}
