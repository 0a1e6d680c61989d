import { InjectionToken } from '@angular/core';
import type { PushChannel } from '../device';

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
  /** Milliseconds. */
  toastShowTime?: number;
  toastPosition?: 'top' | 'middle' | 'bottom';
  toastCloseText?: string;
  showToastCloseButton?: boolean;
  googleApiKey?: string;
  enablePushNotification?: boolean;
  pushNotificationConfig?: {
    CHANNEL_ID: string;
    CHANNEL_DESC: string;
    CHANNEL_IMPORTANCE: PushChannel['importance'];
  };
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
