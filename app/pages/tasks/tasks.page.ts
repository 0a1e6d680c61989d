import { Component, computed, inject, signal, type OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { changeTask, isDone, type ListedDateGroup } from '../../services/tasks/listed-task';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { TaskAction } from '../../services/tasks/task-codes';
import { TaskService } from '../../services/tasks/task.service';
import { TaskListComponent } from '../../shared/task-list/task-list.component';
import { ReportFlow } from '../../shared/task-reporting/report-flow';
import { ReportNoticesComponent } from '../../shared/task-reporting/report-notices.component';
import { TwModule } from '../../shared/tw.module';

const CATEGORY = 'Tareas prioritarias';

/** The tasks of the day: what is done, and what is left to report with a swipe. */
@Component({
  selector: 'app-tasks',
  imports: [IonContent, ReportNoticesComponent, TaskListComponent, TranslatePipe, TwModule],
  templateUrl: './tasks.page.html',
  styleUrl: './tasks.page.css',
})
export class TasksPage implements OnInit {
  private readonly analytics = new ScreenAnalytics(CATEGORY);
  private readonly taskService = inject(TaskService);
  private readonly navigation = inject(NavController);

  protected readonly hasAgentCode = !!inject(AgentCodeService).getCurrentAgentCod();

  /** The day's tasks as the one group of their list; none until they are known. */
  protected readonly groups = signal<readonly ListedDateGroup[]>([]);
  private readonly tasks = computed(() => this.groups().at(0)?.listaTareas);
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

  protected readonly reports = new ReportFlow({
    category: CATEGORY,
    undoTime: 4000,
    messageTime: 4000,
    offlineTime: 4000,
    loader: Object.values(TaskAction),
    notice: [TaskAction.ACTIONOK, TaskAction.ACTIONKO],
    resultModal: Object.values(TaskAction),
    reported: ({ subtaskId, state }) =>
      this.groups.update((groups) => changeTask(groups, subtaskId, { codigoEstadoTarea: state })),
  });

  constructor() {
    // This screen lives on under those that are opened from it.
    this.taskService.created.pipe(takeUntilDestroyed()).subscribe(() => this.loadTasks());
  }

  ngOnInit(): void {
    this.analytics.enter();
    if (this.hasAgentCode) this.loadTasks();
  }

  protected loadTasks(): void {
    this.state.set('loading');
    this.taskService.getTasks().subscribe({
      next: ({ tasks }) => {
        this.groups.set([{ fecha: '', listaTareas: tasks }]);
        this.state.set('loaded');
      },
      error: () => this.state.set('failed'),
    });
  }

  protected openSeeAll(): void {
    void this.navigation.navigateForward('/main/home/see-all/false');
  }
}
