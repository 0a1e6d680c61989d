import { mapToCanActivate, type Routes } from '@angular/router';
import { LandingGuard } from './guards/landing.guard';

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'login' },
  { path: 'login', loadChildren: () => import('./pages/login/login.module').then((m) => m.LoginPageModule) },
  {
    path: 'landing',
    canActivate: mapToCanActivate([LandingGuard]),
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
