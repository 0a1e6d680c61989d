import { Component, computed, inject } from '@angular/core';
import type { Params } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircle, chevronForward } from 'ionicons/icons';
import { readMoment, writeMoment } from 'library/dates';
import { tap } from 'rxjs';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { euros } from '../../services/clients/card-lines';
import { CARD_LIST, type CardListModel } from '../../services/clients/card-list';
import { clientNotesRoute } from '../../services/clients/client-addresses';
import { CLIENT_DATA } from '../../services/clients/client-hand-overs';
import type { CustomerNote } from '../../services/clients/client-notes.records';
import type { OpalavItem, PolicyRow } from '../../services/clients/client-profile.records';
import { ClientProfileService } from '../../services/clients/client-profile.service';
import { COMMERCIAL_SUPPORTS } from '../../services/clients/commercial-supports';
import { DialogService } from '../../services/overlays/dialog.service';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { createTaskQuery, taskDetailRoute } from '../../services/tasks/task-addresses';
import { taskTypeColor } from '../../services/tasks/task-codes';
import { webToolAddress, type WebTool } from '../../services/links/web-tools';
import { atEachVisit } from '../../shared/each-visit';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { plainText } from '../../shared/plain-text';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { SmartMenuComponent } from '../../shared/smart-menu/smart-menu.component';
import { TwModule } from '../../shared/tw.module';
import { ClientBlockComponent } from './client-block.component';
import { claimsOpenedLastMonth, getRanking, isExpired, loadTimeLine } from './client-facts';
import { ClientProfileData } from './client-profile-data';
import { DatedRowComponent } from './dated-row.component';
import { PolicyAndClaimLists } from './policy-and-claim-lists';
import { SlidesComponent } from './slides.component';
import { getSmartMenuIcons, type Shortcut } from './smart-menu';

