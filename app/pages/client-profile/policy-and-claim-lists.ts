import { inject, Injectable } from '@angular/core';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { cardLines, dottedDay, euros, isGiven } from '../../services/clients/card-lines';
import type { CardListModel, CardSegment, CardTap, GeneralCard } from '../../services/clients/card-list';
import type {
  ClaimRow,
  ClaimsResponse,
  CurrentCustomerBusiness,
  PolicyRow,
} from '../../services/clients/client-profile.records';
import { ClientProfileService } from '../../services/clients/client-profile.service';
import { claimTitle } from './claim-titles';

const CLAIMS_GUIDE =
  'arq_corvanetPortalFormWeb/viewer.po?documentId=-6265bd06:1291f8ca921:-7ffe&tarea=loadPageContent';

/**
 * Draws up the lists of a client's policies and claims that the screen `card-list` shows. Null stands for one that could not
 * be loaded, which it tells.
 */
@Injectable({ providedIn: 'root' })
export class PolicyAndClaimLists {
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly translationService = inject(TranslationService);

  loadUnifiedPoliceList(
    business: CurrentCustomerBusiness | null,
    download: (policy: PolicyRow) => void,
  ): CardListModel {
    const policies = business && (business.rows ?? []);
    const segment = (name: string, isShown: (policy: PolicyRow) => boolean) =>
      this.segment(name, policies?.filter(isShown), (policy) => this.policyCard(policy, download));
    return {
      title: this.text('POLICIES'),
      key: 'polices',
      documentation: null,
      segments: {
        // A policy that doesn't tell whether it was cancelled counts as such.
        operative: segment('OPERATIVE', ({ cancellationDate }) => cancellationDate === null),
        canceled: segment('CANCELED', ({ cancellationDate }) => cancellationDate !== null),
      },
    };
  }

  loadUnifiedClaimsList(claims: ClaimsResponse | null): CardListModel {
    const segment = (name: string, list: keyof ClaimsResponse) =>
      this.segment(name, claims && (claims[list].listClaims ?? []), (claim) =>
        this.claimCard(claim, list === 'clientClaimsClosed'),
      );
    return {
      title: this.text('CLAIMS'),
      key: 'claims',
      documentation: {
        url: environment.host + CLAIMS_GUIDE,
        linkText: this.text('CLAIMSLIST.LINK_TEXT'),
      },
      segments: {
        opened: segment('OPENED', 'clientClaimsOpened'),
        closed: segment('CLOSED', 'clientClaimsClosed'),
      },
    };
  }

  private segment<Row>(
    name: string,
    rows: Row[] | null | undefined,
    toCard: (row: Row) => GeneralCard,
  ): CardSegment {
    return {
      title: this.text(`CARDLIST.${name}`),
      pageVoid: rows
        ? this.text(`CARDLIST.${name}_VOID`)
        : this.translationService.instant('DIALOGS.ALERTS.SERVER_ERROR.'),
      generalCard: (rows ?? []).map(toCard),
    };
  }

  private policyCard(policy: PolicyRow, download: (policy: PolicyRow) => void): GeneralCard {
    const text = (key: string) => this.text(`POLICESLIST.${key}`);
    const { cluster, polizyNumber, antiquity, insuredRisk, yearlyFee, effectiveDate, dueDate } = policy;
    return {
      icon: this.clientProfileService.getPoliceIcon(cluster) ?? '',
      title: this.translationService.ofCode('CLIENT_PROFILE.POLICESLIST.TITLES', cluster),
      titleId: polizyNumber ?? '',
      chips: [
        ...(isGiven(antiquity) ? [{ color: 'white', text: `${antiquity} ${text('YEARS')}` }] : []),
        ...(policy.tomador ? [] : [{ color: 'gold', text: text('ASSURED') }]),
      ],
      tap: rateOf(policy),
      lineData: cardLines(
        [text('RISK'), insuredRisk],
        [text('BOUNTY'), euros(yearlyFee)],
        [text('EFFECTDATE'), dottedDay(effectiveDate, 'DD/MM/YYYY')],
        [text('EXPIRATION'), dottedDay(dueDate, 'DD/MM/YYYY')],
      ),
      cardClick: true,
      buttonLinkText: null,
      buttonLink: null,
      link: address(policy.urlCorvanetPoliciesCurrentDate),
      showDownloadButton: true,
      downloadLinkText: text('DOWNLOAD'),
      downloadLink: null,
      clickDownloadFile: () => download(policy),
    };
  }

  private claimCard(claim: ClaimRow, isClosed: boolean): GeneralCard {
    const text = (key: string) => this.text(`CLAIMSLIST.${key}`);
    const { ramo, causeCode, causeDesc, cost, dateAperture, dateClosed, dateLastPayed, urlTracking } = claim;
    return {
      icon: this.clientProfileService.getPoliceIcon(claim.ramoGroup) ?? '',
      title: ramo
        ? this.translationService.ofCode('CLIENT_PROFILE.CLAIMSLIST.TITLES', claimTitle(ramo) ?? ramo)
        : '',
      titleId: claim.claimNumber ?? '',
      chips: [],
      tap: null,
      lineData: cardLines(
        [text('RISKS'), claim.domRiesgo],
        [text('POLICE'), claim.numPolice],
        [text('CAUSE.TITLE'), isClosed && causeCode ? causeDesc : ''],
        [text('COST'), cost ? euros(cost) : ''],
        [text('OPENINGDATE'), dottedDay(dateAperture, 'DD-MM-YYYY')],
        [text('CLOSEDATE'), isClosed ? dottedDay(dateClosed, 'DD-MM-YYYY') : ''],
        [text('LASTPAGEDATE'), dottedDay(dateLastPayed, 'DD-MM-YYYY')],
      ),
      // Without an address to follow the claim at, no row offers that.
      cardClick: !urlTracking,
      buttonLinkText: text('SEECLAIM'),
      buttonLink: address(urlTracking),
      link: address(claim.urlCorvanet),
      showDownloadButton: false,
      downloadLinkText: null,
      downloadLink: null,
    };
  }

  private text(key: string): string {
    return this.translationService.instant(`CLIENT_PROFILE.${key}`);
  }
}

function rateOf({ tap }: PolicyRow): CardTap | null {
  return tap?.tap != null ? { tap: tap.tap, status: tap.status ?? '' } : null;
}

function address(path: string | null): string {
  return path ? environment.host + path : '';
}
