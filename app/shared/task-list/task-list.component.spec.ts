import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { provideTranslateService } from '@ngx-translate/core';
import type { ListedDateGroup, ListedTask } from '../../services/tasks/listed-task';
import type { ReportFlow } from '../task-reporting/report-flow';
import { TaskListComponent } from './task-list.component';

const event = vi.fn();
const navigateForward = vi.fn();

const task = (subtaskId: string, customerName: string) =>
  ({
    subtaskId,
    customerName,
    codigoTipoTarea: 'OP',
    codigoEstadoTarea: 'P',
    taskDateStart: '',
    taskDateEnd: '',
    taskTypeCode: '',
    visto: 'N',
  }) as ListedTask;

@Component({
  imports: [TaskListComponent],
  template: `
    <app-task-list
      [(groups)]="groups"
      [reports]="reports"
      [headings]="true"
      [rowBody]="own() ? body : undefined"
    />
    <ng-template #body let-task="taskData"
      >{{ task.text }}, {{ task.isUnread ? 'leída' : 'nueva' }}</ng-template
    >
  `,
})
class Screen {
  readonly groups = signal<readonly ListedDateGroup[]>([
    { fecha: '2021-01-07', listaTareas: [task('1', 'Ana'), task('2', 'Eva')] },
    { fecha: '2021-01-08', listaTareas: [] },
    { fecha: '2021-01-09', listaTareas: [task('3', 'Luis')] },
  ]);
  readonly own = signal(true);
  readonly reports = { analytics: { event }, showOptions: () => false } as unknown as ReportFlow;
}

async function draw() {
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: IonContent, useValue: { getScrollElement: () => new Promise(() => undefined) } },
      { provide: NavController, useValue: { navigateForward } },
    ],
  });
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const parts = () => [...(fixture.nativeElement as HTMLElement).querySelectorAll<HTMLElement>('h2, .front')];
  return { fixture, parts, texts: () => parts().map((part) => part.textContent.trim()) };
}

it('shows the tasks under their days, in the body that the screen gives them', async () => {
  const { texts } = await draw();
  expect(texts()).toEqual([
    expect.stringContaining(' 07 '),
    'Ana, nueva',
    'Eva, nueva',
    expect.stringContaining(' 09 '),
    'Luis, nueva',
  ]);
});

it('heads yesterday as such once the list has loaded anew past midnight', async () => {
  vi.useFakeTimers({ now: new Date('2021-01-07T23:59'), toFake: ['Date'] });
  const { fixture, texts } = await draw();
  expect(texts()[0]).toContain('Hoy');
  vi.setSystemTime(new Date('2021-01-08T00:01'));
  fixture.componentInstance.groups.update((groups) => [...groups]);
  await fixture.whenStable();
  expect(texts()[0]).toContain('Ayer');
  vi.useRealTimers();
});

it('opens a tapped task, which is still read when its row is drawn anew', async () => {
  const { fixture, parts, texts } = await draw();
  parts()[2].click();
  expect(event).toHaveBeenCalledExactlyOnceWith('Abrir tarea', '2');
  expect(navigateForward).toHaveBeenCalledOnce();

  const { groups } = fixture.componentInstance;
  const shown = groups();
  groups.set([]);
  await fixture.whenStable();
  groups.set(shown);
  await fixture.whenStable();
  expect(texts().filter((text) => text.endsWith('leída'))).toEqual(['Eva, leída']);
});
