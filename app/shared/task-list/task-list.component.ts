import {
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  model,
  signal,
  type OnInit,
  type TemplateRef,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { changeTask, type ListedDateGroup, type ListedTask } from '../../services/tasks/listed-task';
import { taskDetailRoute } from '../../services/tasks/task-addresses';
import { TaskLabelsService } from '../../services/tasks/task-labels.service';
import type { TaskSelection } from '../../services/tasks/task-options.records';
import { TasksOptionsService } from '../../services/tasks/tasks-options.service';
import { DateHeadingPipe } from '../date-heading.pipe';
import { SlidingComponent, type SlidingTaskContext } from '../sliding/sliding.component';
import type { ReportFlow } from '../task-reporting/report-flow';

/** What stands in the list, one below the other: the heading of a day, or a task. */
interface Entry {
  key: string;
  task?: ListedTask;
}

/** They fill a phone, before anything is measured. */
const ROWS_AT_FIRST = 15;

/**
 * Tasks to open with a tap and to report with a swipe, day by day. Only those near the visible ones are drawn, and the
 * others have their room kept: hundreds are as quick as ten. It stands in an `ion-content`, below whatever the screen
 * places above it.
 */
@Component({
  selector: 'app-task-list',
  imports: [DateHeadingPipe, SlidingComponent],
  templateUrl: './task-list.component.html',
  styleUrl: './task-list.component.css',
})
export class TaskListComponent implements OnInit {
  private readonly content = inject(IonContent);
  private readonly destroyRef = inject(DestroyRef);
  private readonly list = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly navigation = inject(NavController);

  protected readonly taskLabelsService = inject(TaskLabelsService);
  protected readonly taskOptions = inject(TasksOptionsService).getTaskOptions();

  /** A tapped task is marked as read here, as its row may go and come back. */
  readonly groups = model.required<readonly ListedDateGroup[]>();
  readonly reports = input.required<ReportFlow>();
  /** Whether each day has a heading. */
  readonly headings = input(false);
  /** The screen's own body for the rows. */
  readonly rowBody = input<TemplateRef<SlidingTaskContext>>();

  private readonly entries = computed(() =>
    this.groups().flatMap(({ fecha, listaTareas }): Entry[] => {
      const tasks = listaTareas.map((task) => ({ key: task.subtaskId, task }));
      return this.headings() && tasks.length > 0 ? [{ key: fecha }, ...tasks] : tasks;
    }),
  );

  /** The first drawn entry, and the one after the last. */
  private readonly first = signal(0);
  private readonly last = signal(ROWS_AT_FIRST);
  protected readonly drawn = computed(() => {
    const entries = this.entries();
    const room = (first: number, end?: number) =>
      entries.slice(first, end).reduce((sum, entry) => sum + this.heightOf(entry), 0);
    return {
      above: room(0, this.first()),
      entries: entries.slice(this.first(), this.last()),
      below: room(this.last()),
    };
  });

  /** In pixels, of all entries that have been drawn: a long name or large text makes some higher than others. */
  private readonly heights = new Map<string, number>();
  /** Taken for all others. */
  private readonly usualHeight = signal(0);

  async ngOnInit(): Promise<void> {
    const area = await this.content.getScrollElement();
    if (this.destroyRef.destroyed) return;
    const draw = () => this.draw(area);
    const sizes = new ResizeObserver(() => this.draw(area, true));
    sizes.observe(area);
    sizes.observe(this.list);
    // Not in the template, where each scrolled pixel would have the screen checked for changes.
    area.addEventListener('scroll', draw, { passive: true });
    this.destroyRef.onDestroy(() => {
      sizes.disconnect();
      area.removeEventListener('scroll', draw);
    });
  }

  protected showTaskDetails(task: ListedTask): void {
    this.markAsRead(task.subtaskId);
    this.reports().analytics.event('Abrir tarea', task.subtaskId);
    void this.navigation.navigateForward(taskDetailRoute(task));
  }

  protected report(selection: TaskSelection): void {
    this.markAsRead(selection.data.subtaskId);
    void this.reports().taskSelectionCallback(selection);
  }

  private markAsRead(subtaskId: string): void {
    this.groups.update((groups) => changeTask(groups, subtaskId, { visto: 'S' }));
  }

  private draw(area: HTMLElement, isResized = false): void {
    const { top, height } = area.getBoundingClientRect();
    // The screen lies hidden under another one.
    if (height === 0) return;
    for (const drawn of this.list.querySelectorAll<HTMLElement>('[data-key]')) {
      const key = drawn.dataset['key']!;
      if (isResized || !this.heights.has(key)) this.heights.set(key, drawn.getBoundingClientRect().height);
    }
    if (this.usualHeight() === 0) this.usualHeight.set(Math.max(...this.heights.values(), 0));

    const passed = top - this.list.getBoundingClientRect().top;
    let end = 0;
    let first = 0;
    let last = 0;
    for (const entry of this.entries()) {
      last++;
      end += this.heightOf(entry);
      if (end < passed - height) first++;
      // Most scroll down, and quickly at times.
      if (end > passed + 3 * height) break;
    }
    this.first.set(first);
    this.last.set(Math.max(last, ROWS_AT_FIRST));
  }

  private heightOf({ key }: Entry): number {
    return this.heights.get(key) ?? this.usualHeight();
  }
}
