import { useEffect, useEffectEvent, useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { retryOnce } from '../../services/retry';
import type { ArrivedMessage, ChatMessage, Partner } from '../../types/chat';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';

/** The message that a thread hangs on, as the service knows it now. Whoever opens the thread may know less. */
export function useParentMessage(partner: Partner, opened: ArrivedMessage) {
  const [parent, setParent] = useState(opened);

  const hear = (news: ChatMessage) => {
    // A photo just sent is still the one on this phone.
    if (news.id === opened.id) setParent({ ...(news as ArrivedMessage), data: opened.data });
  };
  const read = () =>
    retryOnce(() =>
      chat.messages({
        ...receiverOf(partner),
        categories: [opened.category],
        hideDeleted: false,
        limit: 1,
        after: opened.id + 1,
      }),
    ).then(
      ({ rows }) => rows.forEach(hear),
      (failure) => log('Nothing new about the thread:', failure),
    );
  const readFirst = useEffectEvent(read);
  useEffect(() => void readFirst(), []);
  useChatEvents('threadmessage_', {
    // What happened to it while the line was down, nobody was told.
    onConnected: read,
    onMessageEdited: hear,
    onMessageDeleted: hear,
  });
  return parent;
}
