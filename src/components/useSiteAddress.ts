import { useCallback, useEffect, useState } from 'react';

import { useReduxStore, useStore } from '../store/hooks';
import { useNotificationCount } from '../store/useNotificationCount';

/** An address, or how a page of the maker's site is told who looks: by their token, or none for a guest. */
export type WebAddress = string | ((token: string) => string);

/**
 * Such a page can't renew the token. So it opens, and loads again, only once the server has taken that for
 * a request of our own, which renews one that has run out. An open page gets each new one.
 */
export function useSiteAddress(url: WebAddress) {
  const { getState } = useReduxStore();
  const token = useStore(({ auth }) => auth.userToken);
  const countNotifications = useNotificationCount();
  const isOpen = typeof url === 'string' || !token;
  const [isChecked, setIsChecked] = useState(isOpen);

  /** Whether the address is still the same afterwards. */
  const check = useCallback(async () => {
    const before = getState().auth.userToken;
    // Without an answer the page fails for the same reason.
    if (!isOpen) await countNotifications().catch(() => {});
    return getState().auth.userToken === before;
  }, [isOpen, countNotifications, getState]);

  const isDue = !isChecked;
  useEffect(() => {
    if (!isDue) return;
    let hasLeft = false;
    check().then(() => hasLeft || setIsChecked(true));
    return () => void (hasLeft = true);
  }, [isDue, check]);

  const address = typeof url === 'string' ? url : url(token);
  return { address: isChecked ? address : undefined, check };
}
