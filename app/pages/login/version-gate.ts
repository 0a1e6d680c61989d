import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable, Subject, takeUntil } from 'rxjs';
import { DevicePlatform, OtherApps } from '../../device';
import { environment } from '../../framework/environment';
import { ConfigurationAppService } from '../../services/session/configuration-app.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { LoadingService } from '../../services/overlays/loading.service';
import { isOlder } from './older-version';

/** Lets only versions of the app sign in that the back end still serves. */
@Injectable()
export class VersionGate {
  private readonly platform = inject(DevicePlatform);
  private readonly otherApps = inject(OtherApps);
  private readonly configurationAppService = inject(ConfigurationAppService);
  private readonly dialogService = inject(DialogService);
  private readonly loadingService = inject(LoadingService);

  /** Undefined until the configuration has come. */
  private versionAviable: boolean | undefined;
  private readonly askedAgain = new Subject<void>();

  /** Asks for the configuration, and tells whether it has come; a call still under way is given up. */
  async ask(): Promise<boolean> {
    this.askedAgain.next();
    try {
      this.versionAviable = await firstValueFrom(this.getConfigApp().pipe(takeUntil(this.askedAgain)));
    } catch (error) {
      console.log('Error Get System Config minVersion: ', error);
      return false;
    }
    if (!this.versionAviable) void this.openDialogExpiredVersion();
    return true;
  }

  /** Whether the user may sign in. One who may not is told to update. */
  async pass(): Promise<boolean> {
    if (this.versionAviable === undefined) {
      this.loadingService.show();
      const hasCome = await this.ask();
      this.loadingService.hide();
      if (hasCome) return this.versionAviable === true;
    }
    if (!this.versionAviable) void this.openDialogExpiredVersion();
    return this.versionAviable === true;
  }

  private getConfigApp(): Observable<boolean> {
    return this.configurationAppService.getAppConfig({ wident: 'ZENTO' }).pipe(
      map(({ showMiCorvanta, showWellgrid, showTarjetaVisita, version }) => {
        this.configurationAppService.setShowMiCorvanta(showMiCorvanta);
        this.configurationAppService.setShowWellgrid(showWellgrid);
        this.configurationAppService.setShowTarjetaVisita(showTarjetaVisita);
        return !isOlder(environment.version, version);
      }),
    );
  }

  private async openDialogExpiredVersion(): Promise<void> {
    if (!(await this.dialogService.expiredVersion()) || environment.env !== 'prod') return;
    const { urlUpdateAppIOs, urlUpdateAppAndroid } = environment;
    await this.otherApps
      .openStorePage(this.platform.is('ios') ? urlUpdateAppIOs : urlUpdateAppAndroid)
      .catch((error) => console.log('Error Expired version ', error));
  }
}
