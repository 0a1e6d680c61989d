import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { ListedTask } from '../../services/tasks/listed-task';
import type { TaskOption, TaskSelection } from '../../services/tasks/task-options.records';
import { SlidingComponent } from './sliding.component';

const option = (id: string, action: string, disable = false) =>
  ({ id, action, disable, text: action, icon: 'md-checkmark' }) as TaskOption;

@Component({
  imports: [SlidingComponent],
  template: `
    @for (task of tasks; track task) {
      <app-sliding
        [task]="task"
        [taskType]="kind()"
        [taskOptions]="options()"
        [showOptions]="true"
        (TaskSelected)="tapped.push(task.subtaskId)"
        (optionSelectionCallback)="selections.push($event)"
      />
    }
  `,
})
class Screen {
  readonly tasks = [{ subtaskId: 'a' }, { subtaskId: 'b' }] as ListedTask[];
  readonly kind = signal('OP');
  readonly options = signal([option('F', 'OK'), option('S', 'KO', true), option('R', 'RE')]);
  readonly tapped: string[] = [];
  readonly selections: TaskSelection[] = [];
}

async function drawRows() {
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const row = (index: number) =>
    (fixture.nativeElement as HTMLElement).querySelectorAll<HTMLElement>('app-sliding')[index];
  const buttons = (index: number) => [...row(index).querySelectorAll<HTMLButtonElement>('.option')];
  const swipe = async (index: number, distance: number) => {
    const card = row(index).querySelector<HTMLElement>('.front')!;
    card.setPointerCapture = () => undefined;
    const point = (type: string, clientX: number) =>
      card.dispatchEvent(new PointerEvent(type, { clientX, isPrimary: true, bubbles: true }));
    point('pointerdown', 300);
    await fixture.whenStable();
    point('pointermove', 300 + distance);
    point('pointerup', 300 + distance);
    card.click();
    await fixture.whenStable();
  };
  const isOpen = (index: number) => !row(index).querySelector<HTMLElement>('.options')!.inert;
  return { fixture, screen: fixture.componentInstance, row, buttons, swipe, isOpen };
}

it('a swipe shows the buttons of one row, whose tap reports its own task', async () => {
  const { screen, row, buttons, swipe, isOpen } = await drawRows();
  await swipe(0, -120);
  await swipe(1, -120);
  expect([isOpen(0), isOpen(1)]).toEqual([false, true]);
  expect(screen.tapped).toEqual([]);

  buttons(1)[1].click();
  buttons(1)[2].click();
  expect(screen.selections).toEqual([{ taskOptionFlag: 'RE', data: screen.tasks[1] }]);
  await new Promise((resolve) => setTimeout(resolve));
  // The card is back by now: this tap was still meant for the button.
  row(1).querySelector<HTMLElement>('.front')!.click();
  row(0).querySelector<HTMLElement>('.front')!.click();
  expect(screen.tapped).toEqual(['a']);
});

it.each([
  ['OP', ['OK', 'KO', 'RE']],
  ['NA', ['FS', 'RE']],
  [' ', ['FS', 'RE']],
])('a task of the kind "%s" is reported by %j', async (kind, actions) => {
  const { screen, buttons, swipe } = await drawRows();
  screen.kind.set(kind);
  await swipe(0, -120);
  expect(buttons(0).map((button) => button.getAttribute('aria-label'))).toEqual(actions);
});
