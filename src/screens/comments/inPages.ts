import { PAGE } from './subjects';

/**
 * The server's newest comments come first, but within a page one reads them in the order in which
 * they were written.
 */
export const inPages = <Row>(newestFirst: Row[]) =>
  newestFirst.flatMap((_, index) =>
    index % PAGE === 0 ? newestFirst.slice(index, index + PAGE).reverse() : [],
  );
