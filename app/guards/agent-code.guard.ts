import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { isActive, Router } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import { AgentCodeService } from '../services/agent-code.service';
import { AuthService } from '../services/auth.service';
import { DialogService } from '../services/dialog.service';
import { LoadingService } from '../services/loading.service';
import { MediatorDataService } from '../services/mediator-data.service';
import { ScreenAnalytics } from '../services/screen-analytics';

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
      // A failed call has been told; a profile without an agent to work for has not.
      if (!(failure instanceof HttpErrorResponse)) void this.dialogService.agentCodeMissing();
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
