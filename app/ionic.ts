import {
  Directive,
  type EnvironmentProviders,
  inject,
  makeEnvironmentProviders,
  provideAppInitializer,
} from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import type { provideIonicAngular } from '@ionic/angular/provide';
import { initialize } from '@ionic/core/components';

/**
 * Does what `provideIonicAngular` does, without its controllers for modals and popovers, whose code would lengthen the
 * first load. Who opens a modal injects `Modals`.
 */
export function provideIonic(config: Parameters<typeof provideIonicAngular>[0]): EnvironmentProviders {
  return makeEnvironmentProviders([
    { provide: ConfigToken, useValue: config },
    provideAppInitializer(() => {
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
    provideComponentInputBinding(),
    AngularDelegate,
  ]);
}

/**
 * Makes the screen changes of every outlet, those inside others too, wait for each other. Ionic starts all that wait for
 * a running one at the same time; the first then tidies away the screen that the last has just brought back, and the
 * user sees a blank one.
 */
@Directive({ selector: 'ion-router-outlet' })
export class ScreenChangesInTurnDirective {
  constructor() {
    const changes = Object.getPrototypeOf(inject(IonRouterOutlet)['stackCtrl']);
    const start = changes.wait;
    changes.wait = async function (change: () => Promise<unknown>) {
      while (this.runningTask) await this.runningTask;
      return start.call(this, change);
    };
  }
}
