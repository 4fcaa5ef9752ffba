import { useCallback, useEffect, useRef } from 'react';

/** How long a further press is ignored after one, in milliseconds. */
export const PRESS_THROTTLE = { page: 1000, request: 2000 };

/** After the answer, a press isn't half of a double tap. In milliseconds. */
const AFTER_ANSWER = 500;

/**
 * Runs an action at most once in the given time, counted from the press that ran it. One that gives
 * `false` has done nothing: the next press counts. So does one soon after the button was busy.
 */
export function useThrottledPress<Args extends unknown[]>(
  action: ((...args: Args) => unknown) | undefined,
  pause: number,
  isBusy = false,
) {
  const latest = useRef(action);
  useEffect(() => void (latest.current = action));
  const lastRun = useRef(-Infinity);
  useEffect(() => {
    if (!isBusy) lastRun.current = Math.min(lastRun.current, Date.now() - pause + AFTER_ANSWER);
  }, [isBusy, pause]);
  return useCallback(
    (...args: Args) => {
      const now = Date.now();
      if (now - lastRun.current < pause) return;
      lastRun.current = now;
      if (latest.current?.(...args) === false) lastRun.current = -Infinity;
    },
    [pause],
  );
}
