/*
 * Plays through the lists of chats in a browser: recent conversations, teammates and groups, with
 * their unread counts, their order and their deletion. The tests open the app as Maya, let other
 * people act through `server.chat`, and wait until rows and buttons tell of it without a reload.
 * Where an answer's timing matters, it is held back, delayed or replaced before the step that asks
 * for it. A row is found by its name, so order is proved by comparing heights. The last two tests
 * leave the lists for fan zones, whose chats are addressed like groups.
 */
import { expect, test, type LocalServer, type Locator, type Page } from './app';
import {
  bubble,
  chatRow,
  idOf,
  openChats,
  openConversation,
  textToMaya,
  toSnacks,
} from './chatSteps';
import { holdBack, openAs, openTab, press, scrollList, zone } from './steps';

/** From the top of the list: the rows don't stand in order in the page. */
const placeOf = async (page: Page, name: string) => (await chatRow(page, name).boundingBox())?.y;

/**
 * Drags from 80 % to 40 % of the row's width at half its height: a row 390 wide at x = 0 is pushed
 * from 312 to 156. The five steps give the page moves in between, as a finger would, instead of
 * one jump. The row has to be on the screen, since without a box there is nothing to take apart
 * here.
 */
async function pushAside(page: Page, row: Locator) {
  const { x, y, width, height } = (await row.boundingBox())!;
  await page.mouse.move(x + 0.8 * width, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 0.4 * width, y + height / 2, { steps: 5 });
  await page.mouse.up();
}

/**
 * Has no text yet: whoever sends spreads this and adds one. The fan zone tests also replace
 * `receiverId`, and their messages remain addressed to a group.
 */
const textToSnacks = { ...toSnacks, category: 'message', type: 'text' } as const;

/**
 * Raises the event again until the call gives back exactly 1, so it can be sent more than once.
 * That does no harm, as it says the same status each time.
 */
const theoGoes = (server: LocalServer) =>
  expect
    .poll(() =>
      server.chatEvent('maya', 'onUserOffline', { uid: 'theo', name: 'Theo', status: 'offline' }),
    )
    .toBe(1);

test('news lead the list and wait to be read, on the home plate, too', async ({ page, server }) => {
  await openChats(page);
  await expect(chatRow(page, 'Theo')).toContainText('I am still standing on the couch.');
  await server.chat('kofi', 'sendMessage', { ...textToSnacks, text: 'We are out of salt.' });
  await expect(chatRow(page, 'Snack committee')).toContainText('We are out of salt.');
  await expect(chatRow(page, 'Snack committee').getByLabel('1 unread')).toBeVisible();
  // Heights grow downwards, so a negative difference means that the committee stands above Theo:
  // 120 - 200 = -80. A row that isn't drawn at that moment gives NaN, which is not below 0, and
  // the poll goes on.
  await expect
    .poll(async () => (await placeOf(page, 'Snack committee'))! - (await placeOf(page, 'Theo'))!)
    .toBeLessThan(0);

  // What arrives while its conversation is open counts as read. The row must have the new text and
  // yet no unread label, and Theo's 2 must not have changed with it.
  await openConversation(page, 'Snack committee');
  await expect(bubble(page, 'We are out of salt.')).toBeVisible();
  await server.chat('kofi', 'sendMessage', { ...textToSnacks, text: 'Never mind.' });
  await expect(bubble(page, 'Never mind.')).toBeVisible();
  await press(page, 'Back');
  await expect(chatRow(page, 'Snack committee')).toContainText('Never mind.');
  await expect(chatRow(page, 'Snack committee').getByLabel(/unread/)).toHaveCount(0);
  await expect(chatRow(page, 'Theo').getByLabel('2 unread')).toBeVisible();

  // A reply waits with its conversation, though it shows in its thread.
  const parentMessageId = await idOf(server, 'Seconded. Salted?', toSnacks);
  await server.chat('kofi', 'sendMessage', { ...textToSnacks, text: 'Pepper!', parentMessageId });
  await expect(chatRow(page, 'Snack committee').getByLabel('1 unread')).toBeVisible();
  await openConversation(page, 'Snack committee');
  await expect(page.getByText('2 replies')).toBeVisible();
  // This reply arrives with the conversation open but its thread closed. That is enough for it to
  // count as read, unlike the reply before, which came while the list was showing.
  await server.chat('kofi', 'sendMessage', { ...textToSnacks, text: 'Or not.', parentMessageId });
  await expect(page.getByText('3 replies')).toBeVisible();
  await press(page, 'Back');
  await expect(chatRow(page, 'Snack committee').getByLabel(/unread/)).toHaveCount(0);

  await openConversation(page, 'Theo');
  await expect(bubble(page, 'I am still standing on the couch.')).toBeVisible();
  await press(page, 'Back');
  // The first Back leaves the conversation, the second the list. Theo's 2 and the committee's
  // messages have been read by now, so the 1 on the button comes from a conversation that this
  // test hasn't opened.
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Chat, 1 new' })).toBeVisible();
});

