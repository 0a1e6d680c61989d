import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LoginPage } from './login.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: LoginPage },
      {
        path: 'information',
        loadChildren: () =>
          import('./information/login-information.module').then((m) => m.LoginInformationPageModule),
      },
      {
        path: 'login-information',
        loadComponent: () =>
          import('./information/login-information.page').then((m) => m.LoginInformationPage),
      },
    ]),
  ],
})
export class LoginPageModule {}
