import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';
import { MainPage } from './main.page';

/** A step forward to a screen that lies below leads back to it; with `opensAnew` it opens another one on top. */
const screens: Routes = [
  { path: '', pathMatch: 'full', redirectTo: '/main/home/tasks' },
  { path: 'home', loadChildren: () => import('../home/home.module').then((m) => m.HomePageModule) },
  {
    path: 'notifications',
    loadChildren: () =>
      import('../notifications/notifications.module').then((m) => m.NotificationsPageModule),
  },
  {
    path: 'settings',
    loadChildren: () => import('../settings/settings.module').then((m) => m.SettingsPageModule),
    data: { showSmartMenu: false },
  },
  {
    path: 'clientSearch',
    loadChildren: () => import('../client-search/client-search.module').then((m) => m.ClientSearchPageModule),
    data: { showSmartMenu: false },
  },
  {
    path: 'task-detail/:subtaskId/:codTypeTask/:stateTask/:potentialId/:customerId/:taskDateStart/:taskDateEnd/:expiration',
    loadChildren: () => import('../task-detail/task-detail.module').then((m) => m.TaskDetailPageModule),
    data: { showSmartMenu: false },
  },
  {
    path: 'client-profile/:customerId/:potentialId',
    loadChildren: () =>
      import('../client-profile/client-profile.module').then((m) => m.ClientProfilePageModule),
    data: { showSmartMenu: false, opensAnew: true },
  },
  {
    path: 'client-profile/:customerId/:potentialId/notes',
    loadChildren: () => import('../notes/notes.module').then((m) => m.NotesPageModule),
    data: { opensAnew: true },
  },
  {
    path: 'create-task',
    loadChildren: () => import('../create-task/create-task.module').then((m) => m.CreateTaskPageModule),
    data: { showSmartMenu: false, opensAnew: true },
  },
  {
    path: 'task-detail/:subtaskId/:codTypeTask/:isNotification',
    loadChildren: () => import('../task-detail/task-detail.module').then((m) => m.TaskDetailPageModule),
    data: { showSmartMenu: false },
  },
  {
    path: 'card-list',
    loadChildren: () => import('../card-list/card-list.module').then((m) => m.CardListPageModule),
    data: { showSmartMenu: false, opensAnew: true },
  },
  {
    path: 'client-data',
    loadChildren: () => import('../client-data/client-data.module').then((m) => m.ClientDataPageModule),
    data: { showSmartMenu: false, opensAnew: true },
  },
  {
    path: 'bounty',
    loadChildren: () => import('../bounty/bounty.module').then((m) => m.BountyPageModule),
    data: { showSmartMenu: false, opensAnew: true },
  },
  {
    path: 'add-documentation',
    loadChildren: () =>
      import('../add-documentation/add-documentation.module').then((m) => m.AddDocumentationPageModule),
    data: { opensAnew: true },
  },
  {
    path: 'detail-documentation',
    loadChildren: () =>
      import('../detail-documentation/detail-documentation.module').then(
        (m) => m.DetailDocumentationPageModule,
      ),
    data: { opensAnew: true },
  },
  {
    path: 'commercial-supports',
    loadChildren: () =>
      import('../commercial-supports/commercial-supports.module').then((m) => m.CommercialSupportsPageModule),
    data: { opensAnew: true },
  },
  {
    path: 'quotes',
    loadChildren: () => import('../quotes/quotes.module').then((m) => m.QuotesPageModule),
    data: { showSmartMenu: false },
  },
];

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: MainPage, children: screens }])] })
export class MainPageModule {}
