import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import type { ChatMessage, ChatUser, Partner, TypingIndicator } from '../../types/chat';
import { useFeature } from '../features';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';

/** So long one notice counts, in milliseconds. Whoever writes on sends the next. */
const BURST = 5000;

const ignore = (failure: unknown) => log('Nobody heard of the typing:', failure);

/** Lets the others know that one writes. A pause tells them nothing; the end of it is told once. */
export function useTypingNotices(partner: Partner, parentMessageId?: number) {
  const isOn = useFeature('isTypingIndicatorsEnabled');
  const burst = useRef<ReturnType<typeof setTimeout>>(undefined);
  const place = { ...receiverOf(partner), metadata: { parentMessageId } };

  const endTyping = () => {
    if (!burst.current) return;
    clearTimeout(burst.current);
    burst.current = undefined;
    chat.endTyping(place).catch(ignore);
  };
  const startTyping = () => {
    if (!isOn || burst.current) return;
    burst.current = setTimeout(endTyping, BURST);
    chat.startTyping(place).catch(ignore);
  };
  const leave = useEffectEvent(endTyping);
  useEffect(() => () => leave(), []);
  return { startTyping, endTyping };
}

/** So long somebody still seems to write after a notice has ended, in milliseconds: the next may follow. */
const PAUSE = 1000;

/** The message that a thread hangs on, for whatever belongs to one. */
const parentOf = (told: TypingIndicator | ChatMessage) =>
  'category' in told ? told.parentMessageId : told.metadata?.parentMessageId;

/** Who writes here at the moment: in the conversation, or in a thread. */
export function useTypist(partner: Partner, parentId?: number) {
  const [typists, setTypists] = useState<{ typist: ChatUser; until: number }[]>([]);
  const isOn = useFeature('isTypingIndicatorsEnabled');
  const { receiverId, receiverType } = receiverOf(partner);

  /** Somebody writes for so long at most, in milliseconds: the end of it may get lost. */
  const hear =
    (time: number, isBeginning = false) =>
    (told: TypingIndicator | ChatMessage) => {
      const { sender, ...to } = told;
      const from = receiverType === 'group' ? to.receiverId : sender?.uid;
      if (!sender || to.receiverType !== receiverType || from !== receiverId) return;
      if (parentOf(told) !== parentId || (receiverType === 'group' && !isOn)) return;
      setTypists((before) => {
        const others = before.filter(({ typist }) => typist.uid !== sender.uid);
        const isWriting = time > 0 && (isBeginning || others.length < before.length);
        return isWriting ? [...others, { typist: sender, until: Date.now() + time }] : others;
      });
    };
  useChatEvents('typing_', {
    onTypingStarted: hear(2 * BURST, true),
    onTypingEnded: hear(PAUSE),
    onTextMessageReceived: hear(0),
    onMediaMessageReceived: hear(0),
    onCustomMessageReceived: hear(0),
    onUserOffline: ({ uid }) =>
      setTypists((before) => before.filter(({ typist }) => typist.uid !== uid)),
  });

  useEffect(() => {
    if (typists.length === 0) return;
    const end = Math.min(...typists.map(({ until }) => until));
    const timer = setTimeout(
      () => setTypists((now) => now.filter(({ until }) => until > end)),
      end - Date.now(),
    );
    return () => clearTimeout(timer);
  }, [typists]);
  return typists.at(-1)?.typist;
}
