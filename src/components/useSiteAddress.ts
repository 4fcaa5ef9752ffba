import { useCallback, useEffect, useState } from 'react';

import { useReduxStore, useRequest, useStore } from '../store/hooks';
import { notificationActions } from '../store/notifications';

/** An address, or how to make one from the viewer's token, which is empty for guests. */
export type WebAddress = string | ((token: string) => string);

/**
 * A page of the maker's site takes a member for a guest once the token in its address has run out, and can't
 * renew it. A request of our own can: so one goes out before such a page opens or loads again. An open page
 * gets each new token.
 */
export function useSiteAddress(url: WebAddress) {
  const ask = useRequest();
  const { getState } = useReduxStore();
  const token = useStore(({ auth }) => auth.userToken);
  const needsToken = typeof url === 'function' && token !== '';
  const [canOpen, setCanOpen] = useState(!needsToken);

  /** Sees to it that the token is good. Tells whether the address is still the same. */
  const checkToken = useCallback(async () => {
    const before = getState().auth.userToken;
    // Any request would do, and the bell needs its count anyway. If it fails, the page says so itself.
    if (needsToken) await ask(notificationActions.getNotificationCount).catch(() => {});
    return getState().auth.userToken === before;
  }, [needsToken, ask, getState]);

  useEffect(() => {
    if (canOpen) return;
    let hasLeft = false;
    checkToken().then(() => hasLeft || setCanOpen(true));
    return () => void (hasLeft = true);
  }, [canOpen, checkToken]);

  const address = typeof url === 'function' ? url(token) : url;
  return { address: canOpen ? address : undefined, checkToken };
}
