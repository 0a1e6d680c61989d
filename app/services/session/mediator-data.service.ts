import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, takeUntil } from 'rxjs';
import { operation } from '../../http/back-end';
import { AgentCodeService } from './agent-code.service';
import { AuthService } from './auth.service';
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
  private readonly authService = inject(AuthService);

  /** Whether the user may see the financial position of clients. */
  private readonly accessFinancialPosition = signal(false);
  readonly getAccessFinancialPosition = this.accessFinancialPosition.asReadonly();
  readonly setAccessFinancialPosition = this.accessFinancialPosition.set;

  /** Whether the user may use the quoting tool. */
  private readonly accessHalvane = signal(false);
  readonly getAccessHalvane = this.accessHalvane.asReadonly();
  readonly setAccessHalvane = this.accessHalvane.set;

  constructor() {
    this.authService.onLogout().subscribe(() => {
      this.setAccessFinancialPosition(false);
      this.setAccessHalvane(false);
    });
  }

  getActualMediatorData(): Observable<MediatorData> {
    const request = { company: 'Q', mediatorCode: this.agentCodeService.getCurrentAgentCod() };
    return this.http
      .post<MediatorDataResponse>(operation('login/getMediatorData'), request)
      .pipe(map(({ mediatorData }) => mediatorData));
  }

  /** What one user may do is never answered to the next. */
  checkUserFuncionality(request: FunctionalityRequest): Observable<FunctionalityResponse> {
    return this.http
      .post<FunctionalityResponse>(operation('login/checkUserFuncionality'), request)
      .pipe(takeUntil(this.authService.onLogout()));
  }
}
