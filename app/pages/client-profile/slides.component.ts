import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';
import { TwModule } from '../../shared/tw.module';

export interface Slide {
  text: string | null;
  title?: string;
  /** The class of its colour. */
  color?: string;
  /** Says in a strip that a tap leads on. */
  more?: string;
}

/** Texts to swipe through, each cut after a few lines; a tap on one opens it. */
@Component({
  selector: 'app-slides',
  imports: [IonIcon, TwModule],
  template: `
    <tw-swiper [slidesNumber]="slides().length" [enablePagination]="slides().length > 1">
      @for (slide of slides(); track $index) {
        <button
          type="button"
          class="slide {{ slide.color }}"
          [attr.slot]="'slides-' + $index"
          (click)="opened.emit($index)"
        >
          @if (slide.title) {
            <span class="title">{{ slide.title }}</span>
          }
          <span class="text">{{ slide.text }}</span>
          @if (slide.more) {
            <span class="more">{{ slide.more }} <ion-icon aria-hidden="true" [icon]="forwardIcon" /></span>
          }
        </button>
      }
    </tw-swiper>
  `,
  styleUrl: './slides.component.css',
})
export class SlidesComponent {
  readonly slides = input.required<readonly Slide[]>();
  /** The number of the slide, from 0. */
  readonly opened = output<number>();

  protected readonly forwardIcon = chevronForward;
}
