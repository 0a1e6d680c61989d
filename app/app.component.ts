import { ChangeDetectionStrategy, Component } from '@angular/core';

/** Holds every other screen. */
@Component({
  selector: 'app-root',
  standalone: false,
  template: '<ion-app><ion-router-outlet [swipeGesture]="false" /></ion-app>',
  changeDetection: ChangeDetectionStrategy.Eager,
})
export class AppComponent {}
