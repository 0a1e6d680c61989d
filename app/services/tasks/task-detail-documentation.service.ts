import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { forCompany, operation } from '../../http/back-end';
import type { Attachment } from '../documents/attachments.service';
import type { DocumentUpload } from '../documents/documents.records';
import type {
  NewTaskDocumentRequest,
  NewTaskDocumentResponse,
  TaskDocumentRemovalRequest,
  TaskDocumentRemovalResponse,
} from './task-detail.records';

/** A task's documents in the back end. */
@Injectable({ providedIn: 'root' })
export class TaskDetailDocumentationService {
  private readonly http = inject(HttpClient);

  /** An answer without what was stored is a refusal. */
  addDocumentTask(document: NewTaskDocumentRequest): Observable<NewTaskDocumentResponse> {
    return this.post<NewTaskDocumentResponse | null>('addDocumentTask', document).pipe(
      map((answer) => (answer?.documents ? answer : { status: 'ERROR', documents: [] })),
    );
  }

  deleteDocumentTask(removal: TaskDocumentRemovalRequest): Observable<TaskDocumentRemovalResponse> {
    return this.post('deleteDocumentTask', removal);
  }

  private post<Answer>(name: string, request: object): Observable<Answer> {
    return this.http.post<Answer>(operation(`document/${name}`), request, forCompany);
  }
}

/** What is sent of a file that is attached to a task. */
export function taskDocument({ name, extension, content }: Attachment): DocumentUpload {
  return {
    filename: extension === 'pdf' ? `${name}.pdf` : name,
    titulo: name,
    description: 'Documento adjunto a tarea',
    alias: 'solicTom',
    fichero: content,
  };
}
