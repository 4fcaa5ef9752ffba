import { userLogoutApi } from '../api/account';
import { forgetSession } from '../api/client';
import { log } from '../platform/log';
import * as chat from '../services/chatService';
import type { SessionEnd } from '../services/endOfSession';
import { openInNextRoot } from '../services/navigation';
import { getUserId, removeAllKeys } from '../services/session';
import { renewSocket } from '../services/socket';
import type { Store } from '../store';
import type { Page } from '../types/routes';

/**
 * The one end of a session: for log-out, forced log-out, deactivation, deletion and an inactive
 * account. It leaves nothing of the person on the phone, but what they have written if their log-in has
 * only run out. Then it opens a page of the app that is left.
 */
export async function endSession(store: Store, how: SessionEnd, next?: Page) {
  await removeAllKeys(how);
  chat.logout().catch((failure) => log('Chat log-out:', failure));
  forgetSession(how);
  renewSocket();
  store.dispatch({ type: 'SIGN_OUT' });
  if (next) openInNextRoot(...next);
}

/** The server no longer accepts the session. The phone doesn't wait for the server's log-out. */
export async function endRefusedSession(store: Store) {
  // First the refused requests say so, on the pages that still stand for them.
  await new Promise((resolve) => setTimeout(resolve));
  const user = await getUserId();
  userLogoutApi({ user }).catch(() => {});
  await endSession(store, 'run out', ['Login']);
}
