/** For lists that come page by page, on screens as well as in the store. */

export const idOf = (row: unknown) => (row as { _id: string })._id;

/** A row that comes again takes the place of the one shown. */
export const uniqueBy = <Row>(rows: Row[], keyOf: (row: Row) => string = idOf) => [
  ...new Map(rows.map((row) => [keyOf(row), row])).values(),
];

/** A list after a page has arrived: the first page starts it anew, the others follow what is there. */
export const withPage = <Row>(shown: Row[], rows: Row[] = [], page?: number) =>
  uniqueBy(page === 1 ? rows : [...shown, ...rows]);

/** The rows below the first ones, which were loaded again. Some of those may have moved up. */
export function restBelow<Row>(first: Row[], shown: Row[], keyOf: (row: Row) => string = idOf) {
  const keys = new Set(first.map(keyOf));
  const shownKeys = shown.map(keyOf);
  const last = first.map(keyOf).findLast((key) => shownKeys.includes(key));
  if (last === undefined) return [];
  return shown.slice(shownKeys.indexOf(last) + 1).filter((row) => !keys.has(keyOf(row)));
}
