import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { close } from 'ionicons/icons';

/** What is drawn of a file: nothing if its extension is empty. */
export interface DocumentMiniatureFile {
  /** "pdf"; any other, or one that is not known, is taken for a picture. */
  extension: string | null;
  description: string | null;
}

/** A file as a small box, which stands for its kind and doesn't show what is in it. */
@Component({
  selector: 'app-document-miniature',
  imports: [IonIcon],
  template: `
    @if (file().extension !== '') {
      <div class="{{ viewMode() }} file" [class.pdf]="isPdf()">
        <img
          alt=""
          [src]="'assets/img/icons/' + (isPdf() ? 'g07-pdf-document-r' : 'g08-jpg-file-r') + '.svg'"
        />
        @if (isPdf() && viewMode() !== 'listView') {
          <span class="name">{{ file().description }}</span>
        }
        @if (opens()) {
          <button type="button" class="open" [attr.aria-label]="'Abrir ' + file().description"></button>
        }
        @if (showDeleteIcon()) {
          <button
            type="button"
            class="delete"
            [attr.aria-label]="'Eliminar ' + file().description"
            (click)="deleteItem($event)"
          >
            <ion-icon aria-hidden="true" [icon]="deleteIcon" />
          </button>
        }
      </div>
    }
  `,
  styleUrl: './document-miniature.component.css',
})
export class DocumentMiniatureComponent<File extends DocumentMiniatureFile> {
  readonly file = input.required<File>();
  /** "listView" draws a PDF without its name. */
  readonly viewMode = input('');
  readonly showDeleteIcon = input(true);
  /** Whether the screen opens the file at a click on the tag. */
  readonly opens = input(false);

  readonly itemRemoved = output<File>();

  protected readonly isPdf = computed(() => this.file().extension === 'pdf');
  protected readonly deleteIcon = close;

  /** The tap must not open the file, too. */
  protected deleteItem(event: Event): void {
    event.stopPropagation();
    this.itemRemoved.emit(this.file());
  }
}
