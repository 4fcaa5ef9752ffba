/*
 * Runs `useConversation` against a service whose answers are held back, so that a test decides
 * when a page arrives and in which order. `mockAsked` keeps the way to answer the latest request
 * for a person, and `mockListener` gives the handlers that the hook has registered for live
 * events.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Text } from '../../components/Text';
import type { ChatListener, ChatMessage, ChatPage, Partner } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { keyOf } from '../partner';
import { useConversation } from './useConversation';

type Answer = (page: ChatPage<ChatMessage>) => void;
/**
 * A new request for the same person replaces the one before, so a test that needs both must take
 * the first out in time.
 */
const mockAsked: Record<string, Answer> = {};
let mockListener: () => ChatListener;
jest.mock('../parts/ChatSounds', () => ({}));
jest.mock('../useIsLookedAt', () => ({ useIsLookedAt: () => true }));
jest.mock('../../services/chatService', () => ({
  listen: (_name: string, listener: () => ChatListener) => {
    mockListener = listener;
    return () => {};
  },
  chat: {
    messages: ({ receiverId }: { receiverId: string }) =>
      new Promise((answer) => (mockAsked[receiverId] = answer)),
    markAsRead: async () => {},
  },
}));

const person = (uid: string): Partner => ({ type: 'user', item: { uid, name: uid } });
/**
 * Ids count from 0, so "Helo" and "Hello" are two states of the same message. Without a sender,
 * none of these messages counts as heard from somebody else.
 */
const page = (...texts: string[]) => ({
  rows: texts.map((text, id) => ({ id, text, category: 'message' as const, type: 'text' })),
});

function Conversation({ partner }: { partner: Partner }) {
  const { messages, state } = useConversation(partner);
  return <Text>{`${state}: ${messages.map(({ text }) => text).join(' ')}`}</Text>;
}
const show = (uid: string) => (
  <FanChatContext value={{ uid: 'maya', name: 'Maya' }}>
    <View>
      <Conversation key={keyOf(person(uid))} partner={person(uid)} />
    </View>
  </FanChatContext>
);

// The key changes with the person, so React starts a new component with a state of its own. Theo's
// page comes first and must leave that one loading.
test('a page of the conversation left behind does not reach the next one', async () => {
  const { rerender } = render(show('theo'));
  rerender(show('amina'));
  await act(async () => mockAsked.theo(page('from', 'Theo')));
  expect(screen.getByText('loading: ')).toBeTruthy();
  await act(async () => mockAsked.amina(page('from', 'Amina')));
  expect(screen.getByText('ready: from Amina')).toBeTruthy();
});

test('what the line brings after its second interruption is newer than what it still owes', async () => {
  render(show('theo'));
  await act(async () => mockAsked.theo(page('Helo')));
  const reconnect = async () => {
    await act(async () => mockListener().onConnected?.());
    return mockAsked.theo;
  };
  // Two interruptions leave two requests open. They are answered in reverse, and the older page
  // with "Helo" must not undo "Hello".
  const [late, newest] = [await reconnect(), await reconnect()];
  await act(async () => newest(page('Hello')));
  await act(async () => late(page('Helo')));
  expect(screen.getByText('ready: Hello')).toBeTruthy();
});
