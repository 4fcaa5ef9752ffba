import { expect, test, type Page } from './app';
import { field, holdBack, logIn, logOut, openAs, openTab, press, pressAgain, zone } from './steps';

const row = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const choose = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

async function openOwnZone(page: Page, name: string) {
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Zones I Created');
  await zone(page, name).click();
}

async function chooseInZone(page: Page, entry: string) {
  await press(page, 'Fan zone options');
  await press(page, entry);
}

test('a fan starts a zone for the team she explores, and the teammate she invites finds it', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await openTab(page, 'Fan Zone');
  await press(page, 'Select a Team');
  await page.getByRole('radio', { name: 'Redwater Boars' }).click();
  await press(page, 'Create Fan Zone');
  await expect(page.getByRole('button', { name: 'League, NFL' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Team, Redwater Boars' })).toBeVisible();
  await field(page, 'Zone Name').fill('Truffle Hunters #1');
  await field(page, 'Description').fill('We dig deep.');
  await press(page, 'Back');
  await expect(page.getByText('Your changes aren’t saved yet.')).toBeVisible();
  await press(page, 'Cancel');
  await press(page, 'Select Privacy');
  await choose(page, 'Public');

  await server.fail('/zone/create', 500, 1);
  await press(page, 'Create Fan Zone');
  await expect(page.getByText('The server is taking a time-out.')).toBeVisible();
  await press(page, 'Privacy, Public');
  await choose(page, 'Private');
  await pressAgain(page, 'Create Fan Zone', zone(page, 'Truffle Hunters 1'));

  await openOwnZone(page, 'Truffle Hunters 1');
  await chooseInZone(page, 'Invite Teammates');
  await row(page, 'Theo').getByRole('button', { name: 'Invite' }).click();
  await expect(row(page, 'Theo').getByRole('button')).toHaveText('Cancel Invite');
  await press(page, 'Back');
  await press(page, 'Back');

  await logOut(page);
  await press(page, 'Log In');
  await logIn(page, 'theo');
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Zones I Created');
  await press(page, 'Zones I Created');
  await press(page, 'Invites ');
  await expect(page.getByText('Truffle Hunters 1')).toBeVisible();
});

test('a fan who reads on while her new zone is sent loses nothing, and finds it in her list', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Zones I Created');
  await press(page, /^Create new/);
  await field(page, 'Zone Name').fill('Corner Flag');
  await field(page, 'Description').fill('We stand there.');
  await press(page, 'Select League');
  await choose(page, 'NFL');
  await press(page, 'Select Team');
  await page.getByRole('radio', { name: 'Redwater Boars' }).click();
  await press(page, 'Select Privacy');
  await choose(page, 'Public');

  const create = async () => {
    await press(page, 'Create Fan Zone');
    await press(page, 'Back');
  };
  await server.fail('/zone/create', 500, 1);
  const letFail = await holdBack(page, '/zone/create', 1);
  await create();
  letFail();
  await press(page, 'Open');
  await expect(field(page, 'Description')).toHaveValue('We stand there.');
  const letGo = await holdBack(page, '/zone/create', 1);
  await create();
  // The list that opened the form has gone.
  await openTab(page, 'Favorites');
  await openTab(page, 'Zones I Created');
  letGo();
  await expect(zone(page, 'Corner Flag')).toBeVisible();
});

test('what an owner changes of a zone shows everywhere, also once the form has been left', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await openOwnZone(page, 'Kingsbridge Late Night Crew');
  await chooseInZone(page, 'Edit Details');
  await field(page, 'Zone Name').fill('Early Birds');
  await press(page, 'Back');
  await expect(page.getByText('Your changes aren’t saved yet.')).toBeVisible();
  await press(page, 'Cancel');
  const editAndLeave = async () => {
    const letGo = await holdBack(page, '/zone/update-zone/*', 1);
    await press(page, 'Edit Fan Zone');
    await pressAgain(page, 'Back', page.getByRole('button', { name: 'Fan zone options' }));
    letGo();
  };
  await server.fail('/zone/update-zone/zone-kingsbridge-late', 500, 1);
  await editAndLeave();
  await expect(page.getByText('Your fan zone wasn’t changed.')).toBeVisible();
  await press(page, 'Open');
  await expect(field(page, 'Zone Name')).toHaveValue('Early Birds');
  await editAndLeave();
  await expect(page.getByRole('heading', { name: 'Early Birds' }).first()).toBeVisible();
  await press(page, 'Back');
  await expect(zone(page, 'Early Birds')).toBeVisible();
});

test('an owner who edits her zone again while the last change is on its way keeps all, also that of another window', async ({
  page,
  context,
}) => {
  await openAs(page, 'maya');
  const otherWindow = await context.newPage();
  await otherWindow.goto('/');
  for (const window of [page, otherWindow]) {
    await openOwnZone(window, 'Kingsbridge Late Night Crew');
    await chooseInZone(window, 'Edit Details');
  }
  await field(page, 'Description').fill('We never sleep.');
  const letGo = await holdBack(page, '/zone/update-zone/*', 1);
  const sent = page.waitForRequest('**/zone/update-zone/*');
  await press(page, 'Edit Fan Zone');
  await sent;
  await press(page, 'Back');

  await press(otherWindow, 'Privacy, Public');
  await choose(otherWindow, 'Private');
  await press(otherWindow, 'Edit Fan Zone');
  await chooseInZone(page, 'Edit Details');
  await expect(field(page, 'Description')).toHaveValue('We never sleep.');
  await field(page, 'Zone Name').fill('Early Birds');
  await press(page, 'Edit Fan Zone');
  letGo();
  for (const window of [page, otherWindow]) {
    await expect(window.getByRole('button', { name: 'Edit Fan Zone' })).toBeHidden();
  }
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: /^Early Birds, Private/ })).toBeVisible();
});

test('an owner removes a follower, who no longer counts', async ({ page, server }) => {
  await openAs(page, 'maya');
  await openOwnZone(page, 'Front Row Rumours');
  await press(page, 'Followers, 1');
  await server.fail('/zone/remove-user', 500, 1);
  for (const outcome of ['The server is taking a time-out.', 'Deshawn has left the fan zone.']) {
    await row(page, 'Deshawn').getByRole('button', { name: 'Remove' }).click();
    await expect(page.getByText('Do you want to remove Deshawn?')).toBeVisible();
    await press(page, 'Remove');
    await expect(page.getByText(outcome)).toBeVisible();
  }
  await expect(page.getByText('No followers found')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Followers, 0' })).toBeVisible();
});
