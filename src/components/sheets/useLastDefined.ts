import { useState } from 'react';

/** What a sheet is about. Nothing is given any more once it closes, but it shows until it has gone. */
export function useLastDefined<Thing>(given?: Thing) {
  const [last, setLast] = useState(given);
  if (given !== undefined && given !== last) setLast(given);
  return last;
}
