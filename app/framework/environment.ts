import type { Environment } from './environment.type';

const host = `${location.origin}/`;

/** In the browser the back end answers on the page's own origin. */
export const environment: Environment = {
  production: true,
  host,
  commonServicesPath: 'com_commercialAppsWebServices/rest/',
  env: 'prod',
  googleAnalytics: { trackingId: 'G-AGENTES001' },
  notificationsHost: host,
  nameApp: 'APPVELMORA',
  version: '1.3.0',
  urlUpdateAppIOs: '1500000001',
  urlUpdateAppAndroid: 'com.velmora.agentes',
  urlCorvantaSite: `${host}pub_siteWeb/`,
  urlPowerBi: `${host}adm_commonWeb/mvc/powerBIEmbeddedReport?idPbi=AGHB`,
};
