import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable, Subject, tap } from 'rxjs';
import { isRefused, operation } from '../../http/back-end';
import type {
  NewTaskNoteRequest,
  NewTaskNoteResponse,
  TaskNote,
  TaskNoteChangeRequest,
  TaskNoteRemovalRequest,
} from './task-detail.records';

/** The agent's own note on a task. */
@Injectable({ providedIn: 'root' })
export class TaskNotesService {
  private readonly http = inject(HttpClient);

  /** The notes of a task after each change, for all screens that show it. */
  readonly changed = new Subject<{ subtaskId: string; notes: TaskNote[] }>();

  /** Gives the identifier of the stored note; an answer without one is a failure. */
  addNote(note: NewTaskNoteRequest): Observable<string> {
    return this.post<NewTaskNoteResponse | null>('addTaskNote', note).pipe(
      map((answer) => {
        if (!answer?.noteID) throw new Error('The note was not stored');
        return answer.noteID;
      }),
    );
  }

  editNote(change: TaskNoteChangeRequest): Observable<unknown> {
    return this.post('modTaskNote', change);
  }

  deleteNote(removal: TaskNoteRemovalRequest): Observable<unknown> {
    return this.post('delTaskNote', removal);
  }

  /** A refusal is a failure, too. */
  private post<Answer extends object | null>(name: string, request: object): Observable<Answer> {
    return this.http.post<Answer>(operation(`taskNotes/${name}`), request).pipe(
      tap((answer) => {
        if (isRefused(answer)) throw new Error('The back end refused');
      }),
    );
  }
}
