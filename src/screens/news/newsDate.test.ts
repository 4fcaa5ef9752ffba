/*
 * Checks afternoon, midnight and noon on the 12-hour clock, and that missing times give an empty
 * text.
 */
import { newsDate } from './newsDate';

test.each([
  ['2024-03-03T17:05:00', 'Mar 03, 2024 | 05:05 PM'],
  ['2024-12-31T00:00:00', 'Dec 31, 2024 | 12:00 AM'],
  ['2024-07-04T12:30:00', 'Jul 04, 2024 | 12:30 PM'],
  ['', ''],
  [null, ''],
])('"%s" reads "%s"', (time, text) => {
  expect(newsDate(time)).toBe(text);
});
