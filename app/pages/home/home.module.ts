import { NgModule } from '@angular/core';
import { mapToCanActivate, RouterModule, type Routes } from '@angular/router';
import { ScheduleInfoGuard } from '../../guards/schedule-info.guard';
import { HomePage } from './home.page';

const tabs: Routes = [
  { path: '', pathMatch: 'full', redirectTo: '/main/home/tasks' },
  {
    path: 'tasks',
    loadChildren: () => import('../tasks/tasks.module').then((m) => m.TasksPageModule),
    data: {
      title: 'MAIN.HOME.TASKS.TITLE',
      showBottomNavigationBar: true,
      showSmartMenu: true,
      showBottomReturn: false,
    },
  },
  {
    path: 'schedule',
    canActivate: mapToCanActivate([ScheduleInfoGuard]),
    loadChildren: () => import('../schedule/schedule.module').then((m) => m.SchedulePageModule),
    data: {
      title: 'MAIN.HOME.SCHEDULE.TITLE',
      showBottomNavigationBar: true,
      showSmartMenu: true,
      showBottomReturn: false,
    },
  },
  {
    path: 'schedule-info',
    loadChildren: () => import('../schedule-info/schedule-info.module').then((m) => m.ScheduleInfoPageModule),
    data: {
      title: 'MAIN.HOME.SCHEDULE.TITLE',
      showBottomNavigationBar: false,
      showSmartMenu: false,
      showBottomReturn: false,
    },
  },
  {
    path: 'portfolio',
    loadChildren: () => import('../portfolio/portfolio.module').then((m) => m.PortfolioPageModule),
    data: {
      title: 'PORTFOLIO.TITLE',
      showBottomNavigationBar: true,
      showSmartMenu: false,
      showBottomReturn: false,
    },
  },
  {
    path: 'performance',
    loadChildren: () => import('../performance/performance.module').then((m) => m.PerformancePageModule),
    data: {
      title: 'MAIN.HOME.PERFORMANCE.TITLE',
      showBottomNavigationBar: true,
      showSmartMenu: true,
      showBottomReturn: false,
    },
  },
  {
    path: 'see-all/:operations-released',
    loadChildren: () => import('../see-all/see-all.module').then((m) => m.SeeAllPageModule),
    data: {
      title: 'MAIN.HOME.SEEALL.TITLE',
      showBottomNavigationBar: false,
      showSmartMenu: false,
      showBottomReturn: true,
    },
  },
];

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: HomePage, children: tabs }])] })
export class HomePageModule {}
