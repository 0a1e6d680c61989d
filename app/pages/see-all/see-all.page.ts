import { Component, DestroyRef, inject, type OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, NavigationSkipped, Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { filter, merge } from 'rxjs';
import { AuthService } from '../../services/session/auth.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SeeAllService } from '../../services/tasks/see-all.service';
import { TaskAction } from '../../services/tasks/task-codes';
import type { FilterTag } from '../../services/tasks/task-list.service';
import { FilterTagsComponent } from '../../shared/filter-tags/filter-tags.component';
import { SimpleFiltersComponent } from '../../shared/simple-filters/simple-filters.component';
import { ListEndComponent } from '../../shared/task-list/list-end.component';
import { TaskListComponent } from '../../shared/task-list/task-list.component';
import { TaskPages } from '../../shared/task-list/task-pages';
import { ReportFlow } from '../../shared/task-reporting/report-flow';
import { ReportNoticesComponent } from '../../shared/task-reporting/report-notices.component';

const CATEGORY = 'Todas las tareas';

/** Every task of the agent that the filters admit; from the side menu, the operations that were released. */
@Component({
  selector: 'app-see-all',
  imports: [
    FilterTagsComponent,
    IonContent,
    ListEndComponent,
    ReportNoticesComponent,
    SimpleFiltersComponent,
    TaskListComponent,
  ],
  templateUrl: './see-all.page.html',
  styleUrls: ['../../shared/list-bar.css', './see-all.page.css'],
})
export class SeeAllPage implements OnInit {
  private readonly analytics = new ScreenAnalytics(CATEGORY);
  private readonly authService = inject(AuthService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly navigation = inject(NavController);
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly seeAllService = inject(SeeAllService);

  protected readonly simpleFilters = this.seeAllService.getSimpleFilters;
  protected readonly filterSelected = this.seeAllService.getFilterSelected;
  protected readonly filterTags = this.seeAllService.getFilterTags;

  protected readonly pages = new TaskPages({
    service: this.seeAllService,
    groups: this.seeAllService.taskGroup,
    keepsReported: false,
    loaderForNext: false,
  });
  protected readonly reports = new ReportFlow({
    category: CATEGORY,
    undoTime: 10_000,
    messageTime: 10_000,
    offlineTime: 10_000,
    loader: Object.values(TaskAction),
    notice: Object.values(TaskAction),
    resultModal: [],
    reported: (report) => this.pages.reported(report),
  });

  ngOnInit(): void {
    this.analytics.enter();
    const isReleased = this.route.snapshot.params['operations-released'] === 'true';
    // From another kind, the side menu leads back to the released operations; the router passes over an open address.
    const address = this.router.url;
    const askedAgain = this.router.events.pipe(
      filter((event) => event instanceof NavigationSkipped && event.url === address),
    );
    // The parameters come at the first display and once at each return, wherever from.
    merge(this.route.params, askedAgain)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        if (isReleased) this.seeAllService.selectAlarmsFilter();
        this.load(this.pages.groups().length === 0);
      });
  }

  /** The same list may open anew, for the released operations or without them. */
  ionViewWillLeave(): void {
    this.pages.stop();
  }

  protected newSimpleFilter(value: string): void {
    this.analytics.plainEvent('Cargar nuevo filtro simple', `${value} ${this.authService.userLabel}`);
    this.seeAllService.setFilterSelected(value);
    this.seeAllService.resetFilters();
    this.load(true);
  }

  protected removeAdvFilter(tag: FilterTag): void {
    this.seeAllService.removeAdvFilter(tag);
    this.load(false);
  }

  protected openFiltersAdvanced(): void {
    void this.navigation.navigateForward('/filters-advanced-see-all');
  }

  protected info(): void {
    void this.navigation.navigateForward('/see-all-info');
  }

  private load(showLoader: boolean): void {
    this.pages.load(this.seeAllService.getFilters(), { showLoader });
  }
}
