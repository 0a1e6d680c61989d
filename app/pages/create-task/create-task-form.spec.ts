import type { PotentialPersonType, TaskCategoryCode } from '../../services/tasks/task-codes';
import { CreateTaskForm } from './create-task-form';

type Values = Partial<Record<keyof CreateTaskForm['group']['controls'], string>>;

const moment = { date: '14/02/2030', hour: '10:30' };
const known = { nombre: 'Carmen Navarro', ...moment };
const person = { potentialName: 'Olga', potentialSurname1: 'Prat', ...moment };
const company = { potentialPersonType: '1', potentialCompanyName: 'Prat S.L.', ...moment };

/** A given client has been looked up. */
function filledIn(category: TaskCategoryCode, values: Values): CreateTaskForm {
  const form = new CreateTaskForm(category, values.potentialPersonType as PotentialPersonType);
  form.group.patchValue(values as object);
  if (values.nombre) form.client.set({ customerId: '0010000001', customerName: 'Carmen Navarro Ibáñez' });
  return form;
}

describe('A new task', () => {
  it.each<[string, TaskCategoryCode, string | undefined, Values]>([
    ['for a client nobody has looked for', 'CLI', '9', {}],
    ['of no type', 'CLI', '10', { nombre: 'Carmen Navarro' }],
    ['without an hour', 'OTR', 'FORM_INVALID', { taskType: 'REMP', date: '14/02/2030' }],
    ['for nobody', 'OTR', undefined, { taskType: 'REMP', ...moment }],
    ['about a reference that is not told', 'CLI', '1', { taskType: 'RF', ...known }],
    ['about a reference', 'CLI', undefined, { taskType: 'RF', ...known, comment: 'Su hermana' }],
    [
      'for a client with a mobile as fixed telephone',
      'CLI',
      'FORM_INVALID',
      { taskType: 'LLACLI', ...known, telephone: '630410222' },
    ],
    [
      'for a person without a surname',
      'NCL',
      'FORM_INVALID',
      { taskType: 'EMANCL', ...person, potentialSurname1: '' },
    ],
    [
      'for a person who has only a fixed telephone',
      'NCL',
      '3',
      { taskType: 'EMANCL', ...person, telephone: '934120310' },
    ],
    [
      'for a person with a mobile',
      'NCL',
      undefined,
      { taskType: 'EMANCL', ...person, telephone: '630410222' },
    ],
    ['for a company out of reach', 'NCL', '12', { taskType: 'EMANCL', ...company }],
    [
      'for a company with a fixed telephone',
      'NCL',
      undefined,
      { taskType: 'EMANCL', ...company, telephone: '934120310' },
    ],
    ['about a policy of no branch', 'POT', '6', { taskType: 'EVRPOT', ...known }],
    [
      'about a policy that falls due',
      'POT',
      undefined,
      { taskType: 'EVRPOT', ...known, branchExpiration: '01' },
    ],
  ])('%s (%s) is held up by %s', (_, category, text, values) => {
    expect(filledIn(category, values).findFault()?.text).toBe(text);
  });

  it('keeps what is known of a policy when its type is chosen again', () => {
    const form = filledIn('CLI', { taskType: 'LVRCLI', ...known });
    form.group.patchValue({ branchExpiration: '01', bonusExpiration: '200' });
    form.group.patchValue({ taskType: 'LVRCLI' });
    expect(form.group.value).toMatchObject({ branchExpiration: '01', bonusExpiration: '200' });
  });

  it('carries the files of a client under short names, and what belongs to its type alone', () => {
    const form = filledIn('CLI', { taskType: 'EMACLI', ...known, comment: 'Hogar', branchExpiration: '01' });
    const file = {
      filename: 'foto.2020.05.jpg',
      fichero: 'aG9sYQ==',
      alias: 'solicTom',
      description: 'Adjunto',
    };
    const files = [{ ...file, ext: 'jpeg' as const }];
    const sent = [{ ...file, filename: 'foto.jpg', titulo: 'Adjunto' }];
    expect(form.toTask(undefined, files)).toMatchObject({
      customerId: '0010000001',
      customerName: 'Carmen Navarro Ibáñez',
      nombre: 'Carmen Navarro',
      date: '14/02/2030 10:30',
      hour: '10:30',
      comment: 'Hogar',
      commentExpiration: '',
      scope: {},
      documentListFreeTask: sent,
      documentListDueDate: [],
    });

    form.group.patchValue({ taskType: 'LVRCLI' });
    expect(form.toTask(undefined, files)).toMatchObject({
      branchExpiration: '',
      checkExpiration: true,
      commentExpiration: 'Hogar',
      documentListFreeTask: [],
      documentListDueDate: sent,
    });
  });
});
