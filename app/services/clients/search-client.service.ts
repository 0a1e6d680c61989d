import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { operation } from '../../http/back-end';
import type { ClientSearchRequest, ClientSearchResponse, ClientSearchResult } from './client-data.records';

@Injectable({ providedIn: 'root' })
export class SearchClientService {
  private readonly http = inject(HttpClient);

  searchClients(request: ClientSearchRequest): Observable<ClientSearchResult[]> {
    return this.http
      .post<ClientSearchResponse>(operation('search'), request)
      .pipe(map(({ resultado }) => resultado ?? []));
  }
}
