/*
 * Drives the chat in a browser, often from both ends: the page is one phone, and the other end is
 * either a second page or calls made through `server.chat` in somebody's name. Trouble is arranged
 * before the step it should hit: `holdBack` keeps a request waiting until the function it returned
 * is called, and `server.fail` answers a given number of requests with an error. After that the
 * tests look at bubbles, ticks and the status line. Many steps first wait for a visible sign,
 * because a count of none or one could otherwise pass before anything has happened.
 */
import { expect, test, type Locator, type Page } from './app';
import {
  bubble,
  chatRow,
  idOf,
  openChats,
  openConversation,
  textToMaya,
  tick,
  writeMessage,
} from './chatSteps';
import { field, holdBack, leaveApp, logIn, logOut, openTab, press, returnToApp } from './steps';

/**
 * With several matches this takes the last. With none it still matches nothing, so
 * `toHaveCount(0)` on it means that no such field is left.
 */
const message = (page: Page) => field(page, 'Type a message...').last();
/** Below the name. */
const expectStatus = (page: Page, words: string | RegExp) =>
  expect(page.getByRole('heading').last().locator('+ *')).toHaveText(words);

/** What is typed or sent on one phone shows on the other. */
async function openBoth(maya: Page, kofi: Page) {
  // The two pages don't depend on each other until here, so they log in side by side. Afterwards
  // each has the conversation with the other in front, which the checks of status and typing need.
  await Promise.all([openChats(maya), openChats(kofi, 'kofi')]);
  await openTab(maya, 'Teammates');
  await openConversation(maya, 'KofiOnAir');
  await openTab(kofi, 'Teammates');
  await openConversation(kofi, 'Maya');
}

test('what is on its way waits for its writer, and so does what is typed meanwhile', async ({
  page,
}) => {
  await openChats(page);
  await openConversation(page, 'Amina');
  // Set before writing, or the request would already be gone. Only one request is held.
  const letGo = await holdBack(page, '/fanchat/sendMessage', 1);
  await writeMessage(page, 'Which gate now?');
  await message(page).fill('I have two');
  await press(page, 'Back');
  await openConversation(page, 'Amina');
  // The request is still held here, so this bubble can't come from the server's answer: the app
  // itself has to keep it while the conversation is closed.
  await expect(bubble(page, 'Which gate now?')).toHaveCount(1);
  letGo();
  // The reply shows that the message has arrived. Without this wait the count below could pass
  // while the message was still on its way, and would miss a second copy.
  await expect(bubble(page, /See you at the gate|bringing snacks/)).toBeVisible();
  await expect(bubble(page, 'Which gate now?')).toHaveCount(1);
  await expect(message(page)).toHaveValue('I have two');
});

test('what has failed is sent again, once', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  // Two failures for two messages, so that both are used up before "Send again" and the new tries
  // get through.
  await server.fail('/fanchat/sendMessage', 500, 2);
  await writeMessage(page, 'Overtime?');
  await writeMessage(page, 'Anybody?');
  await expect(page.getByText('2 messages were not sent.')).toBeVisible();
  await press(page, 'Back');
  await openConversation(page, 'Theo');
  await press(page, 'Send again');
  // One reply for each message. The next count takes both texts together: two means one bubble
  // each, and three would mean that one was doubled.
  await expect(bubble(page, /referee|lucky socks/)).toHaveCount(2);
  await expect(bubble(page, /Overtime\?|Anybody\?/)).toHaveCount(2);
  await expect(page.getByText(/not sent/)).toHaveCount(0);

  // An answer gets lost.
  await page.route('**/fanchat/sendMessage', async (route) => {
    // The request does reach the server, and only its answer is replaced by an error. The server
    // then has the message while the app is told that it failed.
    await route.fetch();
    await route.fulfill({ status: 500, json: {} });
  });
  await writeMessage(page, 'Penalties?');
  await expect(tick(page, 'Penalties?', 'Read')).toBeVisible();
  // Opening the conversation anew brings together what the server has and what the app kept. They
  // must show as one bubble, not as a stored one beside a failed one.
  await press(page, 'Back');
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'Penalties?')).toHaveCount(1);
  await expect(page.getByText(/not sent/)).toHaveCount(0);
});

test('what has failed is still there after a restart, and can be given up', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await server.fail('/fanchat/sendMessage', 500, 1);
  await writeMessage(page, 'Overtime?');
  await expect(tick(page, 'Overtime?', 'Not sent')).toBeVisible();
  // A reload empties the page's memory, so the failed message must have been kept somewhere that
  // outlasts it.
  await page.reload();
  await press(page, /^Chat/);
  await openConversation(page, 'Theo');
  await expect(tick(page, 'Overtime?', 'Not sent')).toBeVisible();
  await press(page, 'Delete');
  await press(page, 'OK');
  await expect(bubble(page, 'Overtime?')).toHaveCount(0);
  await expect(page.getByText(/not sent/)).toHaveCount(0);
});

