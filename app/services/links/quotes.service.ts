import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { environment } from '../../framework/environment';
import { forCompany, operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import type { EnabledQuotesResponse, QuoteId } from './links.records';

export interface QuoteLink {
  id: QuoteId;
  url: string;
  /** A file in assets/img/icons. */
  icon: string;
}

/** The tools that the app knows, in the order in which they are shown. */
const catalogue = [
  { id: 'HEALTH', icon: 'b02-health-insurance-w.svg', path: 'health' },
  { id: 'PROTECT', icon: 'e14-family-w.svg', path: 'protection' },
  { id: 'RISK', icon: 'b04-life-insurance-w.svg', path: 'life/risk' },
  { id: 'ACCIDEN', icon: 'b03-accident-insurance-w.svg', path: 'accidents' },
] as const;

@Injectable({ providedIn: 'root' })
export class QuotesService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);

  getQuotesAvailable(): Observable<Partial<EnabledQuotesResponse>> {
    return this.http.post<Partial<EnabledQuotesResponse>>(
      operation('login/loadEnabledQuotes'),
      {},
      forCompany,
    );
  }

  /** The quoting tools that the user may use, for the current agent. */
  getQuotes(): Observable<QuoteLink[]> {
    return this.getQuotesAvailable().pipe(
      map(({ enabledQuotesList }) =>
        catalogue
          .filter(({ id }) => enabledQuotesList?.includes(id))
          .map(({ id, icon, path }) => ({ id, icon, url: this.address(path) })),
      ),
    );
  }

  private address(path: string): string {
    const agentCode = this.agentCodeService.getCurrentAgentCod();
    return `${environment.host}dsi_halvaneWeb/#/landing/${path}?brokerId=${agentCode}&origin=QRV`;
  }
}
