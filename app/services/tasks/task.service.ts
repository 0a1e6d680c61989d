import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, of, Subject, tap } from 'rxjs';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { isRefused } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { readCodeList } from './code-lists';
import { isDone, type ListedTask, toListedTask } from './listed-task';
import { joined } from '../sparse';
import {
  CategoryTaskTypeCode,
  CompetitorInsurer,
  Employee,
  InsuranceBranch,
  memberOf,
  PotentialLevel,
  PotentialPersonType,
  ReminderType,
  TaskCategoryCode,
} from './task-codes';
import type {
  CodeListResponse,
  NewTask,
  NewTaskResponse,
  PriorityTasksRequest,
  PriorityTasksResponse,
  TaskCategoriesResponse,
  TaskTypesRequest,
} from './tasks.records';

/** The current agent's tasks of the day. */
export interface PriorityTasksSummary {
  agentName: string;
  completedTasks: number;
  totalTasks: number;
  tasks: ListedTask[];
}

/** One entry of a code list. */
export interface CatalogueEntry<Code extends string = string> {
  titleUp: string;
  type: Code;
}

const { host, commonServicesPath } = environment;

/** The back end knows these operations with doubled slashes in their addresses. */
const operation = (path: string) => `${host}/${commonServicesPath}/portalapc/${path}`;

/** The day's tasks, and the creation of new ones with the code lists of its form. */
@Injectable({ providedIn: 'root' })
export class TaskService {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly translationService = inject(TranslationService);

  /** After each task that was created: the lists of tasks are out of date. */
  readonly created = new Subject<void>();

  getTasks(): Observable<PriorityTasksSummary> {
    const agentCode = this.agentCodeService.getCurrentAgentCod();
    const request: PriorityTasksRequest = { listMediatorCode: [parseInt(agentCode, 10)] };
    return this.http
      .post<Partial<PriorityTasksResponse>>(
        `${host}${commonServicesPath}priorityTasks/getPriorityTasksByMediatorService`,
        request,
      )
      .pipe(
        map(({ data }) => {
          const own = (data ?? []).filter(({ mediatorCode }) => (mediatorCode ?? agentCode) === agentCode);
          const tasks = own.flatMap(({ listTasks }) =>
            (listTasks ?? []).map(toListedTask).map((task) => ({
              ...task,
              mediatorCode: agentCode,
              planName: joined(' - ', agentCode, task.planName),
            })),
          );
          return {
            agentName: own.find(({ mediatorName }) => mediatorName)?.mediatorName ?? '',
            completedTasks: tasks.filter(isDone).length,
            totalTasks: tasks.length,
            tasks,
          };
        }),
      );
  }

  getCategoryTypes(): Observable<CatalogueEntry<TaskCategoryCode>[]> {
    return this.http
      .post<Partial<TaskCategoriesResponse>>(operation('loadDataLists/loadListTaskTypeCategory'), {})
      .pipe(map(({ labelList }) => entriesOf(TaskCategoryCode, labelList)));
  }

  /** The kinds of task within a category. */
  getTaskTypes(categoria: string): Observable<CatalogueEntry<CategoryTaskTypeCode>[]> {
    const request: TaskTypesRequest = { categoria };
    return this.getCodeList('getListaTiposPorCategoria', CategoryTaskTypeCode, request);
  }

  getBranchTypes(): Observable<CatalogueEntry<InsuranceBranch>[]> {
    return this.getCodeList('loadListClusters', InsuranceBranch);
  }

  getCompanyTypes(): Observable<CatalogueEntry<CompetitorInsurer>[]> {
    return this.getCodeList('loadListCompany', CompetitorInsurer);
  }

  getEmployees(): Observable<CatalogueEntry<Employee>[]> {
    return this.getCodeList('loadListEmployee', Employee);
  }

  getPersonTypes(): Observable<CatalogueEntry<PotentialPersonType>[]> {
    return this.getFixedList('PERSON_TYPES', {
      PHISICAL: PotentialPersonType.PERSONA_FISICA,
      LEGAL: PotentialPersonType.PERSONA_JURIDICA,
    });
  }

  getPotentialTypes(): Observable<CatalogueEntry<PotentialLevel>[]> {
    return this.getFixedList('POTENTIAL_TYPES', {
      LOW: PotentialLevel.BAJO,
      MEDIUM: PotentialLevel.MEDIO,
      TOP: PotentialLevel.ALTO,
    });
  }

  getReminderTypes(): Observable<CatalogueEntry<ReminderType>[]> {
    return this.getFixedList('REMINDER_TYPES', ReminderType);
  }

  /** All lists that the form for a new task offers, in one answer. */
  getTypes() {
    return forkJoin([
      this.getCategoryTypes(),
      this.getPersonTypes(),
      this.getCompanyTypes(),
      this.getEmployees(),
      this.getBranchTypes(),
      this.getPotentialTypes(),
      this.getReminderTypes(),
    ]);
  }

  /** Fails with "BAD REQUEST" when the back end refuses the task. */
  addTask(task: NewTask): Observable<NewTaskResponse> {
    return this.http.post<NewTaskResponse>(operation('task/addTask'), { ...task }).pipe(
      map((answer) => {
        if (isRefused(answer)) throw new Error('BAD REQUEST');
        return answer;
      }),
      tap(() => this.created.next()),
    );
  }

  private getCodeList<Code extends string>(
    name: string,
    codes: Readonly<Record<string, Code>>,
    request = {},
  ): Observable<CatalogueEntry<Code>[]> {
    return this.http
      .post<Partial<CodeListResponse>>(operation(`loadDataLists/${name}`), request)
      .pipe(map(({ genArrayList }) => entriesOf(codes, genArrayList)));
  }

  private getFixedList<Code extends string>(
    group: string,
    codes: Readonly<Record<string, Code>>,
  ): Observable<CatalogueEntry<Code>[]> {
    return of(
      Object.entries(codes).map(([name, type]) => ({
        titleUp: this.translationService.instant(`CREATE_TASK.${group}.${name}`),
        type,
      })),
    );
  }
}

/** Leaves out what the app has no code for. */
function entriesOf<Code extends string>(
  codes: Readonly<Record<string, Code>>,
  list: CodeListResponse['genArrayList'] | undefined,
): CatalogueEntry<Code>[] {
  return readCodeList(list)
    .filter(({ value }) => memberOf(codes, value))
    .map(({ label, value }) => ({ titleUp: label, type: value as Code }));
}
