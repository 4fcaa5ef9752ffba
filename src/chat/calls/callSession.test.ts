import type { ChatCall, ChatMessage } from '../../types/chat';
import { callSessionOf } from './callSession';

const user = { uid: 'kofi', name: 'Kofi' };

test.each([
  ['a group meets under its own id', { receiverType: 'group', receiverId: 'snacks' }, 'snacks'],
  ['two people where the message says', { data: { customData: { sessionID: 's1' } } }, 's1'],
  ['… and nowhere when it says nothing', {}, ''],
])('%s', (_title, facts, sessionId) => {
  const message = { category: 'custom', type: 'meeting', receiverType: 'user', sender: user };
  const call = callSessionOf({ ...message, ...facts } as ChatMessage, 'maya');
  expect(call).toMatchObject({ sessionId, isMeeting: true, hasPicture: true });
});

test('a call is with whoever has called, or was called', () => {
  const maya = { uid: 'maya', name: 'Maya' };
  const call = { category: 'call', type: 'audio', sessionId: 'a', receiverType: 'user' };
  const placed = { ...call, callInitiator: user, receiver: maya } as ChatCall;
  expect(callSessionOf(placed, 'maya')).toMatchObject({
    partner: { item: user },
    hasPicture: false,
  });
  expect(callSessionOf(placed, 'kofi')).toMatchObject({
    partner: { item: maya },
    isMeeting: false,
  });
});
