import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable, shareReplay } from 'rxjs';
import { environment } from '../../framework/environment';
import { isAccepted, operation } from '../../http/back-end';
import type {
  AddDocumentRequest,
  DocumentRemovalRequest,
  DocumentTypeEntry,
  DocumentTypesResponse,
} from './documents.records';

/** The documents of clients in the back end. */
@Injectable({ providedIn: 'root' })
export class DocumentService {
  private readonly http = inject(HttpClient);

  /** Whether the back end has taken the document. */
  addDocumentClient(request: AddDocumentRequest): Observable<boolean> {
    return this.http
      .post<{ status: string }>(operation('document/addDocumentClient'), request)
      .pipe(map(isAccepted));
  }

  deleteDocumentClient(request: DocumentRemovalRequest): Observable<{ status: string }> {
    return this.http.post<{ status: string }>(operation('document/deleteDocumentClient'), request);
  }

  /** The types that a document can have. */
  loadListAliasDocuments(): Observable<DocumentTypeEntry[]> {
    return this.http.post<DocumentTypesResponse>(operation('loadDataLists/loadListAliasDocuments'), {}).pipe(
      map(({ aliasDocuments }) =>
        (aliasDocuments ?? []).flatMap(({ key, value }) => (key ? { key, value: value || key } : [])),
      ),
      shareReplay(1),
    );
  }

  /** The content of a document. */
  documentToBase64(request: object): Observable<unknown> {
    return this.http.post(
      `${environment.host}dig_customerPortalWebServices/rest/viewDocumentService`,
      request,
    );
  }

  getDocumentToken(url: string, statusToken: string): Observable<unknown> {
    return this.http.get(url, { headers: { 'x-vezozovad-statustoken': statusToken } });
  }
}
