/** What lists that come page by page make of a page, on a screen as well as in the store. */

export const idOf = (row: unknown) => (row as { _id: string })._id;

/** A row that comes again takes the place of the one shown. */
export const eachOnce = <Row>(rows: Row[], keyOf: (row: Row) => string = idOf) => [
  ...new Map(rows.map((row) => [keyOf(row), row])).values(),
];

/** A list after a page has arrived: the first page starts it anew, the others follow what is there. */
export const withPage = <Row>(shown: Row[], rows: Row[] = [], page?: number) =>
  eachOnce(page === 1 ? rows : [...shown, ...rows]);

/** What follows the last of the rows shown that the first ones, read anew, still hold. */
export function restBelow<Row>(first: Row[], shown: Row[], keyOf: (row: Row) => string = idOf) {
  const keys = new Set(first.map(keyOf));
  const last = shown.findLastIndex((row) => keys.has(keyOf(row)));
  return last < 0 ? [] : shown.slice(last + 1);
}
