import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { today, writeDay } from 'library/dates';
import { DevicePlatform } from '../device';
import { environment } from '../framework/environment';
import { DataStorageService } from '../services/phone/data-storage.service';

/** Shows the landing screen once a day. */
@Injectable({ providedIn: 'root' })
export class LandingGuard {
  private readonly platform = inject(DevicePlatform);
  private readonly router = inject(Router);
  private readonly dataStorageService = inject(DataStorageService);

  canActivate(): boolean | Promise<boolean> {
    if (!this.platform.isNative()) {
      console.warn('The native container is missing: the landing screen is shown every time');
      return true;
    }
    return environment.env === 'user' || this.isFirstVisitToday();
  }

  private async isFirstVisitToday(): Promise<boolean> {
    const day = writeDay(today(), 'D/M/YYYY');
    const lastVisit = await this.dataStorageService.getStorage('landingDate').catch(() => null);
    if (lastVisit === day) {
      void this.router.navigateByUrl('/main', { replaceUrl: true });
      return false;
    }
    void this.dataStorageService.keep('landingDate', day);
    return true;
  }
}
