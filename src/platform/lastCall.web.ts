const LAST_CALL = 'LAST_CALL';
let lastCall = '';

/**
 * Only the window that was in the call goes back into it after a reload. A copy of the window gets a copy of its
 * store, too, so the call lies there only between two pages.
 */
export async function readLastCall() {
  lastCall = sessionStorage.getItem(LAST_CALL) ?? lastCall;
  sessionStorage.removeItem(LAST_CALL);
  return lastCall;
}
addEventListener('pagehide', () => lastCall && sessionStorage.setItem(LAST_CALL, lastCall));

export async function saveLastCall(call: string) {
  lastCall = call;
  sessionStorage.removeItem(LAST_CALL);
}
