import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FiltersAdvancedSchedulePage } from './filters-advanced-schedule.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FiltersAdvancedSchedulePage }])] })
export class FiltersAdvancedSchedulePageModule {}
