import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { eventEmitter } from '../services/eventEmitter';
import { navigationRef, pageInFront } from '../services/navigation';
import { showErrorMessage } from '../services/snackbar';
import type { Id } from '../types/records';
import { actionEnds } from './useRefetchAfterActions';

/** Opens, closes or goes back. */
type Step = () => void;

/**
 * What comes next on the screen. A step by itself closes the page or brings it up to date: if another page lies
 * above, it waits until the person is back. One that opens a page is taken `here`, at once or never; the one
 * `elsewhere` takes its place for who has gone on.
 */
export type NextStep = Step | { here: Step; elsewhere?: Step } | void;

/** Tells whoever has gone on `what` has failed, and leads back to it. What was sent is kept. */
export const sayUnsent = (failure: unknown, what: string, reopen: Step) =>
  showErrorMessage(failure, 'It is kept for another try.', {
    what,
    action: { title: 'Open', onPress: reopen },
  });

/**
 * The error of an action that has kept what was written: after the page was left, a snackbar says `what` has
 * failed, and leads back to it.
 */
export const unsent = (failure: unknown, what: string, reopen: Step) => ({
  here: () => void showErrorMessage(failure),
  elsewhere: () => void sayUnsent(failure, what, reopen),
});

/** The keys of the actions that run just now, on whatever page. */
const underWay = new Set<unknown>();
const changes = eventEmitter();

/**
 * For requests after a press. The action does its work and reports the result, wherever the person is by
 * then. The step on the screen that it returns is taken only on the page where it began, and not once that
 * has closed. If it fails, the server's words say why.
 *
 * A sheet or a menu passes its subject as `showing`: closing it counts as leaving.
 *
 * An action that several pages offer, but that can be done only once, has the same `key` on all: while it
 * runs on one of them, it does on all.
 */
export function useAsyncAction(showing?: unknown, key?: Id) {
  const [running, setRunning] = useState(0);
  const visit = useRef<object>(undefined);
  useEffect(() => {
    visit.current = { showing };
    return () => void (visit.current = undefined);
  }, [showing]);

  const run = async (action: () => Promise<NextStep>) => {
    const start = { visit: visit.current, page: pageInFront(), time: performance.now() };
    const isOpen = () => visit.current === start.visit;
    const isHere = () => isOpen() && pageInFront() === start.page;
    setRunning((count) => count + 1);
    underWay.add(key);
    changes.emit();
    const next = await action().catch(showErrorMessage);
    underWay.delete(key);
    changes.emit();
    actionEnds.emit(start.time);
    setRunning((count) => count - 1);

    if (typeof next === 'object') return (isHere() ? next.here : next.elsewhere)?.();
    if (!next || isHere()) return next?.();
    const stop = navigationRef.addListener('state', () => {
      if (isOpen() && !isHere()) return;
      stop();
      if (isOpen()) next();
    });
  };
  const isUnderWay = useSyncExternalStore(
    changes.subscribe,
    () => key !== undefined && underWay.has(key),
  );
  return { run, isRunning: running > 0 || isUnderWay };
}
