/*
 * Checks when `setBlocked` tells the pages that somebody may write again. Each case sets the
 * service's answer and the block that a second look would find, then compares the news that
 * `blockEvents` gave out.
 */
import { blockEvents, setBlocked } from './blocking';

let mockAnswer: Promise<Record<string, string>>;
let mockIsBlocked = true;
jest.mock('../../api/chat', () => ({ FanChatManager: { unblockUsers: () => mockAnswer } }));
jest.mock('../../services/chatService', () => ({
  chat: { getConversation: async () => ({ conversationWith: { blockedByMe: mockIsBlocked } }) },
}));

const told: unknown[] = [];
blockEvents.subscribe((news) => told.push(news));
/**
 * A function, so that the promise is rejected when its case runs and not while the table is built.
 */
const lost = () => Promise.reject(new Error('no answer'));

// what happens, what the service answers, whether somebody is still blocked, whether pages hear of it
test.each([
  ['succeeds', async () => ({ theo: 'success' }), true, true],
  ['finds it done on another phone', async () => ({ theo: 'failed' }), false, true],
  ['fails', async () => ({ theo: 'failed' }), true, false],
  ['loses only the answer', lost, false, true],
  ['never arrives', lost, true, false],
])('unblocking somebody %s', async (_case, answer, isBlocked, isDone) => {
  mockAnswer = answer();
  mockIsBlocked = isBlocked;
  // The listener stays subscribed through all cases, so the list is emptied between them.
  told.length = 0;
  await setBlocked('theo', false);
  expect(told).toEqual(isDone ? [{ uid: 'theo', blockedByMe: false }] : []);
});
