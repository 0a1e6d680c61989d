import { HttpErrorResponse } from '@angular/common/http';
import { computed, DestroyRef, inject, Injectable, signal, type WritableSignal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { endWith, filter, forkJoin, map, type Observable, Subscription, tap } from 'rxjs';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { readClientRoute } from '../../services/clients/client-addresses';
import type { PersonalDataClient } from '../../services/clients/client-data.records';
import { toClientDataParams } from '../../services/clients/client-hand-overs';
import type { CustomerNote } from '../../services/clients/client-notes.records';
import type {
  ClaimsResponse,
  ClientProject,
  ClientRelations,
  ClientTimelineItem,
  CurrentCustomerBusiness,
  CustomerBusinessAmount,
  NbpTable,
  OpalavItem,
  SuitabilityTestResponse,
} from '../../services/clients/client-profile.records';
import { ClientProfileService } from '../../services/clients/client-profile.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { MediatorDataService } from '../../services/session/mediator-data.service';
import { ReportService } from '../../services/tasks/report.service';
import { getNPS } from './client-facts';

type KnownClient = PersonalDataClient & { data: object };

/** One answer of the back end: undefined while it is awaited, null when there is none or its call failed. */
type Part<Answer> = WritableSignal<Answer | null | undefined>;

function part<Answer>(): Part<Answer> {
  return signal<Answer | null | undefined>(null);
}

/** What a profile shows of the client whom its address names. */
@Injectable()
export class ClientProfileData {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly callsService = inject(CallsService);
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly dialogService = inject(DialogService);
  private readonly mediatorDataService = inject(MediatorDataService);

  private readonly address = readClientRoute(inject(ActivatedRoute).snapshot.params);
  /** Of the two identifiers at least one is not empty. */
  readonly customerId = this.address.customerId;
  readonly potentialId = this.address.potentialId;

  readonly personalDataClient = signal<KnownClient | undefined>(undefined);
  /** The latest personal data could not be had. */
  readonly errorData = signal(false);
  private readonly isReloading = signal(false);
  private reloading = Subscription.EMPTY;
  private notesCalls = new Subscription();

  readonly timeLineClient = part<ClientTimelineItem[]>();
  readonly relationsClient = part<ClientRelations>();
  readonly customerNotes = part<CustomerNote[]>();
  readonly opalavClient = part<OpalavItem[]>();
  readonly projects = part<ClientProject[]>();
  readonly nBP = part<NbpTable>();
  readonly customerBusinessAmount = part<CustomerBusinessAmount>();
  readonly currentCustomerBusiness = part<CurrentCustomerBusiness>();
  readonly claims = part<ClaimsResponse>();
  readonly suitabilityTest = part<SuitabilityTestResponse>();
  /** The reference that opens the client's financial position once. */
  readonly accessFinPosUrl = part<string>();

  /** All data for the client's own screen once nothing of it is awaited any more; null when there is none, or the user left. */
  readonly clientData = toObservable(
    computed(() => {
      // What is older than the last change would be saved again.
      if (this.errorData()) return null;
      const client = this.personalDataClient();
      if (!client) return undefined;
      const relations = this.relationsClient();
      const business = this.customerBusinessAmount();
      if (this.isReloading() || relations === undefined || business === undefined) return undefined;
      const { customerId, potentialId } = client.data.customerData;
      return {
        ...toClientDataParams(client, business?.likelihoodrecommend && getNPS(business).score, relations),
        // By them the client is changed. Who has become a customer may still be found as the potential client of before.
        ...(!customerId && !potentialId && this.address),
      };
    }),
  ).pipe(
    filter((data) => data !== undefined),
    endWith(null),
  );

  constructor() {
    // What is reported in a task's own screen isn't open any more.
    inject(ReportService)
      .accepted.pipe(takeUntilDestroyed())
      .subscribe(({ subtaskId, state }) =>
        this.opalavClient.update(
          (tasks) =>
            tasks &&
            tasks
              .filter((task) => task.subtaskId !== subtaskId || state === 'R')
              .map((task) => (task.subtaskId === subtaskId ? { ...task, status: state } : task)),
        ),
      );
  }

  /** At each visit: all of it at first, later only what other screens may have changed. */
  async load(): Promise<void> {
    this.errorData.set(false);
    if (this.personalDataClient()) this.reLoadData();
    else await this.loadData();
  }

  /** The reference that was used is spent. */
  renewFinancialPosition(): void {
    this.fetch(this.accessFinPosUrl, this.getAccessFinancialPositionUrl());
  }

  /** The other calls need the personal data; they go out together, and what fails stays empty. */
  private async loadData(): Promise<void> {
    const answer = await this.callsService.waitFor(this.getPersonalDataClient());
    if (isKnown(answer) && !answer.data.potentialExcluded) {
      this.personalDataClient.set(answer);
      this.loadParts(answer.data);
      return;
    }
    this.errorData.set(true);
    if (answer?.data?.potentialExcluded) void this.dialogService.errorUnsubscribedCient();
    // A failed call has been told already.
    else if (answer !== undefined) void this.dialogService.errorBBDD();
  }

  private loadParts({ holderCustomer, customerData }: KnownClient['data']): void {
    const holder = !!holderCustomer;
    const { clientProfileService: service, customerId, potentialId } = this;
    const scopeList = this.agentCodeService.getScopeList();
    const reference = this.agentCodeService.getReference();
    const about = { customerId, potentialId, scopeList };
    const role = { holder, mediator: !!customerId, potencial: !!potentialId };

    const ask = <Answer>(part: Part<Answer>, call: Observable<Answer | null | undefined>) => {
      part.set(undefined);
      this.fetch(part, call);
    };
    ask(this.timeLineClient, service.getTimelineClient({ ...about, ...role, numPag: 1, numResultsPag: 6 }));
    ask(
      this.relationsClient,
      service.getRelationsClient({ ...role, customerId: potentialId || customerId, reference, scopeList }),
    );
    this.customerNotes.set(undefined);
    this.loadNotes();
    ask(this.opalavClient, service.getOPALAVClient({ customerId, potencialId: potentialId, scopeList }));
    ask(this.projects, service.getClientProjects(about));
    if (!customerId) return;

    ask(this.nBP, service.getNBP({ customerId, personType: customerData.personType }));
    ask(this.customerBusinessAmount, service.getCustomerBusinessAmount({ customerId, reference, scopeList }));
    ask(this.currentCustomerBusiness, service.getCurrentCustomerBusiness({ customerId, holder, scopeList }));
    ask(
      this.claims,
      service.getClaims({ customerId, potentialCustomer: !!potentialId, holderCustomer: holder, scopeList }),
    );
    const mediatorCode = this.agentCodeService.getCurrentAgentCod();
    ask(this.suitabilityTest, service.getSuitabilityTest({ customerId, mediatorCode }));
    if (this.mediatorDataService.getAccessFinancialPosition()) {
      ask(this.accessFinPosUrl, this.getAccessFinancialPositionUrl());
    }
  }

  private reLoadData(): void {
    this.isReloading.set(true);
    const call = this.getPersonalDataClient().pipe(takeUntilDestroyed(this.destroyRef));
    // A late answer to an earlier visit is older than what was changed since.
    this.reloading.unsubscribe();
    this.reloading = call.subscribe({
      next: (answer) => {
        if (isKnown(answer)) this.personalDataClient.set(answer);
        else {
          this.errorData.set(true);
          void this.dialogService.errorBBDD();
        }
        this.isReloading.set(false);
        this.loadNotes();
      },
      error: (failure) => {
        this.callsService.tell(failure);
        this.errorData.set(true);
        this.isReloading.set(false);
      },
    });
  }

  /** The notes of an earlier visit are welcome until newer ones are there. */
  private loadNotes(): void {
    const { customerId, potentialId } = this;
    const scopeList = this.agentCodeService.getScopeList();
    const earlier = this.notesCalls;
    const call = this.clientProfileService
      .getCustomerNotes({ customerId, potentialId, scopeList })
      .pipe(tap(() => earlier.unsubscribe()));
    this.notesCalls = new Subscription();
    this.notesCalls.add(earlier);
    this.notesCalls.add(this.fetch(this.customerNotes, call));
  }

  /** What was known before outlives a failed call. Whoever has left the client hears of none. */
  private fetch<Answer>(part: Part<Answer>, call: Observable<Answer | null | undefined>): Subscription {
    return call.pipe(takeUntilDestroyed(this.destroyRef)).subscribe({
      next: (answer) => part.set(answer ?? null),
      error: (failure) => {
        console.error('Err DataServices: ', failure);
        // What is missing looks like nothing at all.
        if (failure instanceof HttpErrorResponse) this.callsService.tell(failure);
        part.update((earlier) => earlier ?? null);
      },
    });
  }

  private getPersonalDataClient(): Observable<PersonalDataClient> {
    return this.clientProfileService
      .getPersonalDataClient({
        customerId: this.customerId,
        potentialId: this.potentialId,
        reference: this.agentCodeService.getReference(),
        scopeList: this.agentCodeService.getScopeList(),
      })
      .pipe(tap({ error: (failure) => console.error('error load PersonalDataClient', failure) }));
  }

  /** Two answers tell whether there is one, and where. */
  private getAccessFinancialPositionUrl(): Observable<string | null> {
    const customerId = this.personalDataClient()!.data.customerData.customerId ?? this.customerId;
    return forkJoin([
      this.clientProfileService.getFinancialPosition({ customerId }),
      this.clientProfileService.getAccessFinancialPositionUrl({ id: customerId }),
    ]).pipe(map(([{ financialPosition }, { refId }]) => (financialPosition ? refId : null)));
  }
}

function isKnown(answer: PersonalDataClient | null | undefined): answer is KnownClient {
  return !!answer?.data?.customerData;
}
