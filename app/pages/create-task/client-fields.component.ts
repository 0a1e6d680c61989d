import {
  Component,
  computed,
  effect,
  inject,
  input,
  linkedSignal,
  output,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defaultIfEmpty, takeUntil } from 'rxjs';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import type { ClientSearchResult, PersonalDataRequest } from '../../services/clients/client-data.records';
import { CreateTaskSearchService } from '../../services/clients/create-task-search.service';
import { leftPadZeros } from '../../services/left-pad-zeros';
import { type PotentialPersonType, TaskCategoryCode } from '../../services/tasks/task-codes';
import type { CatalogueEntry } from '../../services/tasks/task.service';
import { InputAutocompleteComponent } from '../../shared/input-autocomplete/input-autocomplete.component';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { SelectComponent } from '../../shared/select/select.component';
import type { CreateTaskForm } from './create-task-form';

/** Whom a new task is for: a known client, found by name, whose contact data is filled in, or a new one. */
@Component({
  selector: 'app-client-fields',
  imports: [InputAutocompleteComponent, InputFieldComponent, SelectComponent, TranslatePipe],
  templateUrl: './client-fields.component.html',
  styleUrl: './fields.css',
})
export class ClientFieldsComponent {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly callsService = inject(CallsService);
  private readonly searchService = inject(CreateTaskSearchService);

  readonly form = input.required<CreateTaskForm>();
  /** The client whom the screen was opened for, if any; looked up at once. */
  readonly cli = input('');
  readonly personTypes = input.required<readonly CatalogueEntry[]>();

  readonly personTypeChosen = output<PotentialPersonType>();
  /** Nobody could be found or chosen: the key of the text that says why. */
  readonly refused = output<string>();

  private readonly found = linkedSignal<CreateTaskForm, ClientSearchResult[]>({
    source: this.form,
    computation: () => [],
  });
  protected readonly options = computed(() => this.found().map(({ name }) => name ?? ''));

  private readonly autocomplete = viewChild(InputAutocompleteComponent);

  constructor() {
    effect(() => {
      const id = padded(this.cli());
      if (id) untracked(() => void this.openFor(id));
    });
  }

  protected readonly search = oneAtATime(async () => {
    const form = this.form();
    const { nombre } = form.group.controls;
    nombre.markAsTouched();
    if (nombre.invalid) return;
    const answer = await this.callsService.waitFor(
      this.searchService.search(nombre.value, {
        category: form.category,
        scopeList: this.agentCodeService.getScopeKeys(),
      }),
    );
    if (form !== this.form()) return;
    if (answer?.resultado) {
      // The user may not see the others, nor choose somebody without a name.
      const visible = answer.resultado.filter(
        ({ name, customerId, potentialId }) => name && (customerId || potentialId),
      );
      this.found.set(visible);
      if (visible.length === 0) this.refused.emit('CREATE_TASK.FORM.EMPTY_SEARCH');
    }
    this.autocomplete()?.requestInputFocus();
  });

  protected async optionSelected(index: number): Promise<void> {
    const { customerId, potentialId } = this.found()[index];
    await this.getCustomerData({ customerId: padded(customerId), potentialId: padded(potentialId) });
  }

  private openFor(id: string): Promise<void> {
    const isPotential = this.form().category === TaskCategoryCode.CATEGORIA_CLIENTE_POTENCIAL;
    return this.getCustomerData(
      isPotential ? { customerId: null, potentialId: id } : { customerId: id, potentialId: null },
      true,
    );
  }

  private async getCustomerData(
    ids: Pick<PersonalDataRequest, 'customerId' | 'potentialId'>,
    writesName = false,
  ): Promise<void> {
    const { client, group } = this.form();
    const cia = this.agentCodeService.getSelectedScope()?.cia ?? 'Q';
    const reference = cia + this.agentCodeService.getCurrentAgentCod();
    const answer = await this.callsService.waitFor(
      this.searchService.getCustomerData({ ...ids, reference }).pipe(
        // It may be somebody else's by then.
        takeUntil(group.controls.nombre.valueChanges),
        defaultIfEmpty(null),
      ),
    );
    this.found.set([]);
    if (answer?.data?.potentialExcluded) {
      this.refused.emit('DIALOGS.ALERTS.SEARCH_USER_ERROR.UNSUBSCRIBED_CLIENT');
      return;
    }
    const person = answer?.data?.customerData;
    if (!person) return;
    const customerName = [person.name, person.surname1, person.surname2]
      .map((part) => part?.trim() ?? '')
      .join(' ')
      .trim();
    group.controls.telephone.setValue(firstGiven(person.telephone1, person.telephone2));
    group.controls.cellphone.setValue(firstGiven(person.cellphone1, person.cellphone2));
    group.controls.email.setValue(firstGiven(person.email1, person.email2));
    if (writesName) group.controls.nombre.setValue(customerName);
    // Last, as another name means another client.
    client.set({ customerId: ids.customerId || ids.potentialId || '', customerName });
  }
}

/** The back end looks clients up by ten digits. */
function padded(id: string | null): string {
  return id ? leftPadZeros(id, 10) : '';
}

function firstGiven(...texts: (string | null)[]): string {
  return texts.map((text) => text?.trim()).find(Boolean) ?? '';
}
