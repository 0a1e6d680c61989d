import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ScheduleInfoPage } from './schedule-info.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: ScheduleInfoPage }])],
})
export class ScheduleInfoPageModule {}
