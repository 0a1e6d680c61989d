import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  Injector,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormRecord } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { TranslationService } from '../../framework/translation.service';
import { isAccepted } from '../../http/back-end';
import type { ScopeKey } from '../../services/session/agent-code.records';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import {
  ClientControlType,
  type ClientFormElement,
  ClientType,
} from '../../services/clients/client-data-form';
import type { ClientDataParams } from '../../services/clients/client-data.records';
import { ClientDataService } from '../../services/clients/client-data.service';
import { CLIENT_DATA } from '../../services/clients/client-hand-overs';
import { isLegalPerson } from '../../services/clients/client-rules';
import { DialogService } from '../../services/overlays/dialog.service';
import { HandOverService } from '../../services/screens/hand-over.service';
import { leftPadZeros } from '../../services/left-pad-zeros';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { joined } from '../../services/sparse';
import { type Notice, NoticeComponent } from '../../shared/notice/notice.component';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { PanelComponent } from '../../shared/panel/panel.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { ClientDocumentsComponent } from './client-documents.component';
import { changedClient, enteredData, getAcronym, relatedPeople } from './client-record';
import { ElementClientDataComponent } from './element-client-data.component';

/** All that the app holds about a client; the agent corrects what may be changed of it. */
@Component({
  selector: 'app-client-data',
  imports: [
    ClientDocumentsComponent,
    ElementClientDataComponent,
    IonContent,
    NgTemplateOutlet,
    NoticeComponent,
    PanelComponent,
    ScreenHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './client-data.page.html',
  styleUrls: ['./section.css', './client-data.page.css'],
})
export class ClientDataPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Datos de cliente');
  private readonly callsService = inject(CallsService);
  private readonly clientDataService = inject(ClientDataService);
  private readonly dialogService = inject(DialogService);
  private readonly injector = inject(Injector);
  private readonly navigation = inject(NavController);
  private readonly outlet = inject(IonRouterOutlet);
  private readonly screen = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly translationService = inject(TranslationService);

  /** As it was handed over or last saved. */
  protected readonly client = signal(inject(HandOverService).get(CLIENT_DATA)!);
  private readonly clientType = this.client().potentialId ? ClientType.POTENTIAL : ClientType.CUSTOMER;
  protected readonly isPotential = this.clientType === ClientType.POTENTIAL;
  protected readonly acronym = computed(() => getAcronym(this.client().name, this.client().surname1));

  /** The parts of the form in their order, each with what this type of client has of it. */
  protected readonly entries = computed(() => {
    const form = this.clientDataService.getDataFormGeneratorObject(this.client());
    return form.sortElementsForm.flatMap((key) => {
      const entry = form[key];
      const group = 'formElements' in entry ? entry : undefined;
      if (group?.formElements.length === 0) return [];
      const elements = 'formElements' in entry ? entry.formElements : [entry];
      return {
        key,
        group,
        elements: elements.filter(({ showByClientType }) => showByClientType.includes(this.clientType)),
      };
    });
  });
  /** Keeps what was entered for as long as the screen lives, saved or not. */
  protected readonly formClientData = this.generateForm();
  protected readonly editFormEnabled = signal(false);
  protected readonly openPanels = signal<readonly string[]>([]);

  protected readonly relations = computed(() =>
    relatedPeople(this.client().relations).map(({ name, surNames, code, tag }) => ({
      acronym: getAcronym(name, surNames),
      relation: joined(' - ', this.translationService.ofCode('CLIENT_DATA_PAGE.RELATIONS.TYPES', code), tag),
      name: joined(' ', name, surNames),
    })),
  );
  protected readonly hasRelations = !isLegalPerson(this.client().personType);
  protected readonly notice = signal<Notice | null>(null);

  constructor() {
    this.analytics.enter();
    effect(() => (this.outlet.swipeGesture = !this.editFormEnabled()));
    this.clientDataService.saved.pipe(takeUntilDestroyed()).subscribe((client) => this.takeOver(client));
  }

  ionViewWillEnter(): void {
    this.clientDataService.listDocuments(this.client().customerId ?? '');
  }

  /** A swipe can't ask what to do with unsaved changes. The one that leads here from another screen must end first. */
  ionViewDidEnter(): void {
    this.outlet.swipeGesture = !this.editFormEnabled();
  }

  ionViewWillLeave(): void {
    if (this.editFormEnabled()) this.outlet.swipeGesture = true;
  }

  protected isEditable({ editableByClientType }: ClientFormElement): boolean {
    return editableByClientType.includes(this.clientType);
  }

  protected togglePanelState(key: string, isOpen: boolean): void {
    this.openPanels.update((open) => [...open.filter((other) => other !== key), ...(isOpen ? [key] : [])]);
  }

  protected readonly saveData = oneAtATime(async () => {
    const form = this.formClientData;
    const scope = this.agentCodeService.getSelectedScope();
    if (!form.dirty) this.editFormEnabled.set(false);
    else if (form.invalid) await this.showFault();
    else if (!scope) await this.dialogService.genericError('');
    else {
      const province = await this.checkAddress();
      // What was typed meanwhile may be wrong.
      if (form.invalid) await this.showFault();
      else if (province !== undefined) await this.update(scope, province);
    }
  });

  protected async goBack(): Promise<void> {
    const hasChanges = this.editFormEnabled() && this.formClientData.dirty;
    if (hasChanges && (await this.dialogService.saveDataDialog())) await this.saveData();
    else await this.navigation.pop();
  }

  private generateForm(): FormRecord<FormControl<string | null>> {
    const form = new FormRecord<FormControl<string | null>>({});
    const editable = this.entries().flatMap(({ elements }) => elements.filter((one) => this.isEditable(one)));
    for (const { key, value, validators, typeControl } of editable.flatMap(({ controls }) => controls)) {
      const control = new FormControl(value, validators);
      // A stored day that can't be read is told at once.
      if (typeControl === ClientControlType.DATE) control.markAsTouched();
      form.addControl(key, control);
    }
    return form;
  }

  /** The same client may lie open below, from where old values would be saved again. What is being typed there stays. */
  private takeOver(client: ClientDataParams): void {
    const shown = this.client();
    const isSame = client.customerId === shown.customerId && client.potentialId === shown.potentialId;
    if (!isSame || client === shown) return;
    this.client.set(client);
    const form = this.formClientData;
    const { controls } = this.generateForm();
    for (const [key, { pristine }] of Object.entries(form.controls))
      if (pristine || !controls[key]) form.removeControl(key);
    for (const [key, control] of Object.entries(controls))
      form.setControl(key, form.controls[key] ?? control);
  }

  /** Leads to the first field that is wrong. */
  private async showFault(): Promise<void> {
    const [key, control] = Object.entries(this.formClientData.controls).find(([, { invalid }]) => invalid)!;
    const panel = this.entries().find(
      ({ group, elements }) =>
        group && elements.some(({ controls }) => controls.some((field) => field.key === key)),
    );
    if (panel) this.togglePanelState(panel.key, true);
    control.markAsTouched();
    afterNextRender(() => this.screen.querySelector(`#${key}`)?.scrollIntoView({ behavior: 'smooth' }), {
      injector: this.injector,
    });
    await this.dialogService.invalidForm();
  }

  /**
   * The back end must know the address of a potential client, and then has the last word on it. Gives the province, or
   * nothing when the data can't be saved.
   */
  private async checkAddress(): Promise<string | undefined> {
    const { potentialPostalCode: postalCode, potentialTown: town } = this.formClientData.controls;
    if (!postalCode) return this.client().potentialProvince ?? '';
    const typed = [postalCode.value, town.value];
    const request = { cp: leftPadZeros(postalCode.value ?? '', 5), town: town.value ?? '' };
    const answer = await this.callsService.waitFor(this.clientDataService.checkClientAddress(request));
    if (answer === undefined) return undefined;
    // What was typed meanwhile has to be checked, too.
    if (postalCode.value !== typed[0] || town.value !== typed[1]) return this.checkAddress();
    const address = answer?.clientAddressData;
    if (!address) {
      void this.dialogService.invalidAddress();
      return undefined;
    }
    postalCode.setValue(leftPadZeros(address.cp, 5));
    town.setValue(address.town);
    return address.city ?? '';
  }

  private async update({ cia, mediatorCode }: ScopeKey, potentialProvince: string): Promise<void> {
    const { potentialBankAccount: account } = this.formClientData.controls;
    account?.setValue((account.value ?? '').replace(/\s/g, ''));
    const { customerId, potentialId } = this.client();
    const sent = this.formClientData.getRawValue();
    const data = enteredData(sent);
    const answer = await this.callsService.waitFor(
      this.clientDataService.updateClientDataUnified({
        mediatorCode: Number(mediatorCode),
        cia,
        customerId: customerId ?? '',
        potentialId: potentialId ?? '',
        data,
      }),
    );
    const report = (outcome: string) =>
      this.analytics.event(
        'Actualización datos de cliente',
        `${outcome}, ${customerId ? `tomador: '${customerId}'` : `potencial: '${potentialId}'`}`,
      );
    if (answer === undefined) report('Error de servicio');
    else if (isAccepted(answer)) {
      this.client.update((client) => ({ ...changedClient(client, data), potentialProvince }));
      this.clientDataService.saved.next(this.client());
      // What was typed since is still to be saved.
      for (const [key, control] of Object.entries(this.formClientData.controls))
        if (control.value === sent[key]) control.markAsPristine();
      this.editFormEnabled.set(this.formClientData.dirty);
      const text = this.translationService.instant('CLIENT_DATA_PAGE.DATA_SAVED');
      this.notice.set({ text, isSuccess: true, time: 5000 });
      report('Éxito');
    } else {
      console.error('error', answer?.validationMessages);
      void this.dialogService.genericError('ERROR');
      report('Error');
    }
  }
}
