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
