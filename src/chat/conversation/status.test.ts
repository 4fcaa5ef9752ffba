/*
 * Checks the words below a name against a fixed `now`, so that the outcome doesn't hang on the day
 * of the run.
 */
import { statusOf } from './status';

/**
 * Months count from 0: this is 15 February.
 */
const now = new Date(2024, 1, 15, 21, 30);

// The cases of last month and last year fall on the 15th, too: the day alone would make them
// today.
test.each([
  ['of this morning', new Date(2024, 1, 15, 9, 5), '9:05 AM'],
  ['just after midnight', new Date(2024, 1, 15, 0, 1), '12:01 AM'],
  ['of last night', new Date(2024, 1, 14, 23, 59), 'Yesterday, 11:59 PM'],
  ['of the day before', new Date(2024, 1, 13, 12, 30), '13/02/2024'],
  ['of last month', new Date(2024, 0, 15, 9, 5), '15/01/2024'],
  ['of last year', new Date(2023, 1, 15, 9, 5), '15/02/2023'],
])('somebody was last seen at a time %s', (_title, seen, words) => {
  // The service counts in seconds, a `Date` in milliseconds.
  const item = {
    uid: 'theo',
    name: 'Theo',
    status: 'offline',
    lastActiveAt: +seen / 1000,
  } as const;
  expect(statusOf({ type: 'user', item }, now)).toBe(words);
  expect(statusOf({ type: 'user', item: { ...item, status: 'online' } }, now)).toBe('online');
});

test.each([
  [undefined, ''],
  [1, '1 Member'],
  [12, '12 Members'],
])('a group of %s', (membersCount, words) => {
  const item = { guid: 'snacks', name: 'Snacks', owner: 'theo', membersCount };
  expect(statusOf({ type: 'group', item })).toBe(words);
});
