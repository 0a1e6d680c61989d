import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { NoteDetailPage } from './note-detail.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: NoteDetailPage }])] })
export class NoteDetailPageModule {}
