import { HttpClient } from '@angular/common/http';
import { computed, inject, Injectable, signal } from '@angular/core';
import { map, type Observable, of, takeUntil, tap } from 'rxjs';
import { operation } from '../../http/back-end';
import type {
  AgentProfileResponse,
  AgentScope,
  ScopeFilterRequest,
  ScopeFilterResponse,
  ScopeKey,
  UserType,
} from './agent-code.records';
import { AuthService } from './auth.service';
import { leftPadZeros } from '../left-pad-zeros';

/** The agent that the user works for, and the scopes to choose one from. */
@Injectable({ providedIn: 'root' })
export class AgentCodeService {
  private readonly http = inject(HttpClient);
  private readonly authService = inject(AuthService);

  private readonly agentCode = signal('');
  readonly getCurrentAgentCod = this.agentCode.asReadonly();
  readonly setAgentCode = this.agentCode.set;

  private readonly name = signal('');
  readonly getCurrentAgentName = this.name.asReadonly();
  readonly setName = this.name.set;

  /** Whether the current agent is an APC agent, who reports every task in full. */
  private readonly isAPC = signal(false);
  readonly getCurrentIsAPC = this.isAPC.asReadonly();
  readonly setIsAPC = this.isAPC.set;

  /** Whether the user may change the agent. */
  private readonly editable = signal(true);
  readonly getEditable = this.editable.asReadonly();
  readonly setEditable = this.editable.set;

  /** Whether the agent-code screen was opened from the settings, not after sign-in. */
  private readonly isSettingsPage = signal(false);
  readonly getIsSettingsPage = this.isSettingsPage.asReadonly();
  readonly setIsSettingsPage = this.isSettingsPage.set;

  private readonly userType = signal<UserType | null>(null);
  readonly getUserType = this.userType.asReadonly();
  /** Only they have clients of their own, and create and report tasks; all others are staff. */
  readonly isAgentOrOffice = computed(() => ['AG', 'CO'].includes(this.userType() ?? ''));

  private readonly scopes = signal<AgentScope[] | null>(null);
  readonly getScopes = this.scopes.asReadonly();

  /** What the last reading of the profile replaced. */
  private beforeProfile: { scopes: AgentScope[] | null; isAPC: boolean } = { scopes: null, isAPC: false };

  constructor() {
    this.authService.onLogout().subscribe(() => this.clearAgentData());
  }

  /** Reads the user's profile. The first scope's agent becomes the current one unless there is one already. */
  getAgentCode(): Observable<AgentProfileResponse> {
    return this.http
      .post<AgentProfileResponse>(operation('login/getAgentProfile'), { userCod: this.authService.userCod })
      .pipe(
        takeUntil(this.authService.onLogout()),
        tap(({ data: { perfil, ambitos, wpropi, wsocia } }) => {
          this.beforeProfile = { scopes: this.scopes(), isAPC: this.isAPC() };
          this.userType.set(perfil?.tipo ?? null);
          this.scopes.set(ambitos ?? null);
          this.isAPC.set(ambitos?.length === 1 && ambitos[0].esAPC);
          if (this.agentCode()) return;
          this.agentCode.set(fiveDigits(ambitos[0]?.codigoMediador));
          this.name.set(wpropi || wsocia || '');
        }),
      );
  }

  /** After a cancelled change of agent: the scopes and the APC flag are again those from before the profile was read. */
  undoProfile(): void {
    this.scopes.set(this.beforeProfile.scopes);
    this.isAPC.set(this.beforeProfile.isAPC);
  }

  /** Searches scopes; those found take the place of the current ones. */
  getScopesByFilters(filter: Omit<ScopeFilterRequest, 'codigoCompanyia'>): Observable<AgentScope[]> {
    return this.http
      .post<ScopeFilterResponse>(operation('login/getScopes'), { ...filter, codigoCompanyia: 'Q' })
      .pipe(
        takeUntil(this.authService.onLogout()),
        map(({ ambitos }) => ambitos),
        tap((ambitos) => this.scopes.set(ambitos ?? null)),
      );
  }

  /** The agent code of this moment; later changes are not delivered. */
  getAgentCod(): Observable<string> {
    return of(this.agentCode());
  }

  getName(): Observable<string> {
    return of(this.name());
  }

  getIsAPC(): Observable<boolean> {
    return of(this.isAPC());
  }

  /** All scopes of the user, as requests carry them. */
  getScopeKeys(): ScopeKey[] {
    return (this.scopes() ?? []).map(toKey);
  }

  /** The current agent's scope; nothing when the user has none for this agent. */
  getSelectedScope(): ScopeKey | undefined {
    return this.currentOf(this.getScopeKeys());
  }

  /** The scopes that the calls about clients carry: those of an agent or office, and none of staff. */
  getScopeList(): ScopeKey[] {
    return this.isAgentOrOffice() ? this.getScopeKeys() : [];
  }

  /** Names the current agent beside the scope list: company and agent code, or nothing when that list lacks them. */
  getReference(): string {
    const scope = this.currentOf(this.getScopeList());
    return scope ? `${scope.cia}${scope.mediatorCode}` : '';
  }

  clearAgentData(): void {
    this.agentCode.set('');
    this.name.set('');
    this.isAPC.set(false);
    this.userType.set(null);
    this.scopes.set(null);
  }

  private currentOf(scopes: ScopeKey[]): ScopeKey | undefined {
    return scopes.find(({ mediatorCode }) => fiveDigits(mediatorCode) === fiveDigits(this.agentCode()));
  }
}

/** A missing code stays empty. */
function fiveDigits(code: string | null | undefined): string {
  return code ? leftPadZeros(code, 5) : '';
}

function toKey(scope: AgentScope): ScopeKey {
  return {
    cia: scope.codigoCompanyia,
    division: scope.codigoDivision,
    territorial: scope.codigoTerritorial,
    branchOffice: scope.codigoSucursal,
    center: scope.codigoCentro,
    commercial: scope.codigoComercial,
    mediatorCode: scope.codigoMediador,
  };
}
