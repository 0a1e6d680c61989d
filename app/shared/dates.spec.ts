import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { readStandardDay, writeDay } from 'library/dates';
import { dayWeek, monthWeeks } from './calendar/month-grid';
import { DateHeadingPipe } from './date-heading.pipe';

describe('the calendar', () => {
  const shape = (weeks: ReturnType<typeof monthWeeks>) => {
    const days = weeks.flat();
    return [
      weeks.length,
      writeDay(days[0].date),
      writeDay(days[days.length - 1].date),
      days.filter((day) => !day.numDay).length,
    ];
  };

  it.each([
    ['2021-05-15', true, [6, '26/04/2021', '06/06/2021', 0]],
    ['2021-02-28', true, [5, '01/02/2021', '07/03/2021', 0]],
    ['2021-02-28', false, [4, '01/02/2021', '28/02/2021', 0]],
    ['2021-03-01', false, [5, '01/03/2021', '04/04/2021', 4]],
    ['2021-05-31', false, [6, '26/04/2021', '06/06/2021', 11]],
  ])('lays out the month of %s, other days shown: %s', (day, showAllDays, expected) => {
    expect(shape(monthWeeks(readStandardDay(day)!, showAllDays))).toEqual(expected);
  });

  it.each([
    ['2021-01-10', [1, '04/01/2021', '10/01/2021', 0]],
    ['2021-01-11', [1, '11/01/2021', '17/01/2021', 0]],
  ])('lays out the week of %s', (day, expected) => {
    expect(shape(dayWeek(readStandardDay(day)!, true))).toEqual(expected);
  });
});

it('heads a day with its name', () => {
  vi.useFakeTimers({ now: new Date('2021-01-07T23:30'), toFake: ['Date'] });
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const translate = TestBed.inject(TranslateService);
  translate.setTranslation('es', {
    DATES: { OF: 'de', MONTHS: { january: 'Enero' }, WEEKDAY: { tuesday: 'Martes', friday: 'Viernes' } },
  });
  translate.use('es');
  const pipe = TestBed.runInInjectionContext(() => new DateHeadingPipe());

  expect(['2021-01-07', '2021-01-06', '2021-01-08', '2021-01-05'].map((day) => pipe.transform(day))).toEqual([
    'Hoy, 07 de Enero 2021',
    'Ayer, 06 de Enero 2021',
    'Viernes, 08 de Enero 2021',
    'Martes, 05 de Enero 2021',
  ]);
  vi.useRealTimers();
});
