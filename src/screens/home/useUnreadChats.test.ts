import { act, renderHook } from '@testing-library/react-native';

import type { ChatListener } from '../../types/chat';
import { useUnreadChats } from './useUnreadChats';

let mockListener: () => ChatListener;
const mockAnswers: ((counts: object) => void)[] = [];
const mockShown: number[] = [];
jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));
jest.mock('../../store/hooks', () => ({
  useDispatch: () => (action: { value: number }) => mockShown.push(action.value),
  useIsSignedIn: () => true,
}));
jest.mock('../../services/chatService', () => ({
  listen: (_name: string, listener: () => ChatListener) => void (mockListener = listener),
  startFanChat: async () => ({ uid: 'maya' }),
  getLoggedinUser: async () => ({ uid: 'maya' }),
  chat: { unreadCounts: () => new Promise((answer) => mockAnswers.push(answer)) },
}));

test('messages count while others follow, and no older answer takes the place of a newer one', async () => {
  renderHook(useUnreadChats);
  const message = { category: 'message', type: 'text' } as const;
  for (let sent = 0; sent < 3; sent += 1)
    await act(async () => void mockListener().onTextMessageReceived?.(message));
  for (const answer of [0, 2, 1])
    await act(async () => mockAnswers[answer]({ users: { theo: answer + 1 }, groups: {} }));
  expect(mockShown).toEqual([1, 3]);
});
