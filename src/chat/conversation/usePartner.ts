/*
 * Keeps the partner of an open conversation current from two sources: a fetch of the conversation,
 * and events that change single facts in between. Both pass through one live record, so an answer
 * that was asked for before an event doesn't undo it. Events come in for other people and groups
 * too, so they are compared with the receiver's id before they change anything.
 */
import { useEffect, useEffectEvent } from 'react';

import { useRefetchAfterActions } from '../../components/useRefetchAfterActions';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { retryOnce } from '../../services/retry';
import type { ChatGroup, ChatMessage, ChatUser, Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { groupEvents, onGroupUpdated } from '../groupEvents';
import { newsOfGroup, onMemberChange } from '../memberEvents';
import { outboxEvents } from '../outbox';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { useIsLookedAt } from '../useIsLookedAt';
import { blockEvents } from './blocking';
import { useLiveRecord } from './useLiveRecord';

/**
 * Whom one talks to, as the service knows them now. Whoever opens a conversation may know less. The same
 * answer tells whether something waits to be read.
 */
export function usePartner(opened: Partner, hearWaiting: (newest: ChatMessage) => void) {
  const me = useMe();
  const { record: partner, ...live } = useLiveRecord(opened);
  const { receiverId, receiverType } = receiverOf(opened);

  // Merges into `item` and leaves `type` alone. It starts from the record of that moment, so two
  // changes in a row both last.
  const change = (facts: Partial<ChatUser> | Partial<ChatGroup>) =>
    live.change((now) => ({ ...now, item: { ...now.item, ...facts } }) as Partner);

  const read = () => {
    // This has to come before the request: an event heard while that runs is then applied to the
    // answer as well. A retry still counts as the same fetch.
    const show = live.beginFetch();
    return retryOnce(() => chat.getConversation({ receiverId, receiverType })).then(
      ({ conversationWith, lastMessage, unreadMessageCount }) => {
        if (unreadMessageCount > 0 && lastMessage) hearWaiting(lastMessage);
        show({ type: receiverType, item: conversationWith } as Partner);
      },
      (failure) => {
        // After any failure but a group's 404, the partner stays as shown.
        log('Nothing new about the partner:', failure);
        // Nobody is told that a group was deleted.
        if (receiverType === 'group' && failure.code === 404) change({ hasJoined: false });
      },
    );
  };
  const isLookedAt = useIsLookedAt();
  const readOnVisit = useEffectEvent(read);
  useEffect(() => {
    if (isLookedAt) readOnVisit();
  }, [isLookedAt]);
  useRefetchAfterActions(read);

  const hearPresence = ({ uid, status }: ChatUser) => {
    // The explicit undefined overwrites the earlier time, which would otherwise stay beside the
    // new status.
    if (uid === receiverId) change({ status, lastActiveAt: undefined });
  };
  useChatEvents('head_', {
    onConnected: read,
    onUserOnline: hearPresence,
    onUserOffline: hearPresence,
    ...onMemberChange((member) => {
      if (member.group.guid === receiverId) change(newsOfGroup(member, me));
    }),
    ...onGroupUpdated((guid) => void (guid === receiverId && read())),
  });
  // Whoever can't be reached may be gone.
  outboxEvents.useListener(({ event: [name] }) => void (name === 'errorInSentMessage' && read()));
  groupEvents.useListener(({ group }) => {
    if (group.guid === receiverId) change(group);
  });
  blockEvents.useListener(({ uid, blockedByMe }) => {
    if (uid === receiverId) change({ blockedByMe });
  });

  return partner;
}
