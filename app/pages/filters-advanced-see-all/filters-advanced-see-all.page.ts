import { Component, inject, signal, viewChild } from '@angular/core';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SeeAllService } from '../../services/tasks/see-all.service';
import { FilterFormComponent, type FilterFormSettings } from '../../shared/filter-form/filter-form.component';
import { SimpleFiltersComponent } from '../../shared/simple-filters/simple-filters.component';

/** Filters the list of all operations. Each kind of tasks has filters of its own. */
@Component({
  selector: 'app-filters-advanced-see-all',
  imports: [FilterFormComponent, SimpleFiltersComponent],
  template: `
    <app-filter-form [settings]="settings">
      <app-simple-filters
        [filters]="simpleFilters()"
        [valueSelected]="filterSelected()"
        (changeValue)="newSimpleFilter($event)"
      />
    </app-filter-form>
  `,
  styles: `
    app-filter-form {
      --filter-value-width: 25%;
    }

    app-simple-filters {
      border-bottom: 1px solid var(--app-line);
    }
  `,
})
export class FiltersAdvancedSeeAllPage {
  private readonly seeAllService = inject(SeeAllService);

  protected readonly simpleFilters = this.seeAllService.getSimpleFilters;
  /** Stored with the filters, not before. */
  protected readonly filterSelected = signal(this.seeAllService.getFilterSelected());
  private readonly form = viewChild.required(FilterFormComponent);

  protected readonly settings: FilterFormSettings = {
    service: this.seeAllService,
    list: '/main/home/see-all/false',
    getFiltersTasks: () => this.seeAllService.getFiltersTasks(this.filterSelected()),
    withoutSearch: [],
    analytics: new ScreenAnalytics('Filtros avanzados todas las tareas'),
    events: { apply: 'Aplicar filtro', clear: 'Limpiar Filtros' },
    applied: () => this.seeAllService.setFilterSelected(this.filterSelected()),
  };

  protected newSimpleFilter(value: string): void {
    this.filterSelected.set(value);
    void this.form().getFiltersAdvanced([]);
  }
}
