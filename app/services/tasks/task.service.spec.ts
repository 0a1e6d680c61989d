import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../session/agent-code.service';
import { TaskService } from './task.service';
import type { NewTask } from './tasks.records';

describe('The task service', () => {
  let service: TaskService;
  const expectCall = (name: string) =>
    TestBed.inject(HttpTestingController).expectOne(({ url }) => url.endsWith(`/${name}`));

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: TranslationService, useValue: { instant: (key: string) => key } },
      ],
    });
    TestBed.inject(AgentCodeService).setAgentCode('01234');
    service = TestBed.inject(TaskService);
  });

  it("asks with the agent's number and keeps the answers of the agent's five digits", async () => {
    const summary = firstValueFrom(service.getTasks());
    const task = (codigoEstadoTarea: string, codigoPlan = '') => ({
      codigoEstadoTarea,
      codigoPlan,
      planName: 'Plan',
    });
    const call = expectCall('priorityTasks/getPriorityTasksByMediatorService');
    expect(call.request.body).toEqual({ listMediatorCode: [1234] });
    call.flush({
      data: [
        { mediatorCode: 1234, mediatorName: 'Otra', listTasks: [task('P')] },
        { mediatorCode: '01234', mediatorName: '', listTasks: [task('P', 'PRMVCP'), task('E'), task('R')] },
        { mediatorCode: '01234', mediatorName: 'Ana' },
        { mediatorCode: '01234', mediatorName: 'Eva', listTasks: [task('V')] },
      ],
    });
    const { tasks, ...others } = await summary;
    expect(others).toEqual({ agentName: 'Ana', completedTasks: 2, totalTasks: 4 });
    const plan = { planName: '01234 - Plan', mediatorCode: '01234', expiration: true };
    expect(tasks[0]).toMatchObject({ ...plan, taskDateStart: '', taskDateEnd: '' });
  });

  it('leaves out the entries of a code list that the app has no code for', async () => {
    const branches = firstValueFrom(service.getBranchTypes());
    expectCall('loadDataLists/loadListClusters').flush({
      genArrayList: ['1', '01', '99'].map((value) => ({ label: `Ramo ${value}`, value })),
    });
    expect(await branches).toEqual([{ titleUp: 'Ramo 01', type: '01' }]);
  });

  it.each([
    [{ status: 'Ok' }, true],
    [{}, true],
    [null, true],
    [{ status: 'ERROR' }, false],
    [{ status: 'ok ' }, false],
  ])('a new task answered with %j is created: %s', async (answer, isCreated) => {
    const created = firstValueFrom(service.addTask({} as NewTask)).then(
      () => true,
      (error: Error) => error.message,
    );
    expectCall('task/addTask').flush(answer);
    expect(await created).toBe(isCreated || 'BAD REQUEST');
  });
});
