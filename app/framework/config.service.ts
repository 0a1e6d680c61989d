import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, firstValueFrom } from 'rxjs';
import type { Observable } from 'rxjs';
import { LogLevel } from './log-level';
import type { LogLevelName } from './log-level';
import { LoggingService } from './logging.service';
import { SERVICE_CONFIG } from './service-config';
import type { ServiceConfig } from './service-config';
import { runStartActions } from './start-actions';
import type { StartActionResult, StartActions } from './start-actions';
import { TranslationService } from './translation.service';
import { UtilsService } from './utils.service';

/** Which store the cache writes to. */
export interface StorageType {
  type: 'default' | 'secure';
  skip?: boolean;
}

/** Starts the framework with the app's configuration, and tells its other services the settings they follow. */
@Injectable({ providedIn: 'root' })
export class ConfigService {
  private readonly translation = inject(TranslationService);
  private readonly utils = inject(UtilsService);
  private readonly logging = inject(LoggingService);
  private readonly config = inject(SERVICE_CONFIG);

  private readonly host = new BehaviorSubject('http://127.0.0.1:10010');
  private readonly actions = new BehaviorSubject<readonly string[]>([]);
  private readonly type = new BehaviorSubject<StorageType>({ type: 'default' });
  private readonly reloadAlways = new BehaviorSubject(false);
  private readonly defaultTtl = new BehaviorSubject(1800);
  private readonly apiKey = new BehaviorSubject('no-api-key');
  private readonly authToken = new BehaviorSubject('no-auth-token');
  private readonly logLevel = new BehaviorSubject(1);
  private startManagement: readonly string[] = [];
  private executedActions: string[] = [];

  /** Settles once the texts are there, or can't be had: a key then shows in place of its text. */
  async initConfig(): Promise<void> {
    const { config } = this;
    this.logging.info('ConfigService', 'Configuration data loaded: ', config);
    if (this.utils.isString(config.logLevel)) config.logLevel = LogLevel[config.logLevel as LogLevelName];

    const languages = this.translation.splitLanguages(config.languages);
    if (!this.utils.isFullArray(languages)) {
      this.logging.error('ConfigService', 'Available languages are not reported.');
      return;
    }
    this.translation.addLangs(languages);
    this.translation.setDefaultLang(config.defaultLanguage);
    const texts = config.currentLanguage
      ? firstValueFrom(this.translation.use(config.currentLanguage)).catch(() => undefined)
      : undefined;

    this.startManagement = config.startManagement ?? [];
    if (this.startManagement.length > 0) this.actions.next(this.startManagement);
    if (config.logLevel) this.logLevel.next(Number(config.logLevel));
    if (config.apikey) this.apiKey.next(config.apikey);
    if (config.default_ttl) this.defaultTtl.next(config.default_ttl);
    if (config.reloadAlways) this.reloadAlways.next(config.reloadAlways);
    this.defaultStorage();
    if (config.host) this.host.next(config.host);

    await texts;
  }

  /** Runs the configured start actions that `functions` holds, one after the other, up to the first without success. */
  async loopActions(functions: StartActions): Promise<StartActionResult> {
    try {
      const result = await runStartActions(this.startManagement, functions, (name) =>
        this.executedActions.push(name),
      );
      this.logging.log('ConfigService', 'All start actions ran: ', this.executedActions);
      return result;
    } catch (error) {
      this.logging.warn('ConfigService', `Chain of functions aborted: ${(error as Error).message}`);
      throw error;
    }
  }

  getHost(): Observable<string> {
    return this.host;
  }

  getActions(): Observable<readonly string[]> {
    return this.actions;
  }

  getType(): Observable<StorageType> {
    return this.type;
  }

  getReloadAlways(): Observable<boolean> {
    return this.reloadAlways;
  }

  /** Seconds. */
  getDefault_ttl(): Observable<number> {
    return this.defaultTtl;
  }

  getApiKey(): Observable<string> {
    return this.apiKey;
  }

  getAuthToken(): Observable<string> {
    return this.authToken;
  }

  getLogLevel(): Observable<number> {
    return this.logLevel;
  }

  changeType(type: string, skip: boolean): void {
    if (type !== 'default' && type !== 'secure') return;
    this.logging.info('ConfigService', `Switching Storage type to ${type}.`);
    this.type.next({ type, skip });
  }

  defaultStorage(): void {
    this.type.next({ type: 'default' });
  }

  setAuthToken(token: string): void {
    this.authToken.next(token);
  }

  get<K extends keyof ServiceConfig>(key: K): ServiceConfig[K] {
    return this.config[key];
  }

  set<K extends keyof ServiceConfig>(key: K, value: ServiceConfig[K]): void {
    this.config[key] = value;
  }

  getConfig(): ServiceConfig {
    return this.config;
  }
}
