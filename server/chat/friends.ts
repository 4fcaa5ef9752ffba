import type { ChatMessage, Receiver } from '../../src/types/chat';
import { calls } from './answers/calls';
import { tell } from './live';
import { chatUser, chats, type Stored } from './world';

/** Two people who are always there: they read what they get, type, and answer. Told "call me", they call. */
const lines: Record<string, string[]> = {
  theo: ['Ha! Tell that to the referee.', 'I am wearing the lucky socks, so relax.'],
  amina: ['See you at the gate.', 'I am bringing snacks.'],
};
export const friends = Object.keys(lines);

/** In milliseconds, between getting a message, typing and answering. */
const PAUSE = 700;

type Post = (from: string, message: ChatMessage & Receiver) => unknown;
type Read = (sent: { id: number }, viewer: string) => unknown;

export function letFriendsAnswer(heard: Stored, post: Post, read: Read) {
  const { receiverId: friend, receiverType, category, id, parentMessageId } = heard;
  if (receiverType !== 'user' || category !== 'message' || !lines[friend]) return;
  const you = { receiverId: heard.sender.uid, receiverType };
  const typing = { ...you, sender: chatUser(friend), metadata: { parentMessageId } };
  const answer = {
    ...you,
    category,
    type: 'text',
    text: lines[friend][id % lines[friend].length],
    ...(parentMessageId && { parentMessageId }),
  };
  const steps = [
    () => read({ id }, friend),
    () => tell([you.receiverId], 'onTypingStarted', typing),
    () => {
      tell([you.receiverId], 'onTypingEnded', typing);
      if (/\bcall me\b/i.test(heard.text ?? ''))
        calls.initiateCall({ ...you, type: 'video' }, friend);
      else post(friend, answer);
    },
  ];
  const thread = parentMessageId ? chats.messages[parentMessageId - 1] : undefined;
  steps.forEach((step, index) => {
    const takeStep = () => {
      // The world may have begun anew, or the thread have lost its message.
      if (chats.messages.includes(heard) && !thread?.deletedAt) step();
    };
    setTimeout(takeStep, (index + 1) * PAUSE).unref();
  });
}
