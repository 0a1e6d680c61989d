import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { operation } from '../../http/back-end';
import type { ReceiptsRequest, ReceiptsResponse } from './client-profile.records';

/** The premiums that a client has paid or has to pay. */
@Injectable({ providedIn: 'root' })
export class BountyService {
  private readonly http = inject(HttpClient);

  getReceiptsClient(request: ReceiptsRequest): Observable<ReceiptsResponse> {
    return this.http.post<ReceiptsResponse>(operation('getReceiptsClient'), request);
  }
}
