import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FiltersAdvancedSeeAllPage } from './filters-advanced-see-all.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FiltersAdvancedSeeAllPage }])] })
export class FiltersAdvancedSeeAllPageModule {}
