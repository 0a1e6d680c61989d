import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CreateTaskPage } from './create-task.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CreateTaskPage }])] })
export class CreateTaskPageModule {}
