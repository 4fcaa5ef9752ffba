import { act, renderHook } from '@testing-library/react-native';

import type { ChatGroup, ChatUser } from '../../../types/chat';
import type { FanZone } from '../../../types/records';
import { useZoneChat } from './useZoneChat';

const happened: string[] = [];
const chat: { user?: ChatUser } = {};
jest.mock('../../../api/chat', () => ({
  FanChatManager: { getLoggedInUser: async () => chat.user },
  createFanzoneGroupChat: async ({ _id }: FanZone) => {
    happened.push('founded');
    return { data: { status: 1, data: { guid: `chat of ${_id}`, owner: 'theo' } } };
  },
}));
jest.mock('../../../services/navigation', () => ({
  pageInFront: () => 'zone',
  openPage: (_name: string, { item }: { item: ChatGroup }) =>
    happened.push(`${item.guid}, ${item.scope}`),
}));

const group = { guid: 'a group', name: '', owner: 'theo' };
const ownerless = { guid: 'a group' } as ChatGroup;

// who is in the chat, the zone's group, what two quick presses lead to
test.each<[string, string | undefined, ChatGroup | undefined, string[]]>([
  [
    'a zone without a group gets one, not two',
    'maya',
    undefined,
    ['founded', 'chat of 1, participant'],
  ],
  ['the owner of the group runs it', 'theo', group, ['a group, admin']],
  ['a member doesn’t', 'maya', group, ['a group, participant']],
  ['nobody runs a group without an owner', undefined, ownerless, ['a group, participant']],
])('%s', async (_title, uid, chat_info, outcome) => {
  happened.length = 0;
  chat.user = uid ? { uid, name: uid } : undefined;
  const { result } = renderHook(() => useZoneChat({ _id: '1', chat_info } as FanZone));
  await act(async () => {
    await Promise.all([result.current.openChat(), result.current.openChat()]);
  });
  expect(happened).toEqual(outcome);
});
