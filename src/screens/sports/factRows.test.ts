/*
 * Looks up single rows of the table by their label, with one set of facts per case and a fixed day
 * as today.
 */
import { factRows } from './factRows';

/**
 * Months count from 0, so this is 15 June 2027.
 */
const now = new Date(2027, 5, 15);

test.each([
  ['the league in capitals', { sportsdata_league: 'nba' }, 'League', 'NBA'],
  ['a number', { jersey_number: '0' }, 'Jersey Number', '0'],
  ['no number yet', { jersey_number: '00' }, 'Jersey Number', '--'],
  ['an empty field', { position: '' }, 'Position', '--'],
  ['a birthday that is today', { dob: '2000-06-15' }, 'Age', '27'],
  ['a birthday that is tomorrow', { dob: '2000-06-16T00:00:00.000Z' }, 'Age', '26'],
  ['less than a year', { dob: '2027-01-01' }, 'Age', '--'],
  ['no date', { dob: 'unknown' }, 'Age', '--'],
  ['nothing at all', {}, 'Age', '--'],
])('%s', (_title, facts, label, value) => {
  expect(new Map(factRows(facts, now) as [string, string][]).get(label)).toBe(value);
});
