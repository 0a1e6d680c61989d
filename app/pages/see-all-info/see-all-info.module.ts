import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SeeAllInfoPage } from './see-all-info.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: SeeAllInfoPage }])],
})
export class SeeAllInfoPageModule {}
