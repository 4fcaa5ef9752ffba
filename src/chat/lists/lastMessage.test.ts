import type { ChatMessage } from '../../types/chat';
import { summaryOf, timeOf } from './lastMessage';

const message = (more: Partial<ChatMessage>): ChatMessage => ({
  category: 'message',
  type: 'text',
  text: 'Goal!',
  sender: { uid: 'theo', name: 'Theo' },
  ...more,
});
const mine = { sender: { uid: 'maya', name: 'Maya' } };

test.each<[Partial<ChatMessage>, string | undefined]>([
  [{}, 'Goal!'],
  [{ parentMessageId: 3 }, 'In a thread : Goal!'],
  [{ type: 'image' }, '📷 Image '],
  [{ type: 'media' }, 'Media message'],
  [{ type: 'hologram' }, undefined],
  [{ category: 'action', message: 'Theo added Amina' }, 'Theo added Amina'],
  [{ category: 'call', type: 'video' }, 'Video call'],
  [{ category: 'custom', type: 'meeting' }, 'Video Call'],
  [{ category: 'custom', type: 'extension_poll', parentMessageId: 3 }, 'Poll'],
  [{ deletedAt: 1 }, '⚠ This message was deleted.'],
  [{ deletedAt: 1, ...mine }, '⚠ You deleted this message.'],
])('of %j the list says: %s', (more, summary) => {
  expect(summaryOf(message(more), 'maya', false)).toBe(summary);
});

test('of a deleted message the list may say nothing', () => {
  expect(summaryOf(message({ deletedAt: 1 }), 'maya', true)).toBeUndefined();
});

test.each([
  [-1, /^\d{1,2}:\d\d [AP]M$/],
  [23, /^\d{1,2}:\d\d [AP]M$/],
  [25, /^Yesterday$/],
  [47.9, /^Yesterday$/],
  [48.1, /^\d\d\/\d\d\/\d\d$/],
])('%d hours ago', (hours, time) => {
  expect(timeOf(Date.now() / 1000 - hours * 3600)).toMatch(time);
});
