import { InjectionToken } from '@angular/core';

export interface ServiceConfig {
  /** A level's name; its number once the framework has started. */
  logLevel: string | number;
  languages: string;
  defaultLanguage: string;
  enablefallback: boolean;
  currentLanguage: string;
  reloadAlways: boolean;
  /** Seconds. */
  default_ttl: number;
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
