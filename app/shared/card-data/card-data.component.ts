import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward, cloudDownloadOutline } from 'ionicons/icons';
import type { GeneralCard } from '../../services/clients/card-list';

/** One policy, claim or receipt. It tells what was tapped and leaves the rest to the screen. */
@Component({
  selector: 'app-card-data',
  imports: [IonIcon],
  templateUrl: './card-data.component.html',
  styleUrls: ['../chip.css', './card-data.component.css'],
  host: { class: 'card' },
})
export class CardDataComponent {
  readonly icon = input('');
  readonly title = input('');
  readonly titleId = input('');
  readonly chips = input<GeneralCard['chips']>([]);
  readonly tap = input<GeneralCard['tap']>(null);
  readonly lineData = input<GeneralCard['lineData']>([]);
  readonly cardClick = input(false);
  readonly buttonLinkText = input<string | null>(null);
  readonly buttonLink = input<string | null>(null);
  readonly link = input('');
  readonly showDownloadButton = input(false);
  readonly downloadLinkText = input<string | null>('Descargar documento');

  /** The address behind the arrow or the link row. */
  readonly open = output<string>();
  readonly clickDownloadFile = output();

  /** "Comercios/Oficinas", however it was written. */
  protected readonly heading = computed(() =>
    this.title().replace(/\p{L}+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()),
  );

  protected readonly forwardIcon = chevronForward;
  protected readonly downloadIcon = cloudDownloadOutline;

  /** " +3.5%" */
  protected signed(rate: number): string {
    return ` ${rate < 0 ? '-' : '+'}${Math.abs(rate)}%`;
  }

  protected eventOpen(target: string): void {
    this.open.emit(target);
  }

  protected downloadFile(): void {
    this.clickDownloadFile.emit();
  }
}
