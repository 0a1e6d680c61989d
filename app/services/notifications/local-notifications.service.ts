import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';

/** Taps on notifications that the app itself schedules. It schedules none yet, so none arrives. */
@Injectable({ providedIn: 'root' })
export class LocalNotificationsService {
  readonly clickEvent = new Subject<{
    name: 'clicked';
    payload: { data: { taskid: string; codTypeTask: string } };
  }>();
}
