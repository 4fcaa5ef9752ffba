import { useEffect, useEffectEvent, useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { retryOnce } from '../../services/retry';
import type { ChatMessage } from '../../types/chat';
import { useIsLookedAt } from '../useIsLookedAt';

/**
 * Tells the service up to where the person has read: to `heard`, the newest message of somebody else. That means
 * all before it, too, so nothing is read while some of that is missing. Gives what takes messages that wait, but
 * don't show here, such as a reply in a thread.
 */
export function useMarkAsRead(heard: ChatMessage | undefined, isComplete: boolean) {
  const [waitingId, setWaitingId] = useState(0);
  const isLookedAt = useIsLookedAt();
  const unreadId = Math.max(waitingId, heard && !('readAt' in heard) ? Number(heard.id) : 0);
  const markRead = useEffectEvent(() => {
    if (!isLookedAt || !isComplete || !unreadId) return;
    retryOnce(() => chat.markAsRead({ id: unreadId })).then(
      () => setWaitingId((id) => (id > unreadId ? id : 0)),
      (failure) => log('Not marked as read:', failure),
    );
  });
  useEffect(() => markRead(), [isLookedAt, isComplete, unreadId]);
  return ({ id }: ChatMessage) => setWaitingId(Number(id));
}
