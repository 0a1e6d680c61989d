import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircle } from 'ionicons/icons';
import { today, writeDay } from 'library/dates';
import { map } from 'rxjs';
import { TranslationService } from '../../../framework/translation.service';
import { AgentCodeService } from '../../../services/session/agent-code.service';
import { CallsService } from '../../../services/overlays/calls.service';
import type { ClientNoteCategory, CustomerNote } from '../../../services/clients/client-notes.records';
import { ClientProfileService } from '../../../services/clients/client-profile.service';
import { DialogService } from '../../../services/overlays/dialog.service';
import { LoadingService } from '../../../services/overlays/loading.service';
import { ScreenAnalytics } from '../../../services/screens/screen-analytics';
import { atEachVisit } from '../../../shared/each-visit';
import { FormFootComponent } from '../../../shared/form-foot/form-foot.component';
import { oneAtATime } from '../../../services/overlays/one-at-a-time';
import { plainText } from '../../../shared/plain-text';
import { PrimaryButtonComponent } from '../../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../../shared/screen-header/screen-header.component';
import { SelectComponent } from '../../../shared/select/select.component';
import { TextareaFieldComponent } from '../../../shared/text-area/textarea-field.component';
import { wayBack } from '../../../shared/way-back';
import { ClientNotes, idOf } from '../client-notes';
import { TASK_CATEGORY, withCode } from '../note-categories';

const MAX_LENGTH = 5000;

