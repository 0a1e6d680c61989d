import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { DataStorageService } from '../services/phone/data-storage.service';

/** Shows the help in place of the agenda until it has been read. */
@Injectable({ providedIn: 'root' })
export class ScheduleInfoGuard {
  private readonly router = inject(Router);
  private readonly dataStorageService = inject(DataStorageService);

  /** Remembered here too: a phone that can't store it would show the help again and again. */
  private isRead = false;

  async markRead(): Promise<void> {
    this.isRead = true;
    await this.dataStorageService.keep('scheduleInfoRead', true);
  }

  /** The navigation to the help takes the place of the one to the agenda. */
  async canActivate(): Promise<true> {
    if (this.isRead) return true;
    const isRead = await this.dataStorageService
      .getStorage('scheduleInfoRead')
      .catch(() => this.markUnread());
    if (isRead === 'false') void this.router.navigateByUrl('/main/home/schedule-info', { replaceUrl: true });
    return true;
  }

  private markUnread(): string {
    void this.dataStorageService.keep('scheduleInfoRead', false);
    return 'false';
  }
}
