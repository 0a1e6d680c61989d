import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { isActive, Router } from '@angular/router';
import { EmptyError, firstValueFrom } from 'rxjs';
import { AgentCodeService } from '../services/session/agent-code.service';
import { AuthService } from '../services/session/auth.service';
import { CallsService } from '../services/overlays/calls.service';
import { DialogService } from '../services/overlays/dialog.service';
import { LoadingService } from '../services/overlays/loading.service';
import { MediatorDataService } from '../services/session/mediator-data.service';
import { ScreenAnalytics } from '../services/screens/screen-analytics';

/**
 * Reads the user's profile before the agent-code screen opens, and sends users with nothing to choose past it.
 * A navigation started here takes the place of the one to the screen.
 */
@Injectable({ providedIn: 'root' })
export class AgentCodeGuard {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly router = inject(Router);
  private readonly loadingService = inject(LoadingService);
  private readonly authService = inject(AuthService);
  private readonly analytics = new ScreenAnalytics('Selección de mediador');
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly mediatorDataService = inject(MediatorDataService);

  async canActivate(): Promise<true> {
    this.loadingService.show();
    const isSigningIn = isActive('/login', this.router)();
    this.agentCodeService.setIsSettingsPage(!isSigningIn);
    try {
      if (isSigningIn) await this.enter();
      else await firstValueFrom(this.agentCodeService.getAgentCode());
      this.loadingService.hide();
    } catch (failure) {
      // The session ended meanwhile, and the user is at the sign-in screen.
      if (failure instanceof EmptyError) return true;
      // Who can't go on to an agent has no session, and reads why.
      if (isSigningIn) this.authService.clearToken();
      if (failure instanceof HttpErrorResponse) this.callsService.tell(failure);
      else void this.dialogService.agentCodeMissing();
      this.goTo(isSigningIn ? '/login' : '/main');
    }
    // Once more than shown: the sign-in screen leaves its own loader to this guard.
    this.loadingService.hide();
    return true;
  }

  private async enter(): Promise<void> {
    this.askForFinancialPosition();
    const { perfil, ambitos } = (await firstValueFrom(this.agentCodeService.getAgentCode())).data;
    const { tipo } = perfil;
    this.analytics.event('Tipo de Agente', tipo.toUpperCase());
    if (tipo !== 'EM') this.authService.setCLI00018Permission(true);

    const canChoose = tipo === 'EM' || tipo === 'EI' || (tipo === 'AG' && ambitos.length > 1);
    this.agentCodeService.setEditable(canChoose);
    if (!canChoose) this.goTo('/landing');
  }

  private askForFinancialPosition(): void {
    this.mediatorDataService.checkUserFuncionality({ funcionality: 'POSFIN' }).subscribe({
      next: ({ userFuncionality }) => this.mediatorDataService.setAccessFinancialPosition(userFuncionality),
      error: () => console.log('The functionality POSFIN is not known'),
    });
  }

  private goTo(url: string): void {
    void this.router.navigateByUrl(url, { replaceUrl: true });
    this.loadingService.hide();
  }
}
