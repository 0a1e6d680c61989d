import { version } from '../../package.json';

/** What is fixed when the app is built. */
export interface Environment {
  readonly production: boolean;
  /** Base URL of the back end, ending in "/". */
  readonly host: string;
  readonly commonServicesPath: string;
  /** "user" switches the once-a-day landing screen off. */
  readonly env: string;
  readonly googleAnalytics: { readonly trackingId: string };
  readonly notificationsHost: string;
  readonly nameApp: string;
  readonly version: string;
  readonly urlUpdateAppIOs: string;
  readonly urlUpdateAppAndroid: string;
  /** The insurer's public web site. */
  readonly urlCorvantaSite: string;
  readonly urlPowerBi: string;
}

/** All builds are alike but for the back end that they talk to. */
export function environmentFor(host: string): Environment {
  return {
    production: true,
    host,
    commonServicesPath: 'com_commercialAppsWebServices/rest/',
    env: 'prod',
    googleAnalytics: { trackingId: 'G-AGENTES001' },
    notificationsHost: host,
    nameApp: 'APPVELMORA',
    version,
    urlUpdateAppIOs: '1500000001',
    urlUpdateAppAndroid: 'com.velmora.agentes',
    urlCorvantaSite: `${host}pub_siteWeb/`,
    urlPowerBi: `${host}adm_commonWeb/mvc/powerBIEmbeddedReport?idPbi=AGHB`,
  };
}
