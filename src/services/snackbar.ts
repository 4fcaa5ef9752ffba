import { isCancel } from 'axios';

import { isOffline } from '../platform/network';
import { sessionEnds } from './endOfSession';
import { explain, NO_NETWORK, UNKNOWN_ERROR } from './failures';

type Snackbar = {
  message: string;
  duration: number;
  /** What can be done about it. */
  action?: { title: string; onPress: () => void };
};

/**
 * How long a snackbar stays after the time that its words take, in milliseconds. One with something to
 * press has to be reached.
 */
export const SNACKBAR = { short: 1500, long: 2750, toPress: 8000 };
/** What a word takes a slow reader, in milliseconds. */
const A_WORD = 300;

/** The oldest comes first. */
let shown: readonly Snackbar[] = [];
const NONE: typeof shown = [];
/** Where a snackbar can be drawn. The last one lies in front. */
let places: symbol[] = [];
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/**
 * A toast: says something in passing, at the top of whatever is in front. A newer message stands below it, and
 * takes none of its time.
 */
export function showSnackbar(
  message: string,
  { duration = SNACKBAR.short, action }: Partial<Omit<Snackbar, 'message'>> = {},
) {
  const stays = duration + message.split(/\s+/).length * A_WORD;
  const others = shown.filter((other) => other.message !== message);
  shown = [...others, { message, duration: stays, action }];
  tell();
}

/**
 * Says why something failed, in the server's words if it had any. Who has gone on since is told first
 * `what` it was, and can do something about it.
 */
export async function showErrorMessage(
  failure: unknown,
  otherwise = UNKNOWN_ERROR,
  left?: { what: string; action: Snackbar['action'] },
) {
  // A mere sign stands for a request that was dropped, and the end of a session cancels all of its
  // requests: nothing has gone wrong.
  if (typeof failure === 'symbol' || isCancel(failure)) return;
  const said = explain(failure)?.message;
  const isReason = said && said !== UNKNOWN_ERROR;
  const message = isReason ? said : (await isOffline()) ? NO_NETWORK : otherwise;
  if (!left) return showSnackbar(message, { duration: SNACKBAR.long });
  const { what, action } = left;
  showSnackbar(`${what} ${message}`, { duration: SNACKBAR.toPress, action });
}

/** Unless it is said which: all that have nothing to press. */
export function hideSnackbar(snackbar?: Snackbar) {
  shown = shown.filter((other) => (snackbar ? other !== snackbar : other.action));
  tell();
}

// What can be pressed leads to what the person had open. Whose log-in has run out still learns what has failed.
sessionEnds.subscribe((how) => {
  shown =
    how === 'log-out'
      ? shown.filter(({ action }) => !action)
      : shown.map((snackbar) => ({ ...snackbar, action: undefined }));
  tell();
});

export const snackbarsAt = (place: symbol) => (place === places.at(-1) ? shown : NONE);

export function offerPlace(place: symbol) {
  places = [...places, place];
  tell();
  return () => {
    places = places.filter((other) => other !== place);
    tell();
  };
}

export function listenToSnackbar(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
