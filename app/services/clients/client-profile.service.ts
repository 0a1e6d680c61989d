import { HttpClient } from '@angular/common/http';
import { computed, inject, Injectable } from '@angular/core';
import { map, type Observable, shareReplay, Subject, tap } from 'rxjs';
import { environment } from '../../framework/environment';
import { isAccepted, operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import type { PersonalDataClient, PersonalDataRequest } from './client-data.records';
import type {
  ClientNoteCategory,
  CustomerNote,
  CustomerNotesRequest,
  CustomerNotesResponse,
  NoteCategoriesResponse,
  NotesByCategory,
  NotesByCategoryResponse,
} from './client-notes.records';
import type {
  BusinessAmountRequest,
  BusinessAmountResponse,
  ClaimList,
  ClaimsRequest,
  ClaimsResponse,
  ClientProject,
  ClientRelations,
  ClientTimelineItem,
  CurrentBusinessRequest,
  CurrentBusinessResponse,
  CurrentCustomerBusiness,
  CustomerBusinessAmount,
  FinancialPositionRequest,
  FinancialPositionResponse,
  FinancialPositionUrlRequest,
  FinancialPositionUrlResponse,
  NbpRequest,
  NbpResponse,
  NbpTable,
  OpalavItem,
  OpalavRequest,
  OpalavResponse,
  PolicyConditionsRequest,
  PolicyConditionsResponse,
  ProjectsRequest,
  ProjectsResponse,
  RelationsRequest,
  RelationsResponse,
  SuitabilityTestRequest,
  SuitabilityTestResponse,
  TimelineRequest,
  TimelineResponse,
} from './client-profile.records';
import { readCodeList } from '../tasks/code-lists';

/** The pictures of the branches, by the codes that share one. */
const policeIcons = {
  '01 02': 'a09-car-insurance-r.svg',
  '03 04 05': 'a74-house-r.svg',
  '06': 'b02-health-insurance-r.svg',
  '07': 'e14-family-r.svg',
  '08 09 12 15 17 19 30 31': 'f14-my-coverage-r.svg',
  '10 28': 'c01-holiday-and-journey-1-r.svg',
  '11 16 18 29': 'e16-factory-r.svg',
  '13': 'd04-legal-expenses-r.svg',
  '14': 'g59-exclamation-mark-r.svg',
  '20 23': 'b04-life-insurance-r.svg',
  '21': 'd05-savings-r.svg',
  '22': 'd01-investments-r.svg',
  '24 27': 'pensions.png',
  '25 26': 'b03-accident-insurance-r.svg',
};

const noClaims: ClaimList = { listClaims: [], codeError: 0 };

/** What is known about a client, and the notes about one. What an answer lacks is undefined. */
@Injectable({ providedIn: 'root' })
export class ClientProfileService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);

  /** Each note as it was last changed, for all screens that show it. */
  readonly changedNotes = new Subject<CustomerNote>();

  /** Whether the user may write, change and delete notes; everybody may read them. */
  readonly mayWriteNotes = computed(
    () => this.agentCodeService.isAgentOrOffice() || this.authService.hasX8FCANOPermission(),
  );

  getPersonalDataClient(request: PersonalDataRequest): Observable<PersonalDataClient> {
    return this.post('getPersonalDataClient', request);
  }

  getTimelineClient(request: TimelineRequest): Observable<ClientTimelineItem[] | undefined> {
    return this.post<TimelineResponse>('getTimelineClient', request).pipe(
      map(({ timelineData }) => timelineData),
    );
  }

  getRelationsClient(request: RelationsRequest): Observable<ClientRelations | undefined> {
    return this.post<RelationsResponse>('getRelacionesClient', request).pipe(map(({ client }) => client));
  }

  getCustomerNotes(request: CustomerNotesRequest): Observable<CustomerNote[] | undefined> {
    return this.post<CustomerNotesResponse>('getCustomerNotes', request).pipe(
      map(({ contactListNotes }) => contactListNotes),
    );
  }

  /** The client's open tasks. */
  getOPALAVClient(request: OpalavRequest): Observable<OpalavItem[] | undefined> {
    return this.post<OpalavResponse>('opalav/getOPALAVClient', request).pipe(
      map(({ listaOPALAV }) => listaOPALAV),
    );
  }

  getClientProjects(request: ProjectsRequest): Observable<ClientProject[] | undefined> {
    return this.post<ProjectsResponse>('getClientProjects', request).pipe(map(({ projects }) => projects));
  }

  /** The product to recommend. */
  getNBP(request: NbpRequest): Observable<NbpTable | undefined> {
    return this.post<NbpResponse>('getNBP', request).pipe(map(({ table }) => table));
  }

  getCustomerBusinessAmount(request: BusinessAmountRequest): Observable<CustomerBusinessAmount | undefined> {
    return this.post<BusinessAmountResponse>('getCustomerBusinessAmount', request).pipe(
      map(({ economicData }) => economicData),
    );
  }

  getCurrentCustomerBusiness(request: CurrentBusinessRequest): Observable<CurrentCustomerBusiness> {
    return this.post<CurrentBusinessResponse>('getCurrentCustomerBusiness', request).pipe(
      map(({ tablePolicies, numHolderPolicies }) => ({ ...tablePolicies, numHolderPolicies })),
    );
  }

  getClaims(request: ClaimsRequest): Observable<ClaimsResponse> {
    return this.post<Partial<ClaimsResponse>>('getClaims', request).pipe(
      map((answer) => ({
        ...answer,
        clientClaimsOpened: answer.clientClaimsOpened ?? noClaims,
        clientClaimsClosed: answer.clientClaimsClosed ?? noClaims,
      })),
    );
  }

  getSuitabilityTest(request: SuitabilityTestRequest): Observable<SuitabilityTestResponse> {
    return this.post('getSuitabilityTest', request);
  }

  getFinancialPosition(request: FinancialPositionRequest): Observable<FinancialPositionResponse> {
    return this.post('getFinancialPosition', request);
  }

  getAccessFinancialPositionUrl(
    request: FinancialPositionUrlRequest,
  ): Observable<FinancialPositionUrlResponse> {
    const url = `${environment.host}lif_financialWebServices/rest/accessFinancialPositionUrl`;
    return this.http.post<FinancialPositionUrlResponse>(url, request);
  }

  /** Where the particular conditions of a policy are. */
  getCCPPUrl(request: PolicyConditionsRequest): Observable<PolicyConditionsResponse> {
    return this.post('getCCPPUrl', request);
  }

  getClientVisibleToMediator(request: object): Observable<unknown> {
    return this.post('login/clientVisibleToMediator', request);
  }

  /** Like those that change and delete a note, tells whether the back end accepted it. */
  insertCustomerNote(note: CustomerNote): Observable<boolean> {
    return this.send('insertCustomerNoteRequest', note);
  }

  updateCustomerNote(note: CustomerNote): Observable<boolean> {
    return this.send('customerNotes/updateCustomerNote', note).pipe(
      tap((isSaved) => isSaved && this.changedNotes.next(note)),
    );
  }

  deleteCustomerNote(note: CustomerNote): Observable<boolean> {
    return this.send('customerNotes/deleteCustomerNote', note);
  }

  getCustomerNotesByCategory(request: CustomerNotesRequest): Observable<NotesByCategory[] | undefined> {
    return this.post<NotesByCategoryResponse>('customerNotes/getCustomerNotesByCategory', request).pipe(
      map(({ contactListNotesByCategory }) => contactListNotesByCategory ?? undefined),
      shareReplay(1),
    );
  }

  getNoteCategories(): Observable<ClientNoteCategory[] | undefined> {
    return this.post<NoteCategoriesResponse>('loadDataLists/loadListCategoriesNotes', {}).pipe(
      map(({ data }) =>
        data?.flatMap(({ categoria, subcategorias }) =>
          readCodeList(categoria && [categoria]).map((category) => ({
            categoria: category,
            subcategorias: readCodeList(subcategorias),
          })),
        ),
      ),
      shareReplay(1),
    );
  }

  /** One note by either of its identifiers. */
  getCustomerNote(request: CustomerNotesRequest, id: string): Observable<CustomerNote | undefined> {
    return this.getCustomerNotesByCategory(request).pipe(
      map((categories) =>
        categories
          ?.flatMap(({ contactListNotes }) => contactListNotes ?? [])
          .find((note) => note.id === Number(id) || note.idNotaTarea === id),
      ),
    );
  }

  /** The file in assets/img/icons that stands for an `InsuranceBranch`. */
  getPoliceIcon(code: string | null): string | undefined {
    return Object.entries(policeIcons).find(([codes]) => codes.split(' ').includes(code ?? ''))?.[1];
  }

  private post<Answer>(name: string, request: object): Observable<Answer> {
    return this.http.post<Answer>(operation(name), request);
  }

  private send(name: string, note: CustomerNote): Observable<boolean> {
    return this.post<{ status: string }>(name, note).pipe(map(isAccepted));
  }
}