test('who looks further down the list stays there when the topmost in sight writes', async ({
  page,
  server,
}) => {
  await openChats(page);
  const topmost = chatRow(page, 'Farid Quirk');
  await expect(topmost).toBeVisible();
  await scrollList(topmost, 300);
  // Measured on another row than the one that writes. The writer's row is due to move to the head
  // of the list, and a list that kept its place by that row would travel along with it.
  const next = () => placeOf(page, 'Esther Nkosi');
  const before = await next();
  await server.chat('farid_quirk', 'sendMessage', textToMaya('Anybody awake?'));
  await expect(topmost).toContainText('Anybody awake?');
  expect(await next()).toBe(before);
});

test('a conversation that the service has lost, or its partner, does the others no harm', async ({
  page,
  server,
}) => {
  // Takes the real answer and damages two rows: Amina's loses its partner, and an empty one is put
  // in front. The other fields of the answer go back unchanged, so that nothing else differs.
  await page.route('**/fanchat/conversations', async (route) => {
    const response = await route.fetch();
    const { data, ...reply } = await response.json();
    for (const row of data.rows)
      if (row.conversationWith.name === 'Amina') delete row.conversationWith;
    // Has to come after the loop, which reads `conversationWith.name` of the rows and would fail
    // on a null.
    data.rows.unshift(null);
    await route.fulfill({ response, json: { ...reply, data } });
  });
  await openChats(page);
  await expect(chatRow(page, 'Theo').getByLabel('Online')).toBeVisible();
  // That Theo's row also follows a later event shows that the list still works, and was not just
  // drawn once.
  await theoGoes(server);
  await expect(chatRow(page, 'Theo').getByLabel('Offline')).toBeVisible();
});

test('a swipe deletes a conversation, and its next message begins it anew', async ({
  page,
  server,
}) => {
  await openChats(page);
  const amina = chatRow(page, 'Amina');
  // Expects the row to go as soon as the deletion is confirmed, without waiting for the service.
  // The first use below relies on this, as its request is still held back then.
  const remove = async () => {
    await pushAside(page, amina);
    await press(page, 'Delete the chat with Amina');
    await expect(amina).toHaveCount(0);
  };
  // Failure and delay both apply to one call. The first deletion is therefore refused, but not
  // before `letGo`, and the second one goes through.
  await server.fail('/fanchat/deleteConversation', 500, 1);
  const letGo = await holdBack(page, '/fanchat/deleteConversation', 1);
  await remove();
  // It stays out of a list that is opened meanwhile, until the service refuses.
  await press(page, 'Back');
  // Waiting starts before the press, otherwise a quick answer could be missed. Theo's row then
  // proves that the list is drawn; in a list still empty, Amina would be absent for no good
  // reason.
  const isListed = page.waitForResponse('**/fanchat/conversations');
  await press(page, /^Chat/);
  await isListed;
  await expect(chatRow(page, 'Theo')).toBeVisible();
  await expect(amina).toHaveCount(0);
  letGo();
  await expect(amina).toHaveCount(1);
  await remove();
  await server.chat('amina', 'sendMessage', textToMaya('New start?'));
  await expect(amina).toContainText('New start?');
  await openConversation(page, 'Amina');
  await expect(bubble(page, 'New start?')).toBeVisible();
  // The conversation starts with the new message: what was said before the deletion must not come
  // back with the row.
  await expect(bubble(page, 'The one with the pretzels.')).toHaveCount(0);

  // Until the chats have come, those of the last visit show. What is deleted there is gone, too.
  await press(page, 'Back');
  await press(page, 'Back');
  // This handler never answers, so the list can't be replaced by a fresh one while the test goes
  // on.
  await page.route('**/fanchat/conversations', () => {});
  await press(page, /^Chat/);
  const isDeleted = page.waitForResponse('**/fanchat/deleteConversation');
  await remove();
  await isDeleted;
  // Serves as a mark in time: once Theo's row has changed, the list has been updated after the
  // deletion was answered, and Amina must still be missing from it.
  await theoGoes(server);
  await expect(chatRow(page, 'Theo').getByLabel('Offline')).toBeVisible();
  await expect(amina).toHaveCount(0);
});

