import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { type Observable, of } from 'rxjs';
import { environment } from '../../framework/environment';
import { forCompany } from '../../http/back-end';
import type { AppConfig, AppConfigRequest } from './configuration.records';

/** What the back end lets this version of the app do and show. */
@Injectable({ providedIn: 'root' })
export class ConfigurationAppService {
  private readonly http = inject(HttpClient);

  private readonly showWellgrid = signal(false);
  readonly getCurrentShowWellgrid = this.showWellgrid.asReadonly();
  readonly setShowWellgrid = this.showWellgrid.set;

  private readonly showMiCorvanta = signal(false);
  readonly getCurrentShowMiCorvanta = this.showMiCorvanta.asReadonly();
  readonly setShowMiCorvanta = this.showMiCorvanta.set;

  /** The business card in the side menu. */
  private readonly showTarjetaVisita = signal(false);
  readonly getCurrentShowTarjetaVisita = this.showTarjetaVisita.asReadonly();
  readonly setShowTarjetaVisita = this.showTarjetaVisita.set;

  /** Answers before sign-in too. */
  getAppConfig(request: AppConfigRequest): Observable<AppConfig> {
    const { host, commonServicesPath } = environment;
    const url = `${host}${commonServicesPath}public/portalapc/login/getConfigurationData`;
    return this.http.post<AppConfig>(url, request, forCompany);
  }

  getSystemConfig(request: unknown): Observable<unknown> {
    const url = `${environment.host}pcp_mobilePortalFormWeb/rest/checkSystemConfigHandler`;
    return this.http.post(url, request, forCompany);
  }

  /** The flag of this moment; later changes are not delivered. */
  getShowWellgrid(): Observable<boolean> {
    return of(this.showWellgrid());
  }

  getShowMiCorvanta(): Observable<boolean> {
    return of(this.showMiCorvanta());
  }

  getShowTarjetaVisita(): Observable<boolean> {
    return of(this.showTarjetaVisita());
  }
}
