import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { operation } from '../../http/back-end';
import type { UserPermissionRequest, UserPermissionResponse } from './sign-in.records';

@Injectable({ providedIn: 'root' })
export class UserPermissionService {
  private readonly http = inject(HttpClient);

  /** Gives a letter: "S" and "O" allow. */
  getUserPermission(request: UserPermissionRequest): Observable<string> {
    return this.http
      .post<UserPermissionResponse>(operation('login/userHasPermission'), request)
      .pipe(map(({ hasPermission }) => hasPermission));
  }
}
