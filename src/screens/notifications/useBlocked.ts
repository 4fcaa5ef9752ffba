import { useEffect } from 'react';

import { log } from '../../platform/log';
import { retryWhile } from '../../services/retry';
import { getNotificationBlockedStatus, setNotificationBlockedStatus } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest, useDispatch, useReduxStore, useStore } from '../../store/hooks';
import { notificationsBlocked } from '../../store/notifications';
import { settingsActions } from '../../store/settings';
import { Strings } from '../../theme/strings';

/** Whether the viewer wants no notifications. For a moment that isn't known. */
export function useBlocked() {
  const ask = useRequest();
  const dispatch = useDispatch();
  const store = useReduxStore();
  const blocked = useStore(({ notifications }) => notifications.blocked);

  useEffect(() => {
    let hasLeft = false;
    const known = () => store.getState().notifications.blocked;
    const learn = async () => {
      const stored = await getNotificationBlockedStatus();
      if (!known()) dispatch(notificationsBlocked(stored === 'true'));
      const before = known();
      const { result } = await retryWhile(
        () => ask(settingsActions.getNotificationStatus),
        () => !hasLeft,
      );
      // Whoever has decided meanwhile knows better.
      if (before !== known() || before?.isSaving) return;
      dispatch(notificationsBlocked(result.block));
      setNotificationBlockedStatus(result.block);
    };
    learn().catch((failure) => log('Whether notifications are blocked is not known:', failure));
    return () => void (hasLeft = true);
  }, [ask, dispatch, store]);

  const toggle = async () => {
    const blockvalue = !blocked?.isBlocked;
    dispatch(notificationsBlocked(blockvalue, true));
    try {
      await ask(settingsActions.blockNotification, { blockvalue });
    } catch (failure) {
      // Whoever has logged out leaves nothing behind.
      if (failure === CANCELLED) return;
      dispatch(notificationsBlocked(!blockvalue));
      return showSnackbar(Strings.somethingWentWrong, { duration: SNACKBAR.long });
    }
    dispatch(notificationsBlocked(blockvalue));
    setNotificationBlockedStatus(blockvalue);
    const outcome = blockvalue ? 'Blocked' : 'Unblocked';
    showSnackbar(`Notification ${outcome} Successfully`, { duration: SNACKBAR.long });
  };

  return { ...blocked, toggle };
}
