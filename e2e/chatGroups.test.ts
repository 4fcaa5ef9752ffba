/*
 * Takes groups through their life on the page: making them, changing name and picture, adding and
 * removing members, leaving, joining and deleting. The helpers open the forms, and `server` delays
 * or fails requests or acts as another member. `loseAnswer` lets a call reach the service but
 * gives the page a 502, so the tests can tell work that was done from work that was confirmed.
 * Such obstacles are set up right before the press that sends the request, and the outcome is read
 * from member counts and chat rows, in some tests on a second phone too.
 */
import type { ChatCalls } from '../src/config/chatEndpoints';
import { expect, test, type Page } from './app';
import { chatRow, openChats, openConversation } from './chatSteps';
import { field, holdBack, openTab, press } from './steps';

/** Ticks people, or takes the tick away again. */
async function tick(page: Page, ...names: string[]) {
  // Each click toggles, so a name that is already ticked loses its tick.
  for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
}

const groupPicture = (page: Page) =>
  page.getByRole('button', { name: 'Group picture' }).locator('img');

/** It shows before it has arrived. */
async function pickGroupPicture(page: Page, file = 'season-tickets') {
  // The markup of all matching images is compared, which works for a first picture (from an empty
  // list) as well as for a replaced one.
  const shown = () => groupPicture(page).evaluateAll((all) => all.map((img) => img.outerHTML));
  const before = await shown();
  await press(page, 'Group picture');
  // The wait has to exist before the press that opens the chooser, and is awaited only afterwards.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Photo Library');
  await (await chooser).setFiles(`server/media/news/${file}.jpg`);
  await expect.poll(shown).not.toEqual(before);
}

async function openNewGroup(page: Page, ...members: string[]) {
  await openTab(page, 'Groups');
  await press(page, 'New group');
  await tick(page, ...members);
  await press(page, 'Next');
}

/** The service does it, but its answer never comes. */
const loseAnswer = (page: Page, call: keyof ChatCalls) =>
  page.route(
    `**/fanchat/${call}`,
    (route) => route.fetch().then(() => route.fulfill({ status: 502, json: {} })),
    { times: 1 },
  );

/** What one may do with a group. The committee of four is Maya's. */
async function openDetails(page: Page, name = 'maya', group = 'Snack committee') {
  await openChats(page, name);
  await openConversation(page, group);
  await press(page, 'Details');
}

test('a new group is on each member’s phone at once, with its picture', async ({
  page,
  newPhone,
  server,
}) => {
  // Kofi already has his list of groups open, so the new group has to appear there without a
  // reload.
  const kofi = await newPhone();
  await openChats(kofi, 'kofi');
  await openTab(kofi, 'Groups');

  await openChats(page);
  await openNewGroup(page, 'KofiOnAir', 'Theo', 'Omar');
  // Whoever is left out here isn't ticked there any more.
  await press(page, 'Remove Omar');
  await press(page, 'Back');
  await expect(page.getByText('2 selected')).toBeVisible();
  await press(page, 'Next');
  // The hash doesn't survive: the group is looked for as 'Away 1 days' below.
  await field(page, 'Enter a group name').fill('Away #1 days 🚌');
  // Its picture is the newest one, though the one before arrives later.
  await server.delay('/fanchat/getSAStoken', 5000, 1);
  // The first picture waits 5 seconds for its token and the second only 1.5, so the older one is
  // ready last and must not replace the newer.
  await pickGroupPicture(page, 'mascot');
  await server.delay('/fanchat/getSAStoken', 1500, 1);
  await pickGroupPicture(page);
  // A double click must not make two groups; the count of rows at the end checks that.
  await page.getByRole('button', { name: 'Create', exact: true }).dblclick();

  await expect(page.getByText('Group created successfully.')).toBeVisible();
  for (const phone of [page, kofi]) {
    const row = chatRow(phone, 'Away 1 days');
    // Maya, Kofi and Theo make three. Omar, ticked at first and then removed, isn't among them.
    await expect(row).toContainText('3 members');
    await expect(row.locator('img[src*="season-tickets"]')).toBeVisible();
  }
  await expect(chatRow(page, 'Away 1 days')).toHaveCount(1);
});

