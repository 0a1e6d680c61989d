import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  inject,
  Injector,
  type OnInit,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronBack, chevronForward, ellipsisHorizontal } from 'ionicons/icons';
import { addDays, compareDays, type Day, isSameMonth, today, writeDay } from 'library/dates';
import type { Subscription } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import {
  fold,
  marksAround,
  selectDay,
  type Step,
  stepMonth,
  stepWeek,
  unfold,
} from '../../services/tasks/agenda-calendar';
import { ScheduleService } from '../../services/tasks/schedule.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { TaskAction, taskTypeColor } from '../../services/tasks/task-codes';
import type { FilterTag } from '../../services/tasks/task-list.service';
import { CalendarComponent } from '../../shared/calendar/calendar.component';
import { DateHeadingPipe } from '../../shared/date-heading.pipe';
import { FilterTagsComponent } from '../../shared/filter-tags/filter-tags.component';
import { SwipeDirective } from '../../shared/swipe.directive';
import { ListEndComponent } from '../../shared/task-list/list-end.component';
import { TaskListComponent } from '../../shared/task-list/task-list.component';
import { TaskPages } from '../../shared/task-list/task-pages';
import { ReportFlow } from '../../shared/task-reporting/report-flow';
import { ReportNoticesComponent } from '../../shared/task-reporting/report-notices.component';
import { DayPipe } from './day.pipe';
import { HoursPipe } from './hours.pipe';

const CATEGORY = 'Mi agenda';

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** The agent's coming tasks: one day below the other, or a calendar above those of one day. */
@Component({
  selector: 'app-schedule',
  imports: [
    CalendarComponent,
    DateHeadingPipe,
    DayPipe,
    FilterTagsComponent,
    HoursPipe,
    IonContent,
    IonIcon,
    ListEndComponent,
    ReportNoticesComponent,
    SwipeDirective,
    TaskListComponent,
    TranslatePipe,
  ],
  templateUrl: './schedule.page.html',
  styleUrls: ['../../shared/list-bar.css', '../../shared/task-colors.css', './schedule.page.css'],
})
export class SchedulePage implements OnInit {
  private readonly analytics = new ScreenAnalytics(CATEGORY);
  private readonly destroyRef = inject(DestroyRef);
  private readonly injector = inject(Injector);
  private readonly navigation = inject(NavController);
  private readonly route = inject(ActivatedRoute);
  private readonly scheduleService = inject(ScheduleService);
  private readonly translationService = inject(TranslationService);
  private readonly content = viewChild.required(IonContent);

  protected readonly diaryView = this.scheduleService.diaryView;
  protected readonly calendar = this.scheduleService.calendar;
  protected readonly filterTags = this.scheduleService.getFilterTags;

  protected readonly pages = new TaskPages({
    service: this.scheduleService,
    order: 'asc',
    keepsReported: true,
    loaderForNext: true,
    loaded: () => this.analytics.event('Cargar tareas'),
  });
  protected readonly reports = new ReportFlow({
    category: CATEGORY,
    undoTime: 10_000,
    messageTime: 10_000,
    offlineTime: 5000,
    loader: [],
    notice: Object.values(TaskAction),
    resultModal: [],
    reported: (report) => this.pages.reported(report),
  });

  private marksRequest?: Subscription;
  private readonly marks = computed(
    () => new Map(this.scheduleService.calendarMarks().map(({ date, marks }) => [date, marks])),
  );

  protected readonly getTitleDate = computed(() => {
    const { dateInterface, monthDate, weekDate } = this.calendar();
    const day = dateInterface === 1 ? weekDate : monthDate;
    const month = this.translationService.instant(`DATES.MONTHS.${writeDay(day, 'MMMM').toLowerCase()}`);
    return `${day.year} - ${month.toUpperCase()}`;
  });
  protected readonly weekdays = weekdays.map((day) => {
    const name = this.translationService.instant(`DATES.WEEKDAY.${day}`);
    return `${name.slice(0, 3).toUpperCase()}.`;
  });

  protected readonly icons = { chevronBack, chevronForward, ellipsisHorizontal };

