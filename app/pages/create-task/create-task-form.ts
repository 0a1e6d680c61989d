import { computed, signal } from '@angular/core';
import { FormControl, FormGroup, type ValidatorFn, Validators } from '@angular/forms';
import type { ScopeKey } from '../../services/session/agent-code.records';
import type { DocumentUpload } from '../../services/documents/documents.records';
import {
  CategoryTaskTypeCode,
  Employee,
  PotentialPersonType,
  ReminderType,
  TaskCategoryCode,
} from '../../services/tasks/task-codes';
import type { NewTask } from '../../services/tasks/tasks.records';
import {
  anyPhoneValidator,
  emailValidator,
  fixedPhoneValidator,
  mobileNumberPattern,
  mobilePhoneValidator,
} from '../../services/validators';
import { dateHourControls, writeHour } from '../../shared/date-hour/date-hour.component';
import type { AttachedDocument } from '../../shared/documentation/agent-documentation.component';
import { shortenNewTaskDocument } from '../../shared/file-names';

/** The client, or potential client, whom a task is for. */
export interface ChosenClient {
  customerId: string;
  customerName: string;
}

/** What keeps a task from being created. */
export interface Fault {
  /** The end of a key under `CREATE_TASK.FORM.VALIDATIONS`. */
  text: string;
  /** Selects the field that it is about. */
  field: string;
}

const { CATEGORIA_NO_CLIENTE, CATEGORIA_OTROS } = TaskCategoryCode;

/** What is filled in for a new task. Another category, or type of person, begins another form. */
export class CreateTaskForm {
  readonly category: TaskCategoryCode;
  readonly personType: PotentialPersonType;
  readonly isNewClient: boolean;
  /** A client of the insurer or a potential one. */
  readonly isKnownClient: boolean;
  /** A new client who is a person, not a company. */
  readonly isPhisicalPerson: boolean;

  readonly group;

  /** Looked up in the back end; gone as soon as the name is edited. */
  readonly client = signal<ChosenClient | null>(null);

  /** The task is about a policy that falls due. */
  readonly checkExpiration = computed(
    () => this.category !== CATEGORIA_OTROS && isExpiration(this.taskType()),
  );
  readonly isOpportunity = computed(() => this.isNewClient || this.checkExpiration());
  private readonly taskType = signal('');

  constructor(
    category: TaskCategoryCode,
    personType: PotentialPersonType = PotentialPersonType.PERSONA_FISICA,
  ) {
    const isPerson = personType === PotentialPersonType.PERSONA_FISICA;
    this.category = category;
    this.personType = personType;
    this.isNewClient = category === CATEGORIA_NO_CLIENTE;
    this.isKnownClient = !this.isNewClient && category !== CATEGORIA_OTROS;
    this.isPhisicalPerson = this.isNewClient && isPerson;

    const requiredIf = (isRequired: boolean) => (isRequired ? [Validators.required] : []);
    const name = [Validators.minLength(3), Validators.maxLength(60)];
    const opportunity = {
      branchExpiration: text(),
      bonusExpiration: text(),
      companyExpiration: text(),
      potentialExpiration: text(),
    };
    this.group = new FormGroup({
      taskCategory: text([], category),
      nombre: text([...requiredIf(this.isKnownClient), Validators.minLength(3)]),
      cellphone: text([mobilePhoneValidator()]),
      telephone: text([this.isKnownClient ? fixedPhoneValidator() : anyPhoneValidator()]),
      email: text([emailValidator()]),
      potentialPersonType: text([], personType),
      potentialName: text([...requiredIf(this.isPhisicalPerson), ...name]),
      potentialSurname1: text([...requiredIf(this.isPhisicalPerson), ...name]),
      potentialSurname2: text(name),
      potentialCompanyName: text([...requiredIf(this.isNewClient && !isPerson), Validators.maxLength(100)]),
      taskType: text([Validators.required]),
      ...opportunity,
      employee: text<Employee>([], Employee.AGENT),
      comment: text([Validators.maxLength(5000)]),
      ...dateHourControls(),
    });

    const { nombre, taskType } = this.group.controls;
    nombre.valueChanges.subscribe(() => this.client.set(null));
    taskType.valueChanges.subscribe((type) => {
      // Chosen again, it changes nothing.
      if (type === this.taskType()) return;
      this.taskType.set(type);
      for (const control of Object.values(opportunity)) control.reset();
    });
  }

  /** The first of what keeps the task from being created; the fields then tell what is wrong with each of them. */
  findFault(): Fault | undefined {
    const { taskType, comment, email, telephone, branchExpiration } = this.group.getRawValue();
    const faults: [fails: boolean, text: string, field: string][] = [
      [this.isKnownClient && !this.client(), '9', '#searchAutocomplete'],
      [!taskType, '10', '#taskDropdown'],
      [this.group.invalid, 'FORM_INVALID', '.invalid'],
      [taskType === CategoryTaskTypeCode.REFERENCIA && !comment, '1', '#commentTextarea'],
      [this.isNewClient && !this.isPhisicalPerson && !email && !telephone, '12', '#phoneInput'],
      [this.isPhisicalPerson && !email && !mobileNumberPattern.test(telephone), '3', '#phoneInput'],
      [this.checkExpiration() && !branchExpiration, '6', '#branchDropdown'],
    ];
    const fault = faults.find(([fails]) => fails);
    if (!fault) return undefined;
    this.group.markAllAsTouched();
    return { text: fault[1], field: fault[2] };
  }

  toTask(scope: ScopeKey | undefined, attached: readonly AttachedDocument[]): NewTask {
    const documents = attached.map(toUpload);
    const { date, hour: typedHour, ...values } = this.group.getRawValue();
    const hour = writeHour(typedHour);
    const checkExpiration = this.checkExpiration();
    return {
      customerId: '',
      customerName: '',
      ...this.client(),
      ...values,
      date: `${date} ${hour}`,
      hour,
      checkExpiration,
      commentExpiration: checkExpiration ? values.comment : '',
      checkReference: false,
      branchReference: '',
      potentialReference: '',
      companyReference: '',
      bonusReference: '',
      commentReference: '',
      scope: scope ?? {},
      holderCustomer: false,
      reminder: ReminderType.NONE,
      documentListFreeTask: checkExpiration ? [] : documents,
      documentListDueDate: checkExpiration ? documents : [],
      documentListReference: [],
    };
  }
}

function toUpload({ filename, description, alias, fichero }: AttachedDocument): DocumentUpload {
  return { filename: shortenNewTaskDocument(filename), titulo: description, description, alias, fichero };
}

/** Whether a type of task is about a policy that falls due. */
export function isExpiration(taskType: string): boolean {
  return taskType.includes('VR');
}

function text<Value extends string = string>(
  validators: ValidatorFn[] = [],
  value = '' as Value,
): FormControl<Value> {
  return new FormControl(value, { nonNullable: true, validators });
}
