import { expect, test, type Page } from './app';
import {
  askServer,
  bell,
  chooseInMenu,
  holdBack,
  leaveApp,
  openAs,
  openTab,
  post,
  press,
  returnToApp,
  scrollList,
} from './steps';

const row = (page: Page, text: string) => page.getByRole('group', { name: text });

const give = (page: Page, text: string, answer: 'Accept' | 'Reject') =>
  row(page, text).getByRole('button', { name: answer }).click();

async function openNotifications(page: Page, name: string) {
  await openAs(page, name);
  await bell(page).click();
}

test('requests are answered in quick succession, and the others are told', async ({
  page,
  newPhone,
  server,
}) => {
  const rafa = await newPhone();
  await openNotifications(rafa, 'rafa');
  await expect(rafa.getByText('No Active Notifications')).toBeVisible();

  await openNotifications(page, 'maya');
  await server.waitForPhones(2);
  await server.delay('/requests/accept', 500);
  await server.delay('/zone/acceptRejectFollowRequest', 300);
  await give(page, 'Callum wants', 'Accept');
  await give(page, 'Elena wants', 'Accept');
  await give(page, 'Amina invites', 'Reject');
  await give(page, 'Rafa would like', 'Accept');

  await expect(row(page, 'Callum is your teammate now')).toBeVisible();
  await expect(row(page, 'Elena is your teammate now')).toBeVisible();
  await expect(row(page, 'Amina invited you')).toBeVisible();
  await expect(row(page, 'Rafa has joined')).toBeVisible();
  await expect(row(rafa, 'You can look around now in Front Row Rumours')).toBeVisible();
});

test('new ones show at the top, and throw nobody on who then scrolls', async ({
  page,
  newPhone,
  server,
}) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await openNotifications(page, 'maya');
  await server.waitForPhones(2);
  const first = row(page, 'Coach Dan commented');
  await expect(first).toBeVisible();
  await scrollList(first, 500);
  await scrollList(row(page, 'Ruth shared'), -500);
  const comment = { postcard: 'post-game-seven', comment: 'Ready?', tags: [] };
  await askServer(theo, '/postcard/comment', comment);
  await expect(row(page, 'Theo commented')).toBeInViewport();

  const place = async () => Math.round((await first.boundingBox())!.y);
  const before = await place();
  await scrollList(first, 60);
  expect(await place()).toBe(before - 60);
});

test('a request that was answered on another phone says so, and goes', async ({
  page,
  newPhone,
  server,
}) => {
  const otherPhone = await newPhone();
  await openAs(otherPhone, 'maya');
  await expect(bell(otherPhone)).toHaveText('5');
  await server.waitForPhones(1);
  await openNotifications(page, 'maya');
  await expect(row(page, 'Callum wants')).toBeVisible();
  await expect(bell(otherPhone)).toHaveText('');
  await bell(otherPhone).click();
  await give(otherPhone, 'Callum wants', 'Accept');
  await expect(row(otherPhone, 'Callum is your teammate now')).toBeVisible();
  await otherPhone.close();

  await give(page, 'Callum wants', 'Reject');
  await expect(page.getByText('answered or taken back')).toBeVisible();
  await expect(row(page, 'Callum is your teammate now')).toBeVisible();
});

test('each notification leads to where it happened', async ({ page }) => {
  await openNotifications(page, 'maya');
  const open = (text: string) => row(page, text).getByRole('link').click();

  await open('Theo liked your post');
  await expect(post(page, 'Game seven, here we come!')).toBeVisible();
  await press(page, 'Back');
  await open('Coach Dan commented');
  await expect(post(page, 'Hydrate.')).toBeVisible();
  await press(page, 'Back');
  await open('Theo replied');
  await expect(post(page, 'I still think it should be about cake.')).toBeVisible();
  await press(page, 'Back');
  await open('HotTakeHank commented on your video');
  await expect(post(page, 'Better footwork than our whole line.')).toBeVisible();
  await press(page, 'Back');
  await give(page, 'Amina invites', 'Accept');
  await open('You can look around now in The Lucky');
  await expect(page.getByRole('heading', { name: 'The Lucky Sock Drawer' }).last()).toBeVisible();
  await page.goBack();
  await row(page, 'Callum wants').getByRole('button', { name: 'Callum' }).click();
  await expect(page.getByRole('heading', { name: 'Callum Reid' }).last()).toBeVisible();
});

