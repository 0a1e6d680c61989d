import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { operation } from '../../http/back-end';
import type { ScopeKey } from '../session/agent-code.records';
import type {
  ClientSearchRequest,
  ClientSearchResponse,
  PersonalDataClient,
  PersonalDataRequest,
} from './client-data.records';
import type { TaskCategoryCode } from '../tasks/task-codes';

/** What is searched for a task of each category. */
const searchTypes = { CLI: 1, POT: 2, NCL: 0, OTR: 0 } as const satisfies Record<TaskCategoryCode, number>;

/** Finds the client whom a new task is for. */
@Injectable({ providedIn: 'root' })
export class CreateTaskSearchService {
  private readonly http = inject(HttpClient);

  search(
    text: string,
    { category, scopeList }: { category: TaskCategoryCode; scopeList: ScopeKey[] },
  ): Observable<ClientSearchResponse> {
    const request: ClientSearchRequest = {
      parametroBusqueda: text,
      tipoBusqueda: searchTypes[category],
      scopeList,
    };
    return this.http.post<ClientSearchResponse>(operation('search'), request);
  }

  getCustomerData(request: PersonalDataRequest): Observable<PersonalDataClient> {
    return this.http.post<PersonalDataClient>(operation('getPersonalDataClient'), request);
  }
}