test('whoever makes a group is told what has failed', async ({ page, server }) => {
  await openChats(page);
  await openNewGroup(page, 'Theo');
  await field(page, 'Enter a group name').fill('Away days');
  await server.fail('/fanchat/getSAStoken', 500, 1);
  // The failing request is held as well, so Create is pressed while the picture is still under way
  // and the failure comes after that.
  const letGo = await holdBack(page, '/fanchat/getSAStoken', 1);
  await pickGroupPicture(page);
  await press(page, 'Create');
  letGo();
  const complaint = page.getByText('Something went wrong');
  await expect(complaint).toBeVisible();
  // The failed picture leaves the form.
  await expect(groupPicture(page)).toHaveCount(0);
  // Who has read it tries again.
  await expect(complaint).toBeHidden();

  // The group stands by then: the next try goes on with it, also from the page before.
  await loseAnswer(page, 'createGroup');
  await press(page, 'Create');
  const noAnswer = page.getByText('Unknown error. Please try again');
  await expect(noAnswer).toBeVisible();
  await expect(noAnswer).toBeHidden();
  await press(page, 'Back');
  await press(page, 'Next');
  // The name is entered anew after going back. The single row checked below shows that this try
  // took up the group made before instead of making a second one.
  await field(page, 'Enter a group name').fill('Away days');

  await server.fail('/fanchat/addMembersToGroup', 500, 1);
  await press(page, 'Create');
  await expect(page.getByText('Members could not be added')).toBeVisible();
  await expect(chatRow(page, 'Away days')).toHaveCount(1);
  // Adding Theo failed, so the group stands with its maker alone.
  await expect(chatRow(page, 'Away days')).toContainText('1 member');
});

test('a group is for those whom its form names, though the one before is still being made', async ({
  page,
  newPhone,
}) => {
  const theo = await newPhone();
  await openChats(theo, 'theo');
  await openTab(theo, 'Groups');

  await openChats(page);
  await openNewGroup(page, 'Theo');
  await field(page, 'Enter a group name').fill('Theo and me');
  // Only the first creation is held; the second group's request passes it and is finished earlier.
  const letGo = await holdBack(page, '/fanchat/createGroup', 1);
  await press(page, 'Create');
  await press(page, 'Back');
  // Theo is still ticked from the first group, so this takes him out and puts Ruth in.
  await tick(page, 'Theo', 'Ruth');
  await press(page, 'Next');
  await field(page, 'Enter a group name').fill('Surprise for Theo');
  await press(page, 'Create');
  await expect(chatRow(page, 'Surprise for Theo')).toContainText('2 members');
  letGo();
  // Once released, the first group must get the members chosen for it, not those ticked since.
  // Theo's phone shows whether he was added; a count of 2 alone would also fit Ruth.
  await expect(chatRow(theo, 'Theo and me')).toContainText('2 members');
  await expect(chatRow(page, 'Theo and me')).toContainText('2 members');
  // Checked last, when both groups are complete, so a wrong addition to the surprise would have
  // had its chance to show.
  await expect(chatRow(theo, 'Surprise for Theo')).toHaveCount(0);
});

test('what is done with a group counts, though its answer gets lost', async ({ page }) => {
  await openDetails(page);
  await press(page, 'Add Members');
  await tick(page, 'Omar');
  // The page gets an error though Omar is in by then, and still has to report one member added: 4
  // and 1 make 5.
  await loseAnswer(page, 'addMembersToGroup');
  await press(page, 'Add Members');
  await expect(page.getByText('1 member was added.')).toBeVisible();
  await expect(page.getByText('5 Members')).toBeVisible();

  await press(page, 'Details');
  await press(page, 'View Members');
  const remove = async (name: string) => {
    await press(page, 'Group options');
    await press(page, 'Remove Members');
    await tick(page, name);
    await press(page, 'Remove Members');
    await press(page, 'Yes, Remove');
  };
  // The header counts all who are out, also before it has asked for them.
  await page.route('**/fanchat/getConversation', () => {});
  // Theo's removal hangs while Omar's goes through with its answer lost, so the two overlap and
  // finish in reverse order.
  const letGo = await holdBack(page, '/fanchat/kickGroupMember', 1);
  await remove('Theo');
  await press(page, 'Back');
  await loseAnswer(page, 'kickGroupMember');
  await remove('Omar');
  await expect(chatRow(page, 'Omar')).toHaveCount(0);
  letGo();
  await expect(chatRow(page, 'Theo')).toHaveCount(0);
  await press(page, 'Back');
  // Five less Theo and Omar. Requests for the conversation are never answered in this test, so the
  // number can't come from there.
  await expect(page.getByText('3 Members')).toBeVisible();

  await press(page, 'Details');
  await press(page, 'Delete and Exit');
  // Set up after the menu and before the confirmation, which is the press that sends the call.
  await loseAnswer(page, 'deleteGroup');
  await press(page, 'Yes, Remove');
  await expect(page.getByText('Group deleted Successfully')).toBeVisible();
  await expect(chatRow(page, 'Snack committee')).toHaveCount(0);
});

