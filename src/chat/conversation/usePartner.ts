import { useEffect, useEffectEvent, useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import type { ChatGroup, ChatUser, Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { groupNews } from '../groups/groupNews';
import { onMemberChange } from '../memberEvents';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { useIsLookedAt } from '../useIsLookedAt';
import { blockNews } from './blocking';

/** Whom one talks to, as the service knows them now. Whoever opens a conversation may know less. */
export function usePartner(opened: Partner) {
  const me = useMe();
  const [partner, setPartner] = useState(opened);
  const { receiverId, receiverType } = receiverOf(opened);

  const change = (facts: Partial<ChatUser> | Partial<ChatGroup>) =>
    setPartner((now) => ({ ...now, item: { ...now.item, ...facts } }) as Partner);

  const read = () =>
    chat.getConversation({ receiverId, receiverType }).then(
      // What has changed meanwhile is newer.
      ({ conversationWith: item }) =>
        setPartner((now) => {
          const known = now === partner ? item : { ...item, ...now.item };
          return { ...now, item: known } as Partner;
        }),
      (failure) => log('Nothing new about the partner:', failure),
    );
  const isLookedAt = useIsLookedAt();
  const readOnVisit = useEffectEvent(read);
  useEffect(() => {
    if (isLookedAt) readOnVisit();
  }, [isLookedAt]);

  const hearPresence = ({ uid, status }: ChatUser) => {
    if (uid === receiverId) change({ status, lastActiveAt: undefined });
  };
  const hearGroup = (group: ChatGroup, isMine: boolean) => {
    if (group.guid === receiverId) change(isMine ? group : { membersCount: group.membersCount });
  };
  useChatEvents('head_', {
    onConnected: read,
    onUserOnline: hearPresence,
    onUserOffline: hearPresence,
    ...onMemberChange(({ group, user }) => hearGroup(group, user.uid === me.uid)),
  });
  groupNews.useNews(({ group }) => hearGroup(group, true));
  blockNews.useNews(({ uid, blockedByMe }) => {
    if (uid === receiverId) change({ blockedByMe });
  });

  return partner;
}
