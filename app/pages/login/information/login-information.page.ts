import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../framework/environment';
import { DialogService, type EmergencyPhone } from '../../../services/overlays/dialog.service';
import { LinkService } from '../../../services/links/link.service';
import { ScreenAnalytics } from '../../../services/screens/screen-analytics';
import { SsoService } from '../../../services/links/sso.service';
import { ExpandableItemListComponent } from './expandable-item-list.component';
import { SmallItemListComponent } from './small-item-list.component';
import { type SocialItem, WebSocialProfilesComponent } from './web-social-profiles.component';

interface LoginInformationItem {
  /** Only on the first level. */
  icon?: string;
  title: string;
  child?: LoginInformationItem[];
  handle?: () => void;
}

/** What the insurer offers everybody: guides, contacts, services and emergency numbers. */
@Component({
  selector: 'app-login-information',
  imports: [ExpandableItemListComponent, SmallItemListComponent, TranslatePipe, WebSocialProfilesComponent],
  templateUrl: './login-information.page.html',
})
export class LoginInformationPage {
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Información inicio');
  private readonly linkService = inject(LinkService);
  private readonly ssoService = inject(SsoService);

  protected readonly menuItem: LoginInformationItem[] = [
    {
      icon: 'icon-guide',
      title: 'GUIDES',
      child: [this.link('GARAGE_GUIDE', 'Garages'), this.link('MEDICAL_GUIDE', 'Doctors')],
    },
    {
      icon: 'icon-contacts',
      title: 'CONTACT',
      child: [this.link('TELEPHONES', 'TELEPHONES'), this.link('OFFICES', 'Offices')],
    },
    {
      icon: 'f33-assistance-r',
      title: 'SERVICES',
      child: [
        this.link('HEALTH', 'TramitesSalud'),
        this.link('PENSION_SIMULATOR', 'Pensavo'),
        this.link('DUDI', 'DUDI'),
        {
          title: 'EMERGENCY_TELEPHONES.TITLE',
          child: [
            this.emergencyPhone('EMERGENCY'),
            this.emergencyPhone('POLICE'),
            this.emergencyPhone('4B'),
            this.emergencyPhone('SERVIRED'),
            this.emergencyPhone('AMERICAN_EXPRESS'),
            this.emergencyPhone('RED6000'),
          ],
        },
        this.link('CARD_PAID', 'PayCard'),
        this.link('AUTOVERIFICACTION', 'AUTOVERIFICATION'),
        this.link('PRIVATE_AGENT', 'PRIVATE_AGENT'),
      ],
    },
    { icon: 'g53-site-www-r', ...this.link('MAIN_SITE', 'CorvantaSite') },
  ];

  protected readonly socialItems: SocialItem[] = [
    'Facebook',
    'Twitter',
    'Youtube',
    'Linkedin',
    'Instagram',
  ].map((alt) => ({ showIcon: true, icon: `assets/icon/${alt.toLowerCase()}_mov.svg`, alt }));

  /** Opens an outside page as soon as its address is known. */
  protected goToUrl(key: string): void {
    this.analytics.plainEvent(`Abrir enlace '${key}'`);
    this.linkService.getTidewellLink(key).subscribe((link) => {
      const url = key === 'CorvantaSite' ? environment.urlCorvantaSite : link;
      if (url) this.ssoService.open(url, true);
    });
  }

  private link(title: string, key: string): LoginInformationItem {
    return { title, handle: () => this.goToUrl(key) };
  }

  private emergencyPhone(name: EmergencyPhone): LoginInformationItem {
    return {
      title: `EMERGENCY_TELEPHONES.${name}`,
      handle: () => {
        this.analytics.plainEvent("Abrir enlace 'EMERGENCY_TELEPHONES'", name);
        void this.dialogService.openEmergencyPhones(name);
      },
    };
  }
}
