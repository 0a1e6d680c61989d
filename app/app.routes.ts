import type { Routes } from '@angular/router';
import { afterPaint } from './framework/after-paint';
import { signedIn } from './guards/signed-in.guard';
import { LoginPageModule } from './pages/login/login.module';

const screens: Routes = [
  {
    path: 'landing',
    loadChildren: () => import('./pages/landing/landing.module').then((m) => m.LandingPageModule),
  },
  { path: 'main', loadChildren: () => import('./pages/main/main.module').then((m) => m.MainPageModule) },
  {
    path: 'agent-code',
    loadChildren: () => import('./pages/agent-code/agent-code.module').then((m) => m.AgentCodePageModule),
  },
  {
    path: 'manage-notifications-page',
    loadChildren: () =>
      import('./pages/manage-notifications/manage-notifications.module').then(
        (m) => m.ManageNotificationsPagePageModule,
      ),
    data: { showBottomNavigationBar: false },
  },
  {
    path: 'filters-advanced-see-all',
    loadChildren: () =>
      import('./pages/filters-advanced-see-all/filters-advanced-see-all.module').then(
        (m) => m.FiltersAdvancedSeeAllPageModule,
      ),
  },
  {
    path: 'filters-advanced-schedule',
    loadChildren: () =>
      import('./pages/filters-advanced-schedule/filters-advanced-schedule.module').then(
        (m) => m.FiltersAdvancedSchedulePageModule,
      ),
  },
  {
    path: 'schedule-info',
    loadChildren: () =>
      import('./pages/schedule-info/schedule-info.module').then((m) => m.ScheduleInfoPageModule),
  },
  {
    path: 'see-all-info',
    loadChildren: () =>
      import('./pages/see-all-info/see-all-info.module').then((m) => m.SeeAllInfoPageModule),
  },
];

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'login' },
  // The first screen comes with the app: every further file would cost a phone on a bad network another wait.
  { path: 'login', loadChildren: () => LoginPageModule },
  { path: '', canActivate: [signedIn, afterPaint], runGuardsAndResolvers: 'always', children: screens },
];
