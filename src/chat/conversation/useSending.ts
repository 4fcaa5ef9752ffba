import { useEffect, useRef, useState } from 'react';

import { upload } from '../../api/uploads';
import type { Picked } from '../../platform/pickMedia';
import { chat } from '../../services/chatService';
import { enqueue } from '../../services/requestQueue';
import { showSnackbar } from '../../services/snackbar';
import type { Attachment, ChatMessage, Partner, Receiver } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { arrive, compose, discard, fail, failedIn, isLost, placeOf, outboxEvents } from '../outbox';
import { receiverOf } from '../partner';
import { playSound } from '../parts/ChatSounds';

/** What somebody writes. */
type Written = Pick<ChatMessage, 'category' | 'type' | 'text' | 'data'>;
type Composed = ChatMessage & Receiver & { _id: string };

/** Sends what somebody writes in a conversation, or in a thread of it, and knows what has failed there. */
export function useSending(partner: Partner, messages: ChatMessage[], parentId?: number) {
  const me = useMe();

  // Replies don't show in the conversation, but one that has failed must not be forgotten in its thread.
  const getNotSent = () =>
    failedIn(placeOf(me, partner)).filter(
      (message): message is Composed => !parentId || message.parentMessageId === parentId,
    );
  const [notSent, setNotSent] = useState(getNotSent);
  outboxEvents.useListener(() => setNotSent(getNotSent()));

  const newest = useRef<number>(undefined);
  useEffect(() => {
    newest.current = messages.findLast(({ id }) => typeof id === 'number')?.id as number;
  }, [messages]);

  /** What was written, or has failed before. Tells whether it has arrived. */
  const deliver = async ({ error: _error, _after, ...composed }: Composed) => {
    const { _composedAt, id: _noId, sender: _me, data, ...message } = composed;
    const place = placeOf(me, partner, message.parentMessageId);
    compose(place, composed);
    const photo = data?.attachments?.[0];
    try {
      // What is written after a photo waits for it, so that all read both in this order.
      const answer = await enqueue(place, async () => {
        const sent = photo ? await uploaded(photo) : data;
        return chat.sendMessage({ ...message, ...(sent && { data: sent }) });
      });
      arrive(answer);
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
    const message = { ...written, ...receiverOf(partner), parentMessageId: parentId };
    const data = photo && { url: photo.url, attachments: [{ url: photo.url, name: photo.name }] };
    const mine = { _id, id: _id, _composedAt: Date.now(), sender: me };
    // A text is heard at once, a photo or a sticker when it has arrived.
    const isText = written.type === 'text';
    if (isText) playSound('outgoingMessageAlert');
    const isSent = await deliver({ ...message, ...(data && { data }), ...mine });
    if (isSent && !isText) playSound('outgoingMessageAlert');
  };

  const giveUp = (message: Composed) =>
    discard(placeOf(me, partner, message.parentMessageId), message);
  return { send, failed: { messages: notSent, sendAgain: deliver, giveUp } };
}

async function uploaded({ url, name }: Attachment) {
  const address = await upload(url, name);
  return { url: address, attachments: [{ url: address, name }] };
}
