import { useReducer } from 'react';

import { onceOnline } from './network';

/**
 * How long a lost picture waits before each further try, in milliseconds. Some don't exist: after these
 * it is asked for only when the network returns, or when the page is refreshed.
 */
const PAUSES = [3000, 10_000, 30_000, 90_000];

/**
 * Asks again for a picture that was lost. Gives how often that has happened, for the picture's key, and
 * what to call when it is lost. One that loads costs nothing more.
 */
export function useImageRetry(picture: string) {
  const [last, tryAgain] = useReducer(
    // Meanwhile a row of a list may show another picture, which must not load anew.
    (before, next: { picture: string; tries: number }) =>
      next.picture === picture ? next : before,
    { picture, tries: 0 },
  );
  const tries = last.picture === picture ? last.tries : 0;
  const onLost = () => onceOnline(() => tryAgain({ picture, tries: tries + 1 }), PAUSES[tries]);
  return [tries, onLost] as const;
}
