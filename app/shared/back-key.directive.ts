import { Directive, ElementRef, inject } from '@angular/core';
import { outputFromObservable, takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Platform } from '@ionic/angular/platform';
import { Subject, throttleTime } from 'rxjs';
import { BackKeyPriority } from '../services/overlays/overlays.service';

/**
 * Lets the phone's back key do what a button does, while the button's screen or form is in front:
 * `(buttonClicked)="cancel()" (backKey)="cancel()"`. Without it the key leads a screen back, and leaves a form alone.
 */
@Directive({ selector: '[backKey]' })
export class BackKeyDirective {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly presses = new Subject<void>();

  /** An impatient second press must not ask the same question twice. */
  readonly backKey = outputFromObservable(this.presses.pipe(throttleTime(500)));

  constructor() {
    inject(Platform)
      .backButton.pipe(takeUntilDestroyed())
      .subscribe(({ register }) => {
        if (this.isInFront()) register(BackKeyPriority.SCREEN, () => this.presses.next());
      });
  }

  private isInFront(): boolean {
    const form = [...document.querySelectorAll('ion-modal')].at(-1);
    return form ? form.contains(this.element) : !this.element.closest('.ion-page-hidden');
  }
}
