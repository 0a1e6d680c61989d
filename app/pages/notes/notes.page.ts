import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { ActivatedRoute, type Params } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { add, alertCircle, chevronBack, chevronForward, trashOutline } from 'ionicons/icons';
import { clientNotesRoute } from '../../services/clients/client-addresses';
import type {
  ClientNoteCategory,
  CustomerNote,
  NotesByCategory,
} from '../../services/clients/client-notes.records';
import { LoadingService } from '../../services/overlays/loading.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { atEachVisit } from '../../shared/each-visit';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { withoutIndents } from '../../shared/plain-text';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { ClientNotes, idOf } from './client-notes';
import { categoriesWithNotes, chooseCategory } from './note-categories';

/** The notes about a client, one category at a time. */
@Component({
  selector: 'app-notes',
  imports: [
    IonContent,
    IonFab,
    IonFabButton,
    IonIcon,
    IonItem,
    IonItemOption,
    IonItemOptions,
    IonItemSliding,
    ScreenHeaderComponent,
    TranslatePipe,
  ],
  providers: [ClientNotes],
  templateUrl: './notes.page.html',
  styleUrl: './notes.page.css',
})
export class NotesPage {
  private readonly clientNotes = inject(ClientNotes);
  private readonly loadingService = inject(LoadingService);
  private readonly navigation = inject(NavController);
  private readonly taskAnalytics = new ScreenAnalytics('Tareas prioritarias');
  private readonly openedCategory = inject(ActivatedRoute).snapshot.queryParams['category'];

  protected readonly authorized = this.clientNotes.authorized;

  private readonly catalogue = signal<ClientNoteCategory[]>([]);
  /** Undefined until they are known. */
  protected readonly notes = signal<NotesByCategory[] | undefined>(undefined);
  protected readonly errorData = signal(false);

  protected readonly categories = computed(() => categoriesWithNotes(this.notes() ?? [], this.catalogue()));
  /** With each loading again the one that the screen was opened for. */
  protected readonly category = linkedSignal(() =>
    chooseCategory(this.openedCategory, this.categories(), this.catalogue()),
  );
  private readonly position = computed(() =>
    this.categories().findIndex(({ value }) => value === this.category()?.value),
  );
  protected readonly prevCategory = computed(() => this.categories()[this.position() - 1]);
  protected readonly nextCategory = computed(() =>
    this.position() < 0 ? undefined : this.categories()[this.position() + 1],
  );
  protected readonly notesOfCategory = computed(
    () =>
      this.notes()?.find(({ categoryCode }) => (categoryCode ?? '') === this.category()?.value)
        ?.contactListNotes ?? [],
  );

  protected readonly withoutIndents = withoutIndents;
  protected readonly icons = {
    add,
    failed: alertCircle,
    previous: chevronBack,
    next: chevronForward,
    delete: trashOutline,
  };

  constructor() {
    new ScreenAnalytics('Notas').enter();
    atEachVisit(() => this.load());
  }

  protected navToNote(note: CustomerNote): void {
    this.taskAnalytics.event('Abrir detalle de nota', `NoteId: ${idOf(note)}`);
    const { customerId, potentialCustomerId: potentialId } = note;
    const client = customerId || potentialId ? { customerId, potentialId } : this.clientNotes.client;
    this.open([...clientNotesRoute(client), String(idOf(note))]);
  }

  protected navToCreateNote(): void {
    this.taskAnalytics.event('Abrir nuevo detalle de nota');
    const query = { origin: 'PER', category: this.category()?.value };
    this.open([...clientNotesRoute(this.clientNotes.client), 'new'], query);
  }

  protected readonly removeNote = oneAtATime(async (note: CustomerNote) => {
    if (await this.clientNotes.removeNote(note, this.taskAnalytics, 'Borrar nota')) await this.load();
  });

  private open(note: string[], query?: Params): void {
    void this.navigation.navigateForward(note, { queryParams: { back: 1, ...query } });
  }

  /** What was known before outlives a failed call. */
  private async load(): Promise<void> {
    this.loadingService.show();
    const catalogue = await this.clientNotes.getNoteCategories();
    const notes = catalogue && (await this.clientNotes.getNotesByCategory());
    this.loadingService.hide();
    this.errorData.set(!notes);
    if (!notes) return;
    this.catalogue.set(catalogue);
    this.notes.set(notes);
  }
}
