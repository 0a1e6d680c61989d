import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { type Observable, shareReplay } from 'rxjs';
import { operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import type { BannersRequest, BannersResponse } from './links.records';

/** The banners that greet an agent. */
@Injectable({ providedIn: 'root' })
export class BannersService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);

  getBanners(): Observable<BannersResponse> {
    const request: BannersRequest = {
      userType: this.agentCodeService.getCurrentIsAPC() ? 'APC' : 'MEDIADOR',
      mediatorCode: this.agentCodeService.getCurrentAgentCod(),
    };
    return this.http.post<BannersResponse>(operation('getBannerImagesUrl'), request).pipe(shareReplay(1));
  }
}