test('friends who are let in with a double tap are in once', async ({ page }) => {
  await openDetails(page);
  await press(page, 'Add Members');
  await tick(page, 'Omar');
  // Theo is a member already, so he isn't offered.
  await expect(page.getByRole('checkbox', { name: 'Theo' })).toHaveCount(0);
  await page.getByRole('searchbox').fill('nobody at all');
  await expect(page.getByText('No users to add')).toBeVisible();
  // Omar was ticked before the searches that hide him. His tick has to outlast them, or just one
  // member would be added.
  await page.getByRole('searchbox').fill('ruth');
  await tick(page, 'Ruth');
  await page.getByRole('button', { name: 'Add Members' }).last().dblclick();
  await expect(page.getByText('2 members were added.')).toBeVisible();
  // Four and two make six; a double tap that counted twice would give eight.
  await expect(page.getByText('6 Members')).toBeVisible();

  await press(page, 'Details');
  await press(page, 'View Members');
  await expect(page.getByRole('heading', { name: 'View Members (6)' })).toBeVisible();
  await expect(chatRow(page, 'Omar')).toHaveCount(1);
  await expect(chatRow(page, 'Ruth')).toHaveCount(1);
  await expect(chatRow(page, 'Maya (You)')).toContainText('Owner');
});

test('members are out after another try, though some were out before', async ({ page }) => {
  await openDetails(page, 'theo', 'Frostmere Goal Song Choir');
  await press(page, 'View Members');
  await press(page, 'Group options');
  await press(page, 'Remove Members');
  // Theo is the one logged in here, and nobody is offered themselves for removal.
  await expect(page.getByRole('checkbox', { name: 'Theo' })).toHaveCount(0);
  await tick(page, 'Maya', 'Elena', 'Ben Dubois');

  let calls = 0;
  // The counter runs over both tries: the second call gets a 500 and the others reach the service.
  // The first try thus ends with part of the three removed.
  await page.route('**/fanchat/kickGroupMember', (route) =>
    (calls += 1) === 2 ? route.fulfill({ status: 500, json: {} }) : route.continue(),
  );
  const remove = async () => {
    await press(page, 'Remove Members');
    await press(page, 'Yes, Remove');
  };
  await remove();
  await expect(page.getByText('Unknown error. Please try again')).toBeVisible();
  await remove();
  // The notice counts all three who were chosen, including whoever was already out after the first
  // try.
  await expect(page.getByText('3 members were removed.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'View Members (54)' })).toBeVisible();

  // The page may be opened again while somebody is still being removed.
  const openRemoval = async () => {
    await press(page, 'Group options');
    await press(page, 'Remove Members');
  };
  await openRemoval();
  await tick(page, 'Mina Lopez');
  // No count is given here, unlike in the other tests, so a repeated removal would be held as
  // well.
  const letGo = await holdBack(page, '/fanchat/kickGroupMember');
  await remove();
  await press(page, 'Back');
  await openRemoval();
  const mina = page.getByRole('checkbox', { name: 'Mina Lopez' });
  // Mina is still listed while her removal is pending. Seeing her first gives the later
  // disappearance its meaning.
  await expect(mina).toBeVisible();
  letGo();
  await expect(mina).toHaveCount(0);
});

test('a participant may look at the members, and leave', async ({ page }) => {
  await openDetails(page, 'kofi');
  // Buttons without any text are left out. Comparing with a list checks number and order too, so
  // an option meant for the owner would fail the test.
  const options = page.getByRole('dialog').getByRole('button').filter({ hasText: /./ });
  await expect(options).toHaveText(['View Members', 'Leave group']);
  await press(page, 'Leave group');
  await loseAnswer(page, 'leaveGroup');
  await press(page, 'Yes, Leave');
  await expect(page.getByRole('heading', { name: 'My Chats' })).toBeVisible();
  await expect(chatRow(page, 'Snack committee')).toHaveCount(0);
});

test('a public group that one has left on another phone is joined again by a tap', async ({
  page,
  server,
}) => {
  await openChats(page, 'kofi');
  await openTab(page, 'Groups');
  const party = chatRow(page, 'Watch party');
  // The label is read instead of written down, so the test doesn't depend on how many members
  // there are. Once Kofi has left, the row must show another number; after he joins again, the
  // header must show the old one.
  const members = await party.getByText(/ members$/).innerText();
  // He leaves through the service and not through this page, which therefore has to learn of it
  // from outside.
  await server.chat('kofi', 'leaveGroup', { guid: 'group-everybody' });
  await expect(party).not.toContainText(members);
  await openConversation(page, 'Watch party');
  await expect(page.getByText(members.replace('members', 'Members'))).toBeVisible();
  await expect(field(page, 'Type a message...')).toBeVisible();
});

test('whoever becomes an admin while the group is open may do more at once', async ({
  page,
  server,
}) => {
  await openDetails(page, 'kofi');
  // The button is missing at first, so its later appearance can be put down to the event.
  await expect(page.getByRole('button', { name: 'Add Members' })).toHaveCount(0);
  await expect
    .poll(() =>
      server.chatEvent('kofi', 'onGroupMemberScopeChanged', {
        message: { category: 'action', type: 'groupMember' },
        group: { guid: 'group-snacks', name: 'Snack committee', owner: 'maya', membersCount: 4 },
        user: { uid: 'kofi', name: 'KofiOnAir' },
        scope: 'admin',
      }),
    )
    .toBe(1);
  await expect(page.getByRole('button', { name: 'Add Members' })).toBeVisible();
});

test('a new picture leaves a group the name that it gets on another phone meanwhile', async ({
  page,
  server,
}) => {
  await openDetails(page);
  await press(page, 'Edit Group Details');
  await pickGroupPicture(page);
  await page.route('**/fanchat/getGroup', async (route) => {
    // The answer is fetched before the renaming and handed over after it, so the page works with
    // the old name while the service has the new one. Sending the old name along with the picture
    // would undo the change.
    const response = await route.fetch();
    await server.chat('maya', 'updateGroup', { guid: 'group-snacks', name: 'Pretzel parliament' });
    await route.fulfill({ response });
  });
  await press(page, 'Update');
  const row = chatRow(page, 'Pretzel parliament');
  // The row has to carry both the name from the other phone and the picture from this one.
  await expect(row.locator('img[src*="season-tickets"]')).toBeVisible();
});

test('a group has its new name on each member’s phone, and stays closed to strangers', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await openChats(kofi, 'kofi');
  // Kofi has the conversation open, so its heading has to change under his eyes.
  await openConversation(kofi, 'Snack committee');
  await openDetails(page);
  await press(page, 'Edit Group Details');
  // ⚽ is one UTF-16 unit and 🥨 is two; the checks below ask for the name up to the ⚽.
  await field(page, 'Enter a group name').fill('Pretzel parliament ⚽🥨');
  await press(page, 'Update');
  await expect(page.getByText('Group updated successfully.')).toBeVisible();
  await expect(chatRow(page, 'Pretzel parliament ⚽')).toBeVisible();
  await expect(kofi.getByRole('heading', { name: 'Pretzel parliament ⚽' })).toBeVisible();
  await kofi.close();
  // Changing the name must not open the group: somebody from outside is still refused.
  await expect(server.chat('rafa', 'joinGroup', { guid: 'group-snacks' })).rejects.toThrow();
});