/** Writes a new note about a client, or shows one to change or delete it. */
@Component({
  selector: 'app-note-detail',
  imports: [
    FormFootComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    NgTemplateOutlet,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    SelectComponent,
    TextareaFieldComponent,
    TranslatePipe,
  ],
  providers: [ClientNotes],
  templateUrl: './note-detail.page.html',
  styleUrl: './note-detail.page.css',
})
export class NoteDetailPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Detalle de nota');
  private readonly callsService = inject(CallsService);
  private readonly clientNotes = inject(ClientNotes);
  private readonly clientProfileService = inject(ClientProfileService);
  private readonly dialogService = inject(DialogService);
  private readonly leave = wayBack();
  private readonly loadingService = inject(LoadingService);
  private readonly route = inject(ActivatedRoute).snapshot;

  protected readonly isNew = this.route.params['noteId'] === 'new';
  protected readonly authorized = computed(() => this.isNew || this.clientNotes.authorized());

  /** As the back end has it, or the start of a new one; undefined until it is known. */
  protected readonly note = signal<CustomerNote | undefined>(undefined);
  protected readonly errorData = signal(false);

  protected readonly form = new FormGroup({
    category: new FormControl('', { nonNullable: true, validators: Validators.required }),
    subCategory: new FormControl('', { nonNullable: true, validators: Validators.required }),
    text: new FormControl('', {
      nonNullable: true,
      validators: [Validators.required, Validators.maxLength(MAX_LENGTH)],
    }),
  });
  protected readonly canSave = toSignal(
    this.form.events.pipe(map(() => this.form.valid && this.form.dirty && !!this.origin())),
  );
  private readonly category = toSignal(this.form.controls.category.valueChanges, { initialValue: '' });

  private readonly catalogue = signal<ClientNoteCategory[]>([]);
  protected readonly isOfTask = computed(() => this.note()?.category === TASK_CATEGORY);
  protected readonly categories = computed(() => {
    const known = this.catalogue().map(({ categoria }) => categoria);
    const offered = known.filter(({ value }) => value !== TASK_CATEGORY || this.isOfTask());
    return withCode(offered, this.note()?.category ?? '');
  });
  protected readonly subcategories = computed(() => {
    const { category = '', subCategory = '' } = this.note() ?? {};
    const known = this.catalogue().find(({ categoria }) => categoria.value === this.category());
    return withCode(known?.subcategorias ?? [], this.category() === category ? subCategory : '');
  });

  private readonly origins = inject(TranslationService).group('CLIENT_PROFILE.NOTES.ORIGIN_TYPES');
  /** Empty for a code that the app doesn't know. */
  protected readonly origin = computed(() => this.origins[this.note()?.origin ?? ''] ?? '');

  protected readonly entryFormat = { value: 'label', code: 'value' };
  protected readonly maxLength = MAX_LENGTH;
  protected readonly alertIcon = alertCircle;
  protected readonly plainText = plainText;

  constructor() {
    this.analytics.enter();
    atEachVisit(() => this.load());
    // The same note may lie open below, from where the old one would be saved again.
    this.clientProfileService.changedNotes.pipe(takeUntilDestroyed()).subscribe((changed) => {
      const note = this.note();
      if (note && idOf(note) === idOf(changed)) this.show(changed);
    });
  }

  protected labelOf(entries: { label: string; value: string }[], code: string | null): string {
    return entries.find(({ value }) => value === code)?.label ?? '';
  }

  /** A subcategory belongs to its category. */
  protected updateFormValue(): void {
    this.form.controls.subCategory.setValue('');
  }

  /** A failed try leaves everything as it was, to be tried again. */
  protected readonly saveNote = oneAtATime(async () => {
    const note: CustomerNote = {
      ...this.note()!,
      ...this.form.getRawValue(),
      mediatorCode: this.agentCodeService.getCurrentAgentCod(),
    };
    if (!(await this.dialogService.badWordsDialog())) return;
    const call = this.isNew
      ? this.clientProfileService.insertCustomerNote(note)
      : this.clientProfileService.updateCustomerNote(note);
    const isSaved = await this.callsService.waitFor(call);
    if (isSaved === undefined) return;

    const outcome = isSaved ? 'Éxito' : 'Error';
    if (note.id) this.analytics.event('Actualizar nota', `${outcome}, Identificador de nota: ${note.id}`);
    else this.analytics.event('Crear nota', outcome);
    if (isSaved) await this.leave();
    else void this.dialogService.invalidForm();
  });

  protected readonly removeNote = oneAtATime(async () => {
    const isDeleted = await this.clientNotes.removeNote(this.note()!, this.analytics, 'Eliminar nota');
    if (isDeleted) await this.leave();
  });

  /** What is being typed outlives a look at another screen. */
  private async load(): Promise<void> {
    if (this.form.dirty) return;
    const { noteId } = this.route.params;
    this.loadingService.show();
    const catalogue = await this.clientNotes.getNoteCategories();
    const note = catalogue && (this.isNew ? this.newNote(catalogue) : await this.clientNotes.getNote(noteId));
    this.loadingService.hide();
    this.errorData.set(!note);
    if (!note) return;

    this.catalogue.set(catalogue);
    this.show(note);
    if (!this.authorized()) void this.dialogService.showUserDoesNotHaveX8FCANOOperation();
  }

  /** What is being typed stays; a subcategory belongs to its category. */
  private show(note: CustomerNote): void {
    this.note.set(note);
    const { category, subCategory, text } = this.form.controls;
    if (category.pristine && subCategory.pristine) {
      category.reset(note.category ?? '');
      subCategory.reset(note.subCategory ?? '');
    }
    if (text.pristine) text.reset(note.text ?? '');
  }

  private newNote(catalogue: ClientNoteCategory[]): CustomerNote {
    const { customerId, potentialId } = this.clientNotes.client;
    const { origin, category } = this.route.queryParams;
    const offered = catalogue
      .map(({ categoria }) => categoria.value)
      .filter((value) => value !== TASK_CATEGORY);
    return {
      id: null,
      idNotaTarea: null,
      customerId: Number(customerId) || null,
      potentialCustomerId: Number(potentialId) || null,
      origin: origin in this.origins ? origin : 'PER',
      category: offered.includes(category) ? category : (offered[0] ?? ''),
      subCategory: '',
      text: '',
      date: writeDay(today()),
      lastModificationAnotate: '',
      mediatorCode: '',
    };
  }
}
