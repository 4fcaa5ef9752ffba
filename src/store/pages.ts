/** A list after a page has arrived: the first page starts it anew, the others follow what is there. */
export const withPage = <Row>(shown: Row[], rows: Row[] = [], page?: number) =>
  page === 1 ? rows : [...shown, ...rows];
