import { useState } from 'react';

/** The subject of a sheet. While it closes, the page has cleared it, but the sheet still shows it. */
export function useLastDefined<Thing>(given?: Thing) {
  const [last, setLast] = useState(given);
  if (given !== undefined && given !== last) setLast(given);
  return last;
}
