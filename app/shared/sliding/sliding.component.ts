import { NgTemplateOutlet } from '@angular/common';
import {
  Component,
  computed,
  effect,
  ElementRef,
  input,
  linkedSignal,
  output,
  signal,
  viewChild,
  type OnDestroy,
  type TemplateRef,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { checkmark, thumbsDown, thumbsUp } from 'ionicons/icons';
import type { ListedTask } from '../../services/tasks/listed-task';
import { TaskAction, TaskKind, TaskState } from '../../services/tasks/task-codes';
import type { TaskOption, TaskSelection, TaskTypeData } from '../../services/tasks/task-options.records';
import '../task-icons';
import { HourPipe } from './hour.pipe';

/** What a screen's own row body is given. */
export interface SlidingTaskContext {
  taskData: {
    text?: string;
    subtext?: string;
    taskTypeData?: TaskTypeData;
    isUnread: boolean;
    taskDateStart?: string;
    taskDateEnd?: string;
    taskStatus?: string;
    taskType?: string;
    /** How the task ended, as an icon. */
    result: { icon: string; text: string } | null;
    employeed?: string;
  };
}

const finishOption: TaskOption = {
  id: 'FS',
  color: '#A6A6A6',
  text: '',
  icon: 'md-checkmark',
  iconColor: 'white',
  action: TaskAction.FINISH,
  disable: false,
  event: () => undefined,
};

/** The kit's stylesheet draws this icon's line, which doesn't reach into a picture. */
const checkmarkPicture = checkmark.replace('<path', "<path fill='none' stroke='black' stroke-width='48'");

/** How far a finger moves before the card goes with it, and before it stays open or closed. */
const START = 8;
const TURN = 40;

/** For how long a second, impatient tap on a button may follow, in milliseconds. */
const IMPATIENCE = 400;

/** The row whose buttons show; there is one at most. */
let openRow: SlidingComponent | undefined;

/**
 * A task in a list: a tap opens it, a swipe to the left shows the buttons that report it. Lists draw hundreds of these
 * at once, so the row is a handful of plain elements, and its buttons are made when it's first swiped.
 */
@Component({
  selector: 'app-sliding',
  imports: [HourPipe, IonIcon, NgTemplateOutlet],
  templateUrl: './sliding.component.html',
  styleUrls: ['../chip.css', './sliding.component.css'],
})
export class SlidingComponent implements OnDestroy {
  readonly task = input<ListedTask>();
  readonly text = input<string>();
  readonly subtext = input<string>();
  readonly taskTypeData = input<TaskTypeData>();
  /** "DD/MM/YYYY HH:mm" */
  readonly dateLabel = input('');
  /** True once the task has been read, in spite of its name. */
  readonly isUnread = input(false);
  readonly taskStatus = input<string>();
  readonly taskType = input<string>();
  readonly taskOptions = input<readonly TaskOption[]>([]);
  readonly showOptions = input(false);
  /** Takes the place of the card's body. */
  readonly templateRef = input<TemplateRef<SlidingTaskContext>>();
  readonly taskDateStart = input<string>();
  readonly taskDateEnd = input<string>();
  readonly employeed = input<string>();

  readonly TaskSelected = output();
  readonly optionSelectionCallback = output<TaskSelection>();

  private readonly card = viewChild.required<ElementRef<HTMLElement>>('card');

  /** In pixels. A quick swipe has ended before its buttons are drawn and could be measured. */
  protected readonly optionWidth = 72;

  protected readonly swiped = signal(false);
  protected readonly open = signal(false);
  private dragged = false;
  private chosenAt = -Infinity;

  protected readonly read = linkedSignal(() => this.isUnread());

  protected readonly options = computed(() => {
    const isFree = this.taskType() === TaskKind.TAREA_LIBRE || this.taskType()?.trim() === '';
    return isFree
      ? [
          finishOption,
          ...this.taskOptions()
            .filter(({ id }) => id === 'R')
            .slice(0, 1),
        ]
      : this.taskOptions();
  });

  protected readonly result = computed(() => {
    if (this.taskStatus() === 'S') return { icon: thumbsDown, text: 'Sin éxito' };
    if (this.taskStatus() !== TaskState.FINALIZADA) return null;
    return this.taskType() === TaskKind.TAREA_LIBRE
      ? { icon: checkmarkPicture, text: 'Finalizada' }
      : { icon: thumbsUp, text: 'Con éxito' };
  });

  protected readonly context = computed<SlidingTaskContext>(() => ({
    taskData: {
      text: this.text(),
      subtext: this.subtext(),
      taskTypeData: this.taskTypeData(),
      isUnread: this.read(),
      taskDateStart: this.taskDateStart(),
      taskDateEnd: this.taskDateEnd(),
      taskStatus: this.taskStatus(),
      taskType: this.taskType(),
      result: this.result(),
      employeed: this.employeed(),
    },
  }));

  constructor() {
    // The task may be reported on another screen meanwhile, and its buttons go.
    effect(() => {
      if (this.open() && !this.showOptions()) this.settle(false);
    });
  }

  ngOnDestroy(): void {
    if (openRow === this) openRow = undefined;
  }

  protected taskSelected(): void {
    // The card slides back over the buttons, under the finger.
    if (this.dragged || performance.now() - this.chosenAt < IMPATIENCE) return;
    openRow?.settle(false);
    this.TaskSelected.emit();
    this.read.set(true);
  }

  protected optionSelection(taskOptionFlag: TaskAction): void {
    // The row is closing: the task has been reported with the first tap.
    if (!this.open()) return;
    this.chosenAt = performance.now();
    openRow?.settle(false);
    const data = this.task();
    if (data) this.optionSelectionCallback.emit({ taskOptionFlag, data });
    this.read.set(true);
  }

  /** Moves the card with the finger. The browser itself scrolls the list and then cancels the swipe. */
  protected startSwipe(down: PointerEvent): void {
    if (openRow !== this) openRow?.settle(false);
    if (!this.showOptions() || !down.isPrimary) return;

    const card = this.card().nativeElement;
    const wasOpen = this.open();
    const swipe = new AbortController();
    const listen = (
      type: 'pointermove' | 'pointerup' | 'pointercancel',
      react: (event: PointerEvent) => void,
    ) => card.addEventListener(type, react, { signal: swipe.signal });
    const end = (open: boolean) => {
      swipe.abort();
      if (!this.dragged) return;
      this.settle(open);
      // The click that may follow belongs to the swipe.
      setTimeout(() => (this.dragged = false));
    };

    listen('pointermove', ({ buttons, clientX, pointerId, pointerType }) => {
      // A mouse that was let go elsewhere comes back.
      if (pointerType === 'mouse' && buttons === 0) {
        end(wasOpen);
        return;
      }
      const distance = clientX - down.clientX;
      if (!this.dragged && Math.abs(distance) < START) return;
      if (!this.dragged) card.setPointerCapture(pointerId);
      this.dragged = true;
      this.swiped.set(true);
      const width = this.width();
      card.style.transition = 'none';
      this.slideTo(Math.max(-width, Math.min(0, distance - (wasOpen ? width : 0))));
    });
    // Else the browser takes a quick swipe for a fling, and the next tap only for the end of it.
    card.addEventListener('touchmove', (event) => this.dragged && event.preventDefault(), {
      signal: swipe.signal,
      passive: false,
    });
    listen('pointerup', ({ clientX }) => end(clientX - down.clientX < (wasOpen ? TURN : -TURN)));
    listen('pointercancel', () => end(wasOpen));
  }

  private settle(open: boolean): void {
    this.card().nativeElement.style.transition = '';
    this.slideTo(open ? -this.width() : 0);
    this.open.set(open);
    openRow = open ? this : undefined;
  }

  private slideTo(offset: number): void {
    this.card().nativeElement.style.transform = offset ? `translateX(${offset}px)` : '';
  }

  private width(): number {
    return this.options().length * this.optionWidth;
  }
}
