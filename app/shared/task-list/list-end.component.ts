import {
  afterRenderEffect,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { TranslatePipe } from '@ngx-translate/core';
import { exhaustMap, filter, fromEvent, merge, take, throttleTime } from 'rxjs';
import type { TaskPages } from './task-pages';

/**
 * Ends a list of tasks: the next page is loaded while this is in sight, whether anybody scrolls or not. A page that failed
 * waits until the agent drags the list or asks for it.
 */
@Component({
  selector: 'app-list-end',
  imports: [IonSpinner, TranslatePipe],
  template: `
    @if (pages().state() === 'failed') {
      <p>{{ 'MAIN.HOME.TASKS.NOT_LOADED' | translate }}</p>
      <button type="button" (click)="pages().loadNext()">
        {{ 'MAIN.HOME.TASKS.TRY_AGAIN' | translate }}
      </button>
    } @else if (!pages().isComplete() && (pages().groups().length > 0 || !pages().isCovered())) {
      <ion-spinner name="bubbles" aria-label="Cargando" />
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      align-items: center;
      min-height: 1px;
      padding: 0 24px;
      text-align: center;
    }

    ion-spinner {
      margin: 20px;
    }

    p {
      margin: 24px 0 0;
      color: var(--app-text-soft);
    }

    button {
      min-height: 48px;
      padding: 0 24px;
      border: 0;
      background: none;
      color: var(--ion-color-primary);
      font: 1rem/1.5 var(--app-font-medium);
    }
  `,
})
export class ListEndComponent implements OnInit {
  private readonly content = inject(IonContent);
  private readonly destroyRef = inject(DestroyRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly pages = input.required<TaskPages>();

  private readonly sight = signal<IntersectionObserver | null>(null);

  constructor() {
    afterRenderEffect(() => {
      const sight = this.sight();
      if (this.pages().state() !== 'loaded') return;
      // Whoever is observed anew is told where it is now, below the tasks that have just come.
      sight?.unobserve(this.element);
      sight?.observe(this.element);
    });
  }

  async ngOnInit(): Promise<void> {
    const area = await this.content.getScrollElement();
    if (this.destroyRef.destroyed) return;
    const sight = new IntersectionObserver(
      ([{ isIntersecting }]) => {
        if (isIntersecting && this.pages().state() === 'loaded') this.pages().loadNext();
      },
      { root: area, rootMargin: '100px' },
    );
    this.sight.set(sight);
    this.destroyRef.onDestroy(() => sight.disconnect());

    const dragged = fromEvent(area, 'touchstart').pipe(
      exhaustMap(() => merge(fromEvent(area, 'touchmove'), fromEvent(area, 'touchend')).pipe(take(1))),
      filter(({ type }) => type === 'touchmove'),
    );
    merge(dragged, fromEvent(area, 'wheel').pipe(throttleTime(1000)))
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        if (this.pages().state() === 'failed') this.pages().loadNext();
      });
  }
}
