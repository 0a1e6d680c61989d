import type {
  ClientAddress,
  ClientBankAccount,
  CustomerData,
  HealthCard,
} from '../app/services/clients/client-data.records.ts';
import type { CustomerNote } from '../app/services/clients/client-notes.records.ts';
import type {
  ClaimRow,
  ClientProject,
  ClientRelations,
  ClientTimelineItem,
  CustomerBusinessAmount,
  PolicyRow,
  Receipt,
} from '../app/services/clients/client-profile.records.ts';
import type { ClientDocument } from '../app/services/documents/documents.records.ts';
import type {
  CategoryTaskTypeCode,
  Employee,
  InsuranceBranch,
  ListedTaskState,
  TaskCategoryCode,
} from '../app/services/tasks/task-codes.ts';
import type {
  TaskDetailAnswer,
  TaskDocumentFile,
  TaskNote,
  TaskTimelineEntry,
} from '../app/services/tasks/task-detail.records.ts';
import type { StoredTaskReport } from '../app/services/tasks/task-reports.records.ts';
import type { TaskItem } from '../app/services/tasks/tasks.records.ts';
import { Refusal } from './operation.ts';
import type { Page } from './pages.ts';
import type { Plan } from './plans.ts';

/** A customer, who has a `customerId`, or a potential client, who has a `potentialId`. */
export interface Client {
  mediatorCode: string;
  person: Omit<CustomerData, 'age'>;
  holder: boolean;
  insured: boolean;
  excluded: boolean;
  riskProfile: string;
  usesPortal: boolean;
  wellness: string;
  addresses: ClientAddress[];
  accounts: ClientBankAccount[];
  healthCards: HealthCard[];
  policies: PolicyRow[];
  claims: ClaimRow[];
  receipts: Receipt[];
  notes: CustomerNote[];
  documents: ClientDocument[];
  timeline: ClientTimelineItem[];
  relations: ClientRelations;
  projects: ClientProject[];
  business: CustomerBusinessAmount;
  recommended: InsuranceBranch | undefined;
}

export interface Task {
  id: string;
  mediatorCode: string;
  plan: Plan;
  state: ListedTaskState;
  /** Shown in the tasks tab, not only in the agenda. */
  priority: boolean;
  client: Client | undefined;
  /** The name of somebody who is no client yet. */
  contactName: string;
  contactPhone: string;
  category: TaskCategoryCode;
  type: CategoryTaskTypeCode;
  branch: InsuranceBranch | undefined;
  premium: string;
  description: string;
  start: Date;
  end: Date;
  created: Date;
  seen: boolean;
  employee: Employee;
  notes: TaskNote[];
  documents: TaskDocumentFile[];
  planDocuments: TaskDocumentFile[];
  history: TaskTimelineEntry[];
  report: Omit<StoredTaskReport['actionsMonitoring'], 'status'> | undefined;
  /** What is not known of it: the answers about the task leave these fields out. */
  gaps: readonly (keyof TaskItem | keyof TaskDetailAnswer)[];
}

export interface State {
  /** By user code and agent code, with a blank between them. */
  notificationStatus: Map<string, string>;
  clients: Client[];
  tasks: Task[];
  /** The content of stored documents, by identifier. */
  files: Map<string, Page>;
  lastId: number;
}

export function newId(state: State): number {
  return ++state.lastId;
}

/** The client with one of the identifiers, which travel with and without their leading zeros. */
export function findClient(state: State, ...ids: (string | number | null | undefined)[]): Client | undefined {
  const wanted = new Set(ids.map(Number).filter((id) => id > 0));
  return state.clients.find(
    ({ person }) => wanted.has(Number(person.customerId)) || wanted.has(Number(person.potentialId)),
  );
}

export function fullName({ person }: Client): string {
  return [person.name, person.surname1, person.surname2].filter(Boolean).join(' ');
}

/** An answer about a task, as far as that is known. */
export function known<Answer extends TaskItem | TaskDetailAnswer>(answer: Answer, { gaps }: Task): Answer {
  const unknown = gaps.filter((field) => field in answer).map((field) => [field, null]);
  return { ...answer, ...Object.fromEntries(unknown) };
}

export function findTask(state: State, id: string): Task {
  const task = state.tasks.find((candidate) => candidate.id === id);
  if (!task) throw new Refusal(6, `There is no task "${id}".`);
  return task;
}
