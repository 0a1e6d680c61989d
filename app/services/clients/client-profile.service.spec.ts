import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, type Observable } from 'rxjs';
import { operation } from '../../http/back-end';
import type { CustomerNote } from './client-notes.records';
import { ClientProfileService } from './client-profile.service';

describe('ClientProfileService', () => {
  let service: ClientProfileService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    service = TestBed.inject(ClientProfileService);
  });

  async function answered<Answer>(call: Observable<Answer>, path: string, answer: object | null) {
    const result = firstValueFrom(call);
    TestBed.inject(HttpTestingController).expectOne(operation(path)).flush(answer);
    return result;
  }

  it('gives an empty list for claims that the answer lacks', async () => {
    const opened = { codeError: 0, listClaims: [{}] };
    const answer = { clientClaimsOpened: opened, clientClaimsClosed: null };
    expect(await answered(service.getClaims({} as never), 'getClaims', answer)).toEqual({
      clientClaimsOpened: opened,
      clientClaimsClosed: { codeError: 0, listClaims: [] },
    });
  });

  it.each([
    [{ status: 'OK' }, true],
    [{ status: 'KO' }, false],
    [{}, false],
    [null, false],
  ])('takes the answer %j to a note for accepted: %s', async (answer, isAccepted) => {
    const call = service.insertCustomerNote({} as CustomerNote);
    expect(await answered(call, 'insertCustomerNoteRequest', answer)).toBe(isAccepted);
  });

  it.each([
    ['17', 'by number'],
    ['N17', 'by text'],
    ['18', undefined],
    ['null', undefined],
  ])('finds the note "%s" %s', async (id, text) => {
    const notes = [
      { id: 17, idNotaTarea: null, text: 'by number' },
      { id: null, idNotaTarea: 'N17', text: 'by text' },
    ];
    const answer = { contactListNotesByCategory: notes.map((note) => ({ contactListNotes: [note] })) };
    const call = service.getCustomerNote({} as never, id);
    expect((await answered(call, 'customerNotes/getCustomerNotesByCategory', answer))?.text).toBe(text);
  });
});