/** How a client stands with the company, on one screen, with the ways to all that belongs to the client. */
@Component({
  selector: 'app-client-profile',
  imports: [
    ClientBlockComponent,
    DatedRowComponent,
    IonButton,
    IonContent,
    IonIcon,
    ScreenHeaderComponent,
    SlidesComponent,
    SmartMenuComponent,
    TranslatePipe,
    TwModule,
  ],
  providers: [
    ClientProfileData,
    { provide: ScreenAnalytics, useFactory: () => new ScreenAnalytics('Perfil de cliente') },
  ],
  templateUrl: './client-profile.page.html',
  styleUrl: './client-profile.page.css',
})
export class ClientProfilePage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = inject(ScreenAnalytics);
  private readonly callsService = inject(CallsService);
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly dialogService = inject(DialogService);
  private readonly handOverService = inject(HandOverService);
  private readonly lists = inject(PolicyAndClaimLists);
  private readonly navigation = inject(NavController);
  private readonly ssoService = inject(SsoService);
  private readonly translationService = inject(TranslationService);

  protected readonly profile = inject(ClientProfileData);

  /** A figure is empty while it is awaited, and 0 when its call failed. */
  protected readonly summary = computed(() => {
    const [business, amount, claims] = [
      this.profile.currentCustomerBusiness(),
      this.profile.customerBusinessAmount(),
      this.profile.claims(),
    ];
    return {
      policies: business === undefined ? '' : (business?.numHolderPolicies ?? 0),
      premium: amount === undefined ? '' : `${amount?.insuranceCost ?? 0}€`,
      claims: claims === undefined ? '' : (claims?.clientClaimsOpened.listClaims?.length ?? 0),
      newClaims: claimsOpenedLastMonth(claims),
      ranking: amount === undefined ? '' : getRanking(amount),
    };
  });

  protected readonly taskSlides = computed(() =>
    (this.profile.opalavClient() ?? []).map(({ tipoOPALAV, tipo, descripcion }) => ({
      color: taskTypeColor(tipoOPALAV),
      title: tipo?.trim(),
      text: descripcion?.trim() ?? '',
      more: this.translationService.instant('CLIENT_PROFILE.MORE_DETAILS'),
    })),
  );
  protected readonly recommended = computed(() => {
    const { hiredCluster, soportesComerciales } = this.profile.nBP()?.rows?.[0] ?? {};
    const name = this.translationService.ofCode('TASK_DETAIL.RAMOS', hiredCluster);
    return soportesComerciales && { name, soportesComerciales };
  });
  protected readonly customerNotes = computed(() =>
    (this.profile.customerNotes() ?? [])
      .map((note) => ({ ...note, text: plainText(note.text) }))
      .filter(({ text }) => text),
  );
  protected readonly expirationOpportunities = computed(() =>
    (this.profile.opalavClient() ?? []).filter(
      ({ tipoOPALAV, esVencimiento }) => tipoOPALAV === 'OP' && esVencimiento,
    ),
  );
  protected readonly claimTracking = computed(() => loadTimeLine(this.profile.timeLineClient() ?? []));

  protected readonly authorized = this.clientProfileService.mayWriteNotes;
  protected readonly smartMenuIcons = computed(() =>
    getSmartMenuIcons(this.agentCodeService.isAgentOrOffice()),
  );
  protected readonly shortcuts: Record<Shortcut, () => void> = {
    PORTAL: () => this.openPortal(),
    QUOTES: () => this.open('/main/quotes'),
    ONLY_CREATE_TASK: () => this.createTask(),
    PROJECTS_MANAGEMENT: () => this.openWebTool('projects-management'),
    FINANCIAL_PLANNER: () => this.createProject(),
    SEARCH_CLIENT: () => this.open('/main/clientSearch'),
  };

  protected readonly euros = euros;
  protected readonly isExpired = isExpired;
  protected readonly alertIcon = alertCircle;
  protected readonly forwardIcon = chevronForward;

  constructor() {
    this.analytics.enter();
    atEachVisit(() => this.profile.load());
  }

  /** Waits for what is still on its way. */
  protected readonly openClientData = oneAtATime(async () => {
    this.analytics.event('Abrir datos de cliente');
    const data = await this.callsService.waitFor(this.profile.clientData);
    if (!data) return;
    this.handOverService.give(CLIENT_DATA, data);
    this.open('/main/client-data');
  });

  protected openPolicesList(): void {
    this.analytics.event('Abrir lista de pólizas');
    const business = this.profile.currentCustomerBusiness() ?? null;
    this.openCards(this.lists.loadUnifiedPoliceList(business, (policy) => this.downloadFile(policy)));
  }

  protected openClaimsList(): void {
    this.analytics.event('Abrir lista siniestros');
    this.openCards(this.lists.loadUnifiedClaimsList(this.profile.claims() ?? null));
  }

  protected openReceiptsList(): void {
    this.analytics.event('Abrir lista de primas');
    this.open('/main/bounty', { customerId: this.profile.customerId });
  }

  protected openFinancialPosition(reference: string): void {
    this.analytics.event('Abrir posición financiera', reference);
    const page = 'lif_financialWeb/posicion-financiera/index.html#/redirect/';
    this.ssoService.openWithToken(environment.host + page + reference);
    this.profile.renewFinancialPosition();
  }

  protected showTaskDetails(task: OpalavItem, isDueDate = false): void {
    this.analytics.event(
      `Abrir ${isDueDate ? 'vencimiento' : ''} detalle de tarea`,
      `Identificador de tarea: ${task.subtaskId}`,
    );
    const { customerId, potentialId } = this.profile;
    this.open(
      taskDetailRoute({
        customerId,
        potentialId,
        subtaskId: task.subtaskId,
        codigoTipoTarea: task.tipoOPALAV,
        codigoEstadoTarea: task.status,
        taskDateStart: midnight(task.fechaInicio),
        taskDateEnd: midnight(task.fechaFin),
        expiration: !!task.esVencimiento,
      }),
    );
  }

  protected openNBP(): void {
    this.analytics.event('Abrir soportes comerciales');
    this.handOverService.give(COMMERCIAL_SUPPORTS, this.recommended()!.soportesComerciales);
    this.open('/main/commercial-supports');
  }

  protected createNote(): void {
    this.analytics.event('Abrir nuevo detalle de nota');
    this.open([...clientNotesRoute(this.profile), 'new'], { back: 1, origin: 'PER' });
  }

  protected openNotesOfCategory({ category }: CustomerNote): void {
    this.analytics.event('Abrir notas');
    this.open(clientNotesRoute(this.profile), { back: 1, category: category ?? '' });
  }

  protected createTask(): void {
    this.analytics.event('Abrir crear tarea');
    this.open('/main/create-task', createTaskQuery(this.profile, true));
  }

  protected createProject(): void {
    this.analytics.event('Abrir planificador financiero');
    this.openWebTool('financial-planner');
  }

  protected goToProject(): void {
    this.analytics.event('Abrir gestor precontractual');
    this.openWebTool('projects-management');
  }

  /** The conditions of a policy. The list of policies lies over this screen meanwhile. */
  private readonly downloadFile = oneAtATime(async ({ polizyNumber, effectiveDate }: PolicyRow) => {
    this.analytics.event('Abrir CCPP');
    const policyNumber = polizyNumber ?? '';
    const answer = await this.callsService.waitFor(
      this.clientProfileService
        .getCCPPUrl({ policyNumber, effectiveDate: effectiveDate ?? '' })
        .pipe(tap({ error: (failure) => console.error('Error CCPP URL: ', failure) })),
    );
    const path = answer?.urlCorvanetDocumentoCondicionesParticulares;
    if (path) await this.ssoService.openDocument(environment.host + path, `${policyNumber}.pdf`);
    else if (answer !== undefined) await this.dialogService.notFoundCCPP();
  });

  private openCards(cards: CardListModel): void {
    this.handOverService.give(CARD_LIST, cards);
    this.open('/main/card-list');
  }

  private open(screen: string | string[], queryParams?: Params): void {
    void this.navigation.navigateForward(screen, { queryParams });
  }

  private openWebTool(tool: WebTool): void {
    this.ssoService.openWithToken(this.addressOf(tool));
  }

  /** Only from here, its address has two slashes after the host. */
  private openPortal(): void {
    this.ssoService.openWithToken(this.addressOf('portal').replace(environment.host, '$&/'));
  }

  private addressOf(tool: WebTool): string {
    return webToolAddress(tool, this.agentCodeService.getCurrentAgentCod());
  }
}

/** An ISO day as the addresses of tasks need it. */
function midnight(day: string | null): string {
  const moment = readMoment(day);
  return moment ? writeMoment(moment, 'DD/MM/YYYY HH:mm') : '';
}
