import { expect, test, type Page } from './app';
import { field, openAs, press } from './steps';

async function openChats(page: Page, name = 'maya') {
  await openAs(page, name);
  await press(page, /^Chat/);
}

/** A conversation, a person or a group in a list. */
const row = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const openConversation = (page: Page, name: string) => row(page, name).getByRole('link').click();
const bubble = (page: Page, text: string | RegExp) =>
  page.getByRole('article').filter({ hasText: text });

async function write(page: Page, text: string) {
  await field(page, 'Type a message...').last().fill(text);
  await press(page, 'Send');
}

test('a text shows at once, is read, and answered', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'I am still standing on the couch.')).toBeVisible();
  await server.delay('/fanchat/sendMessage', 1500, 1);
  await write(page, 'Overtime!');
  await expect(field(page, 'Type a message...')).toHaveValue('');
  await expect(bubble(page, 'Overtime!')).toContainText('sending');
  await expect(bubble(page, 'Overtime!')).toContainText('read');
  await expect(bubble(page, 'Overtime!')).toHaveCount(1);
  await expect(bubble(page, /referee|lucky socks/)).toBeVisible();

  await server.fail('/fanchat/sendMessage', 500, 1);
  await write(page, 'Hello?');
  await expect(bubble(page, 'Hello?')).toContainText('error');
});
