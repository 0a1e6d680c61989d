import { inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Subject } from 'rxjs';
import type { Observable } from 'rxjs';
import { ConfigService } from './config.service';
import { runStartActions } from './start-actions';
import type { StartActionResult, StartActions } from './start-actions';

export interface ServiceStatus {
  serviceName: string;
  isActive: boolean;
}

/** Runs the configured start actions and tells which services are ready. */
@Injectable({ providedIn: 'root' })
export class StartupActionsService {
  private readonly actions = toSignal(inject(ConfigService).getActions(), { requireSync: true });
  private readonly statuses = new Subject<ServiceStatus>();

  ready(): Observable<ServiceStatus> {
    return this.statuses;
  }

  setReady(serviceName: string): void {
    this.statuses.next({ serviceName, isActive: true });
  }

  async loopActions(functions: StartActions): Promise<StartActionResult> {
    try {
      const result = await runStartActions(this.actions(), functions);
      console.log('All start actions ran.');
      return result;
    } catch (error) {
      console.warn(`Chain of function aborted: ${(error as Error).message}`);
      throw error;
    }
  }
}
