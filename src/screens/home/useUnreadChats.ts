import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onMemberChange } from '../../chat/memberEvents';
import { useChatEvents } from '../../chat/useChatEvents';
import { useRefetchAfterActions } from '../../components/useRefetchAfterActions';
import { log } from '../../platform/log';
import { onceOnline } from '../../platform/network';
import { chat, getLoggedinUser, startFanChat } from '../../services/chatService';
import { firstScreenReady } from '../../services/firstScreen';
import { useDispatch, useIsSignedIn } from '../../store/hooks';
import { updateIsNewMessageFound } from '../../store/homeplate';

const sum = (counts: Record<string, number>) =>
  Object.values(counts).reduce((total, count) => total + count, 0);

let asked = 0;
let shown = 0;

/**
 * Keeps the counts on all chat buttons, also while another page is open: whenever something arrives, is
 * deleted or has been read. It also sees to it that the person gets into the chat.
 */
export function useUnreadChats() {
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();

  const count = useCallback(
    async function count() {
      const number = (asked += 1);
      try {
        const user = await startFanChat();
        if (!user) return onceOnline(count);
        const { users, groups } = await chat.unreadCounts();
        // Somebody else may have come meanwhile, or a newer answer.
        if ((await getLoggedinUser())?.uid !== user.uid || number < shown) return;
        shown = number;
        dispatch(updateIsNewMessageFound(sum(users) + sum(groups), groups));
      } catch (failure) {
        log('Unread messages were not counted:', failure);
        onceOnline(count);
      }
    },
    [dispatch],
  );

  useChatEvents('REALTIME_UNREAD_LISTENER', {
    onConnected: count,
    onTextMessageReceived: count,
    onMediaMessageReceived: count,
    onCustomMessageReceived: count,
    onMessageDeleted: count,
    onIncomingCallReceived: count,
    onOutgoingCallAccepted: count,
    onOutgoingCallRejected: count,
    ...onMemberChange(count),
    async onMessagesRead({ sender }) {
      if (sender.uid === (await getLoggedinUser())?.uid) count();
    },
  });

  // A chat may be on its way out.
  useRefetchAfterActions(count);
  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) firstScreenReady.then(count);
    }, [isSignedIn, count]),
  );
}
