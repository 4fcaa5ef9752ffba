import { useCallback, useEffect, useRef } from 'react';

/** How long a further press is ignored after one, in milliseconds. */
export const PRESS_PAUSE = { page: 1000, request: 2000, favourites: 4000 };

/** Runs an action at most once in the given time, counted from the press that ran it. */
export function usePressGuard<Args extends unknown[]>(
  action: ((...args: Args) => void) | undefined,
  pause: number,
) {
  const latest = useRef(action);
  useEffect(() => void (latest.current = action));
  const lastRun = useRef(-Infinity);
  return useCallback(
    (...args: Args) => {
      const now = Date.now();
      if (now - lastRun.current < pause) return;
      lastRun.current = now;
      latest.current?.(...args);
    },
    [pause],
  );
}
