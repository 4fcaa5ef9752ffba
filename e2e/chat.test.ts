/*
 * Drives the chat in a browser page and checks what its reader sees: the ticks under a text, the
 * way back in after a refused login or a lost network, and whose chats are listed. The `server`
 * fixture makes requests fail, cuts the connection or writes as somebody else, while the shared
 * steps click through the page. What is to fail or be held back is arranged before the step that
 * sends the request.
 */
import { expect, test } from './app';
import {
  bubble,
  chatRow,
  openChats,
  openConversation,
  textToMaya,
  tick,
  writeMessage,
} from './chatSteps';
import { field, holdBack, logIn, logOut, openAs, openTab, press } from './steps';

test('a text shows at once, is read, and answered', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'I am still standing on the couch.')).toBeVisible();
  // With the first send held back, 'Sending' stays until `letGo`; otherwise the answer could
  // replace it before the check.
  const letGo = await holdBack(page, '/fanchat/sendMessage', 1);
  await writeMessage(page, 'Overtime!');
  await expect(field(page, 'Type a message...')).toHaveValue('');
  await expect(tick(page, 'Overtime!', 'Sending')).toBeVisible();
  letGo();
  await expect(tick(page, 'Overtime!', 'Read')).toBeVisible();
  // The text drawn at once and the one that the service confirms have to end up as one bubble.
  await expect(bubble(page, 'Overtime!')).toHaveCount(1);
  await expect(bubble(page, /referee|lucky socks/)).toBeVisible();

  await server.fail('/fanchat/sendMessage', 500, 1);
  await writeMessage(page, 'Hello?');
  await expect(tick(page, 'Hello?', 'Not sent')).toBeVisible();
});

test('who didn’t get into the chat does so when the network returns', async ({ page, server }) => {
  await server.fail('/fanchat/login');
  // The wait starts before the page opens, since a response that came earlier would be missed.
  const isRefused = page.waitForResponse('**/fanchat/login');
  await openAs(page, 'maya');
  await expect(page.getByRole('button', { name: 'Chat', exact: true })).toBeVisible();
  await isRefused;
  await server.reset();
  await page.context().setOffline(true);
  await expect(page.getByText('No Internet Connection!')).toBeVisible();
  await page.context().setOffline(false);
  // The first request of a network that has just returned may get lost: the next comes after 15 seconds.
  await expect(page.getByRole('button', { name: 'Chat, 3 new' })).toBeVisible({ timeout: 20_000 });
});

test('what is written during an interruption is there afterwards', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Amina');
  await expect(bubble(page, 'The one with the pretzels.')).toBeVisible();
  await server.cutChat();
  // More than a page of them.
  for (let left = 31; left > 0; left -= 1)
    await server.chat('amina', 'sendMessage', textToMaya(`Are you there? ${left}!`));
  // The texts count down, so 31 is the oldest and 1 the newest. 'there? 1!' doesn't match 'there?
  // 31!'.
  await expect(bubble(page, 'there? 1!')).toBeVisible({ timeout: 15_000 });
  // Only what is near the screen is drawn.
  await expect(async () => {
    // Each round scrolls to the last bubble drawn so far; the short timeout below soon starts the
    // next round.
    await bubble(page, 'there?').last().scrollIntoViewIfNeeded();
    await expect(bubble(page, 'The one with the pretzels.')).toBeAttached({ timeout: 300 });
  }).toPass();
  await expect(bubble(page, 'there? 31!')).toBeAttached();
});

test('who comes after somebody else finds only their own chats, whatever failed', async ({
  page,
  server,
}) => {
  await openChats(page);
  await expect(chatRow(page, 'Theo')).toBeVisible();
  await press(page, 'Back');
  await server.fail('/fanchat/logout');
  await logOut(page);
  // The first login after the change of user fails as well, so Kofi's chats have to come from a
  // later try.
  await server.fail('/fanchat/login', 500, 1);
  const isRefused = page.waitForResponse('**/fanchat/login');
  await press(page, 'Log In');
  await logIn(page, 'kofi');
  await isRefused;
  await press(page, /^Chat/);
  await expect(chatRow(page, 'Snack committee')).toBeVisible();
  await expect(chatRow(page, 'Theo')).toHaveCount(0);
});

test('the writer sees when a text has arrived, and when it is read', async ({ page, newPhone }) => {
  await openChats(page);
  await openTab(page, 'Teammates');
  await openConversation(page, 'KofiOnAir');
  await writeMessage(page, 'On air?');
  await expect(tick(page, 'On air?', 'Sent')).toBeVisible();

  // The second phone opens after 'Sent' was seen. Logging in there brings 'Delivered', and opening
  // the conversation brings 'Read'.
  const kofi = await newPhone();
  await openAs(kofi, 'kofi');
  await expect(tick(page, 'On air?', 'Delivered')).toBeVisible();
  await press(kofi, /^Chat/);
  await openConversation(kofi, 'Maya');
  await expect(tick(page, 'On air?', 'Read')).toBeVisible();
  await writeMessage(kofi, 'In five minutes.');
  await expect(bubble(page, 'In five minutes.')).toBeVisible();
});
