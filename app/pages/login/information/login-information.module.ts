import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LoginInformationPage } from './login-information.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: 'login-information', component: LoginInformationPage }])],
})
export class LoginInformationPageModule {}
