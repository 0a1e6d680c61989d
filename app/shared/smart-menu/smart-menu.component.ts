import { Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslationService } from '../../framework/translation.service';
import { DeviceModelService } from '../../services/phone/device-model.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { TwModule } from '../tw.module';

/** A shortcut; its name is the key of its text. */
export interface MenuEntry<Name extends string> {
  id: number;
  name: Name;
  icon: string;
  /** What analytics calls it; without it, the screen reports the choice itself. */
  event?: string;
}

/** What every screen offers. */
export const commonShortcuts = {
  PORTAL: { icon: 'd06-investment-transfer-w', event: 'Menú rápido abrir portal' },
  QUOTES: { icon: 'money-target-white', event: 'Menú rápido abrir cotizadores' },
  SEARCH_CLIENT: { icon: 'f11-search-w', event: 'Menú rápido abrir buscador de cliente' },
};

/** The round button of a screen that opens its shortcuts. */
@Component({
  selector: 'app-smart-menu',
  imports: [TwModule],
  template: `
    <tw-smart-menu
      iconOpen="smart-menu-button-open-cut"
      iconClose="smart-menu-button-close-cut"
      [class.iphone-x]="isIPhoneX()"
      [smartMenuIcons]="options()"
      (smartMenuItemClicked)="choose($any($event.detail))"
    />
  `,
})
export class SmartMenuComponent<Name extends string> {
  private readonly analytics = inject(ScreenAnalytics);
  private readonly mainAnalytics = new ScreenAnalytics('Principal');
  private readonly translationService = inject(TranslationService);

  /** The menu shows the first six. */
  readonly entries = input.required<readonly MenuEntry<Name>[]>();
  readonly chosen = output<Name>();

  protected readonly options = computed(() =>
    this.entries().map((entry) => ({
      ...entry,
      text: this.translationService.instant(`MAIN.HOME.SMART_MENU.${entry.name}`),
    })),
  );
  protected readonly isIPhoneX = toSignal(inject(DeviceModelService).isIPhoneX());

  protected choose({ name, event }: MenuEntry<Name>): void {
    const analytics = name === 'QUOTES' || name === 'PORTAL' ? this.mainAnalytics : this.analytics;
    if (event) analytics.event(event);
    this.chosen.emit(name);
  }
}
