import { HoursPipe } from './hours.pipe';

it.each([
  ['05/03/2025 09:30', '09:00 - 10:00'],
  ['05/03/2025 08:05', '08:00 - 09:00'],
  ['05/03/2025 23:15', '23:00 - 00:00'],
  ['', ''],
])('a task that begins at "%s" shows "%s"', (start, hours) => {
  expect(new HoursPipe().transform(start)).toBe(hours);
});
