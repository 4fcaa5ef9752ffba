import { formatViewCount } from './formatViewCount';

test.each([
  [undefined, '0'],
  [null, '0'],
  [999, '999'],
  [1000, '1K'],
  // In the computer 1.15 is a little less.
  [1150, '1.1K'],
  [1250, '1.3K'],
  [9999, '10K'],
  [999_999, '1000K'],
  [1_000_000, '1M'],
  [2_500_000_000, '2.5B'],
])('%s is written %s', (count, text) => {
  expect(formatViewCount(count)).toBe(text);
});
