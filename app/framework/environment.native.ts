import type { Environment } from './environment.type';

const host = 'https://agentes.velmora.example/';

/** The insurer's back end, as phones reach it. */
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
