import { inPages } from './inPages';

const numbers = (from: number, to: number) =>
  Array.from(
    { length: Math.abs(to - from) + 1 },
    (_, index) => from + Math.sign(to - from) * index,
  );

const itself = (row: number) => row;

test.each([
  ['a short conversation reads from its start', [numbers(3, 1)], numbers(1, 3)],
  [
    'older pages follow, each in its own order',
    [numbers(13, 1)],
    [...numbers(4, 13), ...numbers(1, 3)],
  ],
  [
    'what one reads stays in its order when newer ones come',
    [numbers(25, 16), numbers(25, 6), numbers(27, 6), numbers(27, 1)],
    [...numbers(16, 27), ...numbers(6, 15), ...numbers(1, 5)],
  ],
  [
    'and when one is gone, or back again',
    [numbers(25, 6), [...numbers(25, 17), ...numbers(15, 6)], numbers(25, 6)],
    [...numbers(16, 25), ...numbers(6, 15)],
  ],
  ['a list that starts anew has nothing to keep', [numbers(13, 1), numbers(25, 24)], [24, 25]],
  ['nothing stays nothing', [[]], []],
])('%s', (_title, arrivals, shown) => {
  const pages = arrivals.reduce<number[][]>((before, rows) => inPages(rows, itself, before), []);
  expect(pages.flat()).toEqual(shown);
});
