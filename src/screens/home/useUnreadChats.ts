import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { log } from '../../platform/log';
import {
  addConnectionListener,
  addMessageListener,
  getLoggedinUser,
  getUnreadMessageCountForAllGroups,
  getUnreadMessageCountForAllUsers,
  removeMessageListener,
} from '../../services/chatService';
import { firstScreenStands } from '../../services/firstScreen';
import { useDispatch, useIsSignedIn } from '../../store/hooks';
import { updateIsNewMessageFound } from '../../store/homeplate';

const LISTENER = 'REALTIME_UNREAD_LISTENER';

const sum = (counts: Record<string, number>) =>
  Object.values(counts).reduce((total, count) => total + count, 0);

/** Keeps the count on the chat button: at each visit, and whenever a message arrives. */
export function useUnreadChats() {
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();

  const getUnreadCountMessages = useCallback(async () => {
    // The log-in to chat ends after the one to the app, and connects.
    if (!(await getLoggedinUser())) return;
    try {
      const ofUsers = sum(await getUnreadMessageCountForAllUsers());
      const ofGroups = sum(await getUnreadMessageCountForAllGroups());
      dispatch(updateIsNewMessageFound(ofUsers + ofGroups));
    } catch (failure) {
      log('Unread messages were not counted:', failure);
    }
  }, [dispatch]);

  useEffect(() => {
    addConnectionListener(LISTENER, { onConnected: getUnreadCountMessages });
    addMessageListener(LISTENER, {
      onTextMessageReceived: getUnreadCountMessages,
      onMediaMessageReceived: getUnreadCountMessages,
    });
    return () => removeMessageListener(LISTENER);
  }, [getUnreadCountMessages]);

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) firstScreenStands.then(getUnreadCountMessages);
    }, [isSignedIn, getUnreadCountMessages]),
  );
}
