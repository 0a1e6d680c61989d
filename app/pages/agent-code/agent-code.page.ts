import { afterRenderEffect, Component, inject, signal, untracked, viewChild } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize, Subscription } from 'rxjs';
import type { AgentScope } from '../../services/session/agent-code.records';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DefaultTaskFilters } from '../../services/tasks/default-task-filters';
import { DialogService } from '../../services/overlays/dialog.service';
import { LoadingService } from '../../services/overlays/loading.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { BackKeyDirective } from '../../shared/back-key.directive';
import { InputAutocompleteComponent } from '../../shared/input-autocomplete/input-autocomplete.component';
import { PrimaryButtonComponent } from '../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { SelectSearchComponent } from '../../shared/select-search/select-search.component';
import {
  areaFilter,
  codeOf,
  fitLevels,
  type LevelKey,
  type LevelOptions,
  mediatorCodeIn,
  mediatorTexts,
  NOTHING_CHOSEN,
  scopeLevels,
  scopesWithin,
} from './scope-levels';

/** The steps of the screen. */
const SCOPES = 0;
const MEDIATOR = 1;

/**
 * Chooses the agent that the user works for. Agents choose one of their own codes; staff narrow an area of the sales
 * network down, whose mediators the back end then gives, or type any code.
 */
@Component({
  selector: 'app-agent-code',
  imports: [
    BackKeyDirective,
    InputAutocompleteComponent,
    IonContent,
    IonFooter,
    IonProgressBar,
    IonToolbar,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    SelectSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './agent-code.page.html',
  styleUrl: './agent-code.page.css',
})
export class AgentCodePage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly loadingService = inject(LoadingService);
  private readonly defaultTaskFilters = inject(DefaultTaskFilters);
  private readonly analytics = new ScreenAnalytics('Selección de mediador');
  private readonly router = inject(Router);

  /** The user's own; searches replace the service's list only. */
  protected readonly scopes: readonly AgentScope[] = this.agentCodeService.getScopes() ?? [];
  private readonly simpleEmployee = this.scopes[0]?.codigoMediador === null;
  protected readonly settingsPage = this.agentCodeService.getIsSettingsPage();

  protected readonly levels = scopeLevels;
  protected readonly filters = signal<LevelOptions>({ territory: [], branchOffice: [], commercial: [] });
  protected readonly agentCodeForm = new FormGroup({
    territory: chosenText(NOTHING_CHOSEN),
    branchOffice: chosenText(NOTHING_CHOSEN),
    commercial: chosenText(NOTHING_CHOSEN),
    mediator: chosenText(''),
  });
  protected readonly mediators = signal<readonly string[]>([]);
  protected readonly selectedIndex = signal(SCOPES);

  private readonly autocomplete = viewChild(InputAutocompleteComponent);

  /** The latest search; an earlier one must not answer any more. */
  private search = Subscription.EMPTY;
  protected readonly isSearching = signal(false);
  private isConfirmed = false;

  constructor() {
    this.analytics.enter();
    this.filterOptions();
    if (!this.simpleEmployee) this.selectStep(MEDIATOR);

    // The mediators lie open at once: most users pick theirs without a keyboard.
    afterRenderEffect(() => {
      const autocomplete = this.autocomplete();
      untracked(() => autocomplete?.open.set(true));
    });
  }

  protected filterOptions(picked?: LevelKey, code?: string): void {
    const before = { chosen: this.agentCodeForm.getRawValue(), options: this.filters() };
    const { chosen, options } = fitLevels(this.scopes, before, picked, code);
    this.filters.set(options);
    this.agentCodeForm.patchValue(chosen);
    if (scopeLevels.every(({ key }) => chosen[key] !== NOTHING_CHOSEN)) this.selectStep(MEDIATOR);
  }

  protected selectStep(step: number): void {
    if (step === this.selectedIndex()) return;
    this.selectedIndex.set(step);
    if (step === MEDIATOR) this.offerMediators();
  }

  /** Once the keyboard is there, it may cover what was tapped. */
  protected onElementToScrollClick(level: LevelKey): void {
    setTimeout(
      () => document.getElementById(level)?.scrollIntoView({ block: 'nearest', behavior: 'smooth' }),
      1000,
    );
  }

  protected setCaretToStartPosition(): void {
    setTimeout(() => this.autocomplete()?.moveCaretToStart(), 1);
  }

  protected confirm(): void {
    const code = mediatorCodeIn(this.agentCodeForm.controls.mediator.value);
    if (!code) {
      void this.dialogService.agentCodeNotValid();
      return;
    }
    const isListed = this.mediators().some((mediator) => codeOf(mediator) === code);
    const scope = this.agentCodeService.getScopes()?.find(({ codigoMediador }) => codigoMediador === code);
    if (isListed && scope) {
      this.analytics.event('Selección de mediador automática', `${code} `);
      this.workFor(scope);
    } else if (this.simpleEmployee) {
      this.lookUp(code);
    } else {
      void this.dialogService.agentCodeNotFound();
    }
  }

  protected cancel(): void {
    this.goTo('/main');
  }

  /** However the user leaves: no late answer counts, and a change of agent that was not confirmed leaves no trace. */
  leave(): true {
    this.search.unsubscribe();
    if (this.settingsPage && !this.isConfirmed) this.agentCodeService.undoProfile();
    return true;
  }

  private offerMediators(): void {
    this.search.unsubscribe();
    this.agentCodeForm.controls.mediator.setValue('');
    const chosen = this.agentCodeForm.getRawValue();
    if (!this.simpleEmployee) {
      this.mediators.set(mediatorTexts(scopesWithin(this.scopes, chosen)));
      return;
    }
    const filter = areaFilter(this.scopes, chosen);
    if (!filter) {
      this.mediators.set([]);
      return;
    }
    this.isSearching.set(true);
    this.search = this.agentCodeService
      .getScopesByFilters(filter)
      .pipe(finalize(() => this.isSearching.set(false)))
      .subscribe({
        next: (found) => this.mediators.set(mediatorTexts(found ?? [])),
        // The mediators stay as they were.
        error: (failure) => this.callsService.tell(failure),
      });
  }

  private lookUp(code: string): void {
    this.search.unsubscribe();
    this.loadingService.show();
    this.search = this.agentCodeService
      .getScopesByFilters({ codigoMediador: code })
      .pipe(finalize(() => this.loadingService.hide()))
      .subscribe({
        next: (found) => {
          const scope = found?.[0];
          const action = 'Selección de mediador manual';
          if (scope?.codigoMediador && scope.nombreMediador !== null) {
            this.analytics.event(action, `Éxito (${scope.codigoMediador.toUpperCase()})`);
            this.workFor(scope);
          } else {
            const { userLabel } = this.authService;
            this.analytics.plainEvent(action, `Error (${code}) ${userLabel}. Busqueda sin resultados`);
            void this.dialogService.agentCodeNotFound();
          }
        },
        error: (error) => {
          console.error('error', error);
          this.callsService.tell(error);
        },
      });
  }

  private workFor({ codigoMediador, nombreMediador, esAPC }: AgentScope): void {
    this.isConfirmed = true;
    this.agentCodeService.setAgentCode(codigoMediador ?? '');
    this.agentCodeService.setName(nombreMediador ?? '');
    this.agentCodeService.setIsAPC(esAPC);
    this.defaultTaskFilters.write();
    this.goTo(this.settingsPage ? '/main' : '/landing');
  }

  private goTo(url: string): void {
    void this.router.navigateByUrl(url, { replaceUrl: true });
  }
}

function chosenText(text: string): FormControl<string> {
  return new FormControl(text, { nonNullable: true });
}
