/*
 * Checks the wording of timeAgo on both sides of the limits between its units.
 */
import { timeAgo } from './TimeAgo';

const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];

// Counts are rounded down: 364 days hold twelve months of 30 days, but not yet a year of 365.
test.each([
  [-600, 'Just now'],
  [28, 'Just now'],
  [29, '29 seconds ago'],
  [MINUTE, '1 minute ago'],
  [HOUR - 1, '59 minutes ago'],
  [DAY - MINUTE, '23 hours ago'],
  [7 * DAY - HOUR, '6 days ago'],
  [7 * DAY, '1 week ago'],
  [29 * DAY, '4 weeks ago'],
  [30 * DAY, '1 month ago'],
  [364 * DAY, '12 months ago'],
  [365 * DAY, '1 year ago'],
  [730 * DAY, '2 years ago'],
])('%s seconds ago reads "%s"', (seconds, text) => {
  // A stopped clock gives the test and timeAgo the same present, so no second slips in between.
  jest.useFakeTimers({ now: 2_000_000_000_000 });
  expect(timeAgo(new Date(Date.now() - seconds * 1000).toISOString())).toBe(text);
});

test('no date at all is an empty text', () => expect(timeAgo('')).toBe(''));