test('what somebody writes on another phone of theirs shows here', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  // Waits until the conversation is open, so that the message below comes in while it is in front.
  await expect(message(page)).toBeVisible();
  // The later `receiverId` replaces the one from `textToMaya`, so this goes from Maya to Theo
  // although the helper addresses Maya.
  const toTheo = { ...textToMaya('From the laptop'), receiverId: 'theo' };
  await server.chat('maya', 'sendMessage', toTheo);
  await expect(tick(page, 'From the laptop', 'Read')).toBeVisible();
});

test('what was deleted during an interruption is gone, far back, too', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  const old = bubble(page, 'Game 12:');
  const readBack = async () => {
    // Each try scrolls to the last match in the document and then counts once, without waiting.
    // `toPass` repeats both until the old message has been loaded.
    await bubble(page, /^Game/).last().scrollIntoViewIfNeeded();
    expect(await old.count()).toBe(1);
  };
  await expect(readBack).toPass();
  const id = await idOf(server, 'Game 12:', { receiverId: 'theo', receiverType: 'user' });
  // A service that begins anew cuts the line, and may not answer at once.
  await server.fail('/fanchat/messages', 503, 2);
  // The order matters: the failures are ready before the line is cut, and the deletion comes after
  // the cut, so that the app has to find out about it when it catches up.
  await server.cutChat();
  await server.chat('theo', 'deleteMessage', { id });
  // Leaves time for two failed answers and a further try.
  await expect(old).toHaveCount(0, { timeout: 15_000 });
});

test('on two phones one sees who is there, and who writes', async ({ page, newPhone }) => {
  const kofi = await newPhone();
  await openBoth(page, kofi);
  await expectStatus(page, 'online');
  // Types key by key, as a person would, where `fill` would set the whole text at once.
  await message(kofi).pressSequentially('Well');
  await expectStatus(page, 'Typing...');
  await press(kofi, 'Send');
  await expect(bubble(page, 'Well')).toBeVisible();
  await expectStatus(page, 'online');
  await kofi.close();
  await expectStatus(page, 'offline');
  await press(page, 'Back');
  // By now he is among the recent ones, too.
  await chatRow(page, 'KofiOnAir').last().getByRole('link').click();
  // A time such as "7:05 PM" fits. The pattern covers the whole text, so "offline" would not pass.
  await expectStatus(page, /^\d+:\d\d [AP]M$/);
});

test('only what somebody looks at has been read', async ({ page, server }) => {
  await openChats(page);
  await openTab(page, 'Teammates');
  await openConversation(page, 'KofiOnAir');
  await expect(message(page)).toBeVisible();
  await leaveApp(page);
  let hasRead = false;
  // Listens only from here on, as opening the conversation may itself mark messages as read. Once
  // true, `||=` keeps it true.
  page.on('request', (request) => (hasRead ||= request.url().endsWith('/markAsRead')));
  for (const text of ['Are you looking?', 'Hello?']) {
    await server.chat('kofi', 'sendMessage', textToMaya(text));
    // Attached is enough, as nobody is looking at the app. Waiting for both bubbles makes the
    // check below mean something: the messages have arrived and still weren't marked.
    await expect(bubble(page, text)).toBeAttached();
  }
  expect(hasRead).toBe(false);
  // The first attempt after the return fails, so the count reaches zero only if the app tries
  // again.
  await server.fail('/fanchat/markAsRead', 500, 1);
  await returnToApp(page);
  // Somebody without an entry counts as having nothing unread.
  const unread = async () => (await server.chat('maya', 'unreadCounts')).users.kofi ?? 0;
  await expect.poll(unread).toBe(0);
});

test('a photo is looked at, sent, and opened on the other phone', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await openBoth(page, kofi);
  const pick = async () => {
    await press(page, 'Attach');
    // The wait starts before the press that opens the chooser, or the event could be missed. It is
    // awaited only afterwards, since nothing would open the chooser before.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Photo Library');
    await (await chooser).setFiles('server/media/news/season-tickets.jpg');
    await expect(page.getByRole('img', { name: 'The photo that you picked' })).toBeVisible();
  };
  const photo = (phone: Page) => phone.getByRole('article').getByRole('button', { name: 'Photo' });
  await pick();
  await press(page, 'Cancel');
  await expect(photo(page)).toHaveCount(0);
  await pick();
  await press(page, 'Send photo');
  await expect(photo(page)).toBeVisible();
  await photo(kofi).click();
  await expect(kofi.getByRole('button', { name: 'Close' })).toBeVisible();
  // One, not two: the cancelled photo has not turned up late, and the sent one is not doubled.
  await expect(photo(page)).toHaveCount(1);
  await press(kofi, 'Close');

  // What is written after a photo comes after it, however long that takes.
  const upload = '/postcard/getSAStoken';
  // Holds the photo before it is uploaded. The text's own request isn't held, so its "Sending"
  // below shows that it waits for the photo.
  const letGo = await holdBack(page, upload, 1);
  await pick();
  await press(page, 'Send photo');
  await writeMessage(page, 'Row C, as always.');
  await expect(tick(page, 'Row C', 'Sending')).toBeVisible();
  letGo();
  await expect(tick(page, 'Row C', 'Read')).toBeVisible();
  // A smaller y is higher up: a photo at 300 and a text at 520 would be in the right order. `last`
  // picks the newest of each, as an earlier photo is there already.
  const yOf = async (place: Locator) => (await place.last().boundingBox())!.y;
  expect(await yOf(photo(kofi))).toBeLessThan(await yOf(bubble(kofi, 'Row C')));

  // It waits for none that has failed.
  await server.fail(upload, 500, 1);
  await pick();
  await press(page, 'Send photo');
  await writeMessage(page, 'Row D, then.');
  await expect(bubble(kofi, 'Row D')).toBeVisible();
  await expect(page.getByText('A message was not sent.')).toBeVisible();
});

