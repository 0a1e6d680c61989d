import { Component, model } from '@angular/core';
import { TwModule } from '../tw.module';

export interface Notice {
  text: string;
  /** Else it tells a failure. */
  isSuccess: boolean;
  /** For how long it stays, in milliseconds. */
  time: number;
}

/**
 * A short message over a screen, from where the tag stands. Each has its full time, also when it says the same as the
 * last one.
 */
@Component({
  selector: 'app-notice',
  imports: [TwModule],
  template: `
    <!-- There also without a message, as its code could not be fetched once the phone is offline. -->
    @for (notice of [message()]; track notice) {
      <tw-sticky-box
        id="tw-sticky-box_2"
        icon="close-circle"
        [hideNotification]="!notice"
        [closeIcon]="true"
        [green]="!!notice?.isSuccess"
        [text]="notice?.text ?? ''"
        [timerOn]="true"
        [timer]="notice?.time ?? 0"
        (hideEvent)="message.set(null)"
      />
    }
  `,
  styles: `
    /* It floats a little below the tag's place, without moving what follows. */
    :host {
      --tw-sticky-box-max-width: min(100% - 32px, 608px);
      /* The long words of a large text must fit. */
      --tw-sticky-box-text-font-size: min(var(--typescale-caption-font-size), 6.5vw);

      display: block;
      margin: 8px 0 -8px;
    }
  `,
})
export class NoticeComponent {
  readonly message = model.required<Notice | null>();
}