  ngOnInit(): void {
    this.analytics.enter();
    if (this.diaryView()) this.analytics.event('Abrir vista diaria');
    // The agent left before they came.
    else if (this.marks().size === 0) this.getCalendarMarks(this.calendar().daySelected);
    // The parameters come at the first display and once at each return, wherever from.
    this.route.params.pipe(takeUntilDestroyed(this.destroyRef)).subscribe(() => this.load());
  }

  protected switchView(): void {
    this.diaryView.update((isDiary) => !isDiary);
    void this.content().scrollToTop();
    this.analytics.event(this.diaryView() ? 'Abrir vista diaria' : 'Abrir vista calendario');
    if (this.diaryView()) this.load();
    // The calendar answers the tap; the old list goes after that.
    else afterNextRender(() => this.loadToday(), { injector: this.injector });
  }

  protected loadToday(): void {
    this.changeDate(today(), true);
    this.analytics.event('Cargar tareas de hoy');
  }

  protected changeDate(day: Day, withMarks = !this.isSelected(day)): void {
    this.calendar.update((calendar) => selectDay(calendar, day));
    this.load();
    if (withMarks) this.getCalendarMarks(day);
    this.analytics.event('Cambiar fecha', isoDay(day));
  }

  protected onSwipeDay(step: Step): void {
    this.changeDate(addDays(this.calendar().daySelected, step));
  }

  protected onSwipeMonth(step: Step): void {
    this.calendar.update((calendar) => stepMonth(calendar, step));
    this.getCalendarMarks(this.calendar().monthDate);
  }

  /** The marks reach as far as the month after that of the selected day. */
  protected onSwipeWeek(step: Step): void {
    const { weekDate, daySelected } = this.calendar();
    this.calendar.update((calendar) => stepWeek(calendar, step));
    if (!isSameMonth(weekDate, daySelected)) this.getCalendarMarks(this.calendar().weekDate);
  }

  protected onSwipeHandle(step: Step): void {
    const { dateInterface, monthDate, weekDate } = this.calendar();
    this.calendar.update(step === 1 ? fold : unfold);
    // The open month goes back to that of the week, whose marks may be gone.
    const isBack = dateInterface === 2 && step === -1 && !isSameMonth(monthDate, weekDate);
    if (isBack) this.getCalendarMarks(weekDate);
  }

  protected isSelected(day: Day): boolean {
    return compareDays(day, this.calendar().daySelected) === 0;
  }

  /** The week shows the days of two months alike. */
  protected isSelectedMonth(day: Day): boolean {
    const { dateInterface, monthDate } = this.calendar();
    return dateInterface === 1 || isSameMonth(day, monthDate);
  }

  /** The colours of a day's dots. Notices have none. */
  protected getMarks(day: Day): string[] {
    const kinds = this.marks().get(isoDay(day)) ?? [];
    return kinds.filter((kind) => kind !== 'AV').map((kind) => taskTypeColor(kind));
  }

  protected abbreviated(employee: string): string {
    return this.translationService.ofCode('TASK_DETAIL.EMPLOYEED_ABR', employee);
  }

  protected removeAdvFilter(tag: FilterTag): void {
    this.scheduleService.removeAdvFilter(tag);
    this.load();
  }

  protected openFiltersAdvanced(): void {
    void this.navigation.navigateForward('/filters-advanced-schedule');
  }

  protected info(): void {
    void this.navigation.navigateForward('/main/home/schedule-info');
  }

  private load(): void {
    if (this.diaryView()) {
      this.pages.load(this.scheduleService.getAdvancedFilters());
      return;
    }
    const day = writeDay(this.calendar().daySelected);
    const ofDay = [
      { codType: 0, key: 'tipoTarea', value: ['OP', 'AL', 'NA'] },
      { codType: 1, key: 'fechaActuacion', value: [day, day] },
    ];
    // Without the loader, which would swallow the tap on the next day.
    this.pages.load(ofDay, { limit: 9999, showLoader: false });
  }

  /** The latest request counts. */
  private getCalendarMarks(day: Day): void {
    this.marksRequest?.unsubscribe();
    this.marksRequest = this.scheduleService
      .getCalendarMarks(marksAround(day))
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: (marks) => this.scheduleService.calendarMarks.set(marks), error: () => undefined });
  }
}

function isoDay(day: Day): string {
  return writeDay(day, 'YYYY-MM-DD');
}
