import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable, ReplaySubject, take } from 'rxjs';
import { environment } from '../../framework/environment';
import type { LinksResponse } from './links.records';

/** Addresses by their keys in lower case. */
type LinkTable = ReadonlyMap<string, string>;

/** The insurer's outside pages by name. The back end tells their addresses once. */
@Injectable({ providedIn: 'root' })
export class LinkService {
  private readonly http = inject(HttpClient);

  private readonly urls = new ReplaySubject<LinkTable>(1);
  private urlsLoaded = false;

  /** Waits for the table if need be: after a failure that is until another call has loaded it. */
  getTidewellLinks(): Observable<LinkTable> {
    if (!this.urlsLoaded) this.load();
    return this.urls.pipe(take(1));
  }

  /** The address of a page such as "Garages"; undefined when the back end names none. */
  getTidewellLink(name: string): Observable<string | undefined> {
    return this.getTidewellLinks().pipe(map((urls) => urls.get(`url${name.toLowerCase()}`)));
  }

  private load(): void {
    this.http
      .post<LinksResponse>(
        `${environment.host}dig_customerPortalWebServices/rest/getTidewellLinksService`,
        {},
      )
      .pipe(map(readLinks))
      .subscribe({
        next: (urls) => {
          this.urlsLoaded = true;
          this.urls.next(urls);
        },
        error: (error) => console.error('No links: ', error),
      });
  }
}

function readLinks({ links }: LinksResponse): LinkTable {
  return new Map(
    links.flatMap(({ key, value }): [string, string][] => (key && value ? [[key.toLowerCase(), value]] : [])),
  );
}
