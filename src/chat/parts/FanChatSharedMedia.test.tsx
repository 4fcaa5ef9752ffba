import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { ArrivedMessage, ChatListener, ChatMessage, Partner } from '../../types/chat';
import { ConversationContext } from '../openConversation';
import { useSharedMedia } from './FanChatSharedMedia';

let mockListener: () => ChatListener;
const mockLoad = jest.fn();
jest.mock('../../services/chatService', () => ({
  listen: (_name: string, listener: typeof mockListener) => {
    mockListener = listener;
    return () => {};
  },
  chat: { isFeatureEnabled: async () => true, messages: (query: object) => mockLoad(query) },
}));

const fans: Partner = { type: 'group', item: { guid: 'fans', name: 'Fans', owner: 'theo' } };
const theo: Partner = { type: 'user', item: { uid: 'theo', name: 'Theo' } };

test.each([
  ['a group', fans, 'fans', [2, 1, 3], [2, 3]],
  ['a person, as they were', theo, 'maya', [2, 1], [2, 1]],
])('keeps the photos shared with %s', async (_title, partner, receiverId, more, fewer) => {
  const message = (id: number, type = 'image'): ArrivedMessage => {
    return { id, type, category: 'message', receiverId, receiverType: partner.type };
  };
  mockLoad.mockResolvedValue({ rows: [message(1), message(2)] });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ConversationContext value={{ partner, showOver: () => {} }}>{children}</ConversationContext>
  );
  const { result } = renderHook(useSharedMedia, { wrapper });
  const ids = () => result.current.map(({ id }) => id);
  await act(async () => {});
  expect(mockLoad).toHaveBeenCalledWith(expect.objectContaining({ types: ['image'], limit: 10 }));
  expect(ids()).toEqual([2, 1]);

  const tell = (event: 'onMediaMessageReceived' | 'onMessageDeleted', told: ChatMessage) =>
    act(() => mockListener()[event]?.(told));
  tell('onMediaMessageReceived', message(3));
  tell('onMediaMessageReceived', { ...message(4), receiverId: 'others' });
  tell('onMediaMessageReceived', message(5, 'video'));
  expect(ids()).toEqual(more);
  tell('onMessageDeleted', message(1));
  expect(ids()).toEqual(fewer);
});
