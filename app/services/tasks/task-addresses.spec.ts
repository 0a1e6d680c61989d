import { type Params, provideRouter, Router } from '@angular/router';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { createTaskQuery, readCreateTaskQuery, readTaskDetailRoute, taskDetailRoute } from './task-addresses';

@Component({ template: '' })
class AnyPage {}

const task: Parameters<typeof taskDetailRoute>[0] = {
  subtaskId: '7/1',
  codigoTipoTarea: 'OP',
  codigoEstadoTarea: 'P',
  potentialId: 'null',
  customerId: '0012',
  taskDateStart: '15/01/2021 10:30',
  taskDateEnd: '16/01/2021 00:00',
  expiration: true,
};

/** What the screen at the end of a navigation finds in its address. */
async function travel(commands: string[], queryParams?: Params) {
  const path = `main/:screen/:subtaskId/:codTypeTask/:stateTask/:potentialId/:customerId/:taskDateStart/:taskDateEnd/:expiration`;
  TestBed.configureTestingModule({
    providers: [
      provideRouter([
        { path, component: AnyPage },
        { path: 'main/create-task', component: AnyPage },
      ]),
    ],
  });
  const router = TestBed.inject(Router);
  await router.navigate(commands, { queryParams });
  return router.routerState.snapshot.root.firstChild!;
}

it.each([
  [{}, { potentialId: '', customerId: '0012' }],
  [
    { customerId: null, potentialId: 'P3' },
    { potentialId: 'P3', customerId: '' },
  ],
  [
    { customerId: '', potentialId: '' },
    { potentialId: '', customerId: '' },
  ],
  [
    { taskDateStart: '', expiration: false },
    { taskDateStart: '', expiration: false },
  ],
  [{ codigoTipoTarea: ' ' }, { codTypeTask: 'NA' }],
  [
    { codigoTipoTarea: null, codigoEstadoTarea: null },
    { codTypeTask: 'NA', stateTask: '' },
  ],
])('the detail of a task with %o finds %o in its address', async (given, found) => {
  const { params } = await travel(taskDetailRoute({ ...task, ...given }));
  expect(readTaskDetailRoute(params)).toEqual({
    subtaskId: '7/1',
    codTypeTask: 'OP',
    stateTask: 'P',
    potentialId: '',
    customerId: '0012',
    taskDateStart: '15/01/2021 10:30',
    taskDateEnd: '16/01/2021 00:00',
    expiration: true,
    isNotification: false,
    ...found,
  });
});

it.each([
  [
    { customerId: '0012', potentialId: 'P3' },
    { cli: '0012', pot: false },
  ],
  [
    { customerId: null, potentialId: 'P3' },
    { cli: 'P3', pot: true },
  ],
  [
    { customerId: '-1', potentialId: 'null' },
    { cli: '', pot: false },
  ],
])('a new task for %o is one for %o', async (client, found) => {
  const { queryParams } = await travel(['/main/create-task'], createTaskQuery(client));
  expect(readCreateTaskQuery(queryParams)).toEqual({ ...found, vr: false });
});
