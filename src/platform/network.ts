import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether the phone is connected: once at first, then at each change. */
export function onNetworkState(listener: (isConnected: boolean) => void): () => void {
  let isOver = false;
  let last: boolean | undefined;
  const report = (state: NetworkState) => {
    const isConnected = state.isConnected === true;
    // Android reports a change of the signal, too.
    if (isOver || isConnected === last) return;
    last = isConnected;
    listener(isConnected);
  };
  getNetworkStateAsync().then(report, () => {});
  const subscription = addNetworkStateListener(report);
  return () => {
    isOver = true;
    subscription.remove();
  };
}

/** Tells each time the phone is connected again. */
export function onReconnect(listener: () => void): () => void {
  let wasConnected = true;
  return onNetworkState((isConnected) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected;
  });
}

const awaiting = new Set<() => void>();

let stopListening: (() => void) | undefined;

/**
 * Takes a step once, when the phone is connected again. However many wait for it, one listens.
 * With a pause, in milliseconds, the step waits no longer than that: the server alone may have been gone.
 */
export function onceOnline(step: () => void, pause?: number) {
  stopListening ??= onReconnect(flushOnlineCallbacks);
  awaiting.add(step);
  if (pause) setTimeout(() => awaiting.delete(step) && step(), pause);
}

/** A refresh of a page loads its missing pictures, too. */
export function flushOnlineCallbacks() {
  stopListening?.();
  stopListening = undefined;
  const due = [...awaiting];
  awaiting.clear();
  due.forEach((step) => step());
}

/** One look at whether the internet can be reached. Not knowing counts as no. */
export const isInternetReachable = () =>
  getNetworkStateAsync().then(
    (state) => state.isInternetReachable === true,
    () => false,
  );

/** One look at whether the phone has no network at all. Not knowing counts as having one. */
export const isOffline = () =>
  getNetworkStateAsync()
    .then(({ isConnected }) => isConnected === false)
    .catch(() => false);
