import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { onReturnToApp } from '../../platform/appState';
import { firstScreenReady } from '../../services/firstScreen';
import { liveStarts } from '../../services/socket';
import { useIsSignedIn, useRequest } from '../../store/hooks';
import { notificationActions } from '../../store/notifications';

/**
 * Keeps the count on the bell, also while another page is open. Live events change it, but a phone that slept or
 * had no line hasn't heard them.
 */
export function useUnreadNotifications() {
  const ask = useRequest();
  const isSignedIn = useIsSignedIn();

  const count = useCallback(() => {
    if (!isSignedIn) return;
    // A count that got lost comes with the next live connection.
    firstScreenReady.then(() => ask(notificationActions.getNotificationCount)).catch(() => {});
  }, [isSignedIn, ask]);

  useFocusEffect(count);
  useEffect(() => onReturnToApp(count), [count]);
  useEffect(() => liveStarts.subscribe(count), [count]);
}
