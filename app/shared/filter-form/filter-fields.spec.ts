import type { FilterCode } from '../../services/tasks/tasks.records';
import { type CodeField, type CodesField, createField, type DatesField } from './filter-fields';

const texts = (key: string) => key.replace('FILTERS_ADVANCED.', '');

describe('Filters over codes', () => {
  const elements = [
    { code: 'E', value: 'En curso' },
    { code: 7, value: '' },
    { code: '', value: '' },
    { code: null, value: 'Ninguno' },
  ];
  const codes = () => createField({ codType: 0, key: 'origen', elements }, texts) as CodesField;
  const code = () => createField({ codType: 2, key: 'origen', elements }, texts) as CodeField;

  it('name each option by its label, else by a text of ours', () => {
    expect(codes().boxes.map(({ label }) => label)).toEqual(['En curso', 'ORIGEN.7', 'ORIGEN.']);
    expect(code().options.map(({ value }) => value)).toEqual(['En curso', 'ORIGEN.7', 'ORIGEN.', 'Ninguno']);
  });

  it.each<[FilterCode[], FilterCode[], string]>([
    [[], [], ''],
    [['gone'], [], ''],
    [['7', 'gone', 'E'], ['E', '7'], '(2)'],
    [['%%'], ['%%'], '(1)'],
    [[''], ['%%'], '(1)'],
  ])('of which many apply show %j as %j', (stored, value, summary) => {
    const field = codes();
    field.restore(stored);
    expect([field.getValue(), field.getFilterValue()]).toEqual([value, summary]);
  });

  it.each<[FilterCode[], FilterCode[], string]>([
    [['gone'], [], ''],
    [['7'], [7], '(ORIGEN.7)'],
    [[''], [''], '(ORIGEN.)'],
  ])('of which one applies show %j as %j', (stored, value, summary) => {
    const field = code();
    field.restore(stored);
    expect([field.getValue(), field.getFilterValue()]).toEqual([value, summary]);
  });

  it('count an empty code that has a label', () => {
    const definition = { codType: 0, key: 'empleado', elements: [{ code: '', value: 'Nadie' }] };
    const field = createField(definition, texts) as CodesField;
    field.boxes[0].control.setValue(true);
    expect(field.getChosen()).toEqual([{ code: '%%', value: 'Nadie' }]);
  });
});

describe('A filter over days', () => {
  let field: DatesField;
  beforeEach(() => {
    const elements: { code: string; value: [string, string] }[] = [
      { code: 'FUTUR', value: ['2026-03-05', '2027-03-05'] },
      { code: 'ZRANG', value: ['2026-01-01', '2026-12-31'] },
    ];
    field = createField({ codType: 1, key: 'fechaCreacion', elements }, texts) as DatesField;
  });

  it('takes the days of a preset, and none without one', () => {
    field.setDate('FUTUR');
    expect(field.getValue()).toEqual(['05/03/2026', '05/03/2027']);
    expect(field.getFilterValue()).toBe('(05/03/2026-05/03/2027)');
    field.setDate(null);
    expect(field.getValue()).toEqual([]);
    expect(field.control.valid).toBe(true);
  });

  it('keeps the days of yesterday’s preset until they are changed', () => {
    field.restore(['04/03/2026', '04/03/2027'], 'FUTUR');
    expect(field.select.value).toBe('FUTUR');
    expect(field.getValue()).toEqual(['04/03/2026', '04/03/2027']);
    field.start.setValue('03/03/2026');
    expect(field.start.errors).toEqual({ minDateInvalid: true });
  });

  it.each([undefined, null, '', 'GONE'])(
    'keeps days whose preset is %j, and checks their format only',
    (preset) => {
      field.restore(['01/01/1990', '02/01/1990'], preset);
      expect(field.select.value).toBe('');
      field.start.setValue('31/12/1989');
      expect(field.getValue()).toEqual(['31/12/1989', '02/01/1990']);
      field.start.setValue('31/13/1989');
      expect(field.start.errors).toEqual({ dateInvalid: true });
    },
  );

  it.each([
    ['01/02/2026', '', 'FILTERS_ADVANCED.DATE.ERROR_DATE_VOID'],
    ['02/02/2026', '01/02/2026', 'FILTERS_ADVANCED.DATE.ERROR_DATE_MINOR'],
    ['01/02/2026', '01/01/2027', ''],
  ])('applies no range from "%s" to "%s"', (start, end, error) => {
    field.setDate('ZRANG');
    field.dates.setValue({ 'date-start': start, 'date-end': end });
    expect(field.getErrorDate()).toBe(error);
    expect(field.control.invalid).toBe(true);
    expect(field.getValue()).toEqual([]);
  });
});
