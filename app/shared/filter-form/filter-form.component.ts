import { Component, computed, inject, input, signal, type OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { type Observable, tap } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { CallsService } from '../../services/overlays/calls.service';
import type { ScreenAnalytics } from '../../services/screens/screen-analytics';
import type { DateRangeFilter, TaskListService } from '../../services/tasks/task-list.service';
import type { TaskFilter, TaskFilterDefinition } from '../../services/tasks/tasks.records';
import { DatePickerComponent } from '../date-picker/date-picker.component';
import { FieldErrorsComponent } from '../field-errors/field-errors.component';
import { PanelComponent } from '../panel/panel.component';
import { ScreenHeaderComponent } from '../screen-header/screen-header.component';
import { SelectComponent } from '../select/select.component';
import { TwModule } from '../tw.module';
import { createField, type FilterField, FREE_RANGE } from './filter-fields';
import texts from './filter-texts.json';

/** In what the filter screens differ. */
export interface FilterFormSettings {
  service: TaskListService;
  /** The address of the list. */
  list: string;
  getFiltersTasks: () => Observable<TaskFilterDefinition[]>;
  /** The filters whose options are too few to search. */
  withoutSearch: readonly string[];
  analytics: ScreenAnalytics;
  events: { apply: string; clear: string };
  /** Something else to store with the filters. */
  applied?: () => void;
}

/**
 * The screen on which the agent filters a list of tasks: a panel for each filter that the back end offers. What the
 * screen places inside the tag stands above them. Nothing is stored until the filters are applied.
 */
@Component({
  selector: 'app-filter-form',
  imports: [
    DatePickerComponent,
    FieldErrorsComponent,
    IonButton,
    IonContent,
    IonIcon,
    PanelComponent,
    ReactiveFormsModule,
    ScreenHeaderComponent,
    SelectComponent,
    TranslatePipe,
    TwModule,
  ],
  templateUrl: './filter-form.component.html',
  styleUrl: './filter-form.component.css',
  // Only a page, or a child of one, slides in and out.
  host: { class: 'ion-page' },
})
export class FilterFormComponent implements OnInit {
  private readonly callsService = inject(CallsService);
  private readonly navigation = inject(NavController);
  private readonly translationService = inject(TranslationService);

  readonly settings = input.required<FilterFormSettings>();

  protected readonly showForm = signal(false);
  private readonly fields = signal<readonly FilterField[]>([]);
  private formAdvancedFilters = new FormGroup({});
  private readonly changes = signal(0);

  /** The filters with what is chosen in them. */
  protected readonly panels = computed(() => {
    this.changes();
    return this.fields().map((field) => ({
      field,
      value: field.getFilterValue(),
      isInvalid: field.control.invalid,
    }));
  });
  protected readonly isInvalid = computed(() => this.panels().some(({ isInvalid }) => isInvalid));

  private request?: Observable<TaskFilterDefinition[]>;

  protected readonly freeRange = FREE_RANGE;
  protected readonly closeIcon = close;

  constructor() {
    // Nobody else needs them, least of all the sign-in, which waits for the app's other texts.
    this.translationService.setTranslation('es', texts, true);
  }

  ngOnInit(): void {
    this.settings().analytics.enter();
    void this.getFiltersAdvanced(this.settings().service.getAdvancedFilters());
  }

  /** Asks which filters there are, and shows those given as they apply. The latest request counts. */
  async getFiltersAdvanced(advancedFilters: readonly TaskFilter[]): Promise<void> {
    const request = this.settings()
      .getFiltersTasks()
      .pipe(tap({ error: (error: unknown) => console.error('ERR. Get Filters Advanced', error) }));
    this.request = request;
    const definitions = await this.callsService.waitFor(request);
    if (definitions && this.request === request) this.filterFormGenerate(definitions, advancedFilters);
  }

  protected search(): void {
    const { service, list, analytics, events, applied } = this.settings();
    const dates: DateRangeFilter[] = [];
    const filters: TaskFilter[] = [];
    for (const field of this.fields()) {
      const { codType, key } = field;
      const track = (value: unknown) =>
        analytics.event(events.apply, `Nombre del filtro: ${key}, valor: ${String(value)}`);
      if (field.codType === 1) {
        dates.push({ key, value: field.select.value });
        track(field.select.value);
      }
      const value = field.getValue();
      if (value.length === 0) continue;
      filters.push({ codType, key, value });
      track(value);
      if (key.toUpperCase() === 'CLIENTE')
        service.setClientNameSelected(field.getChosen().at(0)?.value ?? '');
    }
    service.setDateRangeFilter(dates);
    service.setAdvancedFilters(filters);
    this.nameTags();
    applied?.();
    void this.navigation.navigateBack(list, { queryParams: { updateTasks: true } });
  }

  protected cleanFilters(): void {
    const { analytics, events } = this.settings();
    analytics.event(events.clear);
    this.formAdvancedFilters.reset();
  }

  protected goBack(): void {
    void this.navigation.pop();
  }

  private filterFormGenerate(
    definitions: readonly TaskFilterDefinition[],
    advancedFilters: readonly TaskFilter[],
  ): void {
    const { service } = this.settings();
    const text = (key: string, otherwise: string) => {
      const found = this.translationService.instant(key);
      return found === key ? otherwise : found;
    };
    const fields = definitions.map((definition) => createField(definition, text));
    for (const { key, value } of advancedFilters) {
      const preset = service.getShowFilters()
        ? service.getDateRangeFilter().find((dates) => dates.key === key)?.value
        : 'FUTUR';
      fields.find((field) => field.key === key)?.restore(value, preset);
    }
    this.formAdvancedFilters = new FormGroup(
      Object.fromEntries(fields.map(({ key, control }) => [key, control])),
    );
    this.formAdvancedFilters.events.subscribe(() => this.changes.update((count) => count + 1));
    this.fields.set(fields);
    this.showForm.set(true);
    service.setShowFilters(true);
    if (advancedFilters.length > 0) this.nameTags();
  }

  /** The list calls the filters that apply what this form calls them. */
  private nameTags(): void {
    const labels = this.fields().flatMap((field) =>
      field.getChosen().map(({ code, value }) => [`${field.key}.${code}`, value]),
    );
    this.settings().service.setFilterLabels(Object.fromEntries(labels));
  }
}
