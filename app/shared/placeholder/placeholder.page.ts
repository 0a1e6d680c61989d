import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { ScreenHeaderComponent } from '../screen-header/screen-header.component';

/** Stands in the place of a screen that isn't built yet. A tab has no heading: the home screen shows its title. */
@Component({
  selector: 'app-placeholder',
  imports: [IonContent, ScreenHeaderComponent],
  template: `
    @if (heading) {
      <app-screen-header [title]="heading" />
    }
    <ion-content class="ion-padding"><p>Esta pantalla aún no está disponible.</p></ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PlaceholderPage {
  protected readonly heading: string | undefined = inject(ActivatedRoute).snapshot.data['heading'];
}
