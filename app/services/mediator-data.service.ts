import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { operation } from '../http/back-end';
import { AgentCodeService } from './agent-code.service';
import type {
  FunctionalityRequest,
  FunctionalityResponse,
  MediatorData,
  MediatorDataResponse,
} from './configuration.records';

@Injectable({ providedIn: 'root' })
export class MediatorDataService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);

  /** Whether the user may see the financial position of clients. */
  private readonly accessFinancialPosition = signal(false);
  readonly getAccessFinancialPosition = this.accessFinancialPosition.asReadonly();
  readonly setAccessFinancialPosition = this.accessFinancialPosition.set;

  /** Whether the user may use the quoting tool. */
  private readonly accessHalvane = signal(false);
  readonly getAccessHalvane = this.accessHalvane.asReadonly();
  readonly setAccessHalvane = this.accessHalvane.set;

  getActualMediatorData(): Observable<MediatorData> {
    const request = { company: 'Q', mediatorCode: this.agentCodeService.getCurrentAgentCod() };
    return this.http
      .post<MediatorDataResponse>(operation('login/getMediatorData'), request)
      .pipe(map(({ mediatorData }) => mediatorData));
  }

  checkUserFuncionality(request: FunctionalityRequest): Observable<FunctionalityResponse> {
    return this.http.post<FunctionalityResponse>(operation('login/checkUserFuncionality'), request);
  }
}
