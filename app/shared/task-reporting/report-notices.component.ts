import { Component, input } from '@angular/core';
import { TaskAction } from '../../services/tasks/task-codes';
import { NoticeComponent } from '../notice/notice.component';
import { TwModule } from '../tw.module';
import type { ReportFlow } from './report-flow';

/** What a list of tasks says about its reports, above its content. */
@Component({
  selector: 'app-report-notices',
  imports: [NoticeComponent, TwModule],
  template: `
    @if (flow().latestSwipe(); as swipe) {
      <tw-notifications-box
        id="tw-notifications-box_4"
        text="¡Reporte realizado correctamente!"
        textColor="white"
        boxColor="rgb(126, 211, 33)"
        icon="ios-close-circle-outline"
        iconColor="white"
        link="Acceder al reporte avanzado."
        icon1="ios-arrow-dropright-circle"
        [linkWithIconWhite]="true"
        [secondBoxColor]="swipe.taskOptionFlag === success ? 'rgb(85, 151, 54)' : '#c5281c'"
        (checkEvent)="flow().advancedReport()"
        (remove)="flow().closeNotificationBox()"
      />
    }
    <app-notice [(message)]="flow().message" />
  `,
  styles: `
    :host {
      position: absolute;
      z-index: 10;
      inset: 0 var(--ion-safe-area-right, 0px) auto var(--ion-safe-area-left, 0px);
    }

    /* It appears over the first task: a second, impatient tap on that task's buttons is not meant for it. */
    tw-notifications-box {
      /* The link has two lines at most, which a large text would not fit into. */
      --tw-notification-box-text-font-size: min(var(--typescale-body-font-size), 7vw);

      animation: appear 0.4s;
    }

    @keyframes appear {
      from,
      to {
        pointer-events: none;
      }
    }
  `,
})
export class ReportNoticesComponent {
  readonly flow = input.required<ReportFlow>();

  protected readonly success = TaskAction.ACTIONOK;
}
