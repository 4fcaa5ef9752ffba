import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useChatEvents } from '../../chat/useChatEvents';
import { log } from '../../platform/log';
import { chat, getLoggedinUser } from '../../services/chatService';
import { firstScreenStands } from '../../services/firstScreen';
import { useDispatch, useIsSignedIn } from '../../store/hooks';
import { updateIsNewMessageFound } from '../../store/homeplate';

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
      const { users, groups } = await chat.unreadCounts();
      dispatch(updateIsNewMessageFound(sum(users) + sum(groups)));
    } catch (failure) {
      log('Unread messages were not counted:', failure);
    }
  }, [dispatch]);

  useChatEvents('REALTIME_UNREAD_LISTENER', {
    onConnected: getUnreadCountMessages,
    onTextMessageReceived: getUnreadCountMessages,
    onMediaMessageReceived: getUnreadCountMessages,
  });

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) firstScreenStands.then(getUnreadCountMessages);
    }, [isSignedIn, getUnreadCountMessages]),
  );
}
