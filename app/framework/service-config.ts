import { InjectionToken } from '@angular/core';

export interface ServiceConfig {
  /** A level's name; its number once the framework has started. */
  logLevel: string | number;
  /** Separated by "|". */
  languages: string;
  defaultLanguage: string;
  enablefallback: boolean;
  currentLanguage: string;
  reloadAlways: boolean;
  /** Seconds. */
  default_ttl: number;
  /** Names of the start actions, in the order in which they run. */
  startManagement?: string[];
  apikey?: string;
  host?: string;
}

export const SERVICE_CONFIG = new InjectionToken<ServiceConfig>('SERVICE_CONFIG');

export const serviceConfig: ServiceConfig = {
  logLevel: 'all',
  languages: 'es|en|it|fr',
  defaultLanguage: 'es',
  enablefallback: true,
  currentLanguage: 'es',
  reloadAlways: false,
  default_ttl: 1800,
};
