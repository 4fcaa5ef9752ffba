/*
 * Keeps one conversation or thread up to date in a reducer and gives its page what it needs to
 * show and write messages. Pages loaded by `useOlderMessages` and `useMissedMessages`, live events
 * of the service and news from the outbox all end up in `tell`, and `changeConversation` settles
 * order and duplicates. What is derived from the messages, such as the last one heard, feeds the
 * hooks that catch up and mark as read.
 */
import { useReducer } from 'react';

import { chat } from '../../services/chatService';
import type { ChatMessage, ChatReceipt, Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { onMemberChange } from '../memberEvents';
import { arrive, placeOf, outboxEvents, waitingFor } from '../outbox';
import { isBy, isIn, receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { changeConversation, emptyConversation, PER_PAGE, type GetPage } from './conversation';
import { useMarkAsRead } from './useMarkAsRead';
import { useMissedMessages } from './useMissedMessages';
import { useOlderMessages } from './useOlderMessages';
import { useSending } from './useSending';

const categories: ChatMessage['category'][] = ['message', 'custom', 'action', 'call'];

/**
 * The messages of a conversation, or of a thread in it: loaded, sent, and kept live. Whoever shows it
 * takes `keyOf(partner)` as its key.
 */
export function useConversation(partner: Partner, parentId?: number) {
  const me = useMe();
  // Both uses of the outbox go by this: what is waiting at the start, and the news that comes
  // later.
  const place = placeOf(me, partner, parentId);
  const hidesDeleted = useFeature('isHideDeletedMessagesEnabled');
  // The first state is built once, on the first render, from what still waits in the outbox.
  // Another partner without a new key would keep these messages.
  const [conversation, tell] = useReducer(changeConversation, undefined, () =>
    waitingFor(place).reduce(
      (before, message) => changeConversation(before, ['messageComposed', message]),
      emptyConversation(hidesDeleted, parentId),
    ),
  );
  const { messages, start, isWhole } = conversation;

  // Older and missed messages are both fetched through here, so `arrive` gets to know the rows of
  // either.
  const getPage: GetPage = async (before, changedSince) => {
    const page = await chat.messages({
      ...receiverOf(partner),
      parentMessageId: parentId,
      categories,
      limit: PER_PAGE,
      after: before,
      changedSince,
      // A deletion is a change, too.
      hideDeleted: hidesDeleted && changedSince === undefined,
    });
    page.rows.forEach(arrive);
    return page;
  };
  const { isLost, loadOlder } = useOlderMessages(conversation, getPage, tell);

  // The newest message of somebody else, as the list runs from old to new. Own texts on their way
  // have a string id, and lines of this phone may have no sender: with 4 from the partner, then an
  // own 5 and "hi", it is 4.
  const heard = messages.findLast(
    (message) => typeof message.id === 'number' && message.sender && !isBy(message, me),
  );
  const { isBehind, catchUp } = useMissedMessages(conversation, heard, getPage, tell);

  // An empty conversation gets no `start`, but its page has no `next`, and that makes it whole.
  const isLoaded = isWhole || start !== undefined;
  const keepWaiting = useMarkAsRead(heard, isLoaded && !isBehind);
  // Does nothing in a thread.
  const hearWaiting = (message: ChatMessage) => void (parentId || keepWaiting(message));

  const receive = (message: ChatMessage) => {
    if (!isIn(partner, message)) return;
    // One's own comes, too, from whichever phone.
    arrive(message);
    // Outside its thread a reply is not put among the messages, so `heard` can't stand for it and
    // it is handed on here.
    if (message.parentMessageId && !isBy(message, me)) hearWaiting(message);
    tell(['messageReceived', message]);
  };
  const update = (change: ChatMessage) => {
    if (isIn(partner, change)) tell(['messageUpdated', change as { id: number }]);
  };
  /** The partner's, about what one has written, or one's own, perhaps from another phone. */
  const hearReceipt = ({ messageId: id, sender, ...receipt }: ChatReceipt) => {
    // `sender` is taken out of the receipt, or it would replace the writer of the message when the
    // news is laid over it.
    const isFromPartner = sender.uid === receiverOf(partner).receiverId;
    // A partner's receipt is passed on even for a message that isn't shown yet: the conversation
    // keeps it until that message comes.
    if (isFromPartner || messages.some((message) => message.id === id))
      tell(['messageUpdated', { id, ...receipt }]);
  };

  useChatEvents('message_', {
    // While the line was down nobody was told of what came, nor of what was read.
    onConnected() {
      // Must come before the new page: it drops the old news, which would otherwise be laid over
      // fresher rows, and notes the newest message known.
      tell(['connected']);
      catchUp();
    },
    onTextMessageReceived: receive,
    onMediaMessageReceived: receive,
    onCustomMessageReceived: receive,
    onMessageEdited: update,
    onMessageDeleted: update,
    onMessagesDelivered: hearReceipt,
    onMessagesRead: hearReceipt,
    onIncomingCallReceived: receive,
    onIncomingCallCancelled: receive,
    onOutgoingCallAccepted: receive,
    onOutgoingCallRejected: receive,
    onCallEnded: receive,
    ...onMemberChange(({ message }) => receive(message)),
  });

  outboxEvents.useListener((news) => void (news.place === place && tell(news.event)));
  const writing = useSending(partner, messages, parentId);
  // A loss is asked for first, so it shows even where messages are loaded.
  const state = isLost ? 'failed' : isLoaded ? 'ready' : 'loading';
  return { messages, state, loadOlder, tell, hearWaiting, ...writing } as const;
}

export type LiveConversation = ReturnType<typeof useConversation>;
