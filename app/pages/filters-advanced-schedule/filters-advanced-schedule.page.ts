import { Component, inject } from '@angular/core';
import { ScheduleService } from '../../services/tasks/schedule.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { FilterFormComponent, type FilterFormSettings } from '../../shared/filter-form/filter-form.component';

/** Filters the agenda. */
@Component({
  selector: 'app-filters-advanced-schedule',
  imports: [FilterFormComponent],
  template: '<app-filter-form [settings]="settings" />',
})
export class FiltersAdvancedSchedulePage {
  private readonly scheduleService = inject(ScheduleService);

  protected readonly settings: FilterFormSettings = {
    service: this.scheduleService,
    list: '/main/home/schedule',
    getFiltersTasks: () => this.scheduleService.getFiltersTasks(),
    withoutSearch: ['empleado', 'fechaActuacion', 'fechaCaducidad'],
    analytics: new ScreenAnalytics('Filtros avanzados agenda'),
    events: { apply: 'Aplicar filtros', clear: 'Limpiar filtros' },
  };
}
