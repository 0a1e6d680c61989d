import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, shareReplay, Subject, Subscription } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { isAccepted, operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import { type ClientDataForm, describeClientData } from './client-data-form';
import names from './client-data-names.json';
import type {
  AddressRequest,
  AddressResponse,
  ClientDataParams,
  ClientDataUpdate,
  ClientDataUpdateResponse,
} from './client-data.records';
import { CallsService } from '../overlays/calls.service';
import { ConfigurationAppService } from '../session/configuration-app.service';
import type {
  ClientDocument,
  ClientDocumentsRequest,
  ClientDocumentsResponse,
  DocumentRemovalRequest,
} from '../documents/documents.records';

/** What a client's data looks like and who may change it, and the client's documents. */
@Injectable({ providedIn: 'root' })
export class ClientDataService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly callsService = inject(CallsService);
  private readonly configurationAppService = inject(ConfigurationAppService);
  private readonly translationService = inject(TranslationService);

  /** A client's record after each change, for all screens that show it. */
  readonly saved = new Subject<ClientDataParams>();

  /** The documents of one client, for all screens that show them. */
  private readonly documentList = signal<readonly ClientDocument[]>([]);
  readonly getDocumentList = this.documentList.asReadonly();
  readonly setDocumentList = this.documentList.set;
  private listedClient = '';
  private listing = Subscription.EMPTY;

  constructor() {
    // The names of countries and professions are too many for the texts that the first screen waits for.
    this.translationService.setTranslation('es', names, true);
    this.authService.onLogout().subscribe(() => this.forgetDocuments());
  }

  /** The form as it is for this client and this user. */
  getDataFormGeneratorObject(client: ClientDataParams): ClientDataForm {
    const isAgent = this.agentCodeService.isAgentOrOffice();
    const rights = {
      contactData: isAgent || this.authService.hasCLI00018Permission(),
      advertisement: this.authService.hasX8KROBINPermission(),
      communication: isAgent,
      showWellgrid: this.configurationAppService.getCurrentShowWellgrid(),
    };
    return describeClientData(client, rights, this.translationService);
  }

  checkClientAddress(request: AddressRequest): Observable<AddressResponse | null> {
    return this.http.post<AddressResponse | null>(operation('client/checkClientAddress'), request);
  }

  updateClientDataUnified(request: ClientDataUpdate): Observable<ClientDataUpdateResponse | null> {
    return this.http.post<ClientDataUpdateResponse | null>(
      operation('client/updateClientDataUnified'),
      request,
    );
  }

  getDocumentsClient(request: ClientDocumentsRequest): Observable<ClientDocumentsResponse> {
    return this.http
      .post<ClientDocumentsResponse>(operation('document/getDocumentsClient'), request)
      .pipe(shareReplay(1));
  }

  /** Whether the back end accepted it. */
  deleteDocumentClient(docId: string): Observable<boolean> {
    const request: DocumentRemovalRequest = { docId };
    return this.http
      .post<{ status: string }>(operation('document/deleteDocumentClient'), request)
      .pipe(map(isAccepted));
  }

  /** Fetches the documents of a client into the list, where none of another client stays or arrives late. */
  listDocuments(customerId: string): void {
    if (customerId !== this.listedClient) this.setDocumentList([]);
    this.listedClient = customerId;
    this.listing.unsubscribe();
    this.listing = this.getDocumentsClient({ customerId, fullDocument: true }).subscribe({
      next: ({ documents }) => this.setDocumentList(documents ?? []),
      error: (failure) => {
        console.error('Err: getDocumentsClient', failure);
        this.callsService.tell(failure);
      },
    });
  }

  addDocumentToList(document: ClientDocument): void {
    this.documentList.update((documents) => [...documents, document]);
  }

  removeDocumentOfList(documentId: string): void {
    this.documentList.update((documents) => documents.filter((one) => one.documentId !== documentId));
  }

  private forgetDocuments(): void {
    this.listing.unsubscribe();
    this.listedClient = '';
    this.setDocumentList([]);
  }
}
