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

/** How long a snackbar stays once its words have been read, in milliseconds. A button takes time to reach. */
export const SNACKBAR = { short: 1500, long: 2750, toPress: 8000 };
/** For a slow reader to read a word. In milliseconds. */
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
 * Says why something failed, in the server's words if it had any. After the page was left: `what` has failed,
 * and a button that leads back to it.
 */
export async function showErrorMessage(
  failure: unknown,
  otherwise = UNKNOWN_ERROR,
  left?: { what: string; action: Snackbar['action'] },
) {
  // A symbol stands for a cancelled request, and the end of a session cancels all of its requests: nothing
  // has failed.
  if (typeof failure === 'symbol' || isCancel(failure)) return;
  const said = explain(failure)?.message;
  const isReason = said && said !== UNKNOWN_ERROR;
  const message = isReason ? said : (await isOffline()) ? NO_NETWORK : otherwise;
  if (!left) return showSnackbar(message, { duration: SNACKBAR.long });
  const { what, action } = left;
  showSnackbar(`${what} ${message}`, { duration: SNACKBAR.toPress, action });
}

/** Without an argument: all that have no button. */
export function hideSnackbar(snackbar?: Snackbar) {
  shown = shown.filter((other) => (snackbar ? other !== snackbar : other.action));
  tell();
}

// Buttons lead to pages that the former person had open.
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
