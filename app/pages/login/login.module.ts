import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PlaceholderPage } from '../../shared/placeholder/placeholder.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: PlaceholderPage, data: { heading: 'Acceso' } },
      {
        path: 'information',
        loadChildren: () =>
          import('./information/login-information.module').then((m) => m.LoginInformationPageModule),
      },
      { path: 'login-information', component: PlaceholderPage, data: { heading: 'Información' } },
    ]),
  ],
})
export class LoginPageModule {}
