import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { lockClosed } from 'ionicons/icons';
import { filter, merge } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { clientProfileRoute } from '../../services/clients/client-addresses';
import type { ClientSearchRequest, ClientSearchResult } from '../../services/clients/client-data.records';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SearchClientService } from '../../services/clients/search-client.service';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { PrimaryButtonComponent } from '../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { SimpleFiltersComponent } from '../../shared/simple-filters/simple-filters.component';
import { getAcronym, legalPerson, naturalPerson, phisicalPersonValidator } from './search-rules';

/** For whom to search, by the back end's numbers. */
const kinds = {
  1: { key: 'TAKER', word: 'tomador' },
  2: { key: 'POTENTIAL', word: 'potencial' },
  3: { key: 'ASSURED', word: 'asegurado' },
};
const ASSURED = 3;

const text = () => new FormControl('', { nonNullable: true });
const searchTerm = () =>
  new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.minLength(3)] });

/** Finds a client whose profile the agent wants to see. */
@Component({
  selector: 'app-client-search',
  imports: [
    InputFieldComponent,
    IonContent,
    IonIcon,
    IonLabel,
    IonSegment,
    IonSegmentButton,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    SimpleFiltersComponent,
    TranslatePipe,
  ],
  templateUrl: './client-search.page.html',
  styleUrl: './client-search.page.css',
})
export class ClientSearchPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Buscador de cliente');
  private readonly callsService = inject(CallsService);
  private readonly navigation = inject(NavController);
  private readonly searchClientService = inject(SearchClientService);
  private readonly translationService = inject(TranslationService);

  protected readonly simpleFilters = Object.entries(kinds).map(([value, { key }]) => ({
    name: this.translationService.instant(`SIMPLE_FILTERS.${key}`),
    value,
  }));
  protected readonly filterSelected = signal<keyof typeof kinds>(1);
  protected readonly role = computed(() => `CLIENT_PROFILE.${kinds[this.filterSelected()].key}`);

  /** Natural persons, and legal ones. */
  protected readonly segmentsKey = [0, 1];
  protected readonly segmentSelected = signal(0);

  protected readonly takerAndPotentialForm = new FormGroup({ searchValue: searchTerm() });
  protected readonly assuredPhisicalForm = new FormGroup(
    { nameNIF: text(), surname1: text(), surname2: text() },
    { validators: phisicalPersonValidator },
  );
  protected readonly assuredLegalForm = new FormGroup({ searchValue: searchTerm() });
  private readonly forms = [this.takerAndPotentialForm, this.assuredPhisicalForm, this.assuredLegalForm];

  private readonly form = computed(() => {
    if (this.filterSelected() !== ASSURED) return this.takerAndPotentialForm;
    return this.segmentSelected() === 0 ? this.assuredPhisicalForm : this.assuredLegalForm;
  });
  private readonly formChange = toSignal(merge(...this.forms.map((form) => form.events)));
  protected readonly activateButton = computed(() => {
    this.formChange();
    return this.form().valid;
  });

  protected readonly clients = signal<readonly ClientSearchResult[]>([]);
  /** A key. */
  protected readonly notFoundText = signal('');
  /** Only its answer counts. */
  private latestSearch?: object;

  protected readonly ASSURED = ASSURED;
  protected readonly getAcronym = getAcronym;
  protected readonly lockIcon = lockClosed;

  constructor() {
    // From a client's profile a step forward leads to a new search, for which Ionic shows the earlier one again.
    inject(ActivatedRoute)
      .params.pipe(
        filter((_params, visit) => visit === 0 || this.navigation['direction'] === 'forward'),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.startAnew());
  }

  protected newSimpleFilter(value: string): void {
    this.filterSelected.set(Number(value) as keyof typeof kinds);
    this.forgetClients();
  }

  protected segmentChanged(type: unknown): void {
    this.segmentSelected.set(Number(type));
    this.forgetClients();
  }

  /** The rows of the last search stay after one that failed. */
  protected async search(): Promise<void> {
    const search = (this.latestSearch = {});
    const answer = await this.callsService
      .load(this.searchClientService.searchClients(this.request()))
      .catch((failure: Error) => failure);
    if (search !== this.latestSearch) return;

    const event = `Buscador de clientes ${kinds[this.filterSelected()].word}`;
    if (Array.isArray(answer)) {
      this.clients.set(answer);
      this.notFoundText.set(answer.length > 0 ? '' : 'TEXT');
      this.analytics.event(event, `Resultados: ${answer.length}`);
    } else {
      this.notFoundText.set('ERROR');
      this.analytics.event(event, `Error: ${answer.message}`);
      console.error('Error Search Client: ', answer);
    }
  }

  protected openClientProfile({ customerId, potentialId }: ClientSearchResult): void {
    const client = customerId ? `Tomador: '${customerId}'` : `Potencial: '${potentialId}'`;
    this.analytics.event('Abrir perfil de cliente', client);
    void this.navigation.navigateForward(clientProfileRoute({ customerId, potentialId }));
  }

  private startAnew(): void {
    this.analytics.enter();
    this.filterSelected.set(1);
    this.segmentSelected.set(0);
    this.forms.forEach((form) => form.reset());
    this.forgetClients();
    this.notFoundText.set('');
  }

  private forgetClients(): void {
    this.clients.set([]);
    this.latestSearch = undefined;
  }

  private request(): ClientSearchRequest {
    const common = { tipoBusqueda: this.filterSelected(), scopeList: this.agentCodeService.getScopeList() };
    if (this.filterSelected() !== ASSURED) {
      return { ...common, parametroBusqueda: this.takerAndPotentialForm.getRawValue().searchValue };
    }
    return {
      ...common,
      tipoPersona: this.segmentSelected(),
      ...(this.segmentSelected() === 0
        ? naturalPerson(this.assuredPhisicalForm.getRawValue())
        : legalPerson(this.assuredLegalForm.getRawValue().searchValue)),
    };
  }
}
