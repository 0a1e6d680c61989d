import { FormControl, FormGroup } from '@angular/forms';
import {
  anyPhoneValidator,
  bankAccountValidator,
  dateFormatValidator,
  dateRangeValidator,
  emailValidator,
  fixedPhoneValidator,
  hourValidator,
  maxDateValidator,
  minDateValidator,
  minHourValidator,
  mobilePhoneValidator,
} from './validators';

describe('a check of a date or hour', () => {
  it.each([
    ['format', dateFormatValidator(), { '': null, '05/01/2021': null, '5/1/2021': 'dateInvalid' }],
    ['format', dateFormatValidator(), { '31/02/2021': 'dateInvalid', '2021-01-05': 'dateInvalid' }],
    [
      'earliest day',
      minDateValidator('01/05/2021'),
      { '': null, '5/1/2021': null, '04/01/2021': 'minDateInvalid' },
    ],
    ['earliest day', minDateValidator('2021-01-05'), { '05/01/2021': null, '04/01/2021': 'minDateInvalid' }],
    ['earliest day', minDateValidator('01/05/2021'), { '31/02/2020': null, '2021-01-04': null }],
    ['latest day', maxDateValidator('2021-01-31'), { '31/01/2021': null, '01/02/2021': 'maxDateInvalid' }],
    ['unreadable bound', maxDateValidator('soon'), { '31/01/2021': 'maxDateInvalid' }],
    [
      'hour',
      hourValidator(),
      { '': null, '9:5': null, '24:00': 'hourInvalid', '10:60': 'hourInvalid', '9h': 'hourInvalid' },
    ],
    [
      'earliest hour',
      minHourValidator('10:15'),
      { '10:15': null, '10:14': 'minHourInvalid', '9:5': 'minHourInvalid' },
    ],
    ['earliest hour', minHourValidator('10:15'), { '': null, '25:00': null }],
  ])('%s', (_, check, results) => {
    for (const [text, error] of Object.entries(results))
      expect({ text, errors: check(new FormControl(text)) }).toEqual({
        text,
        errors: error && { [error]: true },
      });
  });

  it.each([
    ['', '', null],
    ['01/02/2021', '', 'dateVoid'],
    ['01/02/2021', '01/02/2021', null],
    ['01/02/2021', '02/02/2021', null],
    ['02/02/2021', '01/02/2021', 'dateMinor'],
    ['1/2/2021', '01/02/2021', 'dateMinor'],
    ['no date', '01/02/2021', 'dateMinor'],
  ])('range from "%s" to "%s"', (start, end, error) => {
    const range = new FormGroup({ 'date-start': new FormControl(start), 'date-end': new FormControl(end) });
    expect(dateRangeValidator()(range)).toEqual(error && { [error]: true });
  });
});

describe('a check of contact data', () => {
  it.each([
    [
      'correctEmailPattern',
      emailValidator(),
      { right: ['ana.gil+seguros@correo.com.es', 'iñaki@peña.es'] },
      { wrong: ['ana@correo', 'ana@correo,es', 'ana gil@correo.es', '@correo.es'] },
    ],
    [
      'correctPhonePattern',
      fixedPhoneValidator(),
      { right: ['934120310', '810203040', '0034934120310'] },
      { wrong: ['630410222', '93412031', '999999999'] },
    ],
    [
      'correctMobilePhonePattern',
      mobilePhoneValidator(),
      { right: ['630410222', '0034730410222', '00441234567890'] },
      {
        wrong: [
          '666666666',
          '530410222',
          '63041',
          '0034934120310',
          '0034666666666',
          '00411111111111',
          '00441234',
        ],
      },
    ],
    [
      'correctBothPhonePattern',
      anyPhoneValidator(),
      { right: ['630410222', '934120310'] },
      { wrong: ['530410222', '63041022'] },
    ],
    [
      'accountNumberInvalid',
      bankAccountValidator(),
      { right: ['ES91 2100 0418 4502 0005 1332', 'gb82WEST12345698765432'] },
      { wrong: ['ES91 2100 0418 4502 0005 1323', '21000418450200051332'] },
    ],
  ])('%s', (error, check, { right }, { wrong }) => {
    const errors = (text: string) => Object.keys(check(new FormControl(text)) ?? {});
    expect(['', ...right].filter((text) => errors(text).length > 0)).toEqual([]);
    expect(wrong.filter((text) => errors(text)[0] !== error)).toEqual([]);
  });
});
