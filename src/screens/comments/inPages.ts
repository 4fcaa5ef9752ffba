import { useMemo, useState } from 'react';

import type { PagedRows } from '../../components/lists/usePagedList';
import { PAGE } from './subjects';

/**
 * The server's newest comments come first, but within a page one reads them in the order in which
 * they were written. Those shown already stay on their page: newer ones lengthen the first.
 */
export function inPages<Row>(
  newestFirst: Row[],
  keyOf: (row: Row) => unknown,
  shown: Row[][] = [],
): Row[][] {
  const numbers = new Map(shown.flatMap((page, number) => page.map((row) => [keyOf(row), number])));
  const lastShown = newestFirst.findLastIndex((row) => numbers.has(keyOf(row)));
  const pages: Row[][] = shown.map(() => []);
  let number = 0;
  newestFirst.forEach((row, index) => {
    const behind = index - lastShown - 1;
    number =
      behind < 0 ? (numbers.get(keyOf(row)) ?? number) : shown.length + Math.floor(behind / PAGE);
    (pages[number] ??= []).unshift(row);
  });
  return pages.filter(({ length }) => length > 0);
}

/** The rows of a list in that order. */
export function useInPages<Row>({ rows, keyOf }: Pick<PagedRows<Row>, 'rows' | 'keyOf'>) {
  const [shown, setShown] = useState(() => ({ rows, pages: inPages(rows, keyOf) }));
  if (shown.rows !== rows) setShown({ rows, pages: inPages(rows, keyOf, shown.pages) });
  return useMemo(() => shown.pages.flat(), [shown.pages]);
}
