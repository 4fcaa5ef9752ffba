import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';

import { upload } from '../../api/uploads';
import { useOnReconnect } from '../../components/useOnReconnect';
import { log } from '../../platform/log';
import type { Picked } from '../../platform/pickMedia';
import { chat } from '../../services/chatService';
import { inTurn } from '../../services/inTurn';
import { showSnackbar } from '../../services/snackbar';
import { twice, untilHeard } from '../../services/untilHeard';
import type { Attachment, ChatMessage, ChatReceipt, Partner, Receiver } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { onMemberChange } from '../memberEvents';
import { arrive, compose, discard, fail, failedIn, isLost, sending, waitingFor } from '../outbox';
import { isBy, isIn, keyOf, receiverOf } from '../partner';
import { playSound } from '../parts/ChatSounds';
import { useChatEvents } from '../useChatEvents';
import { useIsLookedAt } from '../useIsLookedAt';
import { changeConversation, emptyConversation, PER_PAGE, type Page } from './conversation';

/** After an interruption of so many pages, a conversation begins anew. */
const LONG = 20;
const categories: ChatMessage['category'][] = ['message', 'custom', 'action', 'call'];

/** What somebody writes. */
export type Written = Pick<ChatMessage, 'category' | 'type' | 'text' | 'data'>;

/** A group's machine tells who came and went. So many such lines leave nothing to read on a page. */
const isNoise = (page: Page, isFirst: boolean) =>
  page.filter(({ category, sender }) => category === 'action' && sender?.uid === 'app_system')
    .length > (isFirst ? 5 : PER_PAGE - 1);

/**
 * The messages of a conversation, or of a thread in it: loaded, sent, and kept live. Whoever shows it
 * takes `keyOf(partner)` as its key.
 */
export function useConversation(partner: Partner, parentId?: number) {
  const me = useMe();
  const placeOf = (thread?: number) => [me.uid, keyOf(partner), thread].join(' ');
  const place = placeOf(parentId);
  const hidesDeleted = useFeature('isHideDeletedMessagesEnabled');
  const [conversation, tell] = useReducer(changeConversation, undefined, () =>
    waitingFor(place).reduce(
      (before, message) => changeConversation(before, ['messageComposed', message]),
      emptyConversation(hidesDeleted, parentId),
    ),
  );
  const { messages } = conversation;
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const thread = parentId === undefined ? {} : { parentMessageId: parentId };

  const getPage = async (after?: number, changedSince?: number) => {
    const query = { ...receiverOf(partner), ...thread, categories, limit: PER_PAGE, after };
    // A deletion is a change, too.
    const hideDeleted = hidesDeleted && changedSince === undefined;
    const { rows } = await chat.messages({ ...query, hideDeleted, changedSince });
    rows.forEach(arrive);
    return rows;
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
        start = page[0]?.id;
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

  // Whoever reads a message has read all before it, unless some of that is missing.
  const isLookedAt = useIsLookedAt();
  const heard = messages.findLast(
    (message) => typeof message.id === 'number' && message.sender && !isBy(message, me),
  );
  const unreadId = heard && !('readAt' in heard) ? Number(heard.id) : undefined;
  const markRead = useEffectEvent(() => {
    if (!isLookedAt || isBehind || unreadId === undefined) return;
    twice(() => chat.markAsRead({ id: unreadId })).catch((failure) =>
      log('Not marked as read:', failure),
    );
  });
  useEffect(() => markRead(), [isLookedAt, isBehind, unreadId]);

  /**
   * The newest messages, back to those that are shown, and what has changed among the rest since then, in
   * seconds: whoever reads up there keeps their place, and isn't given all of it anew.
   */
  const getMissed = async (since: number) => {
    let missed = await getPage();
    const isGap = (first: number) =>
      first > Number(conversation.start) && !messages.some(({ id }) => id === first);
    for (let pages = 1; pages < LONG && isGap(missed[0]?.id); pages += 1)
      missed = [...(await getPage(missed[0].id)), ...missed];
    tell(['messageFetchedAgain', missed]);

    let first = missed[0]?.id;
    if (isGap(first)) return;
    while (first > Number(conversation.start)) {
      const changed = await getPage(first, since);
      tell(['changesFetched', changed]);
      first = changed[0]?.id;
    }
  };
  const catchUps = useRef(0);
  useEffect(() => () => void (catchUps.current += 1), []);
  const catchUp = () => {
    const turn = (catchUps.current += 1);
    // Only the line brings what others write: it has told of all that happened before the newest of that.
    const since = behindSince ?? heard?.sentAt ?? 0;
    setBehindSince(since);
    untilHeard(
      () => getMissed(since),
      () => turn === catchUps.current,
    ).then(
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

  // Replies don't show in the conversation, but one that has failed must not be forgotten in its thread.
  const getNotSent = () =>
    failedIn(placeOf()).filter(
      (message): message is Composed => !parentId || message.parentMessageId === parentId,
    );
  const [notSent, setNotSent] = useState(getNotSent);
  sending.useNews((news) => {
    if (news.place === place) tell(news.event);
    setNotSent(getNotSent());
  });

  const newest = useRef<number>(undefined);
  useEffect(() => {
    newest.current = messages.findLast(({ id }) => typeof id === 'number')?.id as number;
  }, [messages]);

  /** What was written, or has failed before. Tells whether it has arrived. */
  const deliver = async ({ error: _error, _after, ...composed }: Composed) => {
    const { _composedAt, id: _noId, sender: _me, data, ...message } = composed;
    const place = placeOf(message.parentMessageId);
    compose(place, composed);
    try {
      const photo = data?.attachments?.[0];
      const sent = photo ? await uploaded(photo) : data;
      const next = { ...message, ...(sent && { data: sent }) };
      arrive(await inTurn(place, () => chat.sendMessage(next)));
      return true;
    } catch (failure) {
      const failed = { ...composed, error: failure as Error, _after: newest.current };
      fail(place, failed);
      if (isLost(failed) && message.parentMessageId)
        showSnackbar('The message that you answered was deleted.');
      return false;
    }
  };

  /** Shows a message at once, and sends it. A photo is uploaded first. */
  const send = async (written: Written, photo?: Picked) => {
    const _id = `_${Math.random().toString(36).slice(2, 11)}`;
    const message = { ...written, ...receiverOf(partner), ...thread };
    const data = photo && { url: photo.url, attachments: [{ url: photo.url, name: photo.name }] };
    const mine = { _id, id: _id, _composedAt: Date.now(), sender: me };
    // A text is heard at once, a photo or a sticker when it has arrived.
    const isText = written.type === 'text';
    if (isText) playSound('outgoingMessageAlert');
    const isSent = await deliver({ ...message, ...(data && { data }), ...mine });
    if (isSent && !isText) playSound('outgoingMessageAlert');
  };

  const giveUp = (message: Composed) => discard(placeOf(message.parentMessageId), message);
  const failed = { messages: notSent, sendAgain: deliver, giveUp };
  return { messages, state, loadOlder, send, failed, tell };
}

type Composed = ChatMessage & Receiver & { _id: string };

async function uploaded({ url, name }: Attachment) {
  const address = await upload(url, name);
  return { url: address, attachments: [{ url: address, name }] };
}

export type LiveConversation = ReturnType<typeof useConversation>;
