import { Component, inject, type OnInit } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { ScheduleInfoGuard } from '../../guards/schedule-info.guard';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { type HelpBlock, HelpCarouselComponent } from '../../shared/help-carousel/help-carousel.component';

const ICONS = 'assets/img/icons';

const employees = Array.from({ length: 10 }, (_, index) => `E${String(index + 1).padStart(2, '0')}`);

const slides: HelpBlock[][] = [
  [
    {
      title: 'SCHEDULE_INFO.ICONS',
      rows: [
        { icon: `${ICONS}/filter_Funnel-512.png`, text: 'SCHEDULE_INFO.FILTER_ICON_CALENDAR' },
        { icon: `${ICONS}/calendar-month-r.png`, text: 'SCHEDULE_INFO.CALENDAR_ICON' },
        { icon: `${ICONS}/calendar-diary-r.png`, text: 'SCHEDULE_INFO.DIARY_ICON' },
        { icon: `${ICONS}/f53-update-r.svg`, text: 'SCHEDULE_INFO.UPDATE_ICON' },
        { dot: true, text: 'SEE_ALL_INFO.VIEW_ICON' },
        { icon: 'md-checkmark', text: 'SEE_ALL_INFO.FINISH_ICON' },
        { icon: 'md-thumbs-up', text: 'SEE_ALL_INFO.OK_ICON' },
        { icon: 'md-thumbs-down', text: 'SEE_ALL_INFO.KO_ICON' },
      ],
    },
  ],
  [
    {
      title: 'SCHEDULE_INFO.COLORS',
      rows: [
        { color: 'green', text: 'SCHEDULE_INFO.OPORTUNITY_COLOR' },
        { color: 'red', text: 'SCHEDULE_INFO.ALARM_COLOR' },
        { color: 'blue', text: 'SCHEDULE_INFO.NA_COLOR' },
      ],
    },
    {
      title: 'SCHEDULE_INFO.EMPLOYEED_CODES.TITLE',
      columns: true,
      rows: ['MED', ...employees].map((code) => ({
        code: `${code}:`,
        text: `SCHEDULE_INFO.EMPLOYEED_CODES.${code}`,
      })),
    },
  ],
  [
    {
      title: 'SCHEDULE_INFO.INTERFACES',
      rows: [
        { picture: 'assets/img/swipe-x.png', text: 'SCHEDULE_INFO.SWIPE_X_INTERFACE' },
        { picture: 'assets/img/swipe-y.png', text: 'SCHEDULE_INFO.SWIPE_Y_INTERFACE' },
      ],
    },
  ],
];

/** Explains the agenda, before its first use and whenever the agent asks. */
@Component({
  selector: 'app-schedule-info',
  imports: [HelpCarouselComponent],
  template: `<app-help-carousel [slides]="slides" (continued)="close()" />`,
})
export class ScheduleInfoPage implements OnInit {
  private readonly analytics = new ScreenAnalytics('Información agenda');
  private readonly navigation = inject(NavController);
  private readonly scheduleInfoGuard = inject(ScheduleInfoGuard);

  protected readonly slides = slides;

  ngOnInit(): void {
    this.analytics.enter();
  }

  protected async close(): Promise<void> {
    await this.scheduleInfoGuard.markRead();
    // The back key doesn't lead here again.
    await this.navigation.navigateForward('/main/home/schedule', { replaceUrl: true });
  }
}
