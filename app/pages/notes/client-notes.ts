import { inject, Injectable } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { Observable } from 'rxjs';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { readClientRoute } from '../../services/clients/client-addresses';
import type {
  ClientNoteCategory,
  CustomerNote,
  CustomerNotesRequest,
  NotesByCategory,
} from '../../services/clients/client-notes.records';
import { ClientProfileService } from '../../services/clients/client-profile.service';
import { DialogService } from '../../services/overlays/dialog.service';
import type { ScreenAnalytics } from '../../services/screens/screen-analytics';

/** The notes about the client whom a screen's address names. What can't be had is undefined: the user has been told. */
@Injectable()
export class ClientNotes {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly callsService = inject(CallsService);
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly dialogService = inject(DialogService);

  /** An identifier that the client doesn't have is empty. */
  readonly client = readClientRoute(inject(ActivatedRoute).snapshot.params);

  readonly authorized = this.clientProfileService.mayWriteNotes;

  /** The categories that a note may have; the same for all clients. */
  async getNoteCategories(): Promise<ClientNoteCategory[] | undefined> {
    const isKnown =
      this.agentCodeService.getUserType() && (this.client.customerId || this.client.potentialId);
    if (isKnown) return this.load('getNoteCategories', this.clientProfileService.getNoteCategories());
    void this.dialogService.errorBBDD();
    return undefined;
  }

  getNotesByCategory(): Promise<NotesByCategory[] | undefined> {
    const call = this.clientProfileService.getCustomerNotesByCategory(this.request());
    return this.load('getCustomerNotesByCategory', call);
  }

  getNote(id: string): Promise<CustomerNote | undefined> {
    return this.load('getCustomerNote', this.clientProfileService.getCustomerNote(this.request(), id));
  }

  /** Deletes a note if the user confirms it, and tells whether it's gone. */
  async removeNote(note: CustomerNote, analytics: ScreenAnalytics, event: string): Promise<boolean> {
    if (!(await this.dialogService.confirmDeleteNote())) return false;
    const isDeleted = await this.callsService.waitFor(this.clientProfileService.deleteCustomerNote(note));
    if (isDeleted === undefined) return false;
    const outcome = isDeleted ? 'Éxito' : 'Error';
    analytics.event(event, `${outcome}, Identificador de nota: ${idOf(note)}`);
    if (!isDeleted) void this.dialogService.genericError('');
    return isDeleted;
  }

  private request(): CustomerNotesRequest {
    return { ...this.client, scopeList: this.agentCodeService.getScopeList() };
  }

  private async load<Answer>(
    name: string,
    call: Observable<Answer | undefined>,
  ): Promise<Answer | undefined> {
    const answer = await this.callsService.waitFor(call);
    if (answer === undefined) {
      console.error(`Err: ${name}`);
      void this.dialogService.errorBBDD();
    }
    return answer;
  }
}

/** A note that was written on a task may have no identifier of its own. */
export function idOf({ id, idNotaTarea }: CustomerNote): number | string {
  return id || idNotaTarea || '';
}
