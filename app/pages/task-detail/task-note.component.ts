import { Component, computed, effect, ElementRef, inject, model, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { InputScrollService } from '../../services/screens/input-scroll.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import type { TaskNote } from '../../services/tasks/task-detail.records';
import type { TaskDetail } from '../../services/tasks/task-detail.service';
import { TaskNotesService } from '../../services/tasks/task-notes.service';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { TextareaFieldComponent } from '../../shared/text-area/textarea-field.component';

/** The agent's one note on a task. */
@Component({
  selector: 'app-task-note',
  imports: [TextareaFieldComponent, TranslatePipe],
  template: `
    <div class="top">
      <h2 class="heading">{{ 'TASK_DETAIL.TEXTS.NOTE.TITLE' | translate }}</h2>
      @if (showEditNote()) {
        <button type="button" class="text-button" (click)="showEditNote.set(false)">
          {{ 'TASK_DETAIL.TEXTS.NOTE.CANCEL' | translate }}
        </button>
        <button type="button" class="text-button" (click)="saveNote()">
          {{ 'TASK_DETAIL.TEXTS.NOTE.SAVE' | translate }}
        </button>
      } @else {
        <button type="button" class="text-button" (click)="showEditNote.set(true)">
          {{ 'TASK_DETAIL.TEXTS.NOTE.' + (note() ? 'EDIT' : 'CREATE') | translate }}
        </button>
      }
    </div>
    <app-textarea-field
      [class]="'input taskDetail' + (note() || showEditNote() ? '' : ' void')"
      [control]="text"
      [placeholder]="'TASK_DETAIL.TEXTS.NOTE.TITLE' | translate"
      [maxlength]="5000"
      [readonly]="!showEditNote()"
      [focus]="showEditNote()"
      (onfocus)="keepInSight()"
    />
  `,
  styleUrl: './section.css',
})
export class TaskNoteComponent {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = inject(ScreenAnalytics);
  private readonly authService = inject(AuthService);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly inputScrollService = inject(InputScrollService);
  private readonly taskNotesService = inject(TaskNotesService);
  private readonly content = inject(IonContent);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** As the back end has it. */
  readonly task = model.required<TaskDetail>();

  protected readonly note = computed(() => this.task().listaNotasTarea?.[0] ?? null);
  protected readonly showEditNote = signal(false);
  protected readonly text = new FormControl('', { nonNullable: true });

  constructor() {
    // What is being typed outlives a look at another screen, after which the task is loaded anew.
    effect(() => {
      const stored = this.note()?.value ?? '';
      if (!this.showEditNote() || this.text.pristine) this.text.reset(stored);
    });
    // The same task may lie open below, from where the old note would be saved again.
    this.taskNotesService.changed.pipe(takeUntilDestroyed()).subscribe(({ subtaskId, notes }) => {
      if (subtaskId === this.task().idSubTask)
        this.task.update((task) => ({ ...task, listaNotasTarea: notes }));
    });
  }

  /** When the keyboard comes up. */
  protected keepInSight(): void {
    this.inputScrollService.setContainer(this.content);
    this.inputScrollService.setElement(this.element);
  }

  /** A failed save leaves everything as it was, to be tried again. An emptied note is deleted. */
  protected readonly saveNote = oneAtATime(async () => {
    const note = this.note();
    const text = this.text.value;
    if (!text.trim()) await (note ? this.deleteNote(note) : this.showEditNote.set(false));
    else if (await this.checkWords()) await (note ? this.editNote(note, text) : this.createNote(text));
  });

  private async checkWords(): Promise<boolean> {
    try {
      return await this.dialogService.badWordsDialog();
    } catch (error) {
      console.log(this.note() ? 'err Edit Note ' : 'err Create Note ', error);
      return false;
    }
  }

  private async createNote(value: string): Promise<void> {
    const { idDetailTask: detailTaskId, idSubTask: subTaskId } = this.task();
    const mediatorCode = this.agentCodeService.getCurrentAgentCod();
    const author = { userCode: this.authService.userCod, userName: mediatorCode, mediatorCode };
    const id = await this.callsService.waitFor(
      this.taskNotesService.addNote({ ...author, detailTaskId, subtaskId: subTaskId, note: value }),
    );
    if (!id) return;
    const dates = { creationDate: null, lastModificationDate: null };
    this.stored('Crear nota', { ...author, ...dates, detailTaskId, subTaskId, id, value });
  }

  private async editNote(note: TaskNote, value: string): Promise<void> {
    const answer = await this.callsService.waitFor(
      this.taskNotesService.editNote({ noteId: note.id, note: value }),
    );
    if (answer !== undefined) this.stored('Editar nota', { ...note, value });
  }

  private async deleteNote(note: TaskNote): Promise<void> {
    const answer = await this.callsService.waitFor(this.taskNotesService.deleteNote({ noteId: note.id }));
    if (answer !== undefined) this.stored('Eliminar nota', note, true);
  }

  private stored(event: string, note: TaskNote, isDeleted = false): void {
    this.analytics.event(event, `Identificador de nota: ${note.id}`);
    this.taskNotesService.changed.next({
      subtaskId: this.task().idSubTask,
      notes: isDeleted ? [] : [note],
    });
    this.showEditNote.set(false);
  }
}
