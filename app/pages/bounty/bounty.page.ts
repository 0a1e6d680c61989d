import { Component, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { BountyService } from '../../services/clients/bounty.service';
import { CallsService } from '../../services/overlays/calls.service';
import { cardLines, dottedDay, euros } from '../../services/clients/card-lines';
import type { GeneralCard } from '../../services/clients/card-list';
import type { Receipt } from '../../services/clients/client-profile.records';
import { ClientProfileService } from '../../services/clients/client-profile.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { CardsComponent } from '../../shared/card-data/cards.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** Links are signed when they are opened, which makes this way through the sign-on gateway superfluous. */
const GATEWAY = 'wsgateway/authEai?redirUrl=';

/** The premiums of a client, each with a way to its receipt. */
@Component({
  selector: 'app-bounty',
  imports: [CardsComponent, IonContent, ScreenHeaderComponent, TranslatePipe],
  template: `
    <app-screen-header [title]="'CLIENT_PROFILE.RECEIPT_LIST.TITLE' | translate" />
    <ion-content>
      <div class="column">
        @if (receipts(); as receipts) {
          <app-cards
            [cards]="receipts"
            [pageVoid]="'CLIENT_PROFILE.RECEIPT_LIST.LIST_VOID' | translate"
            (open)="openLink($event)"
          />
        }
      </div>
    </ion-content>
  `,
})
export class BountyPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Primas');
  private readonly bountyService = inject(BountyService);
  private readonly callsService = inject(CallsService);
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly ssoService = inject(SsoService);
  private readonly translationService = inject(TranslationService);

  /** Undefined until they are known. */
  protected readonly receipts = signal<GeneralCard[] | undefined>(undefined);

  constructor() {
    this.analytics.enter();
    void this.load(inject(ActivatedRoute).snapshot.queryParams['customerId'] ?? '');
  }

  protected openLink(link: string): void {
    this.analytics.event('Abrir prima', link);
    this.ssoService.openWithToken(environment.host + link);
  }

  private async load(customerId: string): Promise<void> {
    const scopeList = this.agentCodeService.getScopeList();
    const answer = await this.callsService.waitFor(
      this.bountyService
        .getReceiptsClient({ customerId, scopeList })
        .pipe(tap({ error: (failure) => console.error('Error Search Client: ', failure) })),
    );
    if (answer === undefined) return;
    this.receipts.set((answer?.rows ?? []).map((receipt) => this.transformReceiptToGeneralCard(receipt)));
  }

  private transformReceiptToGeneralCard(receipt: Receipt): GeneralCard {
    const text = (key: string) => this.translationService.instant(`CLIENT_PROFILE.RECEIPT_LIST.${key}`);
    const { ramoComun, ciaPoliza, ramoExterno, numPoliza, estadoRecibo: estado } = receipt;
    const address = receipt.urlCorvanetRecibo;
    return {
      icon: this.clientProfileService.getPoliceIcon(ramoComun) ?? '',
      title: this.translationService.ofCode('CLIENT_PROFILE.POLICESLIST.TITLES', ramoComun),
      titleId: [ciaPoliza, ramoExterno, numPoliza].join(''),
      chips: estado ? [{ color: receipt.colorTag || 'white', text: estado }] : [],
      tap: null,
      lineData: cardLines(
        [text('NUM_RECEIPT'), receipt.numRecibo],
        [text('BOUNTY'), euros(receipt.primaTota)],
        [text('PAYMENT_METHOD'), receipt.medioCobro],
        [text('EXPIRATION'), dottedDay(receipt.fechaVencimiento, 'YYYYMMDD')],
      ),
      cardClick: true,
      buttonLinkText: text('SEE_RECEIPT'),
      buttonLink: null,
      // Analytics knows receipts by their path.
      link: address?.split(GATEWAY)[1] ?? address ?? '',
      showDownloadButton: false,
      downloadLinkText: null,
      downloadLink: null,
    };
  }
}
