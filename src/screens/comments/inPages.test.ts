import { inPages } from './inPages';

const numbers = (from: number, to: number) =>
  Array.from(
    { length: Math.abs(to - from) + 1 },
    (_, index) => from + Math.sign(to - from) * index,
  );

test.each([
  ['a short conversation reads from its start', numbers(1, 3), [3, 2, 1]],
  ['older pages follow, each in its own order', numbers(1, 13), [...numbers(10, 1), 13, 12, 11]],
  ['nothing stays nothing', [], []],
])('%s', (_title, newestFirst, shown) => {
  expect(inPages(newestFirst)).toEqual(shown);
});
