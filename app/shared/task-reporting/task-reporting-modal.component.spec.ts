import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { provideDevice } from '../../device';
import { FailureReactions } from '../../http/failure-reactions';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { LoadingService } from '../../services/overlays/loading.service';
import { ReportService } from '../../services/tasks/report.service';
import { TaskService } from '../../services/tasks/task.service';
import { TaskReportingModalComponent } from './task-reporting-modal.component';

it.each(['F', 'P'])(
  'a report in state %s that is only to be seen can be neither changed nor sent',
  async (status) => {
    const report = { status, actionMonitoringOk: { reasonList: [], reasonOK: '02', commentOK: 'Bien' } };
    TestBed.configureTestingModule({
      providers: [
        provideDevice(),
        provideIonicAngular(),
        provideTranslateService(),
        { provide: AgentCodeService, useValue: {} },
        { provide: DialogService, useValue: {} },
        { provide: FailureReactions, useValue: {} },
        { provide: LoadingService, useValue: { show: () => undefined, hide: () => undefined } },
        {
          provide: ReportService,
          useValue: {
            getClustersList: async () => [],
            getReportTask: async () => ({ actionsMonitoring: report }),
          },
        },
        { provide: TaskService, useValue: { getEmployees: () => of([]) } },
      ],
    });
    const fixture = TestBed.createComponent(TaskReportingModalComponent);
    fixture.componentRef.setInput('codTypeTask', 'AL');
    fixture.componentRef.setInput('onlySeeReport', true);
    await fixture.whenStable();

    const screen = fixture.nativeElement as HTMLElement;
    expect(screen.querySelector('tw-primary-button')).toBeNull();
    expect([...screen.querySelectorAll('input')].every((input) => input.disabled)).toBe(true);
    [...screen.querySelectorAll<HTMLElement>('app-options-bar button')].at(-1)!.click();
    await fixture.whenStable();
    expect(screen.querySelector('app-date-picker')).toBeNull();
  },
);
