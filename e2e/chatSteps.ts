import { chatEvents } from '../src/config/endpoints';
import type { Receiver } from '../src/types/chat';
import { expect, type LocalServer, type Page } from './app';
import { field, openAs, press } from './steps';

/** What a person does in the chat, in words. */

export async function openChats(page: Page, name = 'maya') {
  const open = async () => {
    await openAs(page, name);
    await press(page, /^Chat/);
  };
  await Promise.all([open(), isListening(page)]);
  await expect(page.getByRole('tab', { name: 'Recent' })).toBeVisible();
}

/** What happens before the service knows who listens is told to nobody. */
async function isListening(page: Page) {
  const line = await page.waitForEvent('websocket', (one) => one.url().includes(chatEvents));
  // The answer to the phone's log-in, in the live library's signs.
  await line.waitForEvent('framereceived', ({ payload }) => String(payload).startsWith('43'));
}

/**
 * A conversation, a person or a group in the list that shows. Its place in the page says nothing: compare
 * heights.
 */
export const chatRow = (page: Page, name: string) =>
  page.getByRole('group', { name, exact: true }).and(page.locator(':not([inert] *)'));

export const openConversation = (page: Page, name: string) =>
  chatRow(page, name).getByRole('link').click();

export const bubble = (page: Page, text: string | RegExp) =>
  page.getByRole('article').filter({ hasText: text });

/** The sign beside the time of an own message: "Sending", "Sent", "Delivered", "Read" or "Not sent". */
export const tick = (page: Page, text: string, name: string) =>
  bubble(page, text).getByRole('img', { name, exact: true });

export async function writeMessage(page: Page, text: string) {
  await field(page, 'Type a message...').last().fill(text);
  await press(page, 'Send');
}

/** Whom a message or a call is for: Maya, or the committee that she runs. */
export const toMaya = { receiverId: 'maya', receiverType: 'user' } as const;
export const toSnacks = { receiverId: 'group-snacks', receiverType: 'group' } as const;

/** For what others write to Maya: `server.chat('theo', 'sendMessage', textToMaya('Hello!'))`. */
export const textToMaya = (text: string) =>
  ({ ...toMaya, category: 'message', type: 'text', text }) as const;

/** The service's number of a message, as Maya finds it. */
export async function idOf(
  server: LocalServer,
  text: string,
  to: Receiver & { parentMessageId?: number },
) {
  const query = { ...to, categories: ['message' as const], hideDeleted: true, limit: 100 };
  const { rows } = await server.chat('maya', 'messages', query);
  return rows.find((message) => message.text?.startsWith(text))!.id;
}
