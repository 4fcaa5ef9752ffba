import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';

import { useOnReconnect } from '../../components/useOnReconnect';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { retryOnce, retryWhile } from '../../services/retry';
import type { ChatMessage, ChatReceipt, Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { onMemberChange } from '../memberEvents';
import { arrive, placeOf, outboxEvents, waitingFor } from '../outbox';
import { isBy, isIn, receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { useIsLookedAt } from '../useIsLookedAt';
import { changeConversation, emptyConversation, type Page } from './conversation';
import { useSending } from './useSending';

const PER_PAGE = 30;
/** After an interruption of so many pages, a conversation begins anew. */
const LONG = 20;
const categories: ChatMessage['category'][] = ['message', 'custom', 'action', 'call'];

/** A group's machine tells who came and went. So many such lines leave nothing to read on a page. */
const isNoise = ({ rows }: Page, isFirst: boolean) =>
  rows.filter(({ category, sender }) => category === 'action' && sender?.uid === 'app_system')
    .length > (isFirst ? 5 : PER_PAGE - 1);

/**
 * The messages of a conversation, or of a thread in it: loaded, sent, and kept live. Whoever shows it
 * takes `keyOf(partner)` as its key.
 */
export function useConversation(partner: Partner, parentId?: number) {
  const me = useMe();
  const place = placeOf(me, partner, parentId);
  const hidesDeleted = useFeature('isHideDeletedMessagesEnabled');
  const [conversation, tell] = useReducer(changeConversation, undefined, () =>
    waitingFor(place).reduce(
      (before, message) => changeConversation(before, ['messageComposed', message]),
      emptyConversation(hidesDeleted, parentId),
    ),
  );
  const { messages } = conversation;
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  const getPage = async (after?: number, changedSince?: number) => {
    const page = await chat.messages({
      ...receiverOf(partner),
      parentMessageId: parentId,
      categories,
      limit: PER_PAGE,
      after,
      changedSince,
      // A deletion is a change, too.
      hideDeleted: hidesDeleted && changedSince === undefined,
    });
    page.rows.forEach(arrive);
    return page;
  };

  const isLoading = useRef(false);
  const loadOlder = async () => {
    if (isLoading.current || conversation.isWhole) return;
    isLoading.current = true;
    try {
      let { start } = conversation;
      let isFirst, page;
      do {
        isFirst = start === undefined;
        page = await getPage(start);
        tell(['messageFetched', { page, start }]);
        start = page.rows[0]?.id;
      } while (isNoise(page, isFirst));
      setState('ready');
    } catch (failure) {
      log('A page of messages was lost:', failure);
      setState('failed');
    }
    isLoading.current = false;
  };
  const loadFirst = useRef(loadOlder);
  useEffect(() => void loadFirst.current(), []);
  useOnReconnect(state === 'failed', loadOlder);

  /** While messages are missing: when the last one before them was sent. */
  const [behindSince, setBehindSince] = useState<number>();
  const isBehind = behindSince !== undefined;

  /** Up to this one something waits that doesn't show here: a reply in a thread. */
  const [waitingId, setWaitingId] = useState(0);
  const hearWaiting = ({ id }: ChatMessage) => void (parentId || setWaitingId(Number(id)));

  // Whoever reads a message has read all before it, unless some of that is missing.
  const isLookedAt = useIsLookedAt();
  const heard = messages.findLast(
    (message) => typeof message.id === 'number' && message.sender && !isBy(message, me),
  );
  const unreadId = Math.max(waitingId, heard && !('readAt' in heard) ? Number(heard.id) : 0);
  const isLoaded = conversation.isWhole || conversation.start !== undefined;
  const markRead = useEffectEvent(() => {
    if (!isLookedAt || isBehind || !isLoaded || !unreadId) return;
    retryOnce(() => chat.markAsRead({ id: unreadId })).then(
      () => setWaitingId((id) => (id > unreadId ? id : 0)),
      (failure) => log('Not marked as read:', failure),
    );
  });
  useEffect(() => markRead(), [isLookedAt, isBehind, isLoaded, unreadId]);

  /**
   * The newest messages, back to those that are shown, and what has changed among the rest since then, in
   * seconds: whoever reads up there keeps their place, and isn't given all of it anew.
   */
  const getMissed = async (since: number, isNewest: () => boolean) => {
    const getNewest: typeof getPage = async (...query) => {
      const page = await getPage(...query);
      // The next turn may have brought newer ones by now.
      if (!isNewest()) throw new Error('The line has broken once more.');
      return page;
    };
    let missed = await getNewest();
    const isGap = (first: number) =>
      first > Number(conversation.start) && !messages.some(({ id }) => id === first);
    for (let pages = 1; pages < LONG && isGap(missed.rows[0]?.id); pages += 1) {
      const { rows, next } = await getNewest(missed.rows[0].id);
      missed = { rows: [...rows, ...missed.rows], next };
    }
    tell(['messageFetchedAgain', missed]);

    let first = missed.rows[0]?.id;
    if (isGap(first)) return;
    while (first > Number(conversation.start)) {
      const { rows: changed } = await getNewest(first, since);
      tell(['changesFetched', changed]);
      first = changed[0]?.id;
    }
  };
  const catchUps = useRef(0);
  useEffect(() => () => void (catchUps.current += 1), []);
  const catchUp = () => {
    const turn = (catchUps.current += 1);
    const isNewest = () => turn === catchUps.current;
    // Only the line brings what others write: it has told of all that happened before the newest of that.
    const since = behindSince ?? heard?.sentAt ?? 0;
    setBehindSince(since);
    retryWhile(() => getMissed(since, isNewest), isNewest).then(
      () => {
        setState('ready');
        setBehindSince(undefined);
      },
      (failure) => log('Missed messages are still missing:', failure),
    );
  };

  const receive = (message: ChatMessage) => {
    if (!isIn(partner, message)) return;
    // One's own comes, too, from whichever phone.
    arrive(message);
    if (message.parentMessageId && !isBy(message, me)) hearWaiting(message);
    tell(['messageReceived', message]);
  };
  const update = (change: ChatMessage) => {
    if (isIn(partner, change)) tell(['messageUpdated', change as { id: number }]);
  };
  /** The partner's, about what one has written, or one's own, perhaps from another phone. */
  const hearReceipt = ({ messageId: id, sender, ...receipt }: ChatReceipt) => {
    const isFromPartner = sender.uid === receiverOf(partner).receiverId;
    if (isFromPartner || messages.some((message) => message.id === id))
      tell(['messageUpdated', { id, ...receipt }]);
  };

  useChatEvents('message_', {
    // While the line was down nobody was told of what came, nor of what was read.
    onConnected() {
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
  return { messages, state, loadOlder, tell, hearWaiting, ...writing };
}

export type LiveConversation = ReturnType<typeof useConversation>;
