import { useEffect, useRef, useState } from 'react';

import { pageInFront } from '../services/navigation';
import { sayWhy } from '../services/snackbar';

/** Opens, closes or goes back. */
type Step = () => void;

/** What comes next on the screen and, where it matters, what comes instead for who has gone on. */
export type NextStep = Step | { here: Step; elsewhere: Step } | void;

/**
 * For what a press sends away for. An errand does its work and says what there is to say, wherever
 * the person is by then. The step on the screen that it comes back with is taken only on the page
 * where it began. If it fails, the server's words say why.
 *
 * A sheet or a menu tells what it is `showing`: for its errands, closing it is leaving.
 */
export function useErrand(showing?: unknown) {
  const [running, setRunning] = useState(0);
  const visit = useRef<object>(undefined);
  useEffect(() => {
    visit.current = { showing };
    return () => void (visit.current = undefined);
  }, [showing]);

  const run = async (errand: () => Promise<NextStep>) => {
    const start = { visit: visit.current, page: pageInFront() };
    setRunning((count) => count + 1);
    const next = await errand().catch(sayWhy);
    setRunning((count) => count - 1);

    const isHere = visit.current === start.visit && pageInFront() === start.page;
    if (typeof next === 'object') (isHere ? next.here : next.elsewhere)();
    else if (isHere) next?.();
  };
  return { run, isRunning: running > 0 };
}
