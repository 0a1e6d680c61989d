import { inject, Injectable } from '@angular/core';
import { ScheduleService } from './schedule.service';
import { SeeAllService } from './see-all.service';

/** Puts the filters back with which every agent starts, so that none of the previous agent's is left. */
@Injectable({ providedIn: 'root' })
export class DefaultTaskFilters {
  private readonly seeAllService = inject(SeeAllService);
  private readonly scheduleService = inject(ScheduleService);

  write(): void {
    this.seeAllService.startAnew();
    this.scheduleService.startAnew();
  }
}
