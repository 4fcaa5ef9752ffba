import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import type { ChatUser, Partner, TypingIndicator } from '../../types/chat';
import { useFeature } from '../features';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';

/** Who writes is told of again after so long, in milliseconds. */
const BURST = 5000;

const ignore = (failure: unknown) => log('Nobody heard of the typing:', failure);

/** Lets the others know that one writes. A pause tells them nothing; the end of it is told once. */
export function useTypingNotices(partner: Partner) {
  const isOn = useFeature('isTypingIndicatorsEnabled');
  const burst = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endTyping = () => {
    if (!burst.current) return;
    clearTimeout(burst.current);
    burst.current = undefined;
    chat.endTyping(receiverOf(partner)).catch(ignore);
  };
  const startTyping = () => {
    if (!isOn || burst.current) return;
    burst.current = setTimeout(endTyping, BURST);
    chat.startTyping(receiverOf(partner)).catch(ignore);
  };
  const leave = useEffectEvent(endTyping);
  useEffect(() => () => leave(), []);
  return { startTyping, endTyping };
}

/** Who writes here at the moment. */
export function useTypist(partner: Partner) {
  const [typists, setTypists] = useState<ChatUser[]>([]);
  const isOn = useFeature('isTypingIndicatorsEnabled');
  const { receiverId, receiverType } = receiverOf(partner);

  const change = (indicator: TypingIndicator, isTyping: boolean) => {
    const { sender } = indicator;
    const from = receiverType === 'group' ? indicator.receiverId : sender.uid;
    if (indicator.receiverType !== receiverType || from !== receiverId) return;
    if (receiverType === 'group' && !isOn) return;
    setTypists((before) => [
      ...before.filter(({ uid }) => uid !== sender.uid),
      ...(isTyping ? [sender] : []),
    ]);
  };
  useChatEvents('typing_', {
    onTypingStarted: (indicator) => change(indicator, true),
    onTypingEnded: (indicator) => change(indicator, false),
  });

  // The end of it may get lost.
  useEffect(() => {
    if (typists.length === 0) return;
    const timer = setTimeout(() => setTypists([]), 2 * BURST);
    return () => clearTimeout(timer);
  }, [typists]);
  return typists.at(-1);
}
