import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { NotesPage } from './notes.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: NotesPage },
      {
        path: ':noteId',
        loadChildren: () => import('./note-detail/note-detail.module').then((m) => m.NoteDetailPageModule),
      },
    ]),
  ],
})
export class NotesPageModule {}
