import { useEffect, useEffectEvent } from 'react';

import { useAsyncAction } from '../../components/useAsyncAction';
import { onNotificationTap } from '../../platform/push';
import { openPageOnceThere } from '../../services/navigation';
import { getAuthToken } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest } from '../../store/hooks';
import { notificationActions } from '../../store/notifications';
import { Strings } from '../../theme/strings';
import type { Id, PushMessage } from '../../types/records';

/** A tap on a notification leads to what it tells of, also when it starts the app. */
export function usePushTaps(closeMenu?: () => void) {
  const ask = useRequest();
  const { run } = useAsyncAction();

  const openComments = (comment: Id, from?: string) =>
    run(async () => {
      try {
        const { data } = await ask(notificationActions.fetchPostDetailsFromComment, comment);
        const postcard = data.result.post_id;
        return { here: () => openPageOnceThere('Comments', { postcard, from }) };
      } catch (failure) {
        if (failure === CANCELLED) return;
        const say = () => showSnackbar(Strings.somethingWentWrong, { duration: SNACKBAR.long });
        setTimeout(say, 1000);
      }
    });

  const handleNotificationPress = useEffectEvent(async ({ data }: PushMessage) => {
    closeMenu?.();
    if (!(await getAuthToken())) return;

    const { context_type, context_id = '', created_user_name } = data ?? {};
    switch (context_type) {
      case 'post':
        return openPageOnceThere('FeedExpanded', { itemData: { _id: context_id } });
      case 'comment':
        return openComments(context_id);
      case 'comment varnotv':
        return openComments(context_id, 'varnoTV');
      case 'request':
      case 'zone invitation':
      case 'invite accept':
      case 'invite reject':
      case 'user':
        if (!created_user_name) break;
        return openPageOnceThere('LockerRoom', { user: created_user_name, enableBack: true });
    }
    openPageOnceThere('Notifications');
  });
  useEffect(() => onNotificationTap(handleNotificationPress), []);
}
