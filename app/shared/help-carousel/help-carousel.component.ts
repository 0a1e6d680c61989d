import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowForward } from 'ionicons/icons';
import '../task-icons';
import { TwModule } from '../tw.module';

/** A text, given by its key, beside one of the others. */
export interface HelpRow {
  text?: string;
  /** The file of an icon, or the name of one that lists show. */
  icon?: string;
  /** The dot of a task that was not seen yet. */
  dot?: true;
  /** The colour of a kind of tasks. */
  color?: 'green' | 'red' | 'blue' | 'white';
  code?: string;
  picture?: string;
  /** The picture is as wide as the screen, below the text. */
  wide?: true;
}

export interface HelpBlock {
  title?: string;
  rows: HelpRow[];
  /** Side by side, as far as there is room. */
  columns?: true;
}

/** Explains a screen on a few slides. The last one leads on. */
@Component({
  selector: 'app-help-carousel',
  imports: [IonIcon, TranslatePipe, TwModule],
  templateUrl: './help-carousel.component.html',
  styleUrls: ['../task-colors.css', './help-carousel.component.css'],
  // Only a page, or a child of one, slides in and out.
  host: { class: 'ion-page' },
})
export class HelpCarouselComponent {
  readonly slides = input.required<readonly (readonly HelpBlock[])[]>();

  readonly continued = output();

  protected readonly forwardIcon = arrowForward;
}
