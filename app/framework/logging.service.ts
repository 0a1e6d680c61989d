import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { LogLevel, logLevelName } from './log-level';
import type { LogLevelName } from './log-level';
import { SERVICE_CONFIG } from './service-config';

/** What the log service is sent. */
export interface CollectedLogs {
  logs: string[];
}

/** The framework's logger: prints what reaches the configured level, and can collect it for a log service. */
@Injectable({ providedIn: 'root' })
export class LoggingService {
  private readonly http = inject(HttpClient);

  private level = String(inject(SERVICE_CONFIG).logLevel);
  private collectLog = false;
  private tidewellServicesEndPoint = '';
  private collectedLogs: CollectedLogs = { logs: [] };

  log(source: string | object, ...args: unknown[]): void {
    this.write('all', this.formatLogMessage(source, 'all'), args);
  }

  debug(source: string | object, ...args: unknown[]): void {
    this.write('debug', this.formatLogMessage(source, 'debug'), args);
  }

  info(source: string | object, ...args: unknown[]): void {
    this.write('info', this.formatLogMessage(source, 'info'), args);
  }

  warn(source: string | object, ...args: unknown[]): void {
    this.write('warning', this.formatLogMessage(source, 'warning'), args);
  }

  error(source: string | object, ...args: unknown[]): void {
    this.write('error', this.formatLogMessage(source, 'error'), args);
  }

  logExt(source: string | object, tag: string, arg: unknown): void {
    this.write('all', this.formatExtLogMessage(source, tag, 'all'), [arg]);
  }

  debugExt(source: string | object, tag: string, arg: unknown): void {
    this.write('debug', this.formatExtLogMessage(source, tag, 'debug'), [arg]);
  }

  infoExt(source: string | object, tag: string, arg: unknown): void {
    this.write('info', this.formatExtLogMessage(source, tag, 'info'), [arg]);
  }

  warnExt(source: string | object, tag: string, arg: unknown): void {
    this.write('warning', this.formatExtLogMessage(source, tag, 'warning'), [arg]);
  }

  errorExt(source: string | object, tag: string, arg: unknown): void {
    this.write('error', this.formatExtLogMessage(source, tag, 'error'), [arg]);
  }

  setCollectLog(collect: boolean, level: number, endPoint: string): void {
    this.collectLog = collect;
    this.level = String(logLevelName(level));
    this.tidewellServicesEndPoint = endPoint;
  }

  sendData(): void {
    const { logs } = this.collectedLogs;
    if (logs.length === 0) {
      console.debug('Not sent! Data is empty.');
      return;
    }
    // What is logged while the call is under way waits for the next one.
    this.collectedLogs = { logs: [] };
    this.http.post(`${this.tidewellServicesEndPoint}/collectlog`, { logs }).subscribe({
      next: (answer) => console.log('Log successfully sent to server: ', answer),
      error: (failure) => {
        console.error('Log not sent to server: ', failure);
        this.collectedLogs.logs.unshift(...logs);
      },
    });
  }

  getLogLevel(): void {
    this.http.get<{ log: string }>(`${this.tidewellServicesEndPoint}/loglevel`).subscribe({
      next: (answer) => (this.level = answer.log),
      error: (failure) => console.error('Could not load local data', failure),
    });
  }

  formatLogMessage(source: string | object, level: LogLevelName): string {
    return `${this.now()} [${nameOf(source)}] ${level.toUpperCase()} -`;
  }

  formatExtLogMessage(source: string | object, tag: string, level: LogLevelName): string {
    return `${this.now()} ${level.toUpperCase()} - [${nameOf(source)}][${tag}] -`;
  }

  fillZero(value: number): string {
    return String(value).padStart(2, '0');
  }

  /** The log service reads the day before the month, the date in UTC and the time as the phone shows it. */
  private now(): string {
    const now = new Date();
    const date = [now.getUTCFullYear(), now.getUTCDate(), now.getUTCMonth() + 1];
    const time = [now.getHours(), now.getMinutes(), now.getSeconds()];
    return `${date.map(this.fillZero).join('-')} ${time.map(this.fillZero).join(':')}`;
  }

  private write(level: LogLevelName, head: string, args: unknown[]): void {
    // An unknown level has no number, and nothing reaches it.
    if (!(LogLevel[level] >= LogLevel[this.level as LogLevelName])) return;
    console.log(head, ...args);
    if (this.collectLog) this.collectedLogs.logs.push(`${head} ${args.map(String).join('')}`);
  }
}

function nameOf(source: string | object): string {
  return typeof source === 'string' ? source : source.constructor.name;
}