test('what still waits to be sent is not sent in the name of whoever logs in next', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openTab(page, 'Teammates');
  await openConversation(page, 'KofiOnAir');
  const letGo = await holdBack(page, '/fanchat/sendMessage', 1);
  await writeMessage(page, 'Theo is getting a cake.');
  await writeMessage(page, 'Not a word to him!');
  await press(page, 'Back');
  await press(page, 'Back');
  await logOut(page);
  await press(page, 'Log In');
  await logIn(page, 'theo');
  await press(page, /^Chat/);
  await openConversation(page, 'Snack committee');
  // Let go only when Theo is logged in and in a conversation, when anything left over from Maya
  // would go out in his name.
  letGo();
  await writeMessage(page, 'Why so quiet?');
  // Shows that sending works for Theo, and gives leftovers time to go out before the server is
  // asked.
  await expect(tick(page, 'Why so quiet?', 'Sent')).toBeVisible();
  const toKofi = { receiverId: 'kofi', receiverType: 'user' } as const;
  const query = { ...toKofi, categories: ['message' as const], hideDeleted: true, limit: 30 };
  expect((await server.chat('theo', 'messages', query)).rows).toEqual([]);
});

test('who is blocked is not heard until they may write again', async ({ page, server }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await press(page, 'Details');
  await press(page, 'View Profile');
  await expect(page.frameLocator('iframe[title="Theo"]').getByText('Locker room')).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Details');
  await press(page, 'Block User');
  // Held so that the loading sign stays long enough to be seen.
  const letGo = await holdBack(page, '/fanchat/blockUsers', 1);
  await press(page, 'Yes, Block');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  letGo();
  await expect(page.getByText('Unblock to chat.')).toBeVisible();
  await expect(message(page)).toHaveCount(0);
  // What they wrote before stays.
  await press(page, 'Back');
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'standing on the couch')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add a reaction' })).toHaveCount(0);
  await server.chat('theo', 'sendMessage', textToMaya('Can you hear me?'));
  await press(page, 'Unblock User');
  // The field is back only once the block is lifted, so the next message is certain to come after
  // it.
  await expect(message(page)).toBeVisible();
  await server.chat('theo', 'sendMessage', textToMaya('And now?'));
  await expect(bubble(page, 'And now?')).toBeVisible();
  await press(page, 'Back');
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'And now?')).toBeVisible();
  // Checked after "And now?" is visible, so the messages have loaded. What was written during the
  // block doesn't come in later.
  await expect(bubble(page, 'Can you hear me?')).toHaveCount(0);
});

test('a group tells who writes and how many are in it, but nothing to who is out', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await expectStatus(phone, '4 Members');
  }
  await message(page).pressSequentially('Hm');
  await expectStatus(kofi, 'Maya is Typing...');
  await server.chat('maya', 'kickGroupMember', { guid: 'group-snacks', uid: 'amina' });
  // Sending ends the typing notice, which makes room for the number of members: four less Amina is
  // three.
  await press(page, 'Send');
  await expectStatus(kofi, '3 Members');
  await server.chat('maya', 'kickGroupMember', { guid: 'group-snacks', uid: 'kofi' });
  await expect(kofi.getByText('You are not in this group any more.')).toBeVisible();
  await expect(message(kofi)).toHaveCount(0);
  await expect(kofi.getByRole('button', { name: 'Add a reaction' })).toHaveCount(0);
  // The buttons inside messages stay in sight for who is out, but can't be used.
  for (const name of ['Join', 'Cheese'])
    await expect(kofi.getByRole('button', { name })).toBeDisabled();
  await kofi.close();
  await server.chat('maya', 'deleteGroup', { guid: 'group-snacks' });
  // Maya's field is still there after the group is gone, and writing into it must lead to the same
  // notice.
  await writeMessage(page, 'Anybody left?');
  await expect(page.getByText('You are not in this group any more.')).toBeVisible();
});
