/*
 * Checks which texts count as a link, and that a long text which almost matches is turned down
 * without runaway backtracking in the pattern.
 */
import { isLink } from './isLink';

test.each([
  ['https://varno.test/tourney/rules?year=2026&round=3', true],
  ['HTTP://www.varno.test', true],
  ['varno.test/100%25', true],
  ['login', false],
  ['Login', false],
  ['video.ended', true],
  ['see https://varno.test', false],
  ['https://varno', false],
  ['https://varno.test/#top', false],
  ['ftp://varno.test', false],
  ['', false],
])('"%s" is a link: %s', (text, isOne) => expect(isLink(text)).toBe(isOne));

test('a long text is judged at once', () => {
  const start = process.cpuUsage();
  expect(isLink(`${'a.'.repeat(50_000)}!`)).toBe(false);
  // In microseconds, so five seconds. CPU time is measured instead of the clock, so other work on
  // the machine doesn't count.
  expect(process.cpuUsage(start).user).toBeLessThan(5_000_000);
});
