/*
 * Checks the four outcomes of asking who is logged in to chat: a user, nobody, a service not yet
 * begun and one that stays silent. The service is mocked and reads `service` when called, so each
 * row can set its own state.
 */
import type { ChatUser } from '../types/chat';
import { FanChatManager } from './chat';

const service: { isInitialized?: boolean; user?: Promise<ChatUser | undefined> } = {};
jest.mock('../services/chatService', () => ({
  isInitialized: async () => service.isInitialized,
  getLoggedinUser: () => service.user,
}));
jest.mock('./call', () => ({ post: () => async () => {} }));

const maya = { uid: 'maya', name: 'Maya' };

test.each([
  ['somebody', true, Promise.resolve(maya), maya],
  ['nobody', true, Promise.resolve(undefined), undefined],
  ['a service that has not begun', false, Promise.resolve(maya), 'FanChat not initialized'],
  ['a service that does not answer', true, new Promise<never>(() => {}), 'timer reached 10000'],
])('who is logged in to chat: %s', async (_title, isInitialized, user, outcome) => {
  jest.useFakeTimers();
  Object.assign(service, { isInitialized, user });
  const asked = FanChatManager.getLoggedInUser().catch(({ message }: Error) => message);
  // The async form lets the pending promises run first, so the timeout is already set when the
  // clock moves.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await asked).toBe(outcome);
});