test('teammates and groups are found by name, and a group that one is added to is there at once', async ({
  page,
  server,
}) => {
  // A lost answer takes nothing away.
  await server.fail('/fanchat/isFeatureEnabled');
  await openChats(page);
  await expect(chatRow(page, 'Theo').getByLabel('2 unread')).toBeVisible();
  // An interruption while the first page is on its way has that asked for again, but not each search.
  const searches: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/fanchat/users')) searches.push(request.postDataJSON().keyword);
  });
  // Two seconds leave room to cut the connection while the first page is still awaited. The two
  // empty keywords below are the request before the cut and the one after it.
  await server.delay('/fanchat/users', 2000, 1);
  await openTab(page, 'Teammates');
  await server.cutChat();
  await expect.poll(() => searches).toEqual(['', '']);
  await expect(chatRow(page, 'Grandpa Walt')).toBeVisible();
  await page.getByRole('searchbox', { name: 'Search for a Teammate' }).fill('kofi');
  await expect(chatRow(page, 'Grandpa Walt')).toHaveCount(0);
  await openConversation(page, 'KofiOnAir');
  await expect(page.getByRole('heading', { name: 'KofiOnAir' })).toBeVisible();
  // Without the empty keywords of the unfiltered list one search remains. Neither the interruption
  // nor the way into the conversation may have asked for it twice.
  expect(searches.filter(Boolean)).toEqual(['kofi']);
  await press(page, 'Back');
  await expect(chatRow(page, 'Grandpa Walt')).toBeVisible();

  await openTab(page, 'Groups');
  await expect(chatRow(page, 'Snack committee')).toContainText('4 members');
  const guid = 'group-lost-gloves';
  await server.chat('theo', 'createGroup', { guid, name: 'Lost gloves', type: 'private' });
  await server.chat('theo', 'addMembersToGroup', { guid, uids: ['maya'], scope: 'participant' });
  // Two members are Theo, who made the group, and Maya, whom he added. The row comes and goes
  // while the tab stays open.
  await expect(chatRow(page, 'Lost gloves')).toContainText('2 members');
  await server.chat('theo', 'kickGroupMember', { guid, uid: 'maya' });
  await expect(chatRow(page, 'Lost gloves')).toHaveCount(0);
});

test('a fan zone tells how much waits in its chat, until it has been read there', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await page.getByRole('link', { name: 'Frostmere Goal Song Choir' }).click();
  const toChoir = { ...textToSnacks, receiverId: 'zone-chat-zone-frostmere-choir' };
  await server.chat('theo', 'sendMessage', { ...toChoir, text: 'Altos, where are you?' });
  // Goes to another chat on purpose: the zone's button must still say 1, as it counts its own chat
  // alone.
  await server.chat('theo', 'sendMessage', { ...textToSnacks, text: 'Elsewhere.' });
  // Two quick taps must open the chat once. If they opened it twice, the single Back below would
  // end in the chat instead of the zone.
  await page.getByRole('button', { name: 'Chat, 1 new' }).dblclick();
  await expect(bubble(page, 'Altos, where are you?')).toBeVisible();
  await press(page, 'Back');
  // Needs `exact`, since "Chat" would also be found within "Chat, 1 new".
  await expect(page.getByRole('button', { name: 'Chat', exact: true })).toBeVisible();
});

test('whoever leaves a fan zone leaves its chat, and everybody’s phone knows', async ({
  page,
  newPhone,
  server,
}) => {
  const name = 'The Open Door';
  const door = { _id: 'zone-open-door', name, cover: 'pennants', owner: 'theo', league: 'nfl' };
  await server.seed({ zones: [{ ...door, with: 'maya' }] });
  const theo = await newPhone();
  for (const [phone, who] of [
    [theo, 'theo'],
    [page, 'maya'],
  ] as const) {
    await openAs(phone, who);
    await openTab(phone, 'Fan Zone');
    await zone(phone, name).click();
    await press(phone, 'Chat');
    await expect(phone.getByText('2 Members')).toBeVisible();
  }
  // Maya has to leave the chat, or Theo's message would be read on arrival. Theo stays in it, and
  // his open page must go from 2 members to 1 by itself.
  await press(page, 'Back');
  const toDoor = { ...textToSnacks, receiverId: 'zone-chat-zone-open-door' };
  await server.chat('theo', 'sendMessage', { ...toDoor, text: 'Who has the key?' });
  await expect(page.getByRole('button', { name: 'Chat, 1 new' })).toBeVisible();
  await press(page, 'Unfollow');
  await expect(theo.getByText('1 Member')).toBeVisible();
  await press(page, 'Back');
  // These 3 are Theo's 2 unread and the 1 that is left at the end of the first test. The unread
  // question from the zone's chat would make it 4, so leaving the zone has to take that away as
  // well.
  await expect(page.getByRole('button', { name: 'Chat, 3 new' })).toBeVisible();
});
