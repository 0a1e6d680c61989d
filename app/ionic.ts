import {
  Directive,
  type EnvironmentProviders,
  inject,
  Injectable,
  makeEnvironmentProviders,
  provideAppInitializer,
} from '@angular/core';
import { type ActivatedRoute, Router } from '@angular/router';
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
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
    AngularDelegate,
    { provide: NavController, useClass: ScreenNavigation },
  ]);
}

/**
 * Ends a navigation that still waits for its screen before the next one starts. Ionic would take that end for the next one's,
 * and forget whether it leads forward or back.
 * Fails without it: client-data.spec.ts, "a client's data opens over another's".
 */
@Injectable()
class ScreenNavigation extends NavController {
  private readonly angularRouter = inject(Router);

  override setDirection(...way: Parameters<NavController['setDirection']>): void {
    const waiting = this.angularRouter.currentNavigation();
    // A step back has changed the browser's history already. Fails without it: shell.spec.ts, "steps to and fro".
    if (waiting?.trigger === 'imperative') waiting.abort();
    super.setDirection(...way);
  }
}

/**
 * Mends how Ionic changes screens. Only the root module may import it, since it changes what all outlets share. Beside each
 * part stands the test that fails without it, though not at every run; a part may go once a new Ionic passes that test alone
 * with `--repeat-each 20`.
 */
@Directive({ selector: 'ion-router-outlet' })
export class ScreenChangesDirective {
  constructor() {
    const navigation = inject(NavController);
    const changes = Object.getPrototypeOf(inject(IonRouterOutlet)['stackCtrl']);
    for (const name of ['wait', 'startBackTransition', 'endBackTransition', 'insertView', 'getExistingView'])
      if (!changes[name]) throw new Error(`Ionic no longer has "${name}", which app/ionic.ts replaces.`);

    // Ionic starts all changes that wait for a running one at the same time, those of outlets inside others too; the first
    // then tidies away the screen that the last has just brought back, and the user sees a blank one.
    // Fails without it: shell.spec.ts, "steps to and fro".
    const start = changes.wait;
    changes.wait = async function (change: () => Promise<unknown>) {
      while (this.runningTask) await this.runningTask;
      return start.call(this, change);
    };

    // A swipe back first draws the screen below, and then navigates there. Where the agent has opened another screen by then,
    // Ionic would leave that one blank, as if it were drawn already.
    // Fails without it: overlays.spec.ts, "a task that is tapped right after a swipe back opens".
    const { startBackTransition: startSwipe, endBackTransition: endSwipe, insertView: insert } = changes;
    changes.startBackTransition = function () {
      this.swipedTo = this.views.at(-2);
      return startSwipe.call(this);
    };
    changes.endBackTransition = function (isComplete: boolean) {
      if (!this.swipedTo) return;
      if (!isComplete) this.swipedTo = undefined;
      endSwipe.call(this, isComplete);
    };
    changes.insertView = function (entering: unknown, direction: string) {
      if (this.swipedTo && this.swipedTo !== entering) {
        this.skipTransition = false;
        this.views = this.views.filter((view: unknown) => view !== this.activeView);
      }
      this.swipedTo = undefined;
      return insert.call(this, entering, direction);
    };

    // What lies below from before may have the same address: a step forward would lead back to it, and take along what lies
    // between, and a step back would pass over the upper one.
    const find = changes.getExistingView;
    changes.getExistingView = function (route: ActivatedRoute) {
      // Fails without it: client-data.spec.ts, "a client's data opens over another's".
      if (route.snapshot.data['opensAnew'] && navigation['direction'] === 'forward') return undefined;
      // Fails without it: clients.spec.ts, "each step leads back".
      const lowest = find.call(this, route);
      return lowest && this.views.findLast(({ url }: { url: string }) => url === lowest.url);
    };
  }
}
