import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Mail } from '../../device';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { isLegalPerson } from '../../services/clients/client-rules';
import { ConfigurationAppService } from '../../services/session/configuration-app.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { ratingColor } from '../../services/rating-color';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { joined } from '../../services/sparse';
import { SsoService } from '../../services/links/sso.service';
import { getAddress, getEmail, getNPS, getPhone } from './client-facts';
import { ClientProfileData } from './client-profile-data';

/** Who the client is, what the client is worth to the company, and the ways to get in touch. */
@Component({
  selector: 'app-client-block',
  imports: [TranslatePipe],
  templateUrl: './client-block.component.html',
  styleUrls: ['../../shared/chip.css', './client-block.component.css'],
})
export class ClientBlockComponent {
  private readonly analytics = inject(ScreenAnalytics);
  private readonly configurationAppService = inject(ConfigurationAppService);
  private readonly dialogService = inject(DialogService);
  private readonly mail = inject(Mail);
  private readonly ssoService = inject(SsoService);
  private readonly translationService = inject(TranslationService);
  private readonly profile = inject(ClientProfileData);

  private readonly client = computed(() => this.profile.personalDataClient()!);
  protected readonly data = computed(() => this.client().data);

  protected readonly name = computed(() => {
    const { personType, name, surname1, surname2 } = this.data().customerData;
    return isLegalPerson(personType) ? (name ?? '') : joined(' ', name, surname1, surname2);
  });
  protected readonly rating = computed(() => {
    const { rating } = this.data().customerData;
    return {
      color: ratingColor(rating) || 'white',
      text: this.translationService.ofCode('CLIENT_DATA.RATING', rating),
    };
  });
  protected readonly nps = computed(() => getNPS(this.profile.customerBusinessAmount()));
  protected readonly roles = computed(() => {
    const { holderCustomer, insuredCustomer } = this.data();
    return Object.entries({
      POTENTIAL: !!this.profile.potentialId,
      TAKER: holderCustomer,
      ASSURED: insuredCustomer,
    })
      .filter(([, isOne]) => isOne)
      .map(([role]) => this.translationService.instant(`CLIENT_PROFILE.${role}`))
      .join(' / ');
  });

  /** Whether the client uses the portal for customers; null when that isn't shown. */
  protected readonly portal = computed(() => {
    const { myCorvantaIndicator } = this.data();
    const isShown = !this.profile.potentialId && this.configurationAppService.getCurrentShowMiCorvanta();
    return isShown && typeof myCorvantaIndicator === 'boolean' ? myCorvantaIndicator : null;
  });
  /** Where the client stands in the wellness programme; empty when that isn't shown. */
  protected readonly wellgrid = computed(() => {
    const isShown = !this.profile.potentialId && this.configurationAppService.getCurrentShowWellgrid();
    return (isShown && this.data().wellgridIndicator) || '';
  });
  protected readonly suitabilityTestUrl = computed(() => {
    const test = this.profile.suitabilityTest();
    return (test?.profile && test.url) || '';
  });

  protected readonly contacts = computed(() => {
    const phone = getPhone(this.data().customerData);
    const email = getEmail(this.data().customerData);
    const { xlatit, xlongi } = getAddress(this.client().addressesClient ?? []) ?? {};
    const place = xlatit && xlongi && `${xlatit},${xlongi}`;
    return [
      { name: 'Llamar', icon: 'g12-phone-r', off: 'g12-phone-w', open: phone && (() => this.call(phone)) },
      {
        name: 'Escribir un correo',
        icon: 'f17-envelope',
        off: 'f17-envelope-white',
        open: email && (() => this.sendEmail(email)),
      },
      {
        name: 'Ver en el mapa',
        icon: 'f24-find-agent-r',
        off: 'f24-find-agent-w',
        open: place && (() => this.openMap(place)),
      },
    ];
  });

  protected openSuitabilityTest(): void {
    const url = this.suitabilityTestUrl();
    if (url) this.ssoService.open(environment.host + url);
  }

  protected openWellgrid(): void {
    const { nif } = this.data().customerData;
    const page = this.wellgrid() === 'NO_CONTRACT' ? 'agent/enrollment' : 'agent';
    if (nif) {
      this.ssoService.openWithToken(
        `${environment.host}dig_customerPortalWeb/dig-wellgrid/backoffice/${page}?cardId=${encodeURIComponent(nif)}`,
      );
    }
  }

  private call(phone: string): void {
    this.analytics.event('Llamar a cliente');
    void this.dialogService.callPhone(phone);
  }

  private sendEmail(email: string): void {
    this.analytics.event('Abrir gestor de correo');
    void this.mail.compose(email);
  }

  private openMap(place: string): void {
    this.analytics.event('Abrir google maps');
    this.ssoService.open(`https://www.google.com/maps?q=${place}`, true);
  }
}
