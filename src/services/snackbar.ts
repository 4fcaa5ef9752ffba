type Snackbar = { message: string; duration: number; lines: number };

/** How long a snackbar stays, in milliseconds. */
export const SNACKBAR = { short: 1500, long: 2750 };

let shown: Snackbar | undefined;
const listeners = new Set<() => void>();

function show(next: Snackbar | undefined) {
  shown = next;
  listeners.forEach((tell) => tell());
}

/** Says something in passing, at the bottom of whatever is in front. A newer message replaces it. */
export function showSnackbar(
  message: string | undefined,
  { duration = SNACKBAR.short, lines = 2 }: Partial<Omit<Snackbar, 'message'>> = {},
) {
  if (message) show({ message, duration, lines });
}

export const currentSnackbar = () => shown;
export const hideSnackbar = (snackbar: Snackbar) => void (snackbar === shown && show(undefined));

export function listenToSnackbar(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
