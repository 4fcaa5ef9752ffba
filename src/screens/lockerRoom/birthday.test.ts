import { forServer, returnDateString, turned } from './birthday';

test.each([
  // what the server says, the day that is meant
  ['1996-03-01T00:00:00.000Z', '1996-03-01'],
  ['1962-03-01T00:00:00Z', '1962-03-01'],
  ['1996-03-01', '1996-03-01'],
  ['03-01-1996', '1996-03-01'],
  // A moment of the day it was here.
  [new Date(1996, 2, 1, 23, 30).toISOString(), '1996-03-01'],
  [new Date(1996, 2, 1, 0, 30).toISOString(), '1996-03-01'],
  ['soon', ''],
  ['', ''],
  [null, ''],
  [undefined, ''],
])('%s is the birthday %s', (birthday, day) => expect(returnDateString(birthday)).toBe(day));

test('a day is read as day, month and year, and sent as month, day and year', () => {
  expect([turned('1996-03-01'), turned(turned('1996-03-01')), forServer('1996-03-01')]).toEqual([
    '01-03-1996',
    '1996-03-01',
    '03-01-1996',
  ]);
  expect([turned(''), forServer('')]).toEqual(['', '']);
});