test('what is being accepted can’t be answered again, wherever it was begun', async ({ page }) => {
  await openNotifications(page, 'maya');
  const answers = (text: string) => row(page, text).getByRole('button', { name: /Accept|Reject/ });
  const letGo = await Promise.all([
    holdBack(page, '/requests/accept'),
    holdBack(page, '/zone/acceptRejectInviteRequest'),
  ]);
  await give(page, 'Callum wants', 'Accept');
  await give(page, 'Amina invites', 'Accept');
  await press(page, 'Back');
  await bell(page).click();
  for (const text of ['Callum wants', 'Amina invites']) {
    await expect(answers(text)).toHaveCount(2);
    for (const button of await answers(text).all()) await expect(button).toBeDisabled();
  }
  letGo.forEach((go) => go());
  await expect(answers('Callum')).toHaveCount(0);
  await expect(answers('Amina')).toHaveCount(0);
});

test('the list is read to its end, or switched off', async ({ page, server }) => {
  await server.fail('/v1/notifications', 500, 1);
  await server.fail('/usersettings/blockUnblockNotification', 500, 1);
  await openNotifications(page, 'maya');
  await press(page, 'Try again');
  await expect(row(page, 'Theo liked your post')).toBeVisible();
  await expect(async () => {
    await scrollList(page.getByRole('group').first(), 400);
    await expect(row(page, 'Arjun follows you')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });

  const switchOn = page.getByRole('switch', { name: 'Show Notifications' });
  await switchOn.click();
  await expect(page.getByText('Sorry!!! Something went wrong')).toBeVisible();
  await expect(switchOn).toBeChecked();
  const letGo = await holdBack(page, '/usersettings/blockUnblockNotification', 1);
  await switchOn.click();
  await expect(page.getByText('You have blocked notifications')).toBeVisible();
  await press(page, 'Back');
  await bell(page).click();
  await expect(switchOn).not.toBeChecked();
  letGo();
  await expect(page.getByText('Notification Blocked Successfully')).toBeVisible();
  await expect(switchOn).not.toBeChecked();
  await switchOn.click();
  await expect(row(page, 'Theo liked your post')).toBeVisible();
});

test('they show as switched off, though the first question about it got lost', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await askServer(page, '/usersettings/blockUnblockNotification', { blockvalue: true });
  await server.fail('/usersettings/blockstatus', 503, 1);
  await bell(page).click();
  await expect(page.getByText('You have blocked notifications')).toBeVisible();
});

test('the bell counts what came while the phone had no line, or was put away', async ({
  page,
  server,
}) => {
  const lines: { close(): Promise<void> }[] = [];
  await page.routeWebSocket(/socket\.io/, (line) => {
    line.connectToServer();
    lines.push(line);
  });
  await openAs(page, 'maya');
  await expect(bell(page)).toHaveText('5');
  await openTab(page, 'Locker Room');
  await server.waitForPhones(1);
  await server.answer('/notifications/count', { status: 1, data: { result: 7 } });
  await Promise.all(lines.map((line) => line.close()));
  await expect(bell(page)).toHaveText('7');

  await server.answer('/notifications/count', { status: 1, data: { result: 8 } });
  await leaveApp(page);
  await returnToApp(page);
  await expect(bell(page)).toHaveText('8');

  // Likewise in the small app of an official account.
  lines.length = 0;
  await openAs(page, 'official');
  await expect(bell(page)).toHaveText('8');
  await server.waitForPhones(1);
  await server.answer('/notifications/count', { status: 1, data: { result: 9 } });
  await Promise.all(lines.map((line) => line.close()));
  await expect(bell(page)).toHaveText('9');
});

test('friends from the address book are invited, and stay marked', async ({ page }) => {
  // The browser would ask what to open the message with, and the page wait for the answer.
  const messages: string[] = [];
  await page.exposeFunction('onMessage', (address: string) => messages.push(address));
  await page.addInitScript(() => {
    HTMLAnchorElement.prototype.click = function () {
      (window as never as { onMessage: (address: string) => void }).onMessage(this.href);
    };
  });
  const openContacts = async () => {
    await chooseInMenu(page, 'Add Teammate');
    await page.getByRole('link', { name: 'Invite Contacts' }).click();
  };
  await openAs(page, 'maya');
  await openContacts();
  const invite = (name: string) => row(page, name).getByRole('button', { name: 'Invite' }).click();
  await invite('Coach');
  await expect(page.getByText('No contact information available.')).toBeVisible();
  await invite('Ben');
  await page.getByRole('searchbox').last().fill('ROSA');
  await expect(row(page, 'Ben')).toBeHidden();
  await invite('Aunt Rosalind');
  await expect(row(page, 'Aunt Rosalind').getByRole('button')).toHaveText('Re Invite');
  expect(messages).toEqual([
    expect.stringMatching(/^sms:555-0163\?body=.*Maya/),
    expect.stringMatching(/^sms:\(555\)%200117\?body=.*Maya/),
  ]);

  await page.goto('/');
  await openContacts();
  for (const [name, title] of [
    ['Aunt Rosalind', 'Re Invite'],
    ['Ben', 'Re Invite'],
    ['Coach', 'Invite'],
  ]) {
    await expect(row(page, name).getByRole('button')).toHaveText(title);
  }
});
